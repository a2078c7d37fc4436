namespace Korvane;

/// <summary>A gun on a raft, which fires at the nearest enemy that it sees.</summary>
public sealed class SkillTurret : Component
{
    const float FirstShot = 1, MastHeight = 2, Pace = 5, BarrelLength = 8;

    float _next = FirstShot;

    public required ShipControl SC { get; init; }

    /// <summary>Seconds left.</summary>
    public required float Dur { get; set; }

    /// <summary>Seconds between two shots.</summary>
    public required float Interval { get; init; }

    public required float Range { get; init; }

    /// <summary>The part that turns, and its barrel.</summary>
    public required Node Rotate { get; init; }

    /// <inheritdoc cref="Rotate"/>
    public required Node Gun { get; init; }

    protected override void OnFrame()
    {
        Dur -= Time.Delta;
        if (Dur <= 0 || BattleInfo.Ins.GameOver)
        {
            Node.Destroy();
            return;
        }
        var target = FindTarget();
        if (target != null) Rotate.Rotation = Quaternion.Slerp(Rotate.Rotation, Angles.Looking((target.Node.Position - Node.Position) with { Y = 0 }), Math.Min(1, Pace * Time.Delta));
        _next -= Time.Delta;
        if (_next > 0) return;
        _next += Math.Max(Interval, Time.Delta);
        if (target != null) Fire(target);
    }

    void Fire(ShipControl target)
    {
        var muzzle = Gun.ToWorld(new(0, 0, BarrelLength));
        GameObjectPool.GetObj("Skills/TurretBullet", needWaitInit: true).Get<TurretBullet>().Init(SC, target, muzzle, PVPClient.Ins!.Ping / 1000f);
        BattleFx.Show("Particles/MuzzleSmoke", muzzle, Gun.Rotation, BattleFx.Sounds);
        BattleFx.Play("BatteryHit", Node.Position);
    }

    ShipControl? FindTarget()
    {
        ShipControl? nearest = null;
        float least = Range * Range;
        foreach (var ship in PVPMgr.Ins.Ships.Values)
        {
            if (ship.Info.TeamID == SC.Info.TeamID || ship.Die) continue;
            float away = Vector3.DistanceSquared(ship.Node.Position, Node.Position);
            if (away >= least || !Sees(ship)) continue;
            (nearest, least) = (ship, away);
        }
        return nearest;
    }

    bool Sees(ShipControl ship)
    {
        var way = ship.Node.Position + Vector3.UnitY * MastHeight - Node.Position;
        return World.Collisions.Ray(Node.Position, way, way.Length(), Layers.Obstacle) == null;
    }
}
