namespace Korvane;

/// <summary>A captain's shield around or before a ship. Every client counts its hit points alone.</summary>
public abstract class ShipShield : Component
{
    public ShipControl SC { get; protected set; } = null!;
    public float MaxHp { get; protected set; }
    public float CurHp { get; protected set; }

    /// <summary>Seconds left.</summary>
    public float Dur { get; set; }

    /// <summary>Off while it is only shown where it would stand.</summary>
    public virtual bool IsUp => true;

    /// <summary>Where on its edge something that comes from there bursts.</summary>
    public abstract Vector3 HitEdgePos(Vector3 from);

    public abstract void BeShoot(Vector3 at, float damage);

    /// <summary>Whether it holds up what a ship of this team fires.</summary>
    public bool Stops(int teamID) => IsUp && SC.Info.TeamID != teamID;
}
