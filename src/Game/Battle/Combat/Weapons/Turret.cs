namespace Korvane;

/// <summary>A weapon that turns: its node is the part that does. Within its arc it follows the target, else it goes back to rest.</summary>
public abstract class Turret : Component
{
    const float Pace = 5;

    Quaternion _rest, _goal;

    /// <summary>Degrees that it turns to either side from its rest.</summary>
    public required float MaxAngle { get; init; }

    /// <summary>Turns as far from the opposite of its rest.</summary>
    public bool BothSide { get; init; }

    /// <summary>Whether a place lies in its arc.</summary>
    public bool CanLock(Vector3 place)
    {
        var rest = Vector3.Transform(Vector3.UnitZ, Node.Parent!.Rotation * _rest);
        float angle = Math.Abs(Angles.Between(Angles.Heading(rest), Angles.Heading(place - Node.Position)));
        return (BothSide && angle > 90 ? 180 - angle : angle) < MaxAngle;
    }

    /// <summary>Turns to the target, if it can.</summary>
    public bool LockTarget(Node? target)
    {
        _goal = _rest;
        if (!target.Exists() || !CanLock(target.Position)) return false;
        var level = Angles.Looking((target.Position - Node.Position) with { Y = 0 });
        _goal = Quaternion.Normalize(Quaternion.Inverse(Node.Parent!.Rotation) * level);
        return true;
    }

    protected override void OnCreated() => _rest = _goal = Node.LocalRotation;

    protected override void OnLateFrame() =>
        Node.LocalRotation = Quaternion.Slerp(Node.LocalRotation, _goal, Math.Min(1, Pace * Time.Delta));
}
