namespace Korvane;

/// <summary>A shell of the main guns.</summary>
public sealed class CannonBullet : ArcShot
{
    const float PlainSplash = 90;       // metres from the own ship

    int _distance;
    long _roundId;

    /// <summary>Fired in a frenzy.</summary>
    public bool IsKuangbao { get; init; }

    protected override uint Mask => Layers.Boss | Layers.Mine | Layers.Torpedo | Layers.Shield | Layers.Ship | Layers.Land;
    protected override float Speed => Sender.Rd.MainSpeed;

    /// <param name="offset">How far beside the target's middle it is aimed.</param>
    /// <param name="roundId">The server's name for the salvo.</param>
    public void Init(ShipControl sender, ShipControl target, Vector3 spos, Vector3 offset, float delay, long roundId)
    {
        (_roundId, _distance) = (roundId, (int)Vector3.Distance(sender.Node.Position, target.Node.Position));
        Launch(sender, target, spos, offset, Arc.Gravity, delay, sender.Rd.MainSpeed);
    }

    public void Bomb()
    {
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        BattleFx.Play("Explosion", Node.Position);
        Recycle();
    }

    protected override void Drown()
    {
        var surface = Node.Position with { Y = 0 };
        // The player must see from afar where his own shots fall, so there they throw up more water.
        if (Sender.IsMine) BattleFx.Show("Particles/Splash", surface, BattleFx.Afar, Math.Clamp(Vector3.Distance(surface, Sender.Node.Position) / PlainSplash, 1, 3));
        else if (BattleFx.IsRich) BattleFx.Show("Particles/Splash", surface, BattleFx.Splashes);
        if (BattleFx.ShowsGunsOf(Sender)) BattleFx.Play("HitWater", surface, BattleFx.Splashes);
    }

    protected override void Strike(Collider other)
    {
        if (other.Layer == Layers.Ship) Strike(other.Ship());
        else if (other.Layer == Layers.Shield) Strike(other.Shield(), Sender.Rd.Damages[Sender.Info.ShipLv]);
        Bomb();
    }

    void Strike(ShipControl ship)
    {
        ship.BeShoot();
        BattleFx.Play("ShipWoodBreak", ship.Node.Position);
        PVPMgr.Ins.Report(Weapon.Guns, Sender, ship, new Msg.MainHitVote
        {
            SenderShipID = Sender.Rd.Id, Kuangbao = IsKuangbao, Distance = _distance, Act = _roundId,
        });
    }
}
