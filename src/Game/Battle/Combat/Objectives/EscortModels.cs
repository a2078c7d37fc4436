namespace Korvane;

/// <summary>The ship that is brought home, and her way.</summary>
static class EscortModels
{
    const float Length = 34, Width = 18;

    public static HuSongPath Way(BattleMap map)
    {
        var route = map.Escort!;
        var path = new HuSongPath
        {
            WayPoints = route.Path, TotalDistance = route.Length, Times = Config.mode3_config.Of(map.Id),
            CenterFlag = new Node("CenterFlag") { new Body("Scenery/CaptureFlag") },
        };
        _ = new Node("HuSongPath") { path, path.CenterFlag, new Node("Line") { new HuSongPathLine { Path = path } } };
        return path;
    }

    public static HuSongShipControl Ship(HuSongPath path)
    {
        var (body, ring) = (new Body("Scenery/SupplyShip"), new GoalRing(Reaches.Of.EscortRing));
        var ship = new HuSongShipControl { Path = path, Body = body, Bodys = body.Part("Bodys")! };
        _ = new Node("HuSongShip")
        {
            body, ship,
            new Collider { Shape = RoundedHull.Capsule(Width / 2, Length), Layer = Layers.Convoy },
            new Node("Extent") { new HuSongExtent { Ring = ring }, ring },
        };
        return ship;
    }
}
