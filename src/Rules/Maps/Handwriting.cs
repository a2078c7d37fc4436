using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane;

/// <summary>How people write the files beside the tables: names in small letters, places as lists.</summary>
public static class Handwriting
{
    /// <summary>What is missing in a file, or mistyped, is a fault: it would count as 0.</summary>
    public static JsonSerializerOptions Form { get; } = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower, RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, Converters = { new PointReader(), new PlaceReader() },
    };
}
