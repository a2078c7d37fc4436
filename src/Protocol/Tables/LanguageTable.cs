namespace Config;

/// <summary>The texts of one language.</summary>
public abstract class LanguageTable<TRecord> : Table<string, TRecord>, ITexts where TRecord : class
{
    static readonly Func<TRecord, string> _textOf = Field<string>(2);

    public TRecord? GetRecordByKey(string key) => GetRecord(key);

    public string? GetText(ReadOnlySpan<char> key) =>
        Index.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(key, out var record) ? _textOf(record) : null;
}
