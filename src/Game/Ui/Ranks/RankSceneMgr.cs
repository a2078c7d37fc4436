using static Engine.Place;

namespace Korvane;

/// <summary>Where one knows how one stands: this week, this season, and by the strength of one's ships.</summary>
public sealed class RankSceneMgr : Component, ISingle<RankSceneMgr>, IDraws
{
    public static RankSceneMgr? Ins => ISingle<RankSceneMgr>.Ins;

    public required Choice Tabs { get; init; }
    public required IReadOnlyList<Node> Panels { get; init; }

    /// <summary>On the week's tab: a league's chest can be opened.</summary>
    public required Node Dot { get; init; }

    public void Draw() => Dot.Active = Due.LeagueChest;

    public void ShowPanel(int page)
    {
        Tabs.Open = page;
        for (int i = 0; i < Panels.Count; i++) Panels[i].Active = i == page;
    }

    protected override void OnCreated() => Tabs.Changed += page =>
    {
        SoundMgr.Play("ButtonOn");
        ShowPanel(page);
    };

    [Template("Scenes/RankPanel")]
    static Node Build()
    {
        var ranks = new RankSceneMgr { Tabs = new Choice(), Panels = [WeeklyRankMgr.Build(), TotalRankMgr.Build(), PrRankMgr.Build()], Dot = Widgets.Dot() };
        for (int i = 1; i < ranks.Panels.Count; i++) ranks.Panels[i].Active = false;
        var tabs = Widgets.Choice("Tabs", Area(540, 42, 732, 66, Top), ranks.Tabs, "[[this_week]]", "[[this_season]]", "[[ranks_power]]");
        tabs.Get("Page1").Add(ranks.Dot);
        return Widgets.Screen(ranks, "[[ranks_title]]", () => MenuMgr.Ins!.Close(ranks), new ScreenFrame { Scenery = _ => OpenSea.Sky(2), HasVeil = false },
            Widgets.Picture("Depth", Fill, "Skin/Depth"), new Node("Pages", Fill) { ranks.Panels }, tabs);
    }
}
