namespace Korvane;

/// <summary>
/// All that the main server keeps. Who changes a record need not say so: saving compares each with what it was. Without a data
/// folder everything ends with the servers.
/// </summary>
sealed class Archive(string data)
{
    readonly List<IShelf> _shelves = [];

    public Shelf<T> Open<T>(string name) where T : class
    {
        var shelf = new Shelf<T>(data == "" ? null : Directory.CreateDirectory(Path.Combine(data, name)).FullName);
        _shelves.Add(shelf);
        return shelf;
    }

    /// <summary>Writes down what has changed, and what could not be written before.</summary>
    public void Save()
    {
        foreach (var shelf in _shelves) shelf.Save();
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
}
