namespace Config;

public abstract class TableById<TRecord> : Table<int, TRecord> where TRecord : class
{
    public TRecord? GetRecordById(int id) => Find(id);

    /// <summary>The rules of a table that has but one row.</summary>
    public TRecord Row => Find(1) ?? throw new KeyNotFoundException($"{GetType().Name} has no row 1");
}
