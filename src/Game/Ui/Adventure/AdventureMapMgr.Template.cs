using static Engine.Place;

namespace Korvane;

public sealed partial class AdventureMapMgr
{
    [Template("Scenes/AdventurePanel")]
    static Node Build()
    {
        AdventureMapMgr map = null!;
        map = new AdventureMapMgr { Islands = [.. Enumerable.Range(1, IslandChart.Count).Select(IslandBaseMgr.Build)], UIMgr = AdventureUIMgr.Build() };
        return Widgets.Screen(map, "[[home_adventure]]", () => map.Back(), new ScreenFrame { Scenery = _ => map.Chart.Node },
            new Node("Marks", Fill) { map.Islands.Select(mark => mark.Node).ToArray() },
            Widgets.Picture("Depth", Row(200), "Skin/DepthTop"),
            map.UIMgr.Node);
    }
}
