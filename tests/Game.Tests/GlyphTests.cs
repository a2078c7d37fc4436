using System.Globalization;

namespace Korvane.Tests;

public class GlyphTests
{
    public static TheoryData<string> Languages => [.. LanguagesTool.All.Select(language => language.Name)];

    /// <summary>Capitals too, since most labels are written in them.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void The_fonts_have_every_letter_of_the_language(string language)
    {
        new World().Root.Add(new Node("App") { new App() });
        var font = Korvane.Languages.OwnFontOf(language) ?? App.Ins!.GameFont;
        var texts = (Google.Protobuf.IMessage)CfgMgr.GetTable("languages_" + language);
        string written = string.Concat(((IEnumerable<object>)texts.GetType().GetProperty("Records")!.GetValue(texts)!)
            .Select(row => (string)row.GetType().GetProperty(language)!.GetValue(row)!));

        written += 0.3f.ToString("P0", Korvane.Languages.CultureOf(language));
        var missing = (written + Korvane.Languages.CultureOf(language).TextInfo.ToUpper(written)).Distinct()
            .Where(letter => letter is '\u202F' || !char.IsWhiteSpace(letter) && char.GetUnicodeCategory(letter) != UnicodeCategory.Format)
            .Where(letter => Figure(letter, font) == Figure('\uFFFD', font));
        Assert.Equal("", string.Concat(missing));
    }

    static uint Figure(char letter, Font font)
    {
        var text = new Text { Content = letter.ToString(), Font = font };
        _ = new Node("Text") { text };
        return text.Layout.Letters[0].Figure;
    }
}
