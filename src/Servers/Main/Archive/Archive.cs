using System.Text.Json;

namespace Korvane;

/// <summary>
/// All that the main server keeps. Who changes a record need not say so: saving compares each with what it was. Without a data
/// folder everything ends with the servers.
/// </summary>
sealed class Archive
{
    readonly string _data;
    readonly List<IShelf> _shelves = [];

    /// <summary>
    /// Files that change together, as a purse and the clan that was founded with it. They are written here first, so that the next start
    /// ends what a dying program has begun. It comes and goes: who looks through the records must not find it among them.
    /// </summary>
    readonly SafeFile _begun;

    public Archive(string data)
    {
        _data = data;
        _begun = new SafeFile(Path.Combine(data, "begun"));
        if (data != "" && _begun.Read(file => JsonSerializer.Deserialize<Dictionary<string, byte[]?>>(file)) is { } files) Try(() => End(files));
    }

    public Shelf<T> Open<T>(string name) where T : class
    {
        var shelf = new Shelf<T>(_data == "" ? null : Directory.CreateDirectory(Path.Combine(_data, name)).FullName);
        _shelves.Add(shelf);
        return shelf;
    }

    /// <summary>Writes down what has changed, and what could not be written before.</summary>
    public void Save()
    {
        foreach (var shelf in _shelves) shelf.Compare();
        int files = _data == "" ? 0 : _shelves.Sum(shelf => shelf.Unwritten);
        // What could not be ended must not come back over what is newer.
        bool isOne = files == 0 || files == 1 && !File.Exists(_begun.Path);
        if (!isOne) Try(() => _begun.Write(JsonSerializer.SerializeToUtf8Bytes(_shelves.SelectMany(shelf => shelf.Changes).ToDictionary())));
        foreach (var shelf in _shelves) shelf.Write();
        if (!isOne) Try(_begun.Delete);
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
        catch (Exception e)
        {
            Log.Error(e);
            foreach (var shelf in _shelves) shelf.Restore();
            return false;
        }
        Save();
        return true;
    }

    void End(Dictionary<string, byte[]?> files)
    {
        foreach (var (name, content) in files)
        {
            var file = new SafeFile(Path.Combine(_data, name));
            if (content == null) file.Delete();
            else file.Write(content);
        }
        _begun.Delete();
    }

    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn(e.Message);
        }
    }
}
