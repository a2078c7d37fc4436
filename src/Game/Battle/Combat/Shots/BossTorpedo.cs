namespace Korvane;

/// <summary>A torpedo of battles without a server. It carries its damage, and runs until it meets something.</summary>
public sealed class BossTorpedo : Shot
{
    Node _sender = null!;
    LocalHit _hit;
    float _moveSpeed;

    protected override bool Outlasts => true;
    protected override uint Mask => Layers.Boss | Layers.Mine | Layers.Torpedo | Layers.Shield | Layers.Ship | Layers.Land;

    /// <param name="sender">The ship or the boss.</param>
    /// <param name="ag">Its angle in the fan.</param>
    /// <param name="aside">How far beside the middle it starts.</param>
    public void Init(Node sender, Vector3 spos, Vector3 tpos, float ag, float aside, float speed, LocalHit hit)
    {
        (_sender, _hit, _moveSpeed) = (sender, hit, speed);
        Launch(hit.By!, spos with { Y = 0 }, tpos with { Y = 0 });
        Node.Turn(ag);
        Node.Position += Node.Right * aside;
    }

    protected override void Fly(float dt) => Reaches(Node.Position + Node.Forward * _moveSpeed * dt);

    /// <summary>Torpedoes of one launcher run side by side.</summary>
    protected override bool Stops(Collider other) =>
        !other.BelongsTo(_sender) && !(other.Layer == Layers.Torpedo && other.Node.FindAbove<BossTorpedo>()?._sender == _sender);

    protected override void Strike(Collider other)
    {
        _hit.Strike(other);
        if (other.Layer == Layers.Torpedo) other.Node.FindAbove<BossTorpedo>()!.Burst();
        Burst();
    }

    void Burst()
    {
        BattleFx.Show("Particles/Blast", Node.Position, BattleFx.Afar);
        BattleFx.Play("Explosion", Node.Position, BattleFx.Afar);
        Recycle();
    }
}
