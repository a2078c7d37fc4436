namespace Korvane;

/// <summary>
/// The way of a shell, or of anything thrown: level straight towards its target, even as that moves; up and down as gravity
/// wants, so that it comes in at the height that the target had.
/// </summary>
public readonly struct Arc
{
    /// <summary>Stronger than on land, so that shells fly high over short ways.</summary>
    public const float Gravity = 29.4f;

    /// <summary>For what flies nearly straight.</summary>
    public const float FlatGravity = 1.96f;

    const float Shortest = 0.1f;

    readonly Vector3 _from;
    readonly float _gravity, _rise;

    /// <param name="speed">Metres a second in a straight line.</param>
    /// <param name="delay">Seconds that the order was on its way; the flight is that much shorter.</param>
    public Arc(Vector3 from, Vector3 aim, float speed, float gravity, float delay)
        : this(from, aim.Y, gravity * GameRandom.Range(0.95f, 1.05f), Math.Max(Shortest, Vector3.Distance(from, aim) / speed - delay)) { }

    /// <param name="height">Of the place where it comes down.</param>
    /// <param name="duration">Seconds.</param>
    public Arc(Vector3 from, float height, float gravity, float duration)
    {
        (_from, _gravity, Duration) = (from, gravity, duration);
        _rise = (height - from.Y + gravity * duration * duration / 2) / duration;
    }

    public float Duration { get; }

    /// <summary>Stops at the target when the time is over.</summary>
    public Vector3 At(float time, Vector3 aim)
    {
        time = Math.Min(time, Duration);
        return Vector3.Lerp(_from, aim, time / Duration) with { Y = Height(time) };
    }

    public float Height(float time) => _from.Y + _rise * time - _gravity * time * time / 2;
}
