using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Korvane.Tests;

public partial class KeyTests
{
    /// <summary>Keys that are put together at run time are held by content/texts/texts.tsv.</summary>
    [Fact]
    public void Every_key_that_the_code_names_has_a_text()
    {
        var texts = CfgMgr.GetTable<Config.languages_English>();
        var missing = Directory.GetFiles(Path.Combine(Root(), "src", "Game"), "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains("/obj/"))
            .SelectMany(file => Keys().Matches(File.ReadAllText(file)).Select(key => (File: Path.GetFileName(file), Key: key.Groups["key"].Value)))
            .Where(named => texts.GetText(named.Key) == null);
        Assert.Empty(missing);
    }

    static string Root([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../.."));

    [GeneratedRegex("""(?<!///.*)(?:\[\[(?<key>\w+)\]\]|LanguagesTool\.(?:ConvertKey|GetString)\("(?<key>\w+)"[,)])""")]
    private static partial Regex Keys();
}
