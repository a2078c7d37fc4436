namespace Korvane;

/// <summary>The ship that a clan fights together. It comes again every day, a level higher when it was sunk and a level lower otherwise.</summary>
sealed class ClanBoss
{
    public int Lv { get; set; } = 1;
    public int Hp { get; set; }
    public DateTime Came { get; set; }
    public int Kills { get; set; }

    /// <summary>It has been called back before its time.</summary>
    public bool IsReset { get; set; }

    public Dictionary<long, int> Damage { get; set; } = [];

    /// <summary>Who has looked at the end of the fight, and taken his reward if there was one.</summary>
    public HashSet<long> Settled { get; set; } = [];

    public Config.boss_lv.Types.Record Row => Config.boss_lv.Of(Lv);

    public bool IsSunk => Hp == 0;

    /// <summary>The members who have fought, the best first.</summary>
    public IReadOnlyList<long> Ranking => [.. Damage.OrderByDescending(entry => entry.Value).ThenBy(entry => entry.Key).Select(entry => entry.Key)];

    public int Place(long id) => Ranking.ToList().IndexOf(id) + 1;

    /// <summary>What its sinking pays a member: something to all, more to those who did most.</summary>
    public int Reward(long id)
    {
        if (!IsSunk || Settled.Contains(id)) return 0;
        int place = Place(id), band = place == 0 ? -1 : Row.KillRank.ToList().FindIndex(last => place <= last);
        return Row.KillAwardAll + (band < 0 ? 0 : Row.KillRankAward[band]);
    }
}
