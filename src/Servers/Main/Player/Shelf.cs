using System.Text.Json;
using Google.Protobuf;

namespace Korvane;

/// <summary>Records of one kind in a folder, each in a file of its own. Without a data folder nothing is kept.</summary>
sealed class Shelf<T> where T : class
{
    static readonly JsonSerializerOptions Form = new() { WriteIndented = true, Converters = { new ProtocolJson() } };

    readonly string? _folder;

    public Shelf(string data, string name)
    {
        if (data != "") _folder = Directory.CreateDirectory(Path.Combine(data, name)).FullName;
    }

    public IEnumerable<T> Load() => _folder == null ? [] : Directory.GetFiles(_folder, "*.json").Order().Select(Read).OfType<T>();

    /// <summary>Replaces the file as a whole, so that none is ever half written.</summary>
    public void Save(string name, T record)
    {
        if (_folder == null) return;
        string file = Path.Combine(_folder, name + ".json"), draft = file + ".new";
        File.WriteAllBytes(draft, JsonSerializer.SerializeToUtf8Bytes(record, Form));
        File.Move(draft, file, overwrite: true);
    }

    public void Remove(string name)
    {
        if (_folder != null) File.Delete(Path.Combine(_folder, name + ".json"));
    }

    /// <summary>A file that somebody has damaged is put aside, and what it was about begins anew.</summary>
    static T? Read(string file)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Form);
        }
        catch (Exception e) when (e is JsonException or InvalidProtocolBufferException)
        {
            Log.Warn($"{file} cannot be read: {e.Message}");
            File.Move(file, file + ".damaged", overwrite: true);
            return null;
        }
    }
}
