namespace Korvane;

/// <summary>The clan's boss and its open sea.</summary>
static class BossScene
{
    const float Width = 1200;

    [Template("battle_boss")]
    static Node Build()
    {
        var manager = new PVPMgr();
        var scene = new Node("Battle")
        {
            new Node("Sea") { new Surroundings { Weather = Weather.Of("LanternReach") } },
            new Node("Edge") { BattleScenes.Edge(default, Width) },
            new Node("Resources") { new BattleResources() },
            new Node("Manager") { manager },
        };
        scene.Add([CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build()]);
        return scene;
    }

    [Template("Ships/Dahe")]
    static Node Boss()
    {
        var body = new Body("Ships/Dahe") { Team = Team.Enemy };
        var size = body.Skeleton.High - body.Skeleton.Low;
        var hull = new Collider { Shape = Shape.Capsule(size.X / 2, size.Z), Layer = Layers.Boss };
        var top = new Node("ShipTopPoint") { Y = body.Skeleton.High.Y };
        var node = new Node("Dahe") { body, new ShipBoss { Hull = hull, ShipTopPoint = top, Size = new(size.X, size.X, size.Z) }, new Node("Keel") { hull }, top };
        hull.Node.Y = size.X / 3;
        return node;
    }
}
