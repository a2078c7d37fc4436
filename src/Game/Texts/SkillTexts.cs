namespace Korvane;

/// <summary>Writes what ships do by themselves and for each other, with the figures of the tables.</summary>
public static class SkillTexts
{
    public static void Describe(this LanguageLabel label, Config.ship_skill.Types.Record skill)
    {
        label.Value = $"[[ship_passive_skill_des{skill.Id}]]";
        label.UpdateParams($"{(int)skill.Param1}", $"{(int)skill.Param2}", $"{(int)skill.Param3}");
    }

    /// <param name="level">The bond's level, 0 for one that doesn't work yet.</param>
    public static void Describe(this LanguageLabel label, Config.yoke_skill.Types.Record bond, int level)
    {
        label.Value = $"[[yoke_skill{bond.Id}]]";
        label.UpdateParams(Values(bond, level));
    }

    /// <summary>Some are shares of the damage, and read in per cent.</summary>
    public static string[] Values(Config.yoke_skill.Types.Record bond, int level) =>
    [
        LanguagesTool.Number(bond.Param1[level]),
        bond.Id is Bonds.ArmourWhileCooling or Bonds.ArmourAfterHit ? LanguagesTool.Percent(bond.Param2[level]) : LanguagesTool.Number(bond.Param2[level]),
        bond.Id == Bonds.LuckyArmour ? LanguagesTool.Percent(bond.Param3[level]) : LanguagesTool.Number(bond.Param3[level]),
    ];
}
