using System.Text.Json;
using System.Text.Json.Serialization;
using Google.Protobuf;

namespace Korvane;

/// <summary>Keeps messages of the protocol inside a record as they go over the line: much quicker than <see cref="ProtocolJson"/>.</summary>
sealed class ProtocolBytes : JsonConverterFactory
{
    public override bool CanConvert(Type type) => type.IsAssignableTo(typeof(IMessage));

    public override JsonConverter CreateConverter(Type type, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Of<>).MakeGenericType(type))!;

    sealed class Of<T> : JsonConverter<T> where T : IMessage, new()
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
