namespace Korvane;

public sealed partial class ShipControl
{
    public required IReadOnlyList<MainGun> MainGuns { get; init; }

    /// <summary>Whom it fights.</summary>
    public Node? TargetShip { get; set; }

    /// <summary>Whom the player has locked with the camera.</summary>
    public Node? TargetShipF { get; set; }

    /// <summary>Seconds until a gun is loaded, by its <see cref="MainGun.Idx"/>.</summary>
    public Dictionary<int, float> CurMainCDs { get; } = [];

    /// <summary>Whether a gun bears on the target, by its <see cref="MainGun.Idx"/>.</summary>
    public Dictionary<int, bool> CurMainGunLocks { get; } = [];

    public int MainGunRange { get; private set; }
    public float MainGunCD { get; private set; }

    /// <summary>Whether some loaded gun bears on it.</summary>
    public bool CanFireMain(Node target) => false;

    /// <summary>Turns all weapons to a new target, or back to rest.</summary>
    public void ChangeTargetShip(Node? target) { }

    /// <summary>The order to fire at the target with all guns that can. To be sent: the ship fires at the echo.</summary>
    public Msg.SyncMainFire GetSyncMainFire() => new();

    public void FireMain(Msg.SyncMainFire order, float delay) { }
}
