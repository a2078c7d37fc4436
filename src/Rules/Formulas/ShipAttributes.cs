namespace Korvane;

/// <summary>
/// What a ship can do in a battle, from its tables, level, grade, modules, crew, skins and coating. Client and servers both ask here,
/// so that they agree. What changes during the battle is handed in.
/// </summary>
public sealed class ShipAttributes
{
    public required Config.ships.Types.Record Ship { get; init; }
    public required Config.game_config.Types.Record Rules { get; init; }

    public required int Lv { get; init; }
    public required int Grade { get; init; }

    public bool IsArmorActived { get; init; }
    public bool IsCannonActived { get; init; }
    public bool IsSubActived { get; init; }
    public bool IsRamActived { get; init; }

    public CrewBonuses Crew { get; init; } = CrewBonuses.None;
    public SkinBonuses Skins { get; init; }
    public Config.coating.Types.Record? Coating { get; init; }
    public Config.ship_skill.Types.Record? Skill { get; init; }

    /// <summary>The bond with other ships of the fleet; it works from level 1.</summary>
    public Config.yoke_skill.Types.Record? Bond { get; init; }

    public int BondLv { get; init; }

    public ActiveBond ActiveBond => new(Bond, BondLv);

    /// <summary>Share of hit points that a ship loses when its team has another one like it.</summary>
    public float SameShipLoss { get; init; }

    /// <summary>By the tables in force.</summary>
    public static ShipAttributes Of(Msg.PVPPlayer player)
    {
        var ship = Config.ships.Find(player.ShipCfgId) ?? throw new KeyNotFoundException($"no ship {player.ShipCfgId}");
        int[] skins = [player.ShipArmorSkin, player.ShipCannonSkin, player.ShipSailSkin, player.ShipHornsSkin];
        return new()
        {
            Ship = ship,
            Rules = Config.game_config.Row,
            Lv = player.ShipLv,
            Grade = player.ShipGrade,
            IsArmorActived = player.ArmorBuilded,
            IsCannonActived = player.CannonBuilded,
            IsSubActived = player.TorpedoBuilded,
            IsRamActived = player.HornsBuiled,
            Crew = CrewBonuses.Of(player.Crews, Config.sailor.Find),
            Skins = SkinBonuses.Of(skins, Config.ship_skin.Find),
            Coating = Config.coating.Find(player.CoatingId),
            Skill = Config.ship_skill.Find(ship.SkillId),
            Bond = Config.yoke_skill.Find(player.YokeSkillId),
            BondLv = player.YokeSkillLv,
            SameShipLoss = player.SameShip ? Config.team_battle_config.Row.ClanMatchSsSubAttr : 0,
        };
    }

    /// <param name="extra">Further shares that the campaign adds.</param>
    public int MaxHP(float extra = 0)
    {
        float factor = 1 + Crew[CrewAttr.HpMax] / 100 + Skins.Hp + CoatingShare + extra - SameShipLoss;
        return (int)(factor * ShipFormulas.Hp(Ship, Grade, Lv, IsArmorActived, Rules.ModuleUpRate));
    }

    public float MaxSpeed(float extra = 0) =>
        Math.Min(Rules.MaxSpeed, Ship.Speed + Crew[CrewAttr.SpeedUp] + Skins.Speed + (Coating?.AddSpeed ?? 0) + extra);

    /// <summary>Hit points that a ship regains in a second of rest.</summary>
    public float Recovery(int hp, int fullHp)
    {
        float seconds = Rules.RecoveryTime;
        if (Skill?.Id == ShipSkills.SteadyRecovery) seconds /= Skill.Param1 / 100 + 1;
        if (Skill?.Id == ShipSkills.RecoveryWhenWeak)
        {
            int step = (int)(Skill.Param1 * fullHp / 100);
            seconds /= Skill.Param2 / 100 * (step == 0 ? 0 : (fullHp - hp) / step) + 1;
        }
        return fullHp / seconds * (1 + Crew[CrewAttr.HpRecover] / 100);
    }

