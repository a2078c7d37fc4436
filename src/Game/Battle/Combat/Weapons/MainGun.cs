namespace Korvane;

/// <summary>A turret of the main battery.</summary>
public sealed class MainGun : Component
{
    /// <summary>Its number on the ship, as fire orders name it.</summary>
    public required int Idx { get; init; }

    /// <summary>Degrees that it turns to either side from its rest.</summary>
    public required float MaxAngle { get; init; }

    /// <summary>Turns as far from the opposite of its rest.</summary>
    public bool BothSide { get; init; }

    public event Action? OnFired;

    public void Fire() => OnFired?.Invoke();
}
