namespace Korvane;

/// <summary>Throws part of the damage back; that is the server's business. Here it only flashes.</summary>
public class ShipCounterShield : Component
{
    public ShipControl SC { get; protected set; } = null!;
    public float Dur { get; set; }
    public float MaxDur { get; protected set; }

    public virtual void BeShoot() { }
}
