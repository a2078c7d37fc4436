using System.Text.Json;
using System.Text.Json.Serialization;
using Google.Protobuf;

namespace Korvane;

/// <summary>Keeps messages of the protocol inside a file as they are.</summary>
sealed class ProtocolJson : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(IMessage));

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type))!;

    sealed class Of<T> : JsonConverter<T> where T : IMessage, new()
    {
        static readonly JsonParser Parser = new(JsonParser.Settings.Default.WithIgnoreUnknownFields(true));

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            using var text = JsonDocument.ParseValue(ref reader);
            return Parser.Parse<T>(text.RootElement.GetRawText());
        }

        public override void Write(Utf8JsonWriter writer, T message, JsonSerializerOptions options) =>
            writer.WriteRawValue(JsonFormatter.Default.Format(message));
    }
}
