namespace Korvane;

/// <summary>The seas of the lessons: open water before the islands.</summary>
static class LessonScenes
{
    const float Width = 1300, Ring = 90;

    [Template("battle_guide")]
    static Node First()
    {
        var panel = LessonPanel.Build();
        var (marker, stronghold) = (Marker(panel), Treasure(new(-75, 0)));
        return Build(new GuideMgr { Panel = panel, Marker = marker, Stronghold = stronghold }, marker, stronghold.Node);
    }

    [Template("battle_guide_2")]
    static Node SecondForm()
    {
        var panel = LessonPanel.Build();
        var (marker, stronghold, line, guns) = (Marker(panel), Treasure(new(0, 260)), GuideLine.Build(), GuideMainGunExtend.Build());
        return Build(new GuideMgr3 { Panel = panel, Marker = marker, Stronghold = stronghold, MoveLine = line, MainGunExtend = guns }, marker, stronghold.Node, line.Node, guns);
    }

    [Template("battle_guide2")]
    static Node Weapon() => Build(new GuideMgr2 { Panel = LessonPanel.Build() });

    static Node Build(SeaLesson lesson, params ReadOnlySpan<Node> more)
    {
        const string art = "LanternReach";
        var land = MapLand.Build(art, Weather.Of(art) with { Sight = 1700 });
        land.Position = new(0, 0, 1000);
        var scene = new Node("Battle")
        {
            land,
            new Node("Edge") { BattleScenes.Edge(default, Width) },
            new Node("AIMgr") { new AIMgr { Points = [[default], [default]], Waters = new Waters(default, Width, []) } },
            new Node("Resources") { new BattleResources() },
        };
        foreach (var node in more) scene.Add(node);
        scene.Add(new Node("Manager") { new PVPMgr() });
        var panel = lesson.Panel.Node;
        panel.Add(lesson);
        scene.Add([CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build(panel)]);
        return scene;
    }

    static Node Marker(LessonPanel panel)
    {
        var marker = new Node("Marker") { new Body("Scenery/StageBuoyLit"), new Node("Ring") { new SeaMark(Pattern.Ring) { Size = new(50, 50), Color = Palette.Gold } } };
        var sign = MarkerSign.Build(marker);
        panel.Node.Add(sign);
        sign.ToBack();
        return marker;
    }

    static Stronghold Treasure(Vector2 at)
    {
        var place = Stronghold.Build(new BattleMap.Circle(at, Ring));
        place.Active = false;
        return place.Get<Stronghold>();
    }
}
