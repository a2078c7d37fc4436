namespace Korvane;

/// <summary>One thing that a lesson tells the player, or wants from him. It is made anew when its time has come.</summary>
public sealed record LessonStep
{
    /// <summary>Somebody says it. Without <see cref="Until"/> a tap leads on.</summary>
    public string Talk { get; init; } = "";

    /// <summary>Stands at the top for as long as it takes.</summary>
    public string Task { get; init; } = "";

    /// <summary>What the player has to do next for it, asked in every frame: whatever he does instead, the words come back to him.</summary>
    public Func<(BattleControl At, string Words)?>? Next { get; init; }

    /// <summary>Controls that take a finger. All others sleep.</summary>
    public BattleControl[] Use { get; init; } = [];

    /// <summary>Controls that are there besides, if not all that he knows by now.</summary>
    public BattleControl[]? Show { get; init; }

    /// <summary>The ship may move. Else she lies still, whatever her speed.</summary>
    public bool Sails { get; init; }

    /// <summary>Where she is to sail: the helm is pointed at on that side.</summary>
    public Func<Vector3>? Goal { get; init; }

    /// <summary>In every frame, before <see cref="Until"/> is asked.</summary>
    public Action? Watch { get; init; }

    /// <summary>When it is done.</summary>
    public Func<bool>? Until { get; init; }

    /// <summary>Where to turn the view next: -1 left, 1 right, 0 nowhere. Asked in every frame, too.</summary>
    public Func<int>? Wipe { get; init; }

    /// <summary>Who speaks, if not the lesson's teacher.</summary>
    public int Speaker { get; init; }
}
