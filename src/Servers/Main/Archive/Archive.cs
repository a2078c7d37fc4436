using System.Text.Json;
using Google.Protobuf;

namespace Korvane;

/// <summary>
/// All that the main server keeps. Who changes a record need not say so: saving compares each with what it was. Without a data
/// folder everything ends with the servers.
/// </summary>
sealed class Archive
{
    readonly string _data;
    readonly List<IShelf> _shelves = [];

    /// <summary>The files that lag behind, by their places in the data folder, as they are to be; null for one that goes.</summary>
    readonly Dictionary<string, byte[]?> _unwritten = [];

    /// <summary>
    /// The same on the disk. Files that change together, as a purse and the clan that was founded with it, are written here first: so a
    /// dying program leaves all of a change, or nothing. It comes and goes: who looks through the records must not find it among them.
    /// </summary>
    readonly SafeFile _begun;

    public Archive(string data)
    {
        _data = data;
        _begun = new SafeFile(Path.Combine(data, "begun"));
        if (data != "") _unwritten = _begun.Read(file => JsonSerializer.Deserialize<Dictionary<string, byte[]?>>(file)) ?? [];
    }

    public Shelf<T> Open<T>(string name) where T : class
    {
        var shelf = _data == "" ? new Shelf<T>() : new Shelf<T>(_data, name, _unwritten);
        _shelves.Add(shelf);
        return shelf;
    }

    /// <summary>Writes down what has changed, and what could not be written before.</summary>
    public void Save()
    {
        foreach (var (name, content) in _shelves.SelectMany(shelf => shelf.Changes())) _unwritten[name] = content;
        if (_unwritten.Count == 0) return;
        // A single file is whole by itself, unless something older would come back over it.
        bool isWhole = _unwritten.Count == 1 && !File.Exists(_begun.Path);
        if (!isWhole && !_begun.Write(JsonSerializer.SerializeToUtf8Bytes(_unwritten))) return;
        foreach (var (name, content) in _unwritten)
        {
            var file = new SafeFile(Path.Combine(_data, name));
            if (content == null ? file.Delete() : file.Write(content)) _unwritten.Remove(name);
        }
        if (!isWhole && _unwritten.Count == 0) _begun.Delete();
    }

    /// <inheritdoc cref="IShelf.SetBack"/>
    public void SetBack(TimeSpan by, DateTime now)
    {
        foreach (var shelf in _shelves) shelf.SetBack(by, now);
    }

    /// <summary>Does something wholly or not at all: when it throws, all records are again as they were. What it has done is saved.</summary>
    public bool Do(Action act)
    {
        Save();
        try
        {
            act();
        }
        catch (Exception e) when (e is not InvalidProtocolBufferException)      // who can't be understood has done nothing yet
        {
            Log.Error(e);
            foreach (var shelf in _shelves) shelf.Restore();
            return false;
        }
        Save();
        return true;
    }
}
