namespace Config;

public abstract class TableByLv<TRecord> : Table<int, TRecord> where TRecord : class
{
    public TRecord? GetRecordByLv(int lv) => GetRecord(lv);
}
