using System.Collections;
using System.Text.Json;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Content;

/// <summary>One table, read from its file and written out in full.</summary>
sealed class TableFile
{
    readonly string _file;
    readonly ContentFaults _faults;
    readonly Lines _lines = new("{}"u8.ToArray());
    readonly Dictionary<object, int> _rows = [];
    readonly IList<FieldDescriptor> _fields;

    public TableFile(string folder, MessageDescriptor type, ContentFaults faults)
    {
        Name = type.Name;
        Table = type.Parser.ParseFrom([]);
        _file = Path.Combine(folder, Name + ".json");
        _faults = faults;
        _fields = type.NestedTypes[0].Fields.InDeclarationOrder();
        if (type.Name.StartsWith("languages_")) return;
        try
        {
            var json = File.ReadAllBytes(_file);
            _lines = new Lines(json);
            using var document = JsonDocument.Parse(json);
            Read(document.RootElement);
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            faults.Add(_file, e);
        }
    }

    public string Name { get; }
    public IMessage Table { get; }
    public IList Records => (IList)Field("records").Accessor.GetValue(Table);

    /// <summary>Tells what is wrong with a row, or with the whole table where no key is given.</summary>
    public void Fault(object? key, string field, string rule)
    {
        int row = key != null && _rows.TryGetValue(key, out int found) ? found : -1;
        _faults.Add(_file, _lines.Of(row, field), $"{Name} {key} {field}".Replace("  ", " ").TrimEnd() + ": " + rule);
    }

    /// <summary>Gives a table of two columns its rows.</summary>
    public void Fill(IEnumerable<KeyValuePair<string, string>> rows, long version)
    {
        Field("version").Accessor.SetValue(Table, version);
        foreach (var (key, value) in rows)
        {
            var record = _fields[0].ContainingType.Parser.ParseFrom([]);
            _fields[0].Accessor.SetValue(record, key);
            _fields[1].Accessor.SetValue(record, value);
            Records.Add(record);
        }
    }

    void Read(JsonElement json)
    {
        if (json.TryGetProperty("version", out var version) && version.TryGetInt64(out long number) && number > 0)
            Field("version").Accessor.SetValue(Table, number);
        else Fault(null, "", "version must be 1 or more");

        int at = 0;
        foreach (var row in json.GetProperty("rows").EnumerateArray()) Read(row, at++);
    }

    void Read(JsonElement row, int at)
    {
        foreach (var field in row.EnumerateObject().Where(field => _fields.All(known => known.Name != field.Name)))
            _faults.Add(_file, _lines.Of(at, field.Name), $"{Name} has no field {field.Name}");
        if (!row.TryGetProperty(_fields[0].Name, out var keys))
        {
            _faults.Add(_file, _lines.Of(at), $"a row of {Name} needs its {_fields[0].Name}");
            return;
        }

        foreach (object key in KeyRange.Of(keys))
        {
            if (!_rows.TryAdd(key, at)) Fault(key, "", "two rows have this key");
            var record = _fields[0].ContainingType.Parser.ParseFrom([]);
            _fields[0].Accessor.SetValue(record, key);
            foreach (var field in _fields.Skip(1).Where(field => row.TryGetProperty(field.Name, out _)))
            {
                try
                {
                    Values.Fill(record, field, row.GetProperty(field.Name), key);
                }
                catch (Exception e) when (e is InvalidOperationException or FormatException)
                {
                    Fault(key, field.Name, $"must be {(field.IsRepeated ? "a list of " : "")}{field.FieldType}".ToLowerInvariant());
                }
            }
            Records.Add(record);
        }
    }

    FieldDescriptor Field(string name) => Table.Descriptor.FindFieldByName(name);
}
