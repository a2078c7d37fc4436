using Msg;

namespace Korvane;

/// <summary>A battle as the main server arranges it.</summary>
sealed class BattlePlan
{
    public required int Mode { get; init; }
    public required int Map { get; init; }
    public required IReadOnlyList<PVPPlayer> Players { get; init; }

    /// <summary>Bots that take more damage, so that a beginner sinks somebody.</summary>
    public IReadOnlySet<long> Weak { get; init; } = new HashSet<long>();

    /// <summary>Without it the mode's own length.</summary>
    public int? Seconds { get; init; }

    /// <summary>Practice without consequences: who leaves ends it.</summary>
    public bool IsTraining { get; init; }

    /// <summary>Takes the result. Called once.</summary>
    public required Action<Room, GameOver> OnOver { get; init; }
}
