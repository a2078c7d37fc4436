namespace Korvane;

/// <summary>Records of one kind, each in a file of its own that has its name.</summary>
sealed class Shelf<T> : IShelf where T : class
{
    const string Ending = ".json";

    readonly string? _folder;
    readonly OrderedDictionary<string, T> _records = [];

    /// <summary>Each record as it was last saved, in its short form.</summary>
    readonly Dictionary<string, byte[]> _saved = [];

    /// <summary>Whose file lags behind.</summary>
    readonly HashSet<string> _unwritten = [];

    bool _isFailing;

    public Shelf(string? folder)
    {
        _folder = folder;
        if (folder == null) return;
        foreach (string path in Directory.GetFiles(folder, "*" + Ending).Order(StringComparer.Ordinal))
        {
            var file = new SafeFile(path);
            string name = Path.GetFileNameWithoutExtension(path);
            if (file.Read(RecordForm.Read<T>) is { } record)
            {
                _records[name] = record;
                _saved[name] = RecordForm.Short(record);
            }
            if (!file.IsDamaged) continue;
            _unwritten.Add(name);
            Damaged.Add(name);
        }
    }

    public IReadOnlyList<T> All => _records.Values;

    /// <summary>The records that were found damaged. An older version has taken the place of those that are still there.</summary>
    public HashSet<string> Damaged { get; } = [];

    public void Add(string name, T record) => _records[name] = record;

    public void Remove(string name) => _records.Remove(name);

    public int Unwritten => _unwritten.Count;

    public IEnumerable<KeyValuePair<string, byte[]?>> Changes => _unwritten.Select(name => KeyValuePair.Create(
        Path.Combine(Path.GetFileName(_folder!), name + Ending), _records.TryGetValue(name, out var record) ? RecordForm.Write(record) : null));

    public void Compare()
    {
        foreach (var (name, record) in _records)
        {
            byte[] now = RecordForm.Short(record);
            if (_saved.TryGetValue(name, out var saved) && now.AsSpan().SequenceEqual(saved)) continue;
            _saved[name] = now;
            _unwritten.Add(name);
        }
        foreach (string name in _saved.Keys.Where(name => !_records.ContainsKey(name)))
        {
            _saved.Remove(name);
            _unwritten.Add(name);
        }
    }

    public void Write()
    {
        if (_folder != null) _unwritten.RemoveWhere(Write);
    }

    public void Restore()
    {
        foreach (string name in _records.Keys.Where(name => !_saved.ContainsKey(name)).ToArray()) _records.Remove(name);
        foreach (var (name, saved) in _saved)
            if (_records.TryGetValue(name, out var record)) RecordForm.Restore(record, saved);
            else _records[name] = RecordForm.ReadShort<T>(saved);
    }

    public void SetBack(TimeSpan by, DateTime now)
    {
        foreach (var record in All) RecordForm.SetBack(record, by, now);
    }

    /// <summary>A disk may be full for a while. The game goes on, and the next saving tries again.</summary>
    bool Write(string name)
    {
        try
        {
            var file = new SafeFile(Path.Combine(_folder!, name + Ending));
            if (_records.TryGetValue(name, out var record)) file.Write(RecordForm.Write(record));
            else file.Delete();
            _isFailing = false;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!_isFailing) Log.Warn($"{name} cannot be written: {e.Message}");
            _isFailing = true;
            return false;
        }
    }
}
