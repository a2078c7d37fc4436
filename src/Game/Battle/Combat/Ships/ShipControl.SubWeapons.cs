namespace Korvane;

/// <summary>The second weapon: torpedoes, a crossbow (<see cref="NJ"/>) or a flame gun (<see cref="SG"/>).</summary>
public sealed partial class ShipControl
{
    /// <summary>Seconds that a launcher or flame gun loads, or an overheated crossbow cools.</summary>
    public float SubGunCD { get; private set; }

    /// <summary>Seconds until each launcher is loaded.</summary>
    public float[] CurTorpedoCDs { get; private set; } = [];

    /// <summary>From which id the next torpedo's is sought.</summary>
    public int TorpedoIdBegin { get; set; }

    public NuJian? NJ { get; init; }

    /// <summary>The crossbow's heat; overheated, the seconds until it has cooled.</summary>
    public float CurNJCD { get; private set; }

    public bool NJTooHot { get; private set; }
    public bool NJLocked { get; private set; }

    /// <summary>Seconds between two bolts.</summary>
    public float SubDt { get; private set; }

    public ShotGun? SG { get; init; }
    public float CurSGCD { get; private set; }
    public bool SGLocked { get; private set; }

    public bool CanFireTorpedo() => false;
    public void FireTorpedo(Msg.SyncTorpedoFire order, float delay) { }
    public void FireSub(Msg.SyncSubFire order, float delay) { }
    public void FireShot(Msg.SyncShotFire order, float delay) { }
}
