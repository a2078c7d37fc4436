using Msg;

namespace Korvane;

/// <summary>
/// What a hit takes, in the order that content/tables/battle-rules.md gives: what helps the shooter, luck, what helps the
/// target, and how strong bots may be. Hit points change here alone.
/// </summary>
sealed class Damage(Room room)
{
    readonly HitRules _rules = new(percent => room.Dice.Next(1000) < percent * 10);

    /// <summary>A shell before luck: the farther it flew, the less it does.</summary>
    public double Shell(Fighter by, Fighter target, MainHitVote vote)
    {
        double damage = by.Ship.ShellDamage * Gunfire.Force(by.Ship.Ship, vote.Distance, room.Mode) / 100;
        // A berserk shell may still fly when the frenzy is over.
        if (vote.Kuangbao && by.Captain?.Id == Captains.Frenzy && by.FrenzyUntil > 0) damage *= 1 + by.OfCaptain(2) / 100;
        return damage * by.Salvos.GetValueOrDefault(vote.Act, 1);
    }

    /// <summary>Lets something strike a ship; null when it does nothing.</summary>
    /// <param name="distance">How far a shell flew.</param>
    public Blow? Strike(Fighter by, Fighter target, double damage, Weapon weapon, int distance = 0) =>
        Strike(by, target, damage, weapon, distance, isThrownBack: false);

    Blow? Strike(Fighter by, Fighter target, double damage, Weapon weapon, int distance, bool isThrownBack)
    {
        if (!target.IsAfloat || target.SafeUntil > room.Now || !by.IsFoe(target)) return null;

        bool isSub = weapon is Weapon.Crossbow or Weapon.Torpedo or Weapon.Flame, isPlain = weapon is Weapon.Captain or Weapon.Wreck;
        bool isCrit = false, isUnderdog = false;
        if (!isPlain)
        {
            isUnderdog = weapon == Weapon.Guns && by.HasBond(Bonds.Underdog) && by.Hp < target.Hp && Chance(by.Bond(1));
            damage *= Strength(by, isSub) + (isUnderdog ? by.Bond(2) / 100 : 0);
            if (isCrit = Chance(CritRate(by, weapon)))
                damage *= by.Ship.Ship.CritDamage + (by.HasBond(Bonds.CriticalHealing) ? by.Bond(1) / 100 : 0);
        }
        damage *= Weakness(target, weapon, distance, isUnderdog) * Kindness(by, target);

        bool throwsBack = target.CounterUntil > room.Now && !isThrownBack;
        if (throwsBack) damage *= 1 - target.OfCaptain(1) / 100;

        int taken = Math.Min(Math.Max(1, (int)damage), target.Hp);
        target.Hp -= taken;
        target.StirredAt = room.Now;
        Score(by, target, taken, weapon);
        Heal(by, taken, isSub, isCrit);

        bool killed = !target.IsAfloat;
        if (killed) Sink(by, target, weapon);
        var blow = new Blow(taken, target.Hp, killed, killed ? ServerRules.Of.Battle.RespawnSeconds : 0, isCrit, Wakes(by, weapon, isCrit, killed));
        if (throwsBack) ThrowBack(target, by, taken * target.OfCaptain(2) / 100);
        return blow;
    }

    float Powder(Fighter by) => by.Items.GetValueOrDefault(BattleItems.Powder) > room.Now ? 1 + FloatingItems.Row(BattleItems.Powder).Param / 100f : 1;

    float Weakness(Fighter target, Weapon weapon, int distance) =>
        (weapon == Weapon.Guns ? 1 - Gunfire.FarArmour(target.Ship.Skill, distance) / 100 : 1) * (target.BlessedUntil > room.Now ? 1 - target.Blessing : 1);

    /// <summary>Bots are as strong as the players whom they meet can bear.</summary>
    float Kindness(Fighter by, Fighter target)
    {
        float kindness = target.IsWeak ? ServerRules.Of.Matching.WeakTakes : 1;
        if (by.IsBot) kindness *= BotDamage.Percent(room.Mode, by.Info.Score) / 100f * by.Info.EnemyAIDamage;
        return kindness;
    }