    /// <summary>Damage of a shell, without skins.</summary>
    public int MainGunDamage => (int)((1 + CoatingShare) * BaseMainDamage);

    public int SubGunDamage => (int)((1 + CoatingShare) * ShipFormulas.SubDamage(Ship, Grade, Lv, IsSubActived, Rules.ModuleUpRate));

    /// <summary>What a shell takes from a ship before distance, skills and luck.</summary>
    public int ShellDamage => (int)((CoatingShare + Skins.MainDamage + 1) * BaseMainDamage);

    public int RamDamage =>
        (int)((1 + Skins.RamDamage + CoatingShare) * ShipFormulas.HornsDamage(Ship, Grade, Lv, IsRamActived, Rules.ModuleUpRate));

    public int MainGunRange => Ship.MainRange + (int)Crew[CrewAttr.CannonRange];

    /// <summary>Seconds between two bolts of the crossbow.</summary>
    public float SubDt => (1 - Crew[CrewAttr.CrossbowFiringRate]) / Ship.SubCnt;

    /// <summary>How hot the crossbow may get, in seconds of firing.</summary>
    public float SubHeat => Ship.SubDur + Crew[CrewAttr.CrossbowSuperheat];

    /// <summary>Seconds that the main guns load.</summary>
    /// <param name="hpShare">What is left of the hit points, 0 to 1: some ships fight better when they are badly hurt.</param>
    /// <param name="start">The time to start from, when a lesson sets another than the ship's own.</param>
    /// <param name="less">Seconds that items and the campaign take off.</param>
    public float MainGunCD(float hpShare, float? start = null, float less = 0)
    {
        float cd = start ?? Ship.MainCd;
        if (ActiveBond is { Id: Bonds.HastyWhenWeak } bond && bond.P1 / 100 > hpShare) cd -= bond.P3 * Ship.MainCd / 100;
        return Math.Max(Rules.MinMainCd, cd - Crew[CrewAttr.CannonCooldown] - less);
    }

    /// <summary>Seconds until the sub-weapon is ready again, or the crossbow has cooled down.</summary>
    /// <inheritdoc cref="MainGunCD"/>
    public float SubGunCD(float? start = null, float less = 0) =>
        Math.Max(Rules.MinSubCd, (start ?? Ship.SubCd) - less - Crew[Ship.SubWeapon switch
        {
            Weapon.Crossbow => CrewAttr.CrossbowCooldown,
            Weapon.Flame => CrewAttr.FlameCooldown,
            Weapon.TwinTorpedo => CrewAttr.DoubleTorpedoCooldown,
            _ => CrewAttr.SingleTorpedoCooldown,
        }]);

    public float SpeedUpCd(float less = 0) => Math.Max(Rules.MinRamCd, Ship.SpeedUpCd - Crew[CrewAttr.HornsCooldown] - less);

    /// <summary>The chance of a critical hit, in per cent.</summary>
    public float Crit(Weapon weapon, float hpShare, float extra = 0)
    {
        if (Skill?.Id == ShipSkills.HastyWhenWeak && Skill.Param1 / 100 > hpShare) extra += Skill.Param3;
        return extra + Ship.CritProbability + Crew[weapon switch
        {
            Weapon.Guns => CrewAttr.CannonCrits,
            Weapon.Ram => CrewAttr.HornsCrits,
            Weapon.Crossbow => CrewAttr.CrossbowCrits,
            Weapon.Flame => CrewAttr.FlameCrits,
            Weapon.TwinTorpedo => CrewAttr.DoubleTorpedoCrits,
            _ => CrewAttr.SingleTorpedoCrits,
        }];
    }

    float CoatingShare => (Coating?.AddAttrRate ?? 0) / 100f;

    int BaseMainDamage => ShipFormulas.MainDamage(Ship, Grade, Lv, IsCannonActived, Rules.ModuleUpRate);
}
