using static Engine.Place;

namespace Engine.Tests;

public class TextTests
{
    static readonly Dictionary<string, Font> _fonts = new()
    {
        ["en"] = Font.Default, ["de"] = Font.Default, ["ar"] = Font.Default, ["th"] = Font.Thai,
        ["ja"] = Font.Japanese, ["ko"] = Font.Korean, ["zh"] = Font.Chinese,
    };

    /// <summary>A bar stands where the next line begins. Each line must look as if it stood alone, from left to right.</summary>
    [Theory]
    [InlineData("en", "Battle", "Battle")]
    [InlineData("en", "The quick crew mends\nthe sail", "The quick |crew mends|the sail")]
    [InlineData("en", "We sail. Are you in?", "We sail. |Are you in?")]
    [InlineData("de", "Die Segel-Mannschaft flickt", "Die Segel-|Mannschaft |flickt")]
    [InlineData("de", "Wiederherstellungszeit", "Wiederherst|ellungszeit")]
    [InlineData("th", "ยุทธนาวี\u200Bครั้ง\u200Bใหญ่\u200Bของ\u200Bกองเรือ", "ยุทธนาวี\u200B|ครั้ง\u200Bใหญ่\u200B|ของ\u200Bกองเรือ")]
    [InlineData("ja", "艦隊の海戦を、いま。", "艦隊の|海戦を、|いま。")]
    [InlineData("ja", "今シーズンの報酬を受け取る", "今シーズンの|報酬を|受け取る")]
    [InlineData("ja", "艦隊海戦をはじめる", "艦隊海戦を|はじめる")]
    [InlineData("ja", "艦隊海戦をい、まだ", "艦隊海戦を|い、まだ")]
    [InlineData("zh", "開始艦隊的「海戰」", "開始艦隊的|「海戰」")]
    [InlineData("zh", "船到了，大家上岸", "船到了，|大家上岸")]
    [InlineData("ko", "해전을 시작합니다", "해전을 |시작합니다")]
    [InlineData("ar", "معركة بحرية كبيرة بين الأساطيل", "معركة بحرية |كبيرة بين |الأساطيل")]
    public void Lines_break_where_the_language_allows(string language, string text, string expected)
    {
        var lines = new Text { Content = text, Font = _fonts[language], FontSize = 40, Shrinks = false };
        _ = new Node("Text", Box(250, 0)) { lines };
        var drawn = lines.Layout.Letters.GroupBy(letter => MathF.Round(letter.At.Y / (40 * 1.3f) - 0.8f)).Select(line => Figures(line));
        Assert.Equal(expected.Split('|').Select(line => Figures(Alone(line, _fonts[language]).Letters)), drawn);
        Assert.Equal(expected.Split('|').Length * 40 * 1.3f, lines.PreferredHeight, 0.1f);
    }

    /// <summary>Words in two directions, each in its own, in the order in which they are read from the left edge.</summary>
    [Theory]
    [InlineData("Sunk by سفينة at 3:45", false, "Sunk by |ةنيفس| at 3:45")]
    [InlineData("سفينة 12, 5+ Falcon", false, "Falcon| |+5| |,12| |ةنيفس")]
    [InlineData("Falcon 5!", true, "!|Falcon 5")]
    [InlineData("Falcon 5!", false, "Falcon 5!")]
    public void Mixed_directions_keep_their_order(string text, bool rightToLeft, string fromTheLeft)
    {
        var shown = Alone(text, Font.Default, rightToLeft).Letters.Select(letter => letter.File == FontFile.Arabic);
        var expected = fromTheLeft.Where(letter => letter is not (' ' or '|')).Select(letter => letter >= 0x600);
        Assert.Equal(expected, shown);
        string latin = string.Concat(fromTheLeft.Where(letter => letter is < '\u0600' and not (' ' or '|')));
        Assert.Equal(Figures(Alone(latin, Font.Default).Letters), Figures(Alone(text, Font.Default, rightToLeft).Letters.Where(letter => letter.File != FontFile.Arabic)));
    }

