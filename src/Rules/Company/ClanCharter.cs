using Msg;

namespace Korvane;

/// <summary>What holds in every clan: whom it takes, and who decides.</summary>
public static class ClanCharter
{
    /// <summary>Its conditions: everybody may come, or apply, or nobody.</summary>
    public const int Open = 1, OnApproval = 2, Closed = 3;

    /// <summary>How many emblems there are to choose from, and letters in a name.</summary>
    public const int Emblems = 88, LongestName = 16;

    /// <summary>Who leads decides for the clan: its level, its wages, its shop.</summary>
    public static bool Leads(ClanJob job) => (int)job >= Config.clan.Row.SuperJob;

    /// <summary>Everybody may invite into an open clan, who leads while it takes applications, its leader always.</summary>
    public static bool MayInvite(ClanJob job, int condition) => job == ClanJob.Leader || condition == Open || condition == OnApproval && Leads(job);

    /// <summary>The score that a clan asks of newcomers.</summary>
    /// <param name="league">From 1, as clans keep it.</param>
    public static int RequiredScore(int league)
    {
        var leagues = Config.arena.All;
        return leagues[Math.Clamp(league, 1, leagues.Count) - 1].Score;
    }
}
