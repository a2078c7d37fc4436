namespace Korvane;

/// <summary>Keeps a camera's eye on something, which it may drag along a little as it moves.</summary>
public sealed class GazeAt : Component
{
    Vector3 _lastPos;

    public Node? Target { get; set; }

    /// <summary>Whether it drags the target, by this share of its own way.</summary>
    public bool Off { get; set; }

    public float K { get; set; }

    /// <summary>Moves the target by its share of the way since the last frame.</summary>
    public void SetTagetPos()
    {
        if (Target.Exists()) Target.Position += (Node.Position - _lastPos) * K;
        _lastPos = Node.Position;
    }

    protected override void OnStarted() => _lastPos = Node.Position;

    protected override void OnLateFrame()
    {
        if (Off) SetTagetPos();
        _lastPos = Node.Position;
        if (Target.Exists()) Node.LookAt(Target.Position);
    }
}
