namespace Korvane;

/// <summary>A turret of the main battery.</summary>
public sealed class MainGun : Turret
{
    readonly Node[] _muzzles;
    int _muzzle;

    /// <param name="muzzles">Where its shells leave, one after the other.</param>
    public MainGun(params Node[] muzzles) => _muzzles = muzzles;

    /// <summary>Its number on the ship, as fire orders name it.</summary>
    public required int Idx { get; init; }

    /// <summary>The template of its shells.</summary>
    public string Bullet { get; init; } = "Cannons/Shell";

    public Node FirePosition => _muzzles[_muzzle];

    public event Action? OnFired;

    /// <summary>Shows a shot, whose shell has just left.</summary>
    public void Fire()
    {
        if (BattleFx.IsRich) BattleFx.Show("Particles/MuzzleSmoke", FirePosition.Position, FirePosition.Rotation, BattleFx.Flashes);
        _muzzle = (_muzzle + 1) % _muzzles.Length;
        OnFired?.Invoke();
    }
}
