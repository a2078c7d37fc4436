namespace Korvane.Tests;

/// <summary>What a player does to get an answer that changes something.</summary>
/// <param name="Answer">Its name in the protocol.</param>
/// <param name="Go">All from home to the press that asks for it.</param>
/// <param name="Before">Gives him what he needs for it, before he comes.</param>
sealed record Errand(string Answer, Action<Sailor> Go, Action<Account>? Before = null)
{
    /// <summary>So many days after the usual one, since some things are only on then.</summary>
    public int Days { get; init; }

    /// <summary>He is in a clan, which has this.</summary>
    public Action<Clan>? Clan { get; init; }
}
