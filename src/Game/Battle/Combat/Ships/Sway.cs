namespace Korvane;

/// <summary>
/// How a hull moves on its level course: it heaves and pitches, leans out of a turn, and gives way to shots, its own and
/// those that strike it.
/// </summary>
sealed class Sway(ShipControl ship)
{
    const float PhaseStep = 0.03f, Heave = 0.6f, Pitch = 1.2f;
    const float Lean = 0.011f;                      // degrees for each degree and metre a second
    const float Stiffness = 9, Damping = 2.2f;

    float _phase;
    Vector2 _tilt, _tiltSpeed;                      // pitch and roll in degrees

    /// <summary>Whether it still gives way to the last push.</summary>
    public bool IsShaken => _tiltSpeed.LengthSquared() > 9;

    /// <summary>A push in a direction as the ship sees it, in degrees a second at the masthead.</summary>
    public void Push(Vector3 direction, float strength) => _tiltSpeed += new Vector2(direction.Z, -direction.X) * strength;

    /// <summary>In each fixed step.</summary>
    public void Step()
    {
        const float dt = 0.02f;
        _phase += PhaseStep;
        bool isSpeeding = ship.SpeedUpRemainingTime > 0, isStill = ship.FrozenDur > 0;
        float heave = isStill ? 0 : MathF.Sin(_phase) * Heave * (!ship.Moving ? 0.5f : isSpeeding ? 1.5f : 1);
        float pitch = isStill ? 0 : MathF.Sin(_phase * 0.8f) * Pitch;

        var goal = isStill ? Vector2.Zero : new Vector2(pitch, ship.RotateSpeed * ship.MoveSpeed * Lean);
        _tiltSpeed += ((goal - _tilt) * Stiffness - _tiltSpeed * Damping) * dt;
        _tilt += _tiltSpeed * dt;

        ship.Bodys.LocalPosition = new Vector3(0, heave, 0);
        ship.Bodys.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, float.DegreesToRadians(_tilt.X), float.DegreesToRadians(_tilt.Y));
    }

    public void Reset()
    {
        (_tilt, _tiltSpeed) = (default, default);
        (ship.Bodys.LocalPosition, ship.Bodys.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
