namespace Korvane;

/// <summary>A turret of the main battery.</summary>
public sealed class MainGun : Turret
{
    /// <summary>How far a shot throws the gun back, as a share of its length, and how fast it runs out again.</summary>
    const float Recoil = 0.45f, Return = 2;

    /// <summary>A hit on the ship jolts it so much less.</summary>
    const float Jolt = 0.4f;

    readonly Node[] _muzzles;
    int _muzzle;
    float _kick;
    Vector3 _seat;

    /// <param name="muzzles">Where its shells leave, one after the other.</param>
    public MainGun(params Node[] muzzles) => _muzzles = muzzles;

    /// <summary>Its number on the ship, as fire orders name it.</summary>
    public required int Idx { get; init; }

    /// <summary>The template of its shells.</summary>
    public string Bullet { get; init; } = "Cannons/Shell";

    public Node FirePosition => _muzzles[_muzzle];

    public event Action? OnFired;

    /// <summary>Shows a shot, whose shell has just left.</summary>
    public void Fire(bool withSmoke)
    {
        if (withSmoke) BattleFx.Show("Particles/MuzzleSmoke", FirePosition.Position, FirePosition.Rotation, BattleFx.Flashes);
        _muzzle = (_muzzle + 1) % _muzzles.Length;
        _kick = 1;
        OnFired?.Invoke();
    }

    /// <summary>Shows that the ship was hit.</summary>
    public void BeShoot() => _kick = Math.Max(_kick, Jolt);

    protected override void OnCreated()
    {
        base.OnCreated();
        _seat = Node.LocalPosition;
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (_kick <= 0) return;
        _kick = Math.Max(0, _kick - Return * Time.Delta);
        float length = Vector3.Distance(FirePosition.Position, Node.Position);
        Node.LocalPosition = _seat - Vector3.Transform(Vector3.UnitZ, Node.LocalRotation) * (_kick * _kick * Recoil * length);
    }
}
