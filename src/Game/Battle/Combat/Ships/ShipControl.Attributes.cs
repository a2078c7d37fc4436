namespace Korvane;

/// <summary>What the ship can do. Nothing is kept: hit points, items and buffs count at once.</summary>
public sealed partial class ShipControl
{
    ShipAttributes _attributes = null!;

    /// <summary>Share of hit points that a campaign stage adds.</summary>
    public float ExtraLvAdd { get; set; }

    public int MaxHP => Lesson.MaxHP(this) ?? _attributes.MaxHP(ExtraLvAdd + Buff(4));
    public float MaxSpeed => _attributes.MaxSpeed(Buff(8));
    public int MainGunDamage => _attributes.MainGunDamage;
    public int SubGunDamage => _attributes.SubGunDamage;
    public int RamDamage => _attributes.RamDamage;
    public int MainGunRange => _attributes.MainGunRange;
    public int MainCnt => Rd.MainCnt;

    /// <summary>Seconds between two bolts.</summary>
    public float SubDt => _attributes.SubDt;

    /// <summary>Seconds that the main guns load.</summary>
    public float MainGunCD =>
        _attributes.MainGunCD(HpShare, IsBeginner ? Rules.TrainingMainCd : IsPupil ? Lesson.MainGunCD : null, Buff(5) + (GetItemCd(BattleItems.Loading) > 0 ? _items.Param(BattleItems.Loading) : 0));

    /// <summary>Seconds that a launcher or flame gun loads, or an overheated crossbow cools.</summary>
    public float SubGunCD => _attributes.SubGunCD(IsMine && GameData.IsTraning ? Rules.TrainingTorpedoCd : IsPupil ? Lesson.SubGunCD : null, Buff(6));

    /// <summary>Seconds between two speed-ups.</summary>
    public float SpeedUpCd => Lesson.SpeedUpCd ?? _attributes.SpeedUpCd(Buff(7));

    /// <summary>Chance of a critical hit in per cent.</summary>
    public float MainCrit => Crit(Weapon.Guns);

    /// <inheritdoc cref="MainCrit"/>
    public float SubCrit => Crit(Rd.SubWeapon);

    /// <inheritdoc cref="MainCrit"/>
    public float RamCrit => Crit(Weapon.Ram);

    /// <inheritdoc cref="MainCrit"/>
    public float CritRate => Math.Min(MainCrit, Math.Min(SubCrit, RamCrit));

    /// <summary>Of the second weapon, before coating and skins: what it takes from a shield.</summary>
    public int BaseSubDamage => ShipFormulas.SubDamage(Rd, Info.ShipGrade, Info.ShipLv, Info.IsSubActived, Rules.ModuleUpRate);

    public float TorpedoSpeed
    {
        get
        {
            if (GameData.IsGuide) return Lesson.TorpedoSpeed;
            float speed = Rd.SubSpeed + Info.GetCrewAddAttr(Rd.SubWeapon == Weapon.TwinTorpedo ? CrewAttr.DoubleTorpedoSpeedup : CrewAttr.SingleTorpedoSpeedup);
            if (YokeSkillRd?.Id != Bonds.LuckySubWeapon || Info.YokeSkillLv == 0) return speed;
            float percent = YokeSkillRd.Param2[Info.YokeSkillLv];
            return percent / 100 > HpShare ? speed + Rd.SubSpeed * percent / 100 : speed;
        }
    }

    float HpShare => (float)CurHP / MaxHP;

    float Crit(Weapon weapon) => _attributes.Crit(weapon, HpShare, Buff(9));

    /// <summary>In training, and in the first battles, the player's own guns load at another pace.</summary>
    bool IsBeginner => IsMine && (GameData.IsTraning || GameData.MyPlayerInfo!.FightTimes < Rules.SelfSubgunUnlock);

    /// <summary>The player's own ship in a lesson.</summary>
    bool IsPupil => GameData.IsGuide && IsMine;

    static Config.game_config.Types.Record Rules => Config.game_config.Row;

    /// <summary>The campaign's buffs help the player's ship alone.</summary>
    float Buff(int id) => GameData.BattleMode == BattleMode.Pve && IsMine ? BattleInfo.Ins.GetBuffAdd(id) : 0;

    ShipAttributes Measure(PVPPlayer player) => new()
    {
        Ship = Rd, Rules = Rules, Lv = player.ShipLv, Grade = player.ShipGrade,
        IsArmorActived = player.IsArmorActived, IsCannonActived = player.IsCannonActived,
        IsSubActived = player.IsSubActived, IsRamActived = player.IsRamActived,
        Crew = player.Crew,
        Skins = SkinBonuses.Of(
            [player.ShipArmorSkin, player.ShipCannonSkin, player.ShipSailSkin, player.ShipHornsSkin],
            Config.ship_skin.Find),
        Coating = CoatingRd, Skill = SkillRd, Bond = YokeSkillRd, BondLv = player.YokeSkillLv,
        SameShipLoss = player.SameShip ? Config.team_battle_config.Row.ClanMatchSsSubAttr : 0,
    };
}
