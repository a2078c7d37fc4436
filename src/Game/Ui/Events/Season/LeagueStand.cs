using static Engine.Place;

namespace Korvane;

/// <summary>Where a player stands: his league and his score.</summary>
public sealed class LeagueStand : Component
{
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text Score { get; init; }

    public void Show(int score)
    {
        int league = GameData.GetArenaLvByScore(score);
        (Icon.Sprite, Name.Value, Score.Content) = (MenuMgr.GetRankSprsSpr(league - 1), $"[[league_lv{league}]]", LanguagesTool.Number(score));
    }

    /// <summary>600 wide.</summary>
    public static Node Build(Place place, out LeagueStand stand)
    {
        stand = new LeagueStand { Icon = new Image(), Name = new LanguageLabel(), Score = new Text(Lettering.Number) };
        return new Node("League", place)
        {
            stand, new Node("Icon", Spot(96, 0, 408, 408)) { stand.Icon },
            Widgets.Label("Name", Spot(0, 426, 600, 78), stand.Name, Lettering.Heading.At(64)),
            Widgets.Price("Score", Spot(0, 510, 600, 84), stand.Score, "score-cup", 60),
        };
    }
}
