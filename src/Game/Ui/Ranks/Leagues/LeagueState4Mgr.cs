using static Engine.Place;

namespace Korvane;

/// <summary>The league is over, but its chest isn't there yet.</summary>
static class LeagueState4Mgr
{
    public static Node Build() => new("Over", Fill)
    {
        Widgets.Picture("Depth", new(BottomLeft, BottomRight, Bottom, default, new(0, 360)), "Skin/Depth"),
        Widgets.Words("Text", Area(360, 882, 1200, 150, Bottom), "[[league_over]]", Lettering.Heading.At(52)),
        Widgets.RoundButton("Rules", Area(1800, 960, 84, 84, BottomRight), "information", Widgets.On(LeagueSceneMgr.ShowRules)),
    };
}
