namespace Korvane;

/// <summary>The kinds of battle, by the numbers that clients know.</summary>
static class BattleModes
{
    public const int Stronghold = 1, Flags = 2, Escort = 3, DeathMatch = 4, Stars = 5, KillRace = 6, FreeForAll = 7;

    const int RowStep = 100;

    /// <summary>Per cent of the damage that a bot of this score does.</summary>
    public static int BotDamage(int mode, int score) => mode switch
    {
        Escort => Row(Config.husong_aicfg.All, score).Dmg,
        Stars => Row(Config.star_aicfg.All, score).Dmg,
        KillRace or FreeForAll => Row(Config.kill_aicfg.All, score).Dmg,
        _ => Row(Config.aicfg.All, score).Dmg,
    };

    /// <summary>There is a row for every hundred points.</summary>
    static T Row<T>(IReadOnlyList<T> rows, int score) => rows[Math.Clamp(score / RowStep, 0, rows.Count - 1)];
}
