using System.Numerics;

namespace Engine;

/// <summary>Where a ship has been of late. The window draws the washed water there.</summary>
public sealed class Wake
{
    /// <summary>So long the water remembers.</summary>
    public const float Seconds = 13;

    /// <summary>Seconds from mark to mark.</summary>
    public const float Between = 0.5f;

    readonly Mark[] _marks = new Mark[(int)(Seconds / Between) + 1];
    int _next;
    float _passed;
    Vector2 _last;

    internal Wake() { }

    /// <param name="Speed">Metres a second.</param>
    /// <param name="Way">Metres sailed since the last mark.</param>
    public readonly record struct Mark(Vector2 At, Vector2 Ahead, float Speed, float Way);

    public int Count { get; private set; }

    /// <summary>How fast she is now.</summary>
    public float Speed { get; private set; }

    /// <summary>Seconds since the newest mark was made.</summary>
    public float Age => _passed;

    /// <summary>The newest is 0.</summary>
    public Mark this[int index] => _marks[(_next - 1 - index + 2 * _marks.Length) % _marks.Length];

    internal void Follow(Vector3 position, Vector3 forward, float seconds)
    {
        Vector2 at = new(position.X, position.Z), ahead = new(forward.X, forward.Z);
        if (seconds <= 0) return;
        float moved = Vector2.Distance(at, _last), speed = moved / seconds;
        _last = at;
        if (speed > 200) Count = 0;      // she was put there
        else Speed += (speed - Speed) * Math.Min(1, seconds * 4);
        _passed += seconds;
        if (Count > 0 && _passed < Between) return;
        _marks[_next] = new(at, ahead, Speed, Count > 0 ? Vector2.Distance(at, this[0].At) : 0);
        _next = (_next + 1) % _marks.Length;
        Count = Math.Min(Count + 1, _marks.Length);
        _passed = 0;
    }
}
