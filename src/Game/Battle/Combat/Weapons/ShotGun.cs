namespace Korvane;

/// <summary>The flame gun of a flame ship.</summary>
public sealed class ShotGun : Turret
{
    /// <summary>Where fire bombs start.</summary>
    public required Node BulletPos { get; init; }
}
