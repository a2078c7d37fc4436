namespace Korvane;

/// <summary>Records of one kind, each in a file of its own that has its name.</summary>
sealed class Shelf<T> : IShelf where T : class
{
    const string Ending = ".json";

    /// <summary>Within the data folder. Without one nothing outlives the servers.</summary>
    readonly string? _folder;

    readonly OrderedDictionary<string, T> _records = [];

    /// <summary>Each record as it was when changes were last asked for, in its short form.</summary>
    readonly Dictionary<string, byte[]> _known = [];

    public Shelf() { }

    /// <param name="begun">What counts in place of the files, as in <see cref="Archive"/>.</param>
    public Shelf(string data, string folder, IReadOnlyDictionary<string, byte[]?> begun)
    {
        _folder = folder;
        var files = Directory.CreateDirectory(Path.Combine(data, folder)).GetFiles("*" + Ending).Select(file => Path.Combine(folder, file.Name));
        foreach (string place in files.Union(begun.Keys.Where(place => Path.GetDirectoryName(place) == folder)).Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileNameWithoutExtension(place);
            var file = new SafeFile(Path.Combine(data, place));
            var record = !begun.TryGetValue(place, out var content) ? file.Read(RecordForm.Read<T>) : content == null ? null : RecordForm.Read<T>(content);
            if (file.IsDamaged) Damaged.Add(name);
            if (record == null) continue;
            _records[name] = record;
            _known[name] = RecordForm.Short(record);
        }
    }

    public IReadOnlyList<T> All => _records.Values;

    /// <summary>The records that were found damaged. An older version has taken the place of those that are still there.</summary>
    public HashSet<string> Damaged { get; } = [];

    public void Add(string name, T record) => _records[name] = record;

    public void Remove(string name) => _records.Remove(name);

    public IEnumerable<KeyValuePair<string, byte[]?>> Changes()
    {
        foreach (var (name, record) in _records)
        {
            byte[] now = RecordForm.Short(record);
            if (_known.TryGetValue(name, out var before) && now.AsSpan().SequenceEqual(before)) continue;
            _known[name] = now;
            if (_folder != null) yield return new(Path.Combine(_folder, name + Ending), RecordForm.Write(record));
        }
        foreach (string name in _known.Keys.Where(name => !_records.ContainsKey(name)))
        {
            _known.Remove(name);
            if (_folder != null) yield return new(Path.Combine(_folder, name + Ending), null);
        }
    }

    public void Restore()
    {
        foreach (string name in _records.Keys.Where(name => !_known.ContainsKey(name)).ToArray()) _records.Remove(name);
        foreach (var (name, before) in _known)
            if (_records.TryGetValue(name, out var record)) RecordForm.Restore(record, before);
            else _records[name] = RecordForm.ReadShort<T>(before);
    }

    public void SetBack(TimeSpan by, DateTime now)
    {
        foreach (var record in All) RecordForm.SetBack(record, by, now);
    }
}
