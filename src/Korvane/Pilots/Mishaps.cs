namespace Korvane;

/// <summary>
/// Lets answers of the servers fail at random: any that has come before may fail the next time. Only answers can refuse, and one of
/// them does not: it would say that this version is too old to play on.
/// </summary>
sealed class Mishaps(Faults faults, int seed)
{
    /// <summary>Seconds between two of them, at least and at most.</summary>
    const int Often = 4, Rarely = 25;

    static readonly Fault[] _kinds = Enum.GetValues<Fault>();

    readonly Random _dice = new(seed);
    double _wait = Rarely;

    public void Advance(double seconds)
    {
        _wait -= seconds;
        if (_wait > 0 || faults.Answered.Count == 0) return;
        _wait = _dice.Next(Often, Rarely);
        string answer = faults.Answered.ElementAt(_dice.Next(faults.Answered.Count));
        var fault = _kinds[_dice.Next(_kinds.Length)];
        if (fault == Fault.Refuse && (!answer.EndsWith('A') || answer == "VerConfigA")) fault = Fault.Cut;
        if (!faults.IsPlanned(answer)) faults.Add(answer, fault);
    }
}
