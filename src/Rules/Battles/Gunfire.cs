namespace Korvane;

/// <summary>What distance does to a shell.</summary>
public static class Gunfire
{
    const int ArmourFrom = 300;     // m

    /// <summary>How far a shell does all its damage, in metres. Escorts have figures of their own.</summary>
    public static float FullForceUpTo(Config.ships.Types.Record by, bool isEscort) =>
        (isEscort ? Config.game_config.Row.Mode3MaxDamageDisDd : Config.game_config.Row.MaxDamageDisDd) * by.MaxDamageDisQte;

    /// <summary>Per cent of its damage that a shell still does: all up to a point, then less and less to the end of the guns' range.</summary>
    public static float Force(Config.ships.Types.Record by, int distance, bool isEscort)
    {
        if (by.SkillId == ShipSkills.FarGuns) return 100;
        float full = FullForceUpTo(by, isEscort);
        float least = (isEscort ? Config.game_config.Row.Mode3MinDamagePerDd : Config.game_config.Row.MinDamagePerDd) * by.MinDamagePerDd;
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
