namespace Korvane;

/// <summary>What may become of a ship, within the range of all ships.</summary>
static class ShipComparison
{
    /// <summary>From 0 to 1: special weapon, ram, speed, guns and hull.</summary>
    public static float[] Of(ShipPlan plan)
    {
        var (row, range) = (plan.Row, Config.attr_config.Row);
        int sub = plan.Full(Msg.ModuleType.MtTorpedo);
        var (potential, least, most) = row.SubWeapon switch
        {
            Weapon.Crossbow => (row.SubCnt * (int)(sub * row.SubDur), range.MinSubDamage, range.MaxSubDamage),
            Weapon.Flame => (row.SubCnt * sub, range.MinFlameDamage, range.MaxFlameDamage),
            _ => (sub / 1.5f * row.SubCnt * row.SubBatch, range.MinTorpedoDamage, range.MaxTorpedoDamage),
        };
        return
        [
            Part(potential, least, most),
            Part(plan.Full(Msg.ModuleType.MtHorns), range.MinRamDamage, range.MaxRamDamage),
            Part(row.Speed, range.MinSpeed, range.MaxSpeed),
            Part(plan.Full(Msg.ModuleType.MtCannon) * GameConfig.MainGunNum[row.Id - 1] * 3, range.MinDamage, range.MaxDamage),
            Part(plan.Full(Msg.ModuleType.MtArmor), range.MinHp, range.MaxHp),
        ];
    }

    static float Part(float value, float least, float most) => Math.Min(1, (value - least) / (most - least));
}
