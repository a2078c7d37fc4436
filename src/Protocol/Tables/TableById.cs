namespace Config;

public abstract class TableById<TRecord> : Table<int, TRecord> where TRecord : class
{
    public TRecord? GetRecordById(int id) => GetRecord(id);
}
