using Google.Protobuf;

namespace Content;

/// <summary>All tables and texts together, as the checks read them.</summary>
sealed class Book(IEnumerable<TableFile> tables, TextFile english)
{
    readonly Dictionary<string, TableFile> _tables = tables.ToDictionary(table => table.Name);

    public IEnumerable<TableFile> Tables => _tables.Values;

    public T Get<T>() where T : IMessage => (T)_tables[typeof(T).Name].Table;

    public bool HasText(string key) => english.Texts.ContainsKey(key);

    /// <summary>Where is a row or a whole table.</summary>
    public void Fault(IMessage where, string field, string rule)
    {
        var type = where.Descriptor;
        if (type.ContainingType == null) _tables[type.Name].Fault(null, field, rule);
        else _tables[type.ContainingType.Name].Fault(type.FindFieldByNumber(1).Accessor.GetValue(where), field, rule);
    }
}
