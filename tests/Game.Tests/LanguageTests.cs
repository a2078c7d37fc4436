using Google.Protobuf;

namespace Korvane.Tests;

public sealed class LanguageTests : IDisposable
{
    readonly World _world = new();

    public LanguageTests()
    {
        Startup.Begin(_world);
        Speak("English");
        CfgMgr.SaveTable("languages_English", Blob(new Config.languages_English
        {
            Version = long.MaxValue,
            Records =
            {
                new Config.languages_English.Types.Record { Key = "gold", English = "Gold" },
                new Config.languages_English.Types.Record { Key = "win", English = "#{0} wins" },
                new Config.languages_English.Types.Record { Key = "hello", English = "  hello   big world " },
                new Config.languages_English.Types.Record { Key = "level", English = "Level " },
                new Config.languages_English.Types.Record { Key = "red", English = "<color=#ff0000>Red</color> sail" },
            },
        }));
    }

    public void Dispose()
    {
        Speak("English");
        Startup.End(_world);
        CfgMgr.Close();
    }

    [Theory]
    [InlineData("[[gold]]", null, CharCase.None, "Gold")]
    [InlineData("Total [[gold]]:", null, CharCase.lower, "total gold:")]
    [InlineData("[[win]]", "red", CharCase.UPPER, "RED WINS")]
    [InlineData("[[gold]] x [[win]] y", null, CharCase.None, "Gold x ")]
    [InlineData("[[gold]]!]]?", null, CharCase.None, "Gold!")]
    [InlineData("plain text", null, CharCase.UPPER, "plain text")]
    [InlineData(null, null, CharCase.UPPER, "")]
    [InlineData("[[missing]]", null, CharCase.UPPER, "KEY不存在")]
    [InlineData("[[hello]]", null, CharCase.FirstUp, "Hello big world")]
    [InlineData("[[hello]]!", null, CharCase.Title, "  Hello   Big World !")]
    [InlineData("[[level]]", null, CharCase.None, "Level")]
    [InlineData("[[level]]5", null, CharCase.None, "Level 5")]
    [InlineData("[[red]]", null, CharCase.UPPER, "<color=#ff0000>RED</color> SAIL")]
    public void A_label_writes_the_first_key_in_its_letter_case(string? value, string? param, CharCase letterCase, string shown) =>
        Assert.Equal(shown, Label(new LanguageLabel { Value = value, Params = param == null ? null : [param], Case = letterCase }).Content);

    [Fact]
    public void What_players_write_is_shown_as_it_stands()
    {
        var text = Label(new LanguageLabel { Value = "[[win]]", Params = ["<color=#ff0000>[[gold]]".Plain()] });
        Assert.Equal("<\u2060color=#ff0000>[\u2060[gold]] wins", text.Content);
        text.Get<LanguageLabel>().UpdateValue("[[gold]]".Plain());
        Assert.Equal("[\u2060[gold]]", text.Content);
    }

    [Fact]
    public void A_switch_reaches_every_label_that_is_shown()
    {
        Speak("Turkish");
        var text = Label(new LanguageLabel { Value = "[[gold]]", Case = CharCase.UPPER });
        Assert.Equal(("ALTIN", App.Ins!.XFont, false), (text.Content, text.Font, text.RightToLeft));
        Speak("Arabic");
        Assert.Equal((CfgMgr.GetTable<Config.languages_Arabic>().GetText("gold"), App.Ins!.GameFont, true), (text.Content, text.Font, text.RightToLeft));

        text.Node.Active = false;
        Speak("German");
        Assert.NotEqual("GOLD", text.Content);
        text.Node.Active = true;
        Assert.Equal("GOLD", text.Content);
    }

    [Theory]
    [InlineData("#{1}: #{0} #{2}", new[] { "5", "gold" }, "gold: 5 #{2}")]
    [InlineData("x#{0}y", new string?[] { null }, "xy")]
    [InlineData("x#{0}y", null, "x#{0}y")]
    [InlineData("#{0}", new[] { "#{1}", "z" }, "z")]
    [InlineData("#{0} and #{0}", new[] { "7" }, "7 and 7")]
    public void Values_fill_the_numbered_places(string text, string?[]? values, string filled) => Assert.Equal(filled, TextPlaces.Fill(text, values));

    /// <summary>The table holds 0.2, since the battle reckons with it.</summary>
    [Theory]
    [InlineData("English", "20%")]
    [InlineData("Turkish", "%20")]
    public void A_share_of_the_damage_reads_in_per_cent(string language, string share)
    {
        Speak(language);
        Assert.Equal(["30", "20", share], SkillTexts.Values(Config.yoke_skill.Of(4), level: 1));
    }

    /// <summary>Servers tell days as one text for everybody; what is none is shown as it came.</summary>
    [Theory]
    [InlineData("English", "2026.12.9~2026.12.24", "Dec 9, 2026\u00A0– Dec 24, 2026")]
    [InlineData("German", "2026.12.9~2026.12.24", "09.12.2026\u00A0– 24.12.2026")]
    [InlineData("Japanese", "2026.12.9~2026.12.24", "2026/12/09\u00A0– 2026/12/24")]
    [InlineData("Arabic", "2026.12.9~2026.12.24", "9/12/2026\u00A0– 24/12/2026")]
    [InlineData("German", "soon~2026.12.24", "soon~2026.12.24")]
    public void Days_are_told_as_the_language_does(string language, string told, string shown)
    {
        Speak(language);
        Assert.Equal(shown, Dates.Period(told));
    }

    [Theory]
    [InlineData("English", 3689.5f, "3,690")]
    [InlineData("German", 3689.5f, "3.690")]
    [InlineData("German", 112.54f, "112,5")]
    [InlineData("English", 0.25f, "0.25")]
    [InlineData("English", 8, "8")]
    public void Figures_have_as_many_digits_as_one_cares_for(string language, float value, string shown)
    {
        Speak(language);
        Assert.Equal(shown, LanguagesTool.Number(value));
    }

    static void Speak(string language) => LanguagesTool.ResetLanguage(language);

    static byte[] Blob(IMessage table) => new Config.TableCipher(CfgMgr.Key).Encipher(table.ToByteArray());

    Text Label(LanguageLabel label)
    {
        var text = new Text();
        _world.Root.Add(new Node("Label", Place.Box(400, 60)) { text, label });
        return text;
    }
}
