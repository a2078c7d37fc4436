namespace Korvane;

/// <summary>
/// A surface before a ship on her stand: a finger turns the view around her with a short glide, two fingers or the mouse's wheel bring it
/// closer. Taps go through to the ship.
/// </summary>
public sealed class CameraRotateByDrag : Component, IPress, IDrag, IWheel, ISeeThrough
{
    /// <summary>Degrees for each canvas unit of the finger, and at most in one step.</summary>
    const float XSpeed = 4, YSpeed = 2, MostX = 60, MostY = 30;

    /// <summary>A slower finger counts as so many units, so that it is felt.</summary>
    const float LeastStep = 5;

    const float LowestPitch = 5, HighestPitch = 60, GlideTime = 0.8f;

    /// <summary>Shares of the first distance: how near one may come, for a unit between two fingers, for a notch of the wheel.</summary>
    const float Nearest = 0.5f, Pinch = 0.00125f, Notch = 0.08f;

    readonly List<Pointer> _points = [];
    Orbit _now, _goal;
    bool _isScaling;
    float _apart;

    /// <summary>What it turns around.</summary>
    public ShipStand? Stand
    {
        get;
        set
        {
            field = value;
            ResetRotation();
        }
    }

    /// <summary>Back to where one began, at once.</summary>
    public void ResetRotation()
    {
        if (Stand != null) Place(_goal = Stand.Home);
    }

    /// <summary>Glides there.</summary>
    public void GlideTo(Orbit orbit)
    {
        // The short way round.
        float turn = MathF.IEEERemainder(orbit.Heading - _now.Heading, 360);
        _goal = orbit with { Heading = _now.Heading + turn };
    }

    void IPress.OnPress(Pointer pointer)
    {
        _points.Add(pointer);
        _isScaling = _points.Count > 1;
        if (_isScaling) _apart = Apart;
    }

    void IPress.OnRelease(Pointer pointer)
    {
        _points.Remove(pointer);
        if (_points.Count > 1) _apart = Apart;
        // One finger that is left of two turns nothing.
        if (_points.Count == 0) _isScaling = false;
    }

    void IDrag.OnDrag(Pointer pointer)
    {
        if (Stand == null) return;
        if (_points.Count > 1)
        {
            float apart = Apart;
            Zoom((_apart - apart) * Pinch);
            _apart = apart;
        }
        else if (!_isScaling)
        {
            var step = pointer.Delta / Factor;
            _goal = _now with
            {
                Heading = _now.Heading + Math.Clamp(Felt(step.X) * XSpeed, -MostX, MostX),
                Pitch = _now.Pitch - Math.Clamp(Felt(step.Y) * YSpeed, -MostY, MostY),
            };
        }
    }

    void IWheel.OnWheel(float notches) => Zoom(-notches * Notch);

    protected override void OnShown()
    {
        Input.MultiTouch = true;
        _points.Clear();
        _isScaling = false;
    }

    protected override void OnHidden() => Input.MultiTouch = false;

    protected override void OnFrame()
    {
        if (Stand == null || _now == _goal) return;
        bool isNear = Math.Abs(_now.Heading - _goal.Heading) + Math.Abs(_now.Pitch - _goal.Pitch) + Math.Abs(_now.Distance - _goal.Distance) + Vector3.Distance(_now.Middle, _goal.Middle) < 0.01f;
        Place(isNear ? _goal : Orbit.Lerp(_now, _goal, Math.Min(1, Time.RealDelta / GlideTime)));
    }

    float Factor => Node.FindAbove<Canvas>()!.Factor;

    float Apart => Vector2.Distance(_points[0].Position, _points[1].Position) / Factor;

    static float Felt(float step) => step == 0 ? 0 : MathF.CopySign(Math.Max(LeastStep, Math.Abs(step)), step);

    void Zoom(float share)
    {
        if (Stand == null) return;
        float first = Stand.Home.Distance;
        Place(_goal = _now with { Distance = Math.Clamp(_now.Distance + share * first, Nearest * first, first) });
    }

    void Place(Orbit orbit)
    {
        _now = orbit with { Pitch = Math.Clamp(orbit.Pitch, LowestPitch, HighestPitch) };
        _goal = _goal with { Pitch = Math.Clamp(_goal.Pitch, LowestPitch, HighestPitch) };
        Stand!.Look(_now);
    }
}
