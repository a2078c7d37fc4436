using Msg;

namespace Korvane;

/// <summary>Who may do what in a clan, as far as buttons need to know. The server decides again.</summary>
static class ClanRules
{
    public const int OpenToAll = 1, OnApplication = 2, Closed = 3;

    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <summary>Everybody may invite into a clan that is open to all, officers while it takes applications, the leader always.</summary>
    public static bool MayInvite() => Me.ClanTag != "" && (Me.ClanJob == ClanJob.Leader || GameData.MyClan?.Condition switch
    {
        OpenToAll => true,
        OnApplication => Me.ClanJob == ClanJob.DeputyLeader,
        _ => false,
    });

    /// <summary>Decides for the clan: its level, its wages, its shop.</summary>
    public static bool IsOfficer => (int)Me.ClanJob >= Config.clan.Row.SuperJob;

    /// <summary>In words.</summary>
    public static string ConditionOf(int condition) => LanguagesTool.GetString($"join_guild_condition{condition}");

    /// <param name="index">From 1, as clans keep it.</param>
    public static int ScoreOf(int index)
    {
        var leagues = Config.arena.All;
        return leagues[Math.Clamp(index, 1, leagues.Count) - 1].Score;
    }
}
