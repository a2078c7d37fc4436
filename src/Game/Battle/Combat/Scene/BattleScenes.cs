namespace Korvane;

/// <summary>The maps as battles: <c>battle{mode}_{map}</c>. Display and controls are the same in all of them.</summary>
static class BattleScenes
{
    const float Depth = 20, Wall = 400, Sky = 200;

    [Template("battle1_", 1, 4)]
    static Node Stronghold(int map)
    {
        var sea = BattleMap.Get(map)!;
        return Build(sea, new PVPMgrStronghold(), more: Korvane.Stronghold.Build(sea.Ring));
    }

    [Template("battle2_", 1, 4)]
    static Node Flags(int map)
    {
        var sea = BattleMap.Get(map)!;
        return Build(sea, new PVPMgrFlag(), more: new Node("FlagProducer") { new FlagProducer { Places = sea.Stars.Points } });
    }

    [Template("battle3_", 1, 3)]
    static Node Escort(int map)
    {
        var sea = BattleMap.Get(map)!;
        var way = EscortModels.Way(sea);
        var ship = EscortModels.Ship(way);
        return Build(sea, new PVPMgrHuSong { HuSongShip = ship }, more: [ship.Node, way.Node]);
    }

    [Template("battle4_", 1, 4)]
    static Node DeathMatch(int map) => Build(BattleMap.Get(map)!, new PVPMgrDeathMatch());

    [Template("battle5_", 1, 4)]
    static Node Stars(int map)
    {
        var sea = BattleMap.Get(map)!;
        return Build(sea, new PVPMgrStar(), reef: ObjectiveModels.OctopusOutline(sea.Stars.Source), more: ObjectiveModels.Octopus(sea.Stars.Source));
    }

    [Template("battle6_", 1, 4)]
    static Node Kill(int map) => Build(BattleMap.Get(map)!, new PVPMgrKill());

    [Template("battle7_", 1, 4)]
    static Node Alone(int map) => Build(BattleMap.Get(map)!, new PVPMgrAlone(), alone: true);

    /// <param name="reef">Something in the way that the map doesn't know of.</param>
    /// <param name="more">What the mode has besides. It is there before the manager.</param>
    public static Node Build(BattleMap map, PVPMgr manager, bool alone = false, Vector2[]? reef = null, params ReadOnlySpan<Node> more)
    {
        var start = map.Start;
        var scene = new Node("Battle")
        {
            MapLand.Build(map.Art),
            Shores(map),
            new Node("BirthPoints") { new BirthPoints { Teams = alone ? [.. start.Alone.Select(place => (Vector3[])[place])] : [start.Team1, start.Team2] } },
            new Node("ItemPoints") { new ItemPoints { Places = Places(map.Items) } },
            new Node("AIMgr")
            {
                new AIMgr
                {
                    Points = [Places(map.Patrol.Team1), Places(map.Patrol.Team2)],
                    Waters = new Waters(map.Middle, map.Size, [.. map.Land.Select(land => land.Outline), .. reef == null ? [] : (Vector2[][])[reef]]),
                },
            },
            new Node("Resources") { new BattleResources() },
        };
        foreach (var node in more) scene.Add(node);
        manager.GameOverShips = WinnersStage.Build(start.Team1[0]);
        scene.Add([new Node("Manager") { manager }, manager.GameOverShips]);
        if (App.IsBatchMode) return scene;

        // Whoever looks needs the ships first.
        scene.Add([CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build()]);
        return scene;
    }

    static Vector3[] Places(Vector2[] points) => [.. points.Select(point => new Vector3(point.X, 0, point.Y))];

    /// <summary>What stops ships: the land, and the edge of the map.</summary>
    public static Node Shores(BattleMap map) => new("Shores") { new Node("Obstacles") { map.Land.Select(Shore) }, new Node("Edge") { Edge(map.Middle, map.Size) } };

    static Node Shore(BattleMap.Ground land) => new("Shore")
    {
        new Collider
        {
            Shape = RoundedHull.Hull(land.Outline.SelectMany(at => (Vector3[])[new(at.X, -Depth, at.Y), new(at.X, land.Top, at.Y)])),
            Layer = Layers.Obstacle,
        },
    };

    /// <summary>Four walls around the square.</summary>
    public static IEnumerable<Node> Edge(Vector2 middle, float size)
    {
        float away = (size + Wall) / 2;
        foreach (var side in (Vector2[])[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)])
        {
            var thickness = side.X != 0 ? new Vector3(Wall, 2 * Sky, size + 2 * Wall) : new Vector3(size + 2 * Wall, 2 * Sky, Wall);
            var wall = new Node("Wall") { new Collider { Shape = RoundedHull.Box(thickness), Layer = Layers.Edge } };
            wall.Position = new(middle.X + side.X * away, 0, middle.Y + side.Y * away);
            yield return wall;
        }
    }
}
