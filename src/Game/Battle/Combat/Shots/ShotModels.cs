namespace Korvane;

/// <summary>What ships fire.</summary>
static class ShotModels
{
    [Template("Cannons/Shell")]
    static Node Shell() => new("Shell") { new CannonBullet(), new Body("Cannons/Shell") };

    [Template("Cannons/FrenzyShell")]
    static Node FrenzyShell() => new("FrenzyShell") { new CannonBullet { IsKuangbao = true }, new Body("Cannons/FrenzyShell") };

    [Template("Cannons/Shot05")]
    static Node LocalShell() => new("Shot05") { new BossBullet(), new Body("Cannons/Shot05") };

    [Template("Torpedo/boss_torpedo_blue")]
    static Node LocalBlue() => Torpedo("boss_torpedo_blue", new BossTorpedo());

    [Template("Torpedo/boss_torpedo_red")]
    static Node LocalRed() => Torpedo("boss_torpedo_red", new BossTorpedo());

    [Template("Torpedo/boss_torpedo2_blue")]
    static Node LocalTwinBlue() => Torpedo("boss_torpedo2_blue", new BossTorpedo());

    [Template("Torpedo/boss_torpedo2_red")]
    static Node LocalTwinRed() => Torpedo("boss_torpedo2_red", new BossTorpedo());

    [Template("Cannons/Jian")]
    static Node Bolt() => new("Jian") { new Jian(), new Body("Cannons/Jian") };

    [Template("Cannons/ShotBullet")]
    static Node FireBomb() => new("ShotBullet") { new ShotBullet(), new Body("Cannons/ShotBullet") };

    [Template("Torpedo/torpedo_blue")]
    static Node Blue() => Torpedo("torpedo_blue", new TorpedoBullet());

    [Template("Torpedo/torpedo_red")]
    static Node Red() => Torpedo("torpedo_red", new TorpedoBullet());

    [Template("Torpedo/torpedo2_blue")]
    static Node TwinBlue() => Torpedo("torpedo2_blue", new TorpedoBullet());

    [Template("Torpedo/torpedo2_red")]
    static Node TwinRed() => Torpedo("torpedo2_red", new TorpedoBullet());

    [Template("Cannons/Horns")]
    static Node PlainRam() => Ram("Horns");

    [Template("Cannons/Horns_BarberPole")]
    static Node BarberPole() => Ram("Horns_BarberPole");

    [Template("Cannons/Horns_GoldenRam")]
    static Node GoldenRam() => Ram("Horns_GoldenRam");

    [Template("Cannons/Horns_Narwhal")]
    static Node Narwhal() => Ram("Horns_Narwhal");

    [Template("Cannons/Horns_Anvil")]
    static Node Anvil() => Ram("Horns_Anvil");

    [Template("Skills/WreckBomb")]
    static Node Blast()
    {
        var bomb = new WreckBomb
        {
            Reach = new Collider { Shape = RoundedHull.Ball(1), Layer = Layers.Blast, Enabled = false },
            FireBomb = new Effect("Skills/WreckBomb"),
        };
        return new Node("WreckBomb") { bomb, bomb.Reach, bomb.FireBomb };
    }

    static Node Ram(string name) => new(name)
    {
        new Horns { Enabled = false }, new Body("Cannons/" + name),
        new Collider { Shape = RoundedHull.Ball(4), Layer = Layers.Ram },
    };

    static Node Torpedo(string name, Shot torpedo) => new(name)
    {
        torpedo, new Body("Torpedo/" + name), Arrow(),
        new Collider { Shape = RoundedHull.Capsule(radius: 0.5f, length: 4), Layer = Layers.Torpedo },
    };

    /// <summary>Darts on the water before a torpedo tell who has to get out of its way.</summary>
    static Node Arrow()
    {
        var arrow = new Node("Arrow") { new Body("Marks/Course") };
        (arrow.Scale, arrow.LocalPosition) = (0.5f, new(0, 1, 0));      // so small they would lie below the waves
        return arrow;
    }
}
