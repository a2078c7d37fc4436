using static Engine.Place;

namespace Korvane;

/// <summary>How leagues work, below the chain of their badges.</summary>
public sealed class LeagueRulesMgr : BaseDialog
{
    const int Leagues = 10;

    [Template("Scenes/LeagueRulesPanel")]
    static Node Build()
    {
        var rules = new LeagueRulesMgr();
        return Widgets.Board(rules, Area(360, 108, 1200, 930, Middle), new Image("Skin/Scroll"),
            new LanguageLabel { Value = "[[league_rules_title]]" }, () => rules.CloseAnim("ButtonOff"), "Ribbon",
            new Node("Chain", Spot(102, 90, 996, 180)) { Widgets.Picture("Rod", Box(900, 12).At(0, 15), "Skin/BannerRod"), Enumerable.Range(1, Leagues).Select(Badge).ToArray() },
            Widgets.Rules(Spot(102, 282, 996, 564), "league_rules", ["score-cup", "lock-open", "chest-3"]));
    }

    static Node Badge(int league)
    {
        bool isOwn = league == GameData.MyArenaLv();
        float size = isOwn ? 126 : 88;
        var badge = new Node($"League{league}", Box(99.6f, 180).On(Left).At((league - 1) * 99.6f, 0));
        if (isOwn) badge.Add(Widgets.Picture("Glow", Box(240, 240).At(0, 15), "Skin/Glow"));
        badge.Add(Widgets.Icon("Badge", Box(size, size).At(0, 15), $"league-{league}"));
        badge.Add(new Node("Score", Box(96, 36).On(Bottom))
        {
            new Text(Lettering.Body.At(24).In(Palette.Wood)) { Content = LanguagesTool.Number(Config.arena.Find(league)?.Score ?? 0) + "+" },
        });
        return badge;
    }
}
