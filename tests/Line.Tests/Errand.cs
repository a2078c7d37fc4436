namespace Korvane.Tests;

/// <summary>What a player does to get an answer that changes something.</summary>
/// <param name="Answer">Its name in the protocol.</param>
/// <param name="Go">All from home to the press that asks for it.</param>
/// <param name="Before">Gives him what he needs for it, before he comes.</param>
sealed record Errand(string Answer, Action<Sailor> Go, Action<Account>? Before = null)
{
    /// <summary>So many days after the usual one, since some things are only on then.</summary>
    public int Days { get; init; }

    /// <summary>Others hear of it, or see it, and nothing is kept.</summary>
    public bool IsPassing { get; init; }

    /// <summary>Seconds for the way back, and for all that the screens do then.</summary>
    public double Afterwards { get; init; } = 5;

    /// <summary>He is in a clan, which has this.</summary>
    public Action<Clan>? Clan { get; init; }

    /// <summary>He opens something, and presses one button after another there.</summary>
    public static Action<Sailor> At(Action open, params string[] buttons) => sailor =>
    {
        open();
        foreach (string button in buttons) sailor.Press(button);
    };

    /// <inheritdoc cref="At(Action, string[])"/>
    public static Action<Sailor> At<T>(Action open, Func<T, Node?> button, params string[] others) where T : Component => At(open) + (sailor =>
    {
        sailor.Press(button);
        foreach (string other in others) sailor.Press(other);
    });

    /// <summary>The same where a screen has the buttons.</summary>
    public static Action<Sailor> Open<T>(params string[] buttons) where T : Component => At(() => MenuMgr.Ins!.Open<T>(), buttons);

    /// <inheritdoc cref="Open{T}(string[])"/>
    public static Action<Sailor> Open<T>(Func<T, Component?> button, params string[] others) where T : Component =>
        At<T>(() => MenuMgr.Ins!.Open<T>(), screen => button(screen)?.Node, others);
}
