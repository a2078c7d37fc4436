namespace Korvane;

/// <summary>Around a held control: its arrow points where the finger pulls.</summary>
public sealed class SkillCircleUI : Component
{
    public required Node Arrow { get; init; }

    /// <summary>Belongs to the captain's skill.</summary>
    public bool IsSkill { get; init; }

    /// <summary>Which way the arrow points on the screen.</summary>
    public Vector2 Direction { get; private set; } = Vector2.UnitY;

    public void SetTouchPos(Vector2 pull)
    {
        float angle = pull == default ? 0 : float.RadiansToDegrees(MathF.Atan2(pull.X, pull.Y));
        // The shock wave goes ahead: its arrow turns half as far as the finger.
        if (IsSkill && PVPMgr.Ins.MyShipControl.Cap?.ID == Captains.ShockWave) angle = Math.Clamp(angle, -120, 120) / 2;
        Arrow.Roll = -angle;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        Direction = new Vector2(sin, cos);
    }
}
