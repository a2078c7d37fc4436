namespace Korvane;

/// <summary>A finger that is drawn over the sea swings the view around the fleet. It swings back by itself.</summary>
sealed class Menu1Rotate : Component, IPress, IDrag, ISeeThrough
{
    const float MaxAngle = 45, DegreesPerWidth = 180, Return = MaxAngle * 0.5f;

    float _angle;
    bool _isHeld;

    void IPress.OnPress(Pointer pointer) => _isHeld = true;
    void IPress.OnRelease(Pointer pointer) => _isHeld = false;

    void IDrag.OnDrag(Pointer pointer) => Swing(Math.Clamp(_angle + pointer.Delta.X / World.Screen.Size.X * DegreesPerWidth, -MaxAngle, MaxAngle));

    protected override void OnFrame()
    {
        if (_isHeld || _angle == 0) return;
        float step = Return * Time.Delta;
        Swing(MathF.Abs(_angle) <= step ? 0 : _angle - MathF.Sign(_angle) * step);
    }

    void Swing(float angle)
    {
        _angle = angle;
        if (Menu1Mgr.Ins is { } sea) sea.CamO.LocalRotation = Angles.Turned(angle);
    }
}
