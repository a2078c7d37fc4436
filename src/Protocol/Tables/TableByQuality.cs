namespace Config;

public abstract class TableByQuality<TRecord> : Table<int, TRecord> where TRecord : class
{
    public TRecord? GetRecordByQuality(int quality) => GetRecord(quality);
}
