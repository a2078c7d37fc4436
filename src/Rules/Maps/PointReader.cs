using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane;

/// <summary>Reads [x, z].</summary>
sealed class PointReader : JsonConverter<Vector2>
{
    public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var numbers = ReadNumbers(ref reader, 2);
        return new Vector2(numbers[0], numbers[1]);
    }

    public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) => throw new NotSupportedException();

    /// <summary>Whoever catches the exception finds the line in it.</summary>
    internal static float[] ReadNumbers(ref Utf8JsonReader reader, int count)
    {
        var numbers = new List<float>();
        bool isList = reader.TokenType == JsonTokenType.StartArray;
        while (isList && reader.Read() && reader.TokenType == JsonTokenType.Number) numbers.Add(reader.GetSingle());
        return isList && reader.TokenType == JsonTokenType.EndArray && numbers.Count == count ? [.. numbers] : throw new JsonException($"needs {count} numbers in brackets");
    }
}
