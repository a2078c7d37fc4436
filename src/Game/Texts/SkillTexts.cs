using System.Globalization;

namespace Korvane;

/// <summary>The figures for the words of skills: <c>[[ship_passive_skill_des1]]</c>, <c>[[yoke_skill1]]</c>.</summary>
public static class SkillTexts
{
    public static string[] Values(Config.ship_skill.Types.Record skill) => [Whole(skill.Param1), Whole(skill.Param2), Whole(skill.Param3)];

    /// <param name="level">The bond's level, 0 for one that doesn't work yet.</param>
    public static string[] Values(Config.yoke_skill.Types.Record bond, int level) =>
    [
        Figure(bond.Param1[level]),
        bond.Id is 5 or 10 ? LanguagesTool.Percent(bond.Param2[level]) : Figure(bond.Param2[level]),
        bond.Id is 4 ? LanguagesTool.Percent(bond.Param3[level]) : Figure(bond.Param3[level]),
    ];

    static string Whole(float value) => ((int)value).ToString(CultureInfo.InvariantCulture);

    static string Figure(float value) => value.ToString(value % 1 > 0 ? "0.0" : "0", CultureInfo.InvariantCulture);
}
