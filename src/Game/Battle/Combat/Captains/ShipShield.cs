namespace Korvane;

/// <summary>A captain's shield around or before a ship. Every client counts its hit points alone.</summary>
public abstract class ShipShield : Component
{
    readonly ShieldFlash _flash = new();

    public ShipControl SC { get; protected set; } = null!;
    public float MaxHp { get; protected set; }
    public float CurHp { get; protected set; }

    /// <summary>Seconds left.</summary>
    public float Dur { get; set; }

    /// <summary>Off while it is only shown where it would stand.</summary>
    public virtual bool IsUp => true;

    /// <summary>Where on its edge something that comes from there bursts.</summary>
    public abstract Vector3 HitEdgePos(Vector3 from);

    protected abstract string HitSound { get; }

    public virtual void Init(ShipControl sc, float dur, float hp) => (SC, Dur, MaxHp, CurHp) = (sc, dur, hp, Math.Max(0, hp));

    /// <summary>Takes what would have struck the ship. What is left of the last blow is lost with it.</summary>
    public void BeShoot(Vector3 at, float damage)
    {
        CurHp = Math.Max(0, CurHp - damage);
        BattleFx.Play(HitSound, SC.Node.Position);
        if (CurHp == 0) Break();
        else _flash.Show(Node, at, Time.Real);
    }

    /// <summary>Whether it holds up what a ship of this team fires.</summary>
    public bool Stops(int teamID) => IsUp && SC.Info.TeamID != teamID;

    protected Vector3 EdgeAt(Vector3 from, float radius) => Node.Position + Vector3.Normalize(from - Node.Position) * radius;

    protected override void OnLateFrame()
    {
        Dur -= Time.Delta;
        if (Dur <= 0 || !SC.Exists() || SC.Die) Break();
    }

    void Break()
    {
        if (SC.Spsd == this) SC.Spsd = null;
        Node.Destroy();
    }
}
