namespace Korvane;

/// <summary>How much of the damage a bot does, so that it is about as strong as its score.</summary>
static class BotDamage
{
    const int RowStep = 100;

    public static int Percent(int mode, int score) => mode switch
    {
        Modes.Escort => Row(Config.husong_aicfg.All, score).Dmg,
        Modes.Stars => Row(Config.star_aicfg.All, score).Dmg,
        Modes.KillRace or Modes.FreeForAll => Row(Config.kill_aicfg.All, score).Dmg,
        _ => Row(Config.aicfg.All, score).Dmg,
    };

    /// <summary>There is a row for every hundred points.</summary>
    static T Row<T>(IReadOnlyList<T> rows, int score) => rows[Math.Clamp(score / RowStep, 0, rows.Count - 1)];
}
