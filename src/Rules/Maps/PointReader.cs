using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane;

/// <summary>Reads [x, z].</summary>
sealed class PointReader : JsonConverter<Vector2>
{
    public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var numbers = JsonSerializer.Deserialize<float[]>(ref reader)!;
        return new Vector2(numbers[0], numbers[1]);
    }

    public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) => throw new NotSupportedException();
}
