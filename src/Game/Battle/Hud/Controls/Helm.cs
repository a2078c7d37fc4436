namespace Korvane;

/// <summary>
/// Steers the own ship by where the finger is. When it lifts, the turn runs out within a second; ice ends it in the same way.
/// </summary>
public abstract class Helm : Component, IPress, IDrag
{
    readonly List<Pointer> _fingers = [];
    bool _postpone;
    float _released;

    /// <summary>Degrees from straight up that give the full rudder.</summary>
    protected abstract float MaxAngle { get; }

    /// <summary>What the finger is measured from, in pixels.</summary>
    protected abstract Vector2 Pivot { get; }

    /// <summary>The first of them steers. When it lifts, the next one takes over.</summary>
    Pointer? Finger => _fingers.Count > 0 ? _fingers[0] : null;

    protected static ShipControl Ship => PVPMgr.Ins.MyShipControl;

    protected bool IsHeld { get; private set; }

    static bool IsRefused => Ship.IsFreezing || Ship.ToPause || BattleGuide.Ins?.Allows(BattleControl.Helm) == false;

    public void OnPress(Pointer pointer)
    {
        _fingers.Add(pointer);
        TakeHold();
    }

    public void OnDrag(Pointer pointer)
    {
        if (pointer == Finger && !IsRefused && IsHeld) Steer(pointer.Position);
    }

    public void OnRelease(Pointer pointer)
    {
        bool hasSteered = pointer == Finger;
        _fingers.Remove(pointer);
        if (hasSteered) StopControl();
    }

    protected abstract void ShowTurn(float angle);

    protected abstract void OnLetGo();

    protected override void OnFrame()
    {
        if (_postpone) RunOut();
        else if (IsHeld && IsRefused) StopControl();
        TakeHold();
    }

    /// <summary>Hidden under the finger, it feels no release.</summary>
    protected override void OnHidden()
    {
        _fingers.Clear();
        StopControl();
    }

    /// <summary>A finger that stayed on it steers again when the ice is gone.</summary>
    void TakeHold()
    {
        if (Finger is not { } finger || IsHeld || IsRefused) return;
        _postpone = false;
        IsHeld = true;
        Steer(finger.Position);
        if (!Ship.Moving) Ship.Moving = true;
        BattleGuide.Ins?.OnPressed(BattleControl.Helm);
    }

    void StopControl()
    {
        if (!IsHeld) return;
        IsHeld = false;
        _postpone = true;
        _released = Ship.RotateSpeed;
        OnLetGo();
    }

    void Steer(Vector2 finger)
    {
        var way = finger - Pivot;
        float angle = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), -MaxAngle, MaxAngle);
        ShowTurn(angle);
        Ship.RotateSpeed = angle * Ship.Rd.RotateSpeed / MaxAngle;
    }

    void RunOut()
    {
        float speed = Ship.RotateSpeed - _released * Time.Delta;
        _postpone = _released != 0 && speed * _released > 0;
        Ship.RotateSpeed = _postpone ? speed : 0;
    }
}
