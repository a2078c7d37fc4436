namespace Korvane;

/// <summary>
/// The way of a shell: level straight towards its target, even as that moves; up and down as gravity wants, so that it comes
/// in at the height that the target had.
/// </summary>
public readonly struct Arc
{
    const float Shortest = 0.1f;

    readonly Vector3 _from;
    readonly float _gravity, _rise;

    /// <param name="speed">Metres a second in a straight line.</param>
    /// <param name="delay">Seconds that the order was on its way; the flight is that much shorter.</param>
    public Arc(Vector3 from, Vector3 aim, float speed, float gravity, float delay)
    {
        _from = from;
        _gravity = gravity * GameRandom.Range(0.95f, 1.05f);
        Duration = Math.Max(Shortest, Vector3.Distance(from, aim) / speed - delay);
        _rise = (aim.Y - from.Y + _gravity * Duration * Duration / 2) / Duration;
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
