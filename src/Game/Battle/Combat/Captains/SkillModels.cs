namespace Korvane;

/// <summary>What captains put on the sea.</summary>
static class SkillModels
{
    const int Fires = 16;

    /// <summary>What lies on the water is larger than life, so that one sees it from a ship.</summary>
    const float MineSize = 2.2f, RaftSize = 1.8f, SharkSize = 1.6f;

    const float FireBuiltFor = 14, FireSize = 20, StarBuiltFor = 52, WaveBuiltFor = 1500, Height = 20, MineReach = 8;

    [Template("Skills/TurretBullet")]
    static Node TurretBullet() => new("TurretBullet") { new TurretBullet(), new Body("Cannons/Shell") };

    /// <summary>Brings it into the battle.</summary>
    public static void Place(Node made, Vector3 at, Vector3? towards = null)
    {
        made.Position = at;
        if (towards is { } goal) made.LookAt(goal);
        PVPMgr.Ins.Node.Parent!.Add(made);
    }

    public static Node FireCircle(ShipControl by, float radius) => Area(by, RoundedHull.Ball(radius), Flames(radius));

    /// <summary>Burning water.</summary>
    public static Node Flames(float radius)
    {
        var flames = new Node("Flames");
        for (int i = 0; i < Fires; i++)
        {
            // Spread evenly, as the seeds of a sunflower.
            var (sin, cos) = MathF.SinCos(i * 2.39996f);
            float away = (radius - FireSize) * MathF.Sqrt((i + 0.5f) / Fires);
            flames.Add(new Node("Fire") { new Effect("Skills/FireCircle") { Size = FireSize / FireBuiltFor } });
            flames.Children[^1].Position = new(sin * away, 0, cos * away);
        }
        return flames;
    }

    public static Node Nova(ShipControl by, float radius)
    {
        var reach = Reach(RoundedHull.Ball(radius));
        return new("Nova")
        {
            new AreaSkill { SC = by, Reach = reach, Before = 0.5f, Heals = true }, reach,
            new Effect("Skills/Nova") { Size = radius / StarBuiltFor },
        };
    }

    public static Node ShockWave(ShipControl by, float length)
    {
        var wave = new Node("Wave") { new Effect("Skills/ShockWave") };
        wave.LocalScale = new(1, 1, length / WaveBuiltFor);
        float side = Reaches.Of.ShockWave / 2;
        var corners = new[] { -side, side }.SelectMany(x => new[] { 0, Height }.SelectMany(y => (Vector3[])[new(x, y, 0), new(x, y, length)]));
        return Area(by, RoundedHull.Hull(corners), wave, strikes: 1, after: 0);
    }

    public static Node MineBomb(ShipControl by) => Area(by, RoundedHull.Ball(Reaches.Of.MineBlast), new Node("Blast") { new Effect("Skills/SkillMineBomb") });

    /// <param name="age">Seconds that it lies there already.</param>
    /// <param name="dur">Seconds that it lies in all; 0 until somebody tells its end.</param>
    public static Node Mine(ShipControl owner, int id, float age, float dur)
    {
        var seen = new Node("Mine") { new Body(owner.Body.Team == Team.Own ? "Skills/SkillMineBlue" : "Skills/SkillMineRed") };
        seen.Scale = MineSize;
        return new("SkillMine")
        {
            new SkillMine { Owner = owner, MineId = id, Seen = seen, Age = age, Dur = dur }, seen,
            new Collider { Shape = RoundedHull.Ball(MineReach), Layer = Layers.Mine },
        };
    }

    public static Node Shark(ShipControl by) => new("SkillShayu")
    {
        new SkillShayu { SC = by },
        by.Body.Team == Team.Own
            ? new Effect("Skills/SkillShayu") { Size = SharkSize }
            : new Effect("Skills/SkillShayu1") { Size = SharkSize, Color = Palette.Enemy with { A = 0.4f } },
        new Collider { Shape = RoundedHull.Ball(6), Layer = Layers.CaptainBullet },
    };

    public static Node Turret(ShipControl by, float seconds, float interval, float range)
    {
        var raft = new Body(by.Body.Team == Team.Own ? "Skills/SkillTurretBlue" : "Skills/SkillTurretRed");
        var turret = new SkillTurret { SC = by, Dur = seconds, Interval = interval, Range = range, Rotate = raft.Part("turret")!, Gun = raft.Part("gun")! };
        var made = new Node("SkillTurret") { turret, raft };
        made.Scale = RaftSize;
        return made;
    }

    static Node Area(ShipControl by, RoundedHull shape, Node seen, float strikes = 0.5f, float after = 1)
    {
        var reach = Reach(shape);
        return new("AreaSkill") { new AreaSkill { SC = by, Reach = reach, Strikes = strikes, After = after }, reach, seen };
    }

    static Collider Reach(RoundedHull shape) => new() { Shape = shape, Layer = Layers.Blast, Enabled = false };
}
