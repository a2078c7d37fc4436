namespace Korvane;

/// <summary>
/// What a hit in an expedition comes to. The steps follow one another, and each drops what is left of a hit point: first what the
/// attacker's level and perks add, then both ships' bonds, then what it heals and throws back. Here stands what only expeditions have;
/// what holds in every battle is asked of <see cref="HitRules"/>.
/// </summary>
sealed class PveHit(ShipControl by, ShipControl target, LocalHit hit)
{
    /// <summary>Perks by their numbers in the table; 1 to 4 are for main guns, special weapon, ram and wreck.</summary>
    const int Leech1 = 11, Leech2 = 12, OnCrossbow = 13, OnTorpedo = 14, OnTwinTorpedo = 15, OnFlame = 16, OnLarge = 17, Thorns = 18;

    static readonly HitRules _rules = new(percent => percent > GameRandom.Range(0, 100));

    int _damage = hit.Damage;

    bool IsMain => hit.Kind == Weapon.Guns;
    bool IsSub => hit.Kind.IsSub;

    /// <summary>The player's own perks count as long as he is afloat.</summary>
    bool IsMine => by.IsMine && !by.Die;

    public void Strike()
    {
        if (hit.Kind != Weapon.Wreck) Raise(by.ExtraLvAdd, hit.Damage);
        if (IsMine) Raise(Perk(Against(target.Rd)) + Perk(IsMain ? 1 : IsSub ? 2 : hit.Kind == Weapon.Ram ? 3 : 4), _damage);
        TakeBonds();
        if (IsMine) Raise(Perk(OnLarge), target.MaxHP);
        _damage = Math.Max(0, _damage);

        if (IsMine)
        {
            Heal(Perk(Leech1) * _damage);
            Heal(Perk(Leech2) * _damage);
        }
        if (target.IsMine && !by.Die) by.CurHP -= (int)(Perk(Thorns) * _damage);
        HealBySkills();

        target.CurHP -= _damage;
        if (target.CurHP <= 0) ReapSinking();
        if (!by.Die && by.CurHP > by.MaxHP) by.CurHP = by.MaxHP;
        if (by.IsMine) Show();
        target.BeShoot();
    }

    static float Perk(int id) => BattleInfo.Ins.GetBuffAdd(id);

    static int Against(Config.ships.Types.Record ship) => ship.SubWeapon switch
    {
        Weapon.Crossbow => OnCrossbow,
        Weapon.Torpedo => OnTorpedo,
        Weapon.TwinTorpedo => OnTwinTorpedo,
        _ => OnFlame,
    };

    static ActiveBond Bond(ShipControl ship) => ((IWarship)ship).Attributes.ActiveBond;

    void Raise(float share, int of) => _damage += (int)(share * of);

    void Heal(float points)
    {
        if (!by.Die) by.CurHP += (int)points;
    }

    /// <summary>Here the attacker's bond helps neither rams nor wrecks.</summary>
    void TakeBonds()
    {
        bool pierces = false;
        if (IsMain) AddSalvoBonus();
        if (IsMain || IsSub)
        {
            (float more, pierces) = _rules.Edge(by, target, hit.Kind);
            _damage += (int)(more * (pierces ? hit.Damage : _damage) / 100);       // a piercing hit gains a part of the plain damage
            Heal(HitRules.Relief(by, hit.Kind));
            if (IsSub && Bond(by) is { Id: Bonds.FastLaunchers } bond && _rules.Draws(bond.P1)) by.SubCdReduce(bond.P2);
        }
        float armour = _rules.Armour(target);
        if (!pierces) _damage -= (int)(armour * _damage / 100);
    }

    void AddSalvoBonus()
    {
        if (Bond(by).Id != Bonds.SalvoAfterSinking || by.Node.Find<PVEShip>() is not { } own || own.BonusOf(hit.Volley) is not (> 0 and var bonus)) return;
        Raise(bonus, _damage);
        own.UseUpBonus(hit.Volley);
    }

    void HealBySkills()
    {
        if (by.CurHP < by.MaxHP) Heal(HitRules.SkillHealing(by, hit.Kind, _damage));
        float healing = HitRules.BondHealing(by, _damage, hit.IsCrit);
        Heal(healing);
        if (healing > 0 && !IsSub && Bond(by).Id == Bonds.HealingByDamage) Heal((by.SkillRd?.Param1 ?? 0) * _damage / 100);
    }

    void ReapSinking()
    {
        if (!by.Die)
        {
            Heal(HitRules.Spoils(by, hit.Kind));
            if (IsSub && by.SkillRd is { Id: ShipSkills.TorpedoHunter } hunter) by.SubCdReduce(hunter.Param1);
            by.HastenBySinking(hit.Kind);
        }
        if (Bond(by) is { Id: Bonds.SalvoAfterSinking } bond) by.Node.Find<PVEShip>()?.PromiseBonus(bond.P1 / 100);
    }

    void Show()
    {
        BattleUI.Ins?.AddDamage(hit.Kind, _damage);
        BattleUI.Ins?.SHowShipHitedTips(target.Info.Id, _damage, hit.IsCrit);
    }
}
