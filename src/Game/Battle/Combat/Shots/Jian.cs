namespace Korvane;

/// <summary>A bolt of the crossbow: flat and fast.</summary>
public sealed class Jian : ArcShot
{
    LocalHit? _hit;

    protected override uint Mask => Layers.Boss | Layers.ZhangYu | Layers.Shield | Layers.Ship | Layers.Land;
    protected override float Speed => Sender.Rd.SubSpeed;

    /// <param name="hit">The damage that it carries where no server judges it.</param>
    public void Init(ShipControl sender, ICenter target, Vector3 spos, Vector3 offset, float delay, LocalHit? hit)
    {
        _hit = hit;
        Launch(sender, target, spos, offset, Arc.FlatGravity, delay, sender.Rd.SubSpeed);
    }

    public void Bomb()
    {
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        Recycle();
    }

    protected override bool Stops(Collider other) => other.Layer == Layers.Boss ? _hit != null : base.Stops(other);

    protected override void Strike(Collider other)
    {
        if (other.Layer == Layers.Shield) Strike(other.Shield(), Sender.BaseSubDamage);
        else if (_hit is { } hit) hit.Strike(other);
        else if (other.Layer == Layers.Ship) PVPMgr.Ins.Report(Weapon.Crossbow, Sender, other.Ship(), new Msg.SubHitVote());
        Bomb();
    }
}
