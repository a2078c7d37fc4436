namespace Config;

/// <summary>A language table, whichever the language.</summary>
public interface ITexts
{
    /// <summary>Null when the language lacks the key.</summary>
    string? GetText(ReadOnlySpan<char> key);
}
