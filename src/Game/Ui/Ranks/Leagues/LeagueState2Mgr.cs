using static Engine.Place;

namespace Korvane;

/// <summary>The league is over, and its chest is there.</summary>
public sealed class LeagueState2Mgr : Component, IDraws
{
    public required Image Icon { get; init; }
    public required LanguageLabel LvName { get; init; }

    public void Draw()
    {
        int league = GameData.MyArenaLv();
        Icon.Sprite = $"Icon/league-{league}";
        LvName.Value = $"[[league_lv{league}]]";
    }

    public static Node Build()
    {
        var page = new LeagueState2Mgr { Icon = new Image(), LvName = new LanguageLabel() };
        return new Node("Chest", Fill)
        {
            page, new Follows(page.Draw), Widgets.Picture("Depth", new(BottomLeft, BottomRight, Bottom, default, new(0, 360)), "Skin/Depth"),
            new Node("Icon", Area(846, 96, 228, 228, Top)) { page.Icon }, Widgets.Ribbon("Name", Area(546, 282, 828, 120, Top), page.LvName),
            Widgets.TextButton("Open", Area(660, 870, 600, 174, Bottom), "[[open]]", Widgets.On(LeagueSceneMgr.ReceiveReward), "Action", size: 92),
            Widgets.RoundButton("Rules", Area(1800, 960, 84, 84, BottomRight), "information", Widgets.On(LeagueSceneMgr.ShowRules)),
        };
    }
}
