namespace Korvane;

/// <summary>Who may sail in a team together. The server decides again.</summary>
static class TeamRules
{
    /// <summary>As the server keeps them.</summary>
    public const int Here = 0, InTeam = -1, InBattle = -2;

    public const int Seats = 5;

    public static Config.team_battle_config.Types.Record Row => Config.team_battle_config.Row;

    /// <summary>Beginners stay among themselves, the best are free, and between them scores may not differ too much.</summary>
    /// <param name="host">His score.</param>
    /// <returns>Both ends are included; the upper one may be missing.</returns>
    public static (int Least, int? Most) Range(int host)
    {
        int grown = Config.game_config.Row.RamUnlockScore;
        return host < grown ? (0, grown - 1) : host < Row.FreeScore ? (grown, host + Row.DiffMaxScore) : (grown, null);
    }

    public static bool Suits(int host, int score) => Range(host) is var (least, most) && score >= least && !(score > most);
}
