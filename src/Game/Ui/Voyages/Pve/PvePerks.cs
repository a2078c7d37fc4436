namespace Korvane;

/// <summary>When a perk has done what it can, so that it isn't offered again.</summary>
static class PvePerks
{
    const int MainReload = 5, SubReload = 6, SpeedUpWait = 7, Speed = 8, CritChance = 9, CritDamage = 10;

    /// <summary>Whether one more of it brings the ship, or the number of times that it may be taken, to the table's limit.</summary>
    public static bool ReachesLimit(int id, ShipControl ship)
    {
        if (Config.pve_buff.Find(id) is not { } perk) return false;
        return id switch
        {
            MainReload => ship.MainGunCD - perk.Param <= perk.MaxCount,
            SubReload => ship.SubGunCD - perk.Param <= perk.MaxCount,
            SpeedUpWait => ship.SpeedUpCd - perk.Param <= perk.MaxCount,
            Speed => ship.MaxSpeed + perk.Param >= perk.MaxCount,
            CritChance => ship.CritRate + perk.Param / 100f >= perk.MaxCount,
            CritDamage => (ship.Rd.CritDamage + BattleInfo.Ins.GetBuffAdd(id)) * 100 + perk.Param >= perk.MaxCount,
            _ => BattleInfo.Ins.CurPveBuffs.GetValueOrDefault(id) + 1 >= perk.MaxCount,
        };
    }
}
