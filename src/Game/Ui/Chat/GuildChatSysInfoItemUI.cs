using System.Globalization;
using Msg;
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
        var line = new GuildChatSysInfoItemUI { News = news, Content = new LanguageLabel { Value = news.Key, Case = CharCase.None } };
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

/// <summary>
/// An event of the clan: "region,score,name" and what belongs to its kind. A short form leaves out region and score.
/// </summary>
/// <param name="By">Who has removed him.</param>
/// <param name="Job">His new one, or 0.</param>
/// <param name="IsSad">He has gone, or fallen.</param>
public readonly record struct ClanNews(string Key, string Region, int Score, string Name, string By = "", int Job = 0, bool IsSad = false)
{
    public int League => Score < 0 ? GameData.MyArenaLv() : GameData.GetArenaLvByScore(Score);
    public string Flag => ShipResources.FlagSpr(GameData.GetFalgName(Region));

    /// <summary>Null for a line of another kind, or without a name.</summary>
    public static ClanNews? Read(MyClanChat chat)
    {
        string[] all = chat.Msg.Split(',');
        int own = chat.MsgType switch { ClanChatType.CctChangeJob => 2, ClanChatType.CctJoin or ClanChatType.CctLeave or ClanChatType.CctExpel => 1, _ => 0 };
        if (own == 0 || all[0] == "") return null;
        bool isLong = all.Length >= own + 2 && int.TryParse(all[1], NumberStyles.None, CultureInfo.InvariantCulture, out _);
        string[] parts = isLong ? all[2..] : all;
        int score = isLong ? int.Parse(all[1], CultureInfo.InvariantCulture) : -1;
        var news = new ClanNews("[[one_join_guild]]", isLong ? all[0] : "", score, parts[0]);
        return chat.MsgType switch
        {
            ClanChatType.CctLeave => news with { Key = "[[one_quite_guild]]", IsSad = true },
            // Who has done it may be missing.
            ClanChatType.CctExpel => news with { Key = parts.Length > 1 ? "[[one_removed_guild]]" : "[[one_quite_guild]]", By = parts.ElementAtOrDefault(1) ?? "", IsSad = true },
            ClanChatType.CctChangeJob when parts.Length > 1 && parts[1] is [>= '1' and <= '4' and var job] =>
                news with { Key = "[[one_guild_job_change]]", Job = job - '0', IsSad = parts.ElementAtOrDefault(2) == "0" },
            ClanChatType.CctChangeJob => null,
            _ => news,
        };
    }
}
