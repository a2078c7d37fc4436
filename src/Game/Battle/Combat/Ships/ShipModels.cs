namespace Korvane;

/// <summary>The fifteen ships: the packed model with guns, launchers and what others can hit.</summary>
static class ShipModels
{
    const float KeelHeight = 5;
    const float WideArc = 160;      // of crossbows and flame guns, which stand free

    [Template("Ships/uShip_", 1, 15)]
    static Node Build(int id)
    {
        var hull = ShipHull.Get(id)!;
        var body = new Body(ShipResources.ShipPath(id));
        var (crossbow, flames) = (body.Part("crossbow"), body.Part("mortar") ?? body.Part("flame"));
        var top = body.Part("ShipTopPoint")!;
        var ship = new ShipControl
        {
            Size = new(hull.Width, hull.Width, hull.Length),
            Body = body, Skin = new ShipSkin(id, body), Bodys = body.Part("Bodys")!, ShipTopPoint = top,
            CaptainPos = body.Part("CaptainPos")!, Flag = body.Part("Flag")!,
            FireFx = new Node("Fire") { new Effect("Particles/BurningShip") }, SpeedFx = new Node("Speedup") { new Effect("Skills/Speedup") },
            Hull = new Collider { Shape = RoundedHull.Capsule(hull.Width / 2, hull.Length), Layer = Layers.Ship },
            MainGuns = [.. hull.Guns.Select((gun, i) => Mount(body, gun, i + 1))],
            NJ = crossbow == null ? null : new NuJian { MaxAngle = WideArc, JianPos = body.Part("crossbow.muzzle")! },
            SG = flames == null ? null : new ShotGun { MaxAngle = WideArc, BulletPos = body.Part(flames.Name + ".muzzle")! },
        };
        if (ship.NJ != null) crossbow!.Add(ship.NJ);
        if (ship.SG != null) flames!.Add(ship.SG);
        body.Part("FireFx")!.Add(ship.FireFx);
        body.Part("WavePos")!.Add(new BowWave(body));

        ship.FireFx.Active = ship.SpeedFx.Active = false;

        var node = new Node($"uShip_{id}") { body, ship, ship.Skin, ship.SpeedFx, new Node("Keel") { ship.Hull } };
        ship.Hull.Node.Y = KeelHeight;
        return node;
    }

    /// <param name="idx">Its number on the ship, from 1.</param>
    public static MainGun Mount(Body body, ShipHull.Gun gun, int idx)
    {
        var turret = new MainGun(body.Part(gun.Part + ".muzzle")!) { Idx = idx, MaxAngle = gun.Arc, BothSide = gun.BothSides };
        body.Part(gun.Part)!.Add(turret);
        return turret;
    }
}
