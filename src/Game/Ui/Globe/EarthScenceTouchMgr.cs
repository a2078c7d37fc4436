namespace Korvane;

/// <summary>The world as a toy. A finger turns it and lets it run on, two fingers or the wheel bring it closer, and a tap on a ship leads down to her.</summary>
public sealed class EarthScenceTouchMgr : Component, IPress, IDrag, IWheel, ISeeThrough, ISingle<EarthScenceTouchMgr>
{
    public const float Nearest = 90, Farthest = 130;

    /// <summary>Degrees for a finger's way across the screen, and a second for a button that is held.</summary>
    const float DragAngle = 90, ButtonAngle = 50;

    /// <summary>Share of its speed that is left after a second, in degrees a second.</summary>
    const float DecelerationRate = 0.3f, Fastest = 300, Slowest = 0.5f;

    const float PinchStep = 0.05f, WheelStep = 4, FlyTime = 2, ReturnTime = 1.2f;

    readonly List<Pointer> _points = [];
    Vector2 _speed;
    float _apart;
    long _lastDragged;
    Job? _flight;

    public static EarthScenceTouchMgr? Ins => ISingle<EarthScenceTouchMgr>.Ins;

    /// <summary>All that turns.</summary>
    public required Node Earth { get; init; }

    /// <summary>Looks ahead at the globe, which lies in the middle of its parent.</summary>
    public required Node Cam { get; init; }

    /// <summary>Back from a ship.</summary>
    public required Node Btn { get; init; }

    public required Node LeftBtn { get; init; }
    public required Node RightBtn { get; init; }

    /// <summary>1 while the left button is held, -1 for the right one.</summary>
    public int RotateState { get; set; }

    /// <summary>Near to a ship.</summary>
    public bool IsBig { get; private set; }

    public bool IsFlying { get; private set; }

    bool IsFree => !IsFlying && !IsBig;

    public void MoveTo(Quaternion rotation, Vector3 place)
    {
        _flight?.Stop();
        _flight = Play(Fly(rotation, place, FlyTime, isBig: true));
    }

    public void Reset()
    {
        _flight?.Stop();
        _flight = Play(Fly(Earth.LocalRotation, new(0, 0, -Farthest), ReturnTime, isBig: false));
    }

    protected override void OnStarted() => CheckBtnVisible();

    protected override void OnLateFrame()
    {
        if (!IsFree || _points.Count > 1) return;
        if (RotateState != 0) Turn(Vector3.UnitZ, RotateState * ButtonAngle * Time.Delta);
        else if (_points.Count == 0 && _speed != default)
        {
            _speed *= MathF.Pow(DecelerationRate, Time.RealDelta);
            if (_speed.Length() < Slowest) _speed = default;
            Turn(_speed * Time.RealDelta);
        }
    }

    void IPress.OnPress(Pointer pointer)
    {
        _speed = default;
        _points.Add(pointer);
        if (_points.Count > 1) _apart = Apart;
    }

    void IPress.OnRelease(Pointer pointer)
    {
        _points.Remove(pointer);
        if (_points.Count > 1) _apart = Apart;
        // A finger that came to rest before it let go throws nothing.
        if (Time.Frame > _lastDragged + 1) _speed = default;
    }

    void IPress.OnPressLost(Pointer pointer) => _points.Remove(pointer);

    void IDrag.OnDrag(Pointer pointer)
    {
        if (!IsFree) return;
        if (_points.Count > 1)
        {
            ComeNearer((Apart - _apart) * PinchStep);
            _apart = Apart;
            return;
        }
        var turned = pointer.Delta / World.Screen.Size * DragAngle;
        _lastDragged = Time.Frame;
        _speed = Vector2.Clamp(turned / Math.Max(Time.RealDelta, 0.001f), new(-Fastest), new(Fastest));
        Turn(turned);
    }

    void IWheel.OnWheel(float notches)
    {
        if (IsFree) ComeNearer(notches * WheelStep);
    }

    float Apart => Vector2.Distance(_points[0].Position, _points[1].Position);

    void ComeNearer(float metres) => Cam.Z = Math.Clamp(Cam.Z + metres, -Farthest, -Nearest);

    void Turn(Vector2 degrees)
    {
        Turn(Vector3.UnitY, -degrees.X);
        Turn(Vector3.UnitX, degrees.Y);
    }

    void Turn(Vector3 axis, float degrees) =>
        Earth.LocalRotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees)) * Earth.LocalRotation);

    async Routine Fly(Quaternion rotation, Vector3 place, float seconds, bool isBig)
    {
        (IsFlying, _speed, RotateState) = (true, default, 0);
        CheckBtnVisible();
        await Node.Animate(seconds, () =>
        {
            var (turned, from) = (Earth.LocalRotation, Cam.LocalPosition);
            return t => (Earth.LocalRotation, Cam.LocalPosition) = (Quaternion.Slerp(turned, rotation, t), Vector3.Lerp(from, place, t));
        });
        (IsFlying, IsBig) = (false, isBig);
        CheckBtnVisible();
    }

    void CheckBtnVisible()
    {
        Btn.Active = IsBig && !IsFlying;
        LeftBtn.Active = RightBtn.Active = IsFree;
    }
}
