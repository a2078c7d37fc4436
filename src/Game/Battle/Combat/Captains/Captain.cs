namespace Korvane;

/// <summary>The captain on a ship, with the skill that he uses in battle.</summary>
public class Captain : Component
{
    /// <summary>1 to 16.</summary>
    public int ID { get; init; }

    /// <summary>Seconds that a charge takes to come back.</summary>
    public float CD { get; set; } = 5;

    /// <summary>Seconds until the next charge.</summary>
    public float CurCD { get; set; }

    /// <summary>Charges that are ready.</summary>
    public int MagicCount { get; set; }

    public ShipControl? SC { get; set; }

    /// <summary>The player aims it: a circle shows where to.</summary>
    public virtual bool ShowCircle => false;

    /// <summary>Nothing to be done without a target.</summary>
    public virtual bool NeedLock => false;

    /// <summary>The player's finger goes down on the skill, before he aims.</summary>
    public virtual void ButtonDown() { }

    public virtual void ButtonUp() { }

    /// <summary>Takes aim at a point on the water.</summary>
    public virtual void Lock(Vector3 position) { }

    /// <param name="delay">Seconds since it was ordered.</param>
    public virtual void Fire(long targetId, float delay) { }

    public virtual void Cancel() { }

    /// <summary>His blow has struck a ship that was not proof against it.</summary>
    /// <param name="effectDur">Seconds that its effect lasts, as the server says.</param>
    public virtual void HasHit(ShipControl target, float effectDur) { }
}
