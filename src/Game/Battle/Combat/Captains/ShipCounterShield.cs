namespace Korvane;

/// <summary>Throws part of the damage back; that is the server's business. Here it only flashes.</summary>
public sealed class ShipCounterShield(ShipControl sc, float dur) : Component
{
    public ShipControl SC { get; } = sc;
    public float Dur { get; set; } = dur;
    public float MaxDur { get; } = dur;

    public void BeShoot()
    {
        BattleFx.Play("CoverHit", SC.Node.Position);
        BattleFx.Show("Particles/Hit", SC.Center, BattleFx.Flashes);
    }

    protected override void OnLateFrame()
    {
        Dur -= Time.Delta;
        if (Dur > 0 && !SC.Die) return;
        SC.Scsd = null;
        Node.Destroy();
    }
}
