using System.Text.Json;

namespace Korvane;

/// <summary>How people write the files beside the tables: names in small letters, places as lists.</summary>
public static class Handwriting
{
    /// <summary>What is missing in a file, or mistyped, is a fault: it would count as 0.</summary>
    public static JsonSerializerOptions Form { get; } = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower, RespectRequiredConstructorParameters = true, Converters = { new PointReader(), new PlaceReader() },
    };
}
