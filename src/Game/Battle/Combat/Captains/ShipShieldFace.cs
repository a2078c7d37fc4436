namespace Korvane;

/// <summary>A wall on one side of the ship. It keeps its heading while the ship turns behind it.</summary>
public sealed class ShipShieldFace : ShipShield
{
    const float R = 38, Inner = 33, Half = 0.62f, Height = 20;

    /// <summary>Where its stones stand: they are built around the middle of the wall.</summary>
    const float Stones = 36;

    Node _pre = null!, _real = null!;

    public override bool IsUp => _real.Active;

    protected override string HitSound => "ShieldHit";

    public Node Build(Team team)
    {
        _pre = Wall(new Effect("Skills/ShieldFace") { Team = team, Color = Palette.Parchment with { A = 0.6f } });
        _real = new Node("Real")
        {
            Wall(new Effect("Skills/ShieldFace") { Team = team }),
            new Collider { Shape = RoundedHull.Hull(Corners()), Layer = Layers.Shield },
        };
        _pre.Active = _real.Active = false;
        return new("ShieldFace") { this, _pre, _real };
    }

    /// <summary>Shows where it would stand.</summary>
    public void PrePut(ShipControl sc, Vector3 towards)
    {
        SC = sc;
        Node.Position = sc.Node.Position;
        Node.LookAt(towards with { Y = Node.Position.Y });
        _pre.Active = true;
    }

    /// <summary>Stands from now on, in place of a former one.</summary>
    public override void Init(ShipControl sc, float dur, float hp)
    {
        base.Init(sc, dur, hp);
        (_pre.Active, _real.Active) = (false, true);
        if (sc.Spsd.Exists()) sc.Spsd.Node.Destroy();
        sc.Spsd = this;
    }

    public override Vector3 HitEdgePos(Vector3 from) => EdgeAt(from, R);

    protected override void OnLateFrame()
    {
        if (!IsUp) Dur = 1;     // aiming may last
        base.OnLateFrame();
        Node.Position = SC.Node.Position;
    }

    static Node Wall(Effect stones)
    {
        var wall = new Node("Wall") { stones };
        wall.Z = Stones;
        return wall;
    }

    static IEnumerable<Vector3> Corners() =>
        from angle in new[] { -Half, -Half / 2, 0, Half / 2, Half }
        from away in new[] { Inner, R }
        from y in new[] { -2f, Height }
        select new Vector3(MathF.Sin(angle) * away, y, MathF.Cos(angle) * away);
}
