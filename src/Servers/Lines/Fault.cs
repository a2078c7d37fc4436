namespace Korvane;

/// <summary>What can go wrong with an answer on purpose.</summary>
public enum Fault
{
    /// <summary>It comes two seconds late, and so does all that follows it on its line.</summary>
    Delay,
    /// <summary>It never comes.</summary>
    Lose,
    /// <summary>The connection ends instead.</summary>
    Cut,
    /// <summary>It comes without content, which mostly means "refused". What was asked of the main server has not happened then.</summary>
    Refuse,
    /// <summary>It cannot be read.</summary>
    Garble,
}
