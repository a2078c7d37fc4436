using Google.Protobuf.Collections;

namespace Config;

/// <summary>
/// What all tables have in common: rows that are found by their first field. The index belongs to the
/// table object, so a newer copy of a table starts with its own. Of two rows with one key the later counts.
/// </summary>
public abstract class Table<TKey, TRecord> : ITable where TKey : notnull where TRecord : class
{
    static readonly Func<TRecord, TKey> _keyOf = Field<TKey>(1);

    volatile Dictionary<TKey, TRecord>? _index;
    RepeatedField<TRecord>? _rows;

    object? ITable.Find(object key) => key is TKey own ? GetRecord(own) : null;

    /// <summary>The row with this key, whatever the table calls it; null when there is none.</summary>
    public TRecord? GetRecord(TKey key) => Index.GetValueOrDefault(key);

    /// <summary>All rows, for those who don't know the table's own type.</summary>
    public RepeatedField<TRecord> Rows => _rows ??= (RepeatedField<TRecord>)GetType().GetProperty("Records")!.GetValue(this)!;

    protected Dictionary<TKey, TRecord> Index => _index ??= BuildIndex();

    /// <summary>Reads a field of any row by its number.</summary>
    protected static Func<TRecord, TValue> Field<TValue>(int number)
    {
        string member = typeof(TRecord).GetFields().First(field => field.IsLiteral && (int)field.GetRawConstantValue()! == number).Name;
        return typeof(TRecord).GetProperty(member[..^"FieldNumber".Length])!.GetMethod!.CreateDelegate<Func<TRecord, TValue>>();
    }

    Dictionary<TKey, TRecord> BuildIndex()
    {
        var index = new Dictionary<TKey, TRecord>(Rows.Count);
        foreach (var record in Rows) index[_keyOf(record)] = record;
        return index;
    }
}
