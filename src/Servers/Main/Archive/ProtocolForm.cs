using System.Text.Json;
using System.Text.Json.Serialization;
using Google.Protobuf;

namespace Korvane;

/// <summary>How a record keeps the messages of the protocol inside it.</summary>
/// <param name="form">The generic converter for one kind of message.</param>
sealed class ProtocolForm(Type form) : JsonConverterFactory
{
    public static readonly ProtocolForm Readable = new(typeof(AsText<>)), Quick = new(typeof(AsBytes<>));

    public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(IMessage));

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) => (JsonConverter)Activator.CreateInstance(form.MakeGenericType(type))!;

    /// <summary>Field by field.</summary>
    sealed class AsText<T> : JsonConverter<T> where T : IMessage, new()
    {
        static readonly JsonParser _parser = new(JsonParser.Settings.Default.WithIgnoreUnknownFields(true));

        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            using var text = JsonDocument.ParseValue(ref reader);
            return _parser.Parse<T>(text.RootElement.GetRawText());
        }

        public override void Write(Utf8JsonWriter writer, T message, JsonSerializerOptions options) => writer.WriteRawValue(JsonFormatter.Default.Format(message));
    }

    /// <summary>As they go over the line.</summary>
    sealed class AsBytes<T> : JsonConverter<T> where T : IMessage, new()
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var message = new T();
            message.MergeFrom(reader.GetBytesFromBase64());
            return message;
        }

        public override void Write(Utf8JsonWriter writer, T message, JsonSerializerOptions options) => writer.WriteBase64StringValue(message.ToByteArray());
    }
}
