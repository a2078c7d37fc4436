namespace Korvane;

/// <summary>
/// What a hit in an expedition comes to. The steps follow one another, and each drops what is left of a hit point: first what the
/// attacker's level and perks add, then both ships' bonds, then what it heals and throws back.
/// </summary>
sealed partial class PveHit(ShipControl by, ShipControl target, LocalHit hit)
{
    /// <summary>Perks by their numbers in the table; 1 to 4 are for main guns, special weapon, ram and wreck.</summary>
    const int Leech1 = 11, Leech2 = 12, OnCrossbow = 13, OnTorpedo = 14, OnTwinTorpedo = 15, OnFlame = 16, OnLarge = 17, Thorns = 18;

    int _damage = hit.Damage;

    bool IsMain => hit.Kind == Weapon.Guns;
    bool IsSub => hit.Kind.IsSub;

    /// <summary>The player's own perks count as long as he is afloat.</summary>
    bool IsMine => by.IsMine && !by.Die;

    public void Strike()
    {
        if (hit.Kind != Weapon.Wreck) Raise(by.ExtraLvAdd, hit.Damage);
        if (IsMine) Raise(Perk(Against(target.Rd)) + Perk(IsMain ? 1 : IsSub ? 2 : hit.Kind == Weapon.Ram ? 3 : 4), _damage);
        if (IsMain) AddMainBonds();
        else if (IsSub) AddSubBonds();
        TakeOffBonds();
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

    static bool IsBelow(ShipControl ship, float percent) => ship.CurHP < percent * ship.MaxHP / 100;

    static bool Draws(float percent) => percent > GameRandom.Range(0, 100);

    void Raise(float share, int of) => _damage += (int)(share * of);

    void Heal(float points)
    {
        if (!by.Die) by.CurHP += (int)points;
    }

    void HealBySkills()
    {
        if (IsSub && by.CurHP < by.MaxHP && by.SkillRd is { Id: ShipSkills.HealingByHits or ShipSkills.HealingByDamage } skill)
            Heal(skill.Param1 * (skill.Id == ShipSkills.HealingByHits ? by.MaxHP : _damage) / 100);
        HealByBonds();
    }

    void Show()
    {
        BattleUI.Ins?.AddDamage(hit.Kind, _damage);
        BattleUI.Ins?.SHowShipHitedTips(target.Info.Id, _damage, hit.IsCrit);
    }
}
