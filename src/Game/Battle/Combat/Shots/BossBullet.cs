namespace Korvane;

/// <summary>A shell of battles without a server. It carries its damage, and bursts on everything but who fired it.</summary>
public sealed class BossBullet : ArcShot
{
    Node _sender = null!;
    LocalHit _hit;
    float _speed;

    protected override bool Outlasts => true;
    protected override uint Mask => Layers.Boss | Layers.Mine | Layers.Torpedo | Layers.Shield | Layers.Ship | Layers.Land;
    protected override float Speed => _speed;

    /// <param name="sender">The ship or the boss.</param>
    public void Init(Vector3 spos, Node sender, ICenter target, Vector3 offset, float speed, LocalHit hit)
    {
        (_sender, _hit, _speed) = (sender, hit, speed);
        Launch(hit.By!, target, spos, offset, Arc.Gravity, delay: 0, speed);
    }

    protected override void Drown()
    {
        BattleFx.Show("Particles/Splash", Node.Position with { Y = 0 }, BattleFx.Afar);
        BattleFx.Play("HitWaterLow", Node.Position, BattleFx.Afar);
    }

    protected override bool Stops(Collider other) => !other.BelongsTo(_sender);

    protected override void Strike(Collider other)
    {
        _hit.Strike(other);
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        BattleFx.Play("ExplosionLow", Node.Position);
        Recycle();
    }
}
