namespace Korvane;

/// <summary>The clan's boss and its open sea.</summary>
static class BossScene
{
    const float Width = 1200;

    /// <summary>Degrees that its turrets turn: there is no safe side.</summary>
    const float Arc = 170;

    [Template("battle_boss")]
    static Node Build()
    {
        var manager = new PVPMgr();
        return new("Battle")
        {
            new Node("Sea") { new Surroundings { Weather = Weather } },
            new Node("Edge") { BattleScenes.Edge(default, Width) },
            new Node("Resources") { new BattleResources() },
            new Node("Manager") { manager },
            CameraCenter.Build(), ShipDirectLine.Build(), BattleHud.Build(BossTitleUI.Build()),
        };
    }

    /// <summary>The storm's last light.</summary>
    public static Weather Weather => Weather.Of("BrokenTeeth") with { Sight = 1000, Swell = 1, SunLight = new(2.3f, 1.7f, 1), Sun = Vector3.Normalize(new(-0.55f, 0.5f, -0.7f)) };

    [Template("Ships/Dahe")]
    static Node Boss()
    {
        var body = new Body("Ships/Dahe") { Team = Team.Enemy, IsPosed = true };     // no national flag takes the place of the pennant
        var size = body.Skeleton.High - body.Skeleton.Low;
        var hull = new Collider { Shape = RoundedHull.Capsule(size.X / 2, size.Z), Layer = Layers.Boss };
        var boss = new ShipBoss
        {
            Hull = hull, Size = new(size.X, size.X, size.Z), ShipTopPoint = body.Part("ShipTopPoint")!, Bodys = body.Part("Bodys")!,
            FireFx = new Node("Fire") { new Effect("Particles/BurningShip") { Size = 1.6f } }, MainGuns = [Mount(body, "port.gun", 1), Mount(body, "starboard.gun", 2)],
        };
        body.Part("FireFx")!.Add(boss.FireFx);
        body.Part("WavePos")!.Add(new BowWave(body));
        boss.FireFx.Active = false;
        var node = new Node("Dahe") { body, boss, new Node("Keel") { hull } };
        hull.Node.Y = size.X / 3;
        return node;
    }

    static MainGun Mount(Body body, string part, int idx)
    {
        var turret = new MainGun(body.Part(part + ".muzzle")!) { Idx = idx, MaxAngle = Arc };
        body.Part(part)!.Add(turret);
        return turret;
    }
}
