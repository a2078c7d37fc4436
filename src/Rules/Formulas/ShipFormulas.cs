namespace Korvane;

using Ship = Config.ships.Types.Record;

/// <summary>What a ship's level and grade are worth. An activated module gives part of the next grade in advance.</summary>
public static class ShipFormulas
{
    /// <summary>Grades come in bands of five stars.</summary>
    public static int GradeLv(int grade) => (grade - 1) / 5 + 1;

    public static int GradeStar(int grade) => (grade - 1) % 5 + 1;

    public static int MainDamage(Ship ship, int grade, int lv, bool isActived, float moduleUpRate) =>
        Worth(ship.Damages, ship.DamagesStartUp, grade, lv, isActived, moduleUpRate);

    public static int SubDamage(Ship ship, int grade, int lv, bool isActived, float moduleUpRate) =>
        Worth(ship.SubDamages, ship.SubDamagesStartUp, grade, lv, isActived, moduleUpRate);

    public static int HornsDamage(Ship ship, int grade, int lv, bool isActived, float moduleUpRate) =>
        Worth(ship.HornsDamages, ship.HornsDamagesStartUp, grade, lv, isActived, moduleUpRate);

    public static int Hp(Ship ship, int grade, int lv, bool isActived, float moduleUpRate) =>
        Worth(ship.Hps, ship.HpsStartUp, grade, lv, isActived, moduleUpRate);

    /// <summary>One figure for the whole ship. At the highest level it comes out a little above the highest rating.</summary>
    public static int PowerRating(Ship ship, int grade, int lv, int activedModules, Config.game_config.Types.Record rules, Config.attr_config.Types.Record range)
    {
        float reached = grade;
        if (grade < ship.DamagesStartUp.Count - 1)
            for (int i = 0; i < activedModules; i++) reached += rules.ModuleUpRate * 0.25f;

        float byGrade = rules.GradeUpRate;
        float share = (1 - byGrade) * (lv + 1) / (ship.Hps.Count - 1) + reached * byGrade / (ship.HpsStartUp.Count - 1);
        return range.MinPr + (int)MathF.Ceiling(share * (range.MaxPr - range.MinPr));
    }

    static int Worth(IReadOnlyList<int> byLevel, IReadOnlyList<int> byGrade, int grade, int lv, bool isActived, float moduleUpRate)
    {
        int step = isActived && grade < byGrade.Count - 1 ? byGrade[grade + 1] - byGrade[grade] : 0;
        return (int)MathF.Floor(step * moduleUpRate + (byLevel[lv] + byGrade[grade]));
    }
}
