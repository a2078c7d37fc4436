namespace Korvane;

/// <summary>The maps with a way for an escorted ship.</summary>
static class EscortScene
{
    const float Radius = 150, Length = 34, Width = 18;

    [Template("battle3_", 1, 3)]
    static Node Build(int id)
    {
        var map = BattleMap.Get(id)!;
        var times = CfgMgr.GetTable<Config.mode3_config>().GetRecordById(id)!;
        var route = map.Escort!;
        var path = new HuSongPath
        {
            WayPoints = route.Path, TotalDistance = route.Length, Times = times, CenterFlag = new Node("CenterFlag") { new Body("Scenery/CaptureFlag") },
        };
        var ship = Ship(path);
        var way = new Node("HuSongPath") { path, path.CenterFlag };
        if (!App.IsBatchMode) way.Add(new Node("Line") { new HuSongPathLine { Path = path } });
        return BattleScenes.Build(map, new PVPMgrHuSong { HuSongShip = ship.Get<HuSongShipControl>(), Times = times }, more: [ship, way]);
    }

    static Node Ship(HuSongPath path)
    {
        var (body, ring) = (new Body("Scenery/SupplyShip"), new GoalRing(Radius));
        return new Node("HuSongShip")
        {
            body,
            new HuSongShipControl { Path = path, Bodys = body.Part("Bodys")! },
            new Collider { Shape = Shape.Capsule(Width / 2, Length), Layer = Layers.Convoy },
            new Node("Extent") { new HuSongExtent { Ring = ring }, ring },
        };
    }
}
