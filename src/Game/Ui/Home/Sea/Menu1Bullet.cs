namespace Korvane;

/// <summary>A shell on the sea behind the menu. Even one that falls short does its damage.</summary>
public sealed class Menu1Bullet : Component
{
    const float HalfBeam = 6;

    ISeaFoe _target = null!;
    Vector3 _spot, _aim;
    Arc _arc;
    float _time;
    int _damage;

    [Template("Sea/Shell")]
    static Node Build() => new("Shell") { new Menu1Bullet(), new Body("Cannons/Shell") };

    /// <param name="spot">On the target, as seen from it.</param>
    public void Init(Vector3 from, ISeaFoe target, Vector3 spot, float speed, int damage)
    {
        (_target, _spot, _damage, _time, _aim) = (target, spot, damage, 0, target.Node.ToWorld(spot));
        _arc = new Arc(from, _aim, speed, Arc.Gravity, delay: 0);
        Node.Position = from;
        Node.LookAt(_aim);
        Node.Active = true;
    }

    protected override void OnFrame()
    {
        _time += Time.Delta;
        if (_target.Node.Exists()) _aim = _target.Node.ToWorld(_spot);
        var place = _arc.At(_time, _aim);
        Node.LookAt(place);
        Node.Position = place;
        if (_time < _arc.Duration) return;

        bool isHit = _target is Menu1Octopus || MathF.Abs(_spot.X) < HalfBeam;
        BattleFx.Show(isHit ? "Particles/Hit" : "Particles/Splash", isHit ? place : place with { Y = 0 }, BattleFx.Afar);
        SoundMgr.Play(isHit ? "ExplosionLow" : "HitWaterLow", place);
        if (isHit && _target is Menu1Ship) SoundMgr.Play("ShipWoodBreakLow", place);
        if (_target.Node.Exists()) _target.BeShoot(_damage);
        GameObjectPool.RecycleObj(Node);
    }
}
