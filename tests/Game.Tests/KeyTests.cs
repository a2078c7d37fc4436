using System.Text.RegularExpressions;

namespace Korvane.Tests;

public partial class KeyTests
{
    static readonly HashSet<string> _texts = [.. Config.languages_English.All.Select(text => text.Key)];

    [Fact]
    public void Every_key_that_the_code_names_has_a_text() => Assert.Empty(Named(Keys()).Where(named => !_texts.Contains(named.Key)));

    /// <summary>Keys such as captain7 are put together at run time; content/texts/texts.tsv holds how far each family goes.</summary>
    [Fact]
    public void Every_family_of_keys_has_texts() => Assert.Empty(Named(Families()).Where(named => !_texts.Any(key => key.StartsWith(named.Key) && key != named.Key)));

    /// <summary>A new text begins with its English row; until the others are written, players read that.</summary>
    [Fact]
    public void Every_language_has_every_text()
    {
        string folder = Repository.PathOf("content/texts");
        var english = Rows(Path.Combine(folder, "texts.en.tsv"));
        var lacking = Directory.GetFiles(folder, "texts.*.tsv").Select(file => (File: Path.GetFileName(file), Keys: english.Except(Rows(file)).ToArray())).Where(language => language.Keys.Length > 0);
        string list = string.Join('\n', lacking.Select(language => $"{language.File} lacks {string.Join(", ", language.Keys)}"));
        Assert.True(list == "", list);
    }

    static HashSet<string> Rows(string file) => [.. File.ReadLines(file).Where(line => line != "" && line[0] != '#').Select(line => line.Split('\t')[0])];

    static IEnumerable<(string File, string Key)> Named(Regex keys) =>
        from file in Repository.Code("Game").Concat(Repository.Code("Servers")).Append(Repository.PathOf("content/tables/server.json"))
        from Match key in keys.Matches(File.ReadAllText(file))
        select (Path.GetFileName(file), key.Groups["key"].Value);

    [GeneratedRegex("""(?<!///.*)(?:\[\[(?<key>\w+)\]\]|LanguagesTool\.(?:ConvertKey|GetString)\("(?<key>\w+)"[,)])""")]
    private static partial Regex Keys();

    [GeneratedRegex("""(?<!///.*)(?:\[\[(?<key>\w+)(?:\{|" \+)|LanguagesTool\.(?:ConvertKey|GetString)\((?:\$"(?<key>\w+)\{|"(?<key>\w+)" \+))""")]
    private static partial Regex Families();
}
