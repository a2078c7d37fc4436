namespace Korvane;

/// <summary>Who may sail in a team together. Buttons ask here, and the server again.</summary>
public static class TeamRules
{
    /// <summary>The host among them; a clan's battle room has as many.</summary>
    public const int Seats = 5;

    /// <summary>Beginners stay among themselves, the best are free, and between them scores may not differ too much.</summary>
    /// <param name="host">His score.</param>
    /// <returns>Both ends are included; the upper one may be missing.</returns>
    public static (int Least, int? Most) Range(int host)
    {
        var rules = Config.team_battle_config.Row;
        int grown = Config.game_config.Row.RamUnlockScore;
        return host < grown ? (0, grown - 1) : host < rules.FreeScore ? (grown, host + rules.DiffMaxScore) : (grown, null);
    }

    public static bool Suits(int host, int score) => Range(host) is var (least, most) && score >= least && !(score > most);
}
