namespace Content;

/// <summary>
/// The texts of one language: a row a key, a tab between them. Lines that begin with # are remarks; one such as
/// "# version 2" numbers the table.
/// </summary>
sealed class TextFile
{
    const string VersionMark = "# version ";

    readonly string _file;
    readonly ContentFaults _faults;
    readonly Dictionary<string, int> _lines = [];

    public TextFile(string folder, Language language, ContentFaults faults)
    {
        Language = language;
        _file = Path.Combine(folder, $"texts.{language.Code}.tsv");
        _faults = faults;

        int line = 0;
        foreach (string written in File.ReadLines(_file))
        {
            line++;
            if (written.StartsWith(VersionMark) && long.TryParse(written[VersionMark.Length..], out long version)) Version = version;
            if (written == "" || written.StartsWith('#') || written == "key\ttext") continue;
            if (written.Split('\t') is not [var key, var text]) faults.Add(_file, line, "a row is a key, a tab and a text");
            else if (!_lines.TryAdd(key, line)) faults.Add(_file, line, $"{key} stands here twice");
            else Texts[key] = text.Replace("\\n", "\n");
        }
    }

    public Language Language { get; }
    public long Version { get; } = 1;
    public Dictionary<string, string> Texts { get; } = [];

    /// <summary>All texts that there are, in English where this language still lacks them.</summary>
    public IEnumerable<KeyValuePair<string, string>> Completed(TextFile english) =>
        english.Texts.Select(text => KeyValuePair.Create(text.Key, Texts.GetValueOrDefault(text.Key, text.Value)));

    public void Fault(string key, string what) => _faults.Add(_file, _lines.GetValueOrDefault(key, 1), $"{key}: {what}");
}