    /// <summary>The block stands where it is told to, but its lines begin where they are read from.</summary>
    [Theory]
    [InlineData("The quick crew mends", false)]
    [InlineData("معركة بحرية كبيرة بين الأساطيل", true)]
    public void Lines_begin_on_the_side_from_which_they_are_read(string content, bool fromTheRight)
    {
        var text = new Text { Content = content, FontSize = 40, Align = Align.Left };
        _ = new Node("Text", Box(250, 200)) { text };
        var starts = text.Layout.Letters.GroupBy(letter => letter.At.Y).Select(line => line.Min(letter => letter.At.X));
        Assert.Equal(fromTheRight, starts.Max() > 10);
    }

    [Fact]
    public void A_text_is_measured_as_soon_as_it_is_set()
    {
        var text = new Text(Lettering.Title) { Content = "12" };
        _ = new Node("Text") { text };
        float before = text.PreferredWidth;
        text.Content = "12,480";
        Assert.True(text.PreferredWidth > 2 * before);
        Assert.Equal(text.PreferredWidth, text.CaretAt(6), 0.01f);

        text.Content = "12<COLOR=#FF0000>,4</COLOR>80";
        Assert.Equal(6, text.Layout.Letters.Length);
        Assert.Equal([null, null, new Color(1, 0, 0), new Color(1, 0, 0), null, null], text.Layout.Letters.Select(letter => letter.Color));
        text.Content = "<\u2060color=#FF0000>";
        Assert.Equal(15, text.Layout.Letters.Length);
    }

    [Fact]
    public void A_text_shrinks_to_stay_in_its_node()
    {
        var text = new Text(Lettering.Button) { Content = "Wiederherstellung" };
        _ = new Node("Button", Box(260, 60)) { text };
        Assert.True(text.Layout is { Fits: true, Scale: < 0.9f and > 0.6f, Size.X: <= 260 });
        text.Content = "Wiederherstellungsgeschwindigkeit der Mannschaft";
        Assert.False(text.Layout.Fits);
    }

    /// <summary>A word that a line would split makes the text a little smaller; one that no size would save is split, into parts of like length.</summary>
    [Theory]
    [InlineData("今シーズン", 180, 1)]
    [InlineData("最大攻撃力上昇中", 220, 2)]
    public void Words_without_spaces_between_them_stay_whole_if_they_can(string content, float width, int lines)
    {
        var text = new Text { Content = content, Font = Font.Japanese, FontSize = 40 };
        _ = new Node("Text", Box(width, 120)) { text };
        var ends = text.Layout.Letters.GroupBy(letter => letter.At.Y).Select(line => line.Count());
        Assert.Equal(Enumerable.Repeat(content.Length / lines, lines), ends);
        Assert.Equal(lines > 1, text.Layout.Scale == 1);
    }

    [Fact]
    public void An_endless_word_of_a_player_leaves_the_others_their_size()
    {
        var text = new Text { Content = "We sail at dawn " + new string('o', 60), FontSize = 40, HasMarkup = false };
        _ = new Node("About us", Box(400, 400)) { text };
        Assert.True(text.Layout is { Fits: true, Scale: 1, Size.X: <= 400 });
    }

    /// <summary>Half a character, two that no font has, and a sign that would turn the line round.</summary>
    [Fact]
    public void What_cannot_be_written_becomes_a_sign()
    {
        var sign = Assert.Single(Alone("□", Font.Default).Letters).Figure;
        Assert.Equal([sign, sign, sign, Alone("a", Font.Default).Letters[0].Figure], Alone("\uD83D\U0001F600\u2764\uFE0F\u202Ea", Font.Default).Letters.Select(letter => letter.Figure));
    }

    static TextLayout Alone(string text, Font font, bool rightToLeft = false) =>
        Placed(new Text { Content = text, Font = font, FontSize = 40, RightToLeft = rightToLeft });

    static TextLayout Placed(Text text)
    {
        _ = new Node("Text") { text };
        return text.Layout;
    }

    static string Figures(IEnumerable<Glyph> letters) => string.Join(' ', letters.Select(letter => letter.Figure));
}
