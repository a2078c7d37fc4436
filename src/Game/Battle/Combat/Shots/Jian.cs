namespace Korvane;

/// <summary>A bolt of the crossbow: flat and fast.</summary>
public sealed class Jian : ArcShot
{
    const float Gravity = 1.96f;

    protected override uint Mask => Layers.Boss | Layers.ZhangYu | Layers.Shield | Layers.Ship | Layers.Land;
    protected override float Speed => Sender.Rd.SubSpeed;

    public void Init(ShipControl sender, ICenter target, Vector3 spos, Vector3 offset, float delay) =>
        Launch(sender, target, spos, offset, Gravity, delay, sender.Rd.SubSpeed);

    public void Bomb()
    {
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        Recycle();
    }

    protected override bool Stops(Collider other) => other.Layer switch
    {
        Layers.Ship => IsEnemy(other.Ship()),
        Layers.Shield => other.Shield().Stops(Sender.Info.TeamID),
        Layers.Boss => false,       // whom only local battles hurt
        _ => true,
    };

    protected override void Strike(Collider other)
    {
        if (other.Layer == Layers.Shield) Strike(other.Shield(), Sender.BaseSubDamage);
        else if (other.Layer == Layers.Ship && BattleInfo.Ins.IsAIHolder)
            PVPClient.Ins?.Send(new Msg.SubHitVote { PlayerID = Sender.Info.Id, TargetID = other.Ship().Info.Id });
        Bomb();
    }
}
