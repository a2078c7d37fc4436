namespace Korvane;

/// <summary>What the player may do in his clan, as far as buttons need to know. The server decides again.</summary>
static class ClanRights
{
    static MyPlayer Me => GameData.MyPlayerInfo!;

    public static bool MayInvite => Me.ClanTag != "" && ClanCharter.MayInvite(Me.ClanJob, GameData.MyClan?.Condition ?? ClanCharter.Closed);

    /// <summary>Decides for the clan: its level, its wages, its shop.</summary>
    public static bool Leads => ClanCharter.Leads(Me.ClanJob);

    /// <summary>Whom a clan takes, in words.</summary>
    public static string ConditionOf(int condition) => LanguagesTool.GetString($"join_guild_condition{condition}");
}
