namespace Korvane;

/// <summary>A shot that flies in an arc to where its target is by then. Past that point it meets nothing more but the sea.</summary>
public abstract class ArcShot : Shot
{
    const float Depth = -1;

    ICenter _target = null!;
    Arc _arc;
    Vector3 _offset;
    float _time;

    protected abstract float Speed { get; }

    /// <summary>What it does when it falls into the water.</summary>
    protected virtual void Drown() { }

    protected void Launch(ShipControl sender, ICenter target, Vector3 from, Vector3 offset, float gravity, float delay, float speed)
    {
        (_target, _offset, _time) = (target, offset, 0);
        _arc = new Arc(from, target.Center + offset, speed, gravity, delay);
        Launch(sender, from, target.Center + offset);
    }

    /// <summary>It passes over friends.</summary>
    protected override bool Stops(Collider other) => other.Layer switch
    {
        Layers.Ship => IsEnemy(other.Ship()),
        Layers.Shield => other.Shield().Stops(Sender.Info.TeamID),
        _ => true,
    };

    protected override void Fly(float dt)
    {
        if (_target is Thing { } target && !target.Exists())
        {
            Recycle();
            return;
        }

        bool isUnderWay = _time < _arc.Duration;
        _time += dt;
        if (isUnderWay)
        {
            var place = _arc.At(_time, _target.Center + _offset);
            Node.LookAt(place);
            Reaches(place);
            return;
        }

        var next = (Node.Position + Node.Forward * Speed * dt) with { Y = _arc.Height(_time) };
        Node.LookAt(next);
        Node.Position = next;
        if (next.Y > Depth) return;
        Drown();
        Recycle();
    }
}
