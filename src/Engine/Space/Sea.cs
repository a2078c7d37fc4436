using System.Numerics;

namespace Engine;

/// <summary>The water at y = 0 and the day over it. What swims asks here how high the waves are.</summary>
public sealed class Sea
{
    readonly Clock _clock;
    readonly List<Surroundings> _shown = [];

    internal Sea(Clock clock) => _clock = clock;

    /// <summary>Of the surroundings that came last.</summary>
    public Weather Weather => _shown.Count > 0 ? _shown[^1].Weather : Weather.Fair;

    /// <summary>Seconds since the waves began to roll.</summary>
    public float Time => (float)(_clock.Now % 20_000) + 20;

    /// <summary>Above calm water.</summary>
    public float Height(Vector3 at) => Waves.Height(at.X, at.Z, Time, Weather.Swell);

    internal void Add(Surroundings surroundings) => _shown.Add(surroundings);
    internal void Remove(Surroundings surroundings) => _shown.Remove(surroundings);
}
