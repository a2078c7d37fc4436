using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane;

/// <summary>Reads [x, z, heading].</summary>
sealed class PlaceReader : JsonConverter<Vector3>
{
    public override Vector3 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var numbers = PointReader.ReadNumbers(ref reader, 3);
        return new Vector3(numbers[0], numbers[1], numbers[2]);
    }

    public override void Write(Utf8JsonWriter writer, Vector3 value, JsonSerializerOptions options) => throw new NotSupportedException();
}
