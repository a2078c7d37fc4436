using static Engine.Place;

namespace Korvane;

public sealed partial class AdventureMapMgr
{
    [Template("Scenes/AdventurePanel")]
    static Node Build()
    {
        AdventureMapMgr map = null!;
        var chart = SeaChart.Build();
        map = new AdventureMapMgr { Chart = chart, Islands = [.. chart.Islands.Select((_, i) => IslandBaseMgr.Build(i + 1))], UIMgr = AdventureUIMgr.Build() };
        return Widgets.Screen(map, "[[home_adventure]]", () => map.Back(), new ScreenFrame { Scenery = _ => chart.Node },
            new Node("Marks", Fill) { map.Islands.Select(mark => mark.Node).ToArray() },
            Widgets.Picture("Depth", Row(200), "Skin/DepthTop"),
            map.UIMgr.Node);
    }
}
