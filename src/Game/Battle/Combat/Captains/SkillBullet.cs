namespace Korvane;

/// <summary>A captain's shell. It always reaches its ship, however that turns.</summary>
public sealed class SkillBullet : Component
{
    const float Size = 2, TailWidth = 5;

    ShipControl _target = null!;
    Action<ShipControl> _arrive = null!;
    Arc _arc;
    float _time;

    /// <param name="tail">Tells the spell from afar.</param>
    /// <param name="delay">Seconds since it was ordered.</param>
    /// <param name="arrive">What happens to a ship that is still afloat by then.</param>
    public static void Launch(string path, Color tail, ShipControl sender, ShipControl target, float speed, float delay, Action<ShipControl> arrive)
    {
        var from = sender.CaptainPos.Position;
        var shell = new SkillBullet { _target = target, _arrive = arrive, _arc = new Arc(from, target.Center, speed, Arc.Gravity, delay) };
        var thing = new Node("SkillBullet") { shell, new Body(path), new Trail { Color = tail with { A = 0.7f }, Width = TailWidth } };
        thing.Scale = Size;
        SkillModels.Place(thing, from, target.Center);
    }

    protected override void OnFrame()
    {
        if (BattleInfo.Ins.GameOver || !_target.Exists())
        {
            Node.Destroy();
            return;
        }
        _time += Time.Delta;
        if (_time < _arc.Duration)
        {
            var place = _arc.At(_time, _target.Center);
            Node.LookAt(place);
            Node.Position = place;
            return;
        }
        if (!_target.Die) _arrive(_target);
        Node.Destroy();
    }
}
