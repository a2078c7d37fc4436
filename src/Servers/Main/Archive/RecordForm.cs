using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Korvane;

/// <summary>How records look in a file, and in a short form that is made quickly, for comparing and for going back.</summary>
static class RecordForm
{
    static readonly JsonSerializerOptions _inFile = new()
    {
        WriteIndented = true,
        IgnoreReadOnlyProperties = true,
        Converters = { ProtocolForm.Readable },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepUsual } },
    };

    static readonly JsonSerializerOptions _inShort = new()
    {
        IgnoreReadOnlyProperties = true,
        Converters = { ProtocolForm.Quick },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver(),
    };

    public static byte[] Write<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, _inFile);

    /// <summary>Null when the file says nothing, which would otherwise be read as a record of nobody.</summary>
    public static T? Read<T>(byte[] file) where T : class
    {
        var said = new Utf8JsonReader(file);
        return said.Read() && said.Read() && said.TokenType != JsonTokenType.EndObject ? JsonSerializer.Deserialize<T>(file, _inFile) : null;
    }

    public static byte[] Short<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, _inShort);
    public static T ReadShort<T>(byte[] saved) => JsonSerializer.Deserialize<T>(saved, _inShort)!;

    /// <summary>The record stays the same object, since others may hold it.</summary>
    public static void Restore<T>(T record, byte[] saved) where T : class
    {
        if (Short(record).AsSpan().SequenceEqual(saved)) return;
        T before = ReadShort<T>(saved);
        foreach (var property in _inShort.GetTypeInfo(typeof(T)).Properties)
            if (property is { Get: { } get, Set: { } set }) set(record, get(before));
    }

    /// <inheritdoc cref="IShelf.SetBack"/>
    public static void SetBack<T>(T record, TimeSpan by, DateTime now) where T : class
    {
        var form = new JsonSerializerOptions(_inShort);
        form.Converters.Add(new NearerDates(by, now));
        Restore(record, JsonSerializer.SerializeToUtf8Bytes(record, form));
    }

    /// <summary>What an old or damaged file leaves out stays as a new record has it: missing lists, and the end of a list that has grown.</summary>
    static void KeepUsual(JsonTypeInfo type)
    {
        foreach (var property in type.Properties)
            if (property is { Get: { } get, Set: { } set, IsSetNullable: false })
                property.Set = (record, value) =>
                {
                    if (value is Array read && get(record) is Array usual && read.Length < usual.Length) Array.Copy(read, usual, read.Length);
                    else if (value != null) set(record, value);
                };
    }
}
