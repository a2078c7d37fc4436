using System.Text.Json;
using System.Text.Json.Serialization;

namespace Korvane;

/// <summary>Writes dates that lie ahead of now so much earlier.</summary>
sealed class NearerDates(TimeSpan by, DateTime now) : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetDateTime();

    public override void Write(Utf8JsonWriter writer, DateTime date, JsonSerializerOptions options) => writer.WriteStringValue(date > now ? date - by : date);
}
