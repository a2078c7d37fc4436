namespace Korvane;

/// <summary>
/// All tables of the game, each in its newest copy: the packaged one, or a later one that the server sent.
/// Packaged tables are read when they are first asked for. Safe to read from several threads.
/// </summary>
public sealed class TableStore
{
    readonly HeldTable[] _tables;
    readonly Dictionary<string, HeldTable> _byName;
    readonly Config.TableCipher _cipher;
    readonly TableCache? _cache;

    /// <summary>Without a cache, what the server sends lasts until the end of the program.</summary>
    public TableStore(IReadOnlyList<string> names, Func<string, byte[]?> packaged, string key, TableCache? cache = null)
    {
        _cipher = new Config.TableCipher(key);
        _cache = cache;
        _tables = [.. names.Select(name => new HeldTable(name, () => packaged(name), _cipher))];
        _byName = _tables.ToDictionary(table => table.Name);
        foreach (var table in _tables)
            if (cache?.Read(table.Name) is { } blob) table.Offer(blob, evenIfEqual: false);
    }

    /// <summary>By its place among the names.</summary>
    public HeldTable this[int place] => _tables[place];

    public HeldTable? Find(string name) => _byName.GetValueOrDefault(name);

    /// <summary>
    /// Takes a copy from the server. One that is older than the table held, or unreadable, changes nothing,
    /// neither here nor in the cache.
    /// </summary>
    public void Save(string name, byte[] blob)
    {
        var held = Find(name) ?? throw new ArgumentException($"{name} is no table", nameof(name));
        if (held.Offer(blob, evenIfEqual: true)) _cache?.Write(name, blob);
    }
}
