namespace Korvane;

/// <summary>
/// The weight of a hull on its level course: it heaves and pitches, takes up a turn late and lies over in it, and gives way
/// to shots, its own and those that strike it. Only what is seen moves; the ship's own node does not.
/// </summary>
sealed class Sway(ShipControl ship)
{
    const float PhaseSpeed = 1.5f, Heave = 0.6f, Pitch = 1.2f;
    const float Lean = 0.02f;                       // degrees for each degree and metre a second
    const float Inertia = 0.22f;                    // seconds
    const float Stiffness = 9, Damping = 2.2f;
    const float Shudder = 0.6f, Turned = 45;

    float _phase, _heading, _behind, _shaken;
    Vector2 _tilt, _tiltSpeed;                      // pitch and roll in degrees

    /// <summary>Whether it still shudders under the last hit.</summary>
    public bool IsShaken => _shaken > 0;

    /// <summary>A push in a direction as the ship sees it, in degrees a second at the masthead.</summary>
    public void Push(Vector3 direction, float strength) => _tiltSpeed += new Vector2(direction.Z, -direction.X) * strength;

    /// <summary>A hit from a side.</summary>
    public void Shake(Vector3 direction, float strength)
    {
        _shaken = Shudder;
        Push(direction, strength);
    }

    public void Pass(float dt)
    {
        _phase += PhaseSpeed * dt;
        _shaken -= dt;
        bool isSpeeding = ship.SpeedUpRemainingTime > 0, isStill = ship.FrozenDur > 0;
        float heave = isStill ? 0 : MathF.Sin(_phase) * Heave * (!ship.Moving ? 0.5f : isSpeeding ? 1.5f : 1);
        float pitch = isStill ? 0 : MathF.Sin(_phase * 0.8f) * Pitch;

        var goal = isStill ? Vector2.Zero : new Vector2(pitch, ship.RotateSpeed * ship.MoveSpeed * Lean);
        _tiltSpeed += ((goal - _tilt) * Stiffness - _tiltSpeed * Damping) * dt;
        _tilt += _tiltSpeed * dt;
        Lag(dt);

        ship.Bodys.LocalPosition = new Vector3(0, heave, 0);
        ship.Bodys.LocalRotation = Quaternion.CreateFromYawPitchRoll(
            float.DegreesToRadians(_behind), float.DegreesToRadians(_tilt.X), float.DegreesToRadians(_tilt.Y));
    }

    public void Reset()
    {
        (_tilt, _tiltSpeed, _behind, _shaken, _heading) = (default, default, 0, 0, ship.Node.Heading);
        (ship.Bodys.LocalPosition, ship.Bodys.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    /// <summary>The hull comes round after the rudder, and swings on for a moment when the helm is eased. A ship that is put elsewhere does not.</summary>
    void Lag(float dt)
    {
        float turned = Angles.Between(_heading, ship.Node.Heading);
        _heading = ship.Node.Heading;
        _behind = MathF.Abs(turned) > Turned ? 0 : (_behind - turned) * MathF.Exp(-dt / Inertia);
    }
}
