namespace Korvane;

/// <summary>What distance does to a shell.</summary>
public static class Gunfire
{
    const int ArmourFrom = 300;     // m

    /// <summary>Per cent of its damage that a shell still does: all up to a point, then less and less to the end of the guns' range.</summary>
    public static float Force(Config.ships.Types.Record by, int distance, int mode)
    {
        if (by.SkillId == ShipSkills.FarGuns) return 100;
        var rules = Config.game_config.Row;
        bool isEscort = mode == Modes.Escort;
        float full = (isEscort ? rules.Mode3MaxDamageDisDd : rules.MaxDamageDisDd) * by.MaxDamageDisQte;
        float least = (isEscort ? rules.Mode3MinDamagePerDd : rules.MinDamagePerDd) * by.MinDamagePerDd;
        return distance <= full ? 100 : 100 - (100 - least) * Math.Min(1, (distance - full) / Math.Max(1, by.MainRange - full));
    }

    /// <summary>Per cent that some ships' armour takes off shells from afar: more, the farther they come.</summary>
    public static float FarArmour(Config.ship_skill.Types.Record? skill, int distance)
    {
        if (skill?.Id != ShipSkills.FarArmour || distance <= ArmourFrom) return 0;
        int steps = skill.Param2 < 1 ? 0 : (distance - ArmourFrom) / (int)skill.Param2;
        return Math.Min(100, skill.Param1 + skill.Param3 * steps);
    }
}