    float CritRate(Fighter by, Weapon weapon) => weapon switch
    {
        Weapon.Guns => by.Ship.MainCrit(by.HpShare),
        Weapon.Ram => by.Ship.RamCrit(by.HpShare),
        _ => by.Ship.SubCrit(by.HpShare),
    };

    void Heal(Fighter by, int damage, bool isSub, bool isCrit)
    {
        if (isSub && by.Has(ShipSkills.HealingByHits)) room.Recovery.Heal(by, by.FullHp * by.Ship.Skill!.Param1 / 100);
        if (isSub && by.Has(ShipSkills.HealingByDamage)) room.Recovery.Heal(by, damage * by.Ship.Skill!.Param1 / 100);
        if (isCrit && by.HasBond(Bonds.CriticalHealing)) room.Recovery.Heal(by, damage * by.Bond(2) / 100);
        if (isSub && by.HasBond(Bonds.HealingByHits) && IsBelow(by, by.Bond(1))) room.Recovery.Heal(by, by.FullHp * by.Bond(2) / 100);
        if (by.HasBond(Bonds.HealingByDamage) && IsBelow(by, by.Bond(1))) room.Recovery.Heal(by, damage * by.Bond(2) / 100);
    }

    void Sink(Fighter by, Fighter target, Weapon weapon)
    {
        target.SunkAt = room.Now;
        target.BackAt = room.Now + ServerRules.Of.Battle.RespawnSeconds;
        by.HasSunk = true;
        if (weapon == Weapon.Torpedo && by.Has(ShipSkills.TorpedoHunter)) room.Recovery.Heal(by, by.FullHp * by.Ship.Skill!.Param2 / 100);
        if (by.Has(ShipSkills.HealingBySinking)) room.Recovery.Heal(by, by.FullHp * by.Ship.Skill!.Param1 / 100);
        if (weapon == Weapon.Ram && by.HasBond(Bonds.HealingByRam)) room.Recovery.Heal(by, by.FullHp * by.Bond(1) / 100);
        room.Goal.Sank(by, target);
    }

    /// <summary>Whether the shooter's bond does something on this hit that clients carry out.</summary>
    bool Wakes(Fighter by, Weapon weapon, bool isCrit, bool killed) =>
        weapon == Weapon.Torpedo && isCrit && by.HasBond(Bonds.CriticalHealing) && Chance((float)ServerRules.Of.Battle.BondResetShare * 100) ||
        weapon == Weapon.Torpedo && by.HasBond(Bonds.FastLaunchers) && Chance(by.Bond(1)) ||
        killed && by.HasBond(Bonds.SpeedingFighter) && by.SpeedUntil > room.Now;

    void ThrowBack(Fighter by, Fighter target, double damage)
    {
        if (damage >= 1 && Strike(by, target, damage, Weapon.Captain, 0, isThrownBack: true) is { } blow)
            room.Tell(new CaptainHit
            {
                PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed, Reborth = blow.Reborth,
                ActiveSkill = blow.ActiveSkill,
            });
    }

    static void Score(Fighter by, Fighter target, int damage, Weapon weapon)
    {
        var record = by.Record;
        int kill = target.IsAfloat ? 0 : 1;
        record.Dps += damage;
        record.Kills += kill;
        target.Record.BeDamage += damage;
        target.Record.Bekills += kill;
        switch (weapon)
        {
            case Weapon.Guns: (record.MainDamage, record.MainHitKills) = (record.MainDamage + damage, record.MainHitKills + kill); break;
            case Weapon.Crossbow: (record.SubDamage, record.SubHitKills) = (record.SubDamage + damage, record.SubHitKills + kill); break;
            case Weapon.Flame: (record.SubDamage, record.ShotHitKills) = (record.SubDamage + damage, record.ShotHitKills + kill); break;
            case Weapon.Torpedo: (record.TorpedoDamage, record.TorpedoKills) = (record.TorpedoDamage + damage, record.TorpedoKills + kill); break;
            case Weapon.Ram: (record.HonorDamage, record.HornsKills) = (record.HonorDamage + damage, record.HornsKills + kill); break;
            case Weapon.Captain: record.CapDamage += damage; break;
        }
    }

    static bool IsBelow(Fighter fighter, float percent) => fighter.HpShare * 100 < percent;

    bool Chance(float percent) => room.Dice.Next(1000) < percent * 10;
}
