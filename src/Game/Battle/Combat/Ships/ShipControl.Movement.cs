namespace Korvane;

public sealed partial class ShipControl
{
    /// <summary>Under way. Switching it ramps the speed up or down.</summary>
    public bool Moving { get; set; }

    /// <summary>Forward, in metres a second.</summary>
    public float MoveSpeed { get; set; }

    /// <summary>Degrees a second, to port when negative; at most the ship's <c>rotate_speed</c>.</summary>
    public float RotateSpeed { get; set; }

    public float MaxSpeed { get; private set; }

    /// <summary>Seconds until it may speed up again.</summary>
    public float CurSpeedUpCd { get; set; }

    public float SpeedUpCd { get; private set; }

    /// <summary>Seconds left of the speed-up.</summary>
    public float SpeedUpRemainingTime { get; set; }

    /// <param name="delay">Seconds since it was ordered; so everywhere.</param>
    public void SkillSpeedUp(float delay) { }
}
