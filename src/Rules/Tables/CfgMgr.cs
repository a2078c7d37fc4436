using System.Reflection;
using System.Text;

namespace Korvane;

/// <summary>
/// The configuration tables, for client and servers alike. Single rows are asked of the table's name (<see cref="Rows"/>).
/// Whoever holds a table may go on reading it when a newer copy has taken its place.
/// </summary>
public static class CfgMgr
{
    /// <summary>What stands in place of a value whose row is missing.</summary>
    public const string NoSuchKey = "Key不存在";

    static readonly Assembly _package = typeof(CfgMgr).Assembly;
    static readonly string[] _names = Encoding.UTF8.GetString(Read("TableNames")!).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    static TableStore _store = new(_names, Packaged, Key);

    /// <summary>All tables, in the order of the schema.</summary>
    public static IReadOnlyList<string> TableNames => _names;

    /// <summary>The key with which tables are enciphered, here and at the server.</summary>
    public static string Key => _package.GetCustomAttributes<AssemblyMetadataAttribute>().Single(data => data.Key == "TableKey").Value!;

    /// <summary>
    /// Keeps what the server sends in this folder from now on, and takes from it what earlier runs kept.
    /// Until then, and in servers and tests, the packaged tables stand alone.
    /// </summary>
    public static void Open(string dataFolder, string appVersion) =>
        _store = new TableStore(_names, Packaged, Key, new TableCache(dataFolder, appVersion));

    /// <summary>Back to the packaged tables alone.</summary>
    public static void Close() => _store = new TableStore(_names, Packaged, Key);

    public static T GetTable<T>() where T : class, IMessage => (T)GetTable(Place<T>.Index);

    public static IMessage GetTable(string name) => _store.Find(name)?.Table ?? throw Absent(name);

    public static bool ContainsTable(string name) => _store.Find(name)?.Table != null;

    public static long GetTableVersion(string name) => _store.Find(name) is { Table: not null } held ? held.Version : throw Absent(name);

    /// <summary>Takes a table as the main server sends it.</summary>
    public static void SaveTable(string name, byte[] blob) => _store.Save(name, blob);

    /// <summary>A language table such as <c>languages_English</c>; null for a language without one.</summary>
    public static Config.ITexts? GetTexts(string table) => _store.Find(table)?.Table as Config.ITexts;

    /// <summary>
    /// A value by the names of its table, row and member (<c>LvPices</c> for the field lv_pices). Null when there
    /// is no such table.
    /// </summary>
    public static object? GetConfigValue(string table, object record, string property)
    {
        if (_store.Find(table) == null) return null;
        return ((Config.ITable)GetTable(table)).Find(record) is { } row ? row.GetType().GetProperty(property)?.GetValue(row) : NoSuchKey;
    }

    /// <summary>A table's place among the names, for who asks often.</summary>
    internal static int PlaceOf(string name) => Array.IndexOf(_names, name);

    internal static IMessage GetTable(int place) => _store[place].Table ?? throw Absent(_names[place]);

    static KeyNotFoundException Absent(string name) => new("no static config table:" + name);

    static byte[]? Packaged(string name) => Read("Configs/" + name);

    static byte[]? Read(string resource)
    {
        using var stream = _package.GetManifestResourceStream(resource);
        if (stream == null) return null;
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    static class Place<T>
    {
        public static readonly int Index = PlaceOf(typeof(T).Name);
    }
}
