using static Engine.Place;

namespace Korvane;

/// <summary>What happened in the clan stands between the lines: who came and went, and who has another role.</summary>
public sealed class GuildChatSysInfoItemUI : Component
{
    public required LanguageLabel Content { get; init; }
    public required ClanNews News { get; init; }

    public static Node Make(MyClanChat chat)
    {
        if (ClanNews.Read(chat) is not { } news) return new("Nothing", Row(0));
        var colour = news.IsSad ? Palette.ParchmentShade : Palette.Gold.Lighter(0.2f);
        var line = new GuildChatSysInfoItemUI { News = news, Content = new LanguageLabel { Value = news.Key } };
        return new("News", Row(69))
        {
            line,
            new Node("Pill", Box(0, 54).On(Top))
            {
                new Image("Skin/Well"), new Stack { Sideways = true, Spacing = 15, Before = 24, After = 27 },
                Widgets.Icon("LvIcon", Box(36, 36), $"league-{news.League}"), Widgets.Picture("Flag", Box(36, 24), news.Flag),
                new Node("Words", Box(0, 54)) { new Text(Lettering.Body.In(colour)), new SnugText { Widest = 760 }, line.Content },
                new Node("Time", Box(0, 54)) { new Text(Lettering.Small) { Content = ChatText.TimeOf(chat.SendAt) }, new SnugText() },
            },
        };
    }

    protected override void OnShown()
    {
        Fill();
        LanguagesTool.OnLanguageChange += Fill;
    }

    protected override void OnHidden() => LanguagesTool.OnLanguageChange -= Fill;

    void Fill() => Content.UpdateParams(News.Name.Plain(), News.Job > 0 ? LanguagesTool.GetString($"guild_job{News.Job}") : News.By.Plain());
}
