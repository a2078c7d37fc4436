namespace Korvane;

/// <summary>A shell of the gun on the raft.</summary>
public sealed class TurretBullet : ArcShot
{
    const float MoveSpeed = 100;

    protected override uint Mask => Layers.Boss | Layers.ZhangYu | Layers.Shield | Layers.Ship | Layers.Land;
    protected override float Speed => MoveSpeed;

    public void Init(ShipControl sender, ShipControl target, Vector3 spos, float delay) =>
        Launch(sender, target, spos, default, Arc.FlatGravity, delay, MoveSpeed);

    protected override void Strike(Collider other)
    {
        if (other.Layer == Layers.Shield) Strike(other.Shield(), Sender.CapRd!.Sp2[Sender.Info.CaptainLv]);
        else if (other.Layer == Layers.Ship) PVPMgr.Ins.Report(Weapon.Captain, Sender, other.Ship(), new Msg.CaptainHitVote());
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        Recycle();
    }
}
