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
    public double Shell(Fighter by, MainHitVote vote)
    {
        double damage = by.Ship.ShellDamage * Gunfire.Force(by.Ship.Ship, vote.Distance, room.Mode == Modes.Escort) / 100;
        // A berserk shell may still fly when the frenzy is over.
        if (vote.Kuangbao && by.Captain?.Id == Captains.Frenzy && by.FrenzyUntil > 0) damage *= 1 + by.OfCaptain(2) / 100;
        return damage * by.Salvos.GetValueOrDefault(vote.Act, 1);
    }

    /// <summary>Lets something strike a ship.</summary>
    /// <param name="distance">How far a shell flew.</param>
    /// <param name="isThrownBack">By a counter shield, and so by no second one.</param>
    /// <returns>What it did, for everybody to hear; null when it did nothing.</returns>
    public T? Strike<T>(Fighter by, Fighter target, double damage, Weapon weapon, int distance = 0, bool isThrownBack = false) where T : class, IHit, new()
    {
        if (!target.IsAfloat || target.SafeUntil > room.Now || !by.IsFoe(target)) return null;

        bool isCrit = false, pierces = false;
        if (weapon is not (Weapon.Captain or Weapon.Wreck))
        {
            (float more, pierces) = _rules.Edge(by, target, weapon);
            damage *= (1 + HitRules.Rage(by) / 100) * Powder(by) * (1 + more / 100);
            if (isCrit = _rules.Draws(by.Ship.Crit(weapon, by.HpShare))) damage *= HitRules.Critical(by);
        }
        float armour = _rules.Armour(target);
        damage *= (pierces ? 1 : 1 - armour / 100) * Weakness(target, weapon, distance) * Kindness(by, target);

        bool throwsBack = target.CounterUntil > room.Now && !isThrownBack;
        if (throwsBack) damage *= 1 - target.OfCaptain(1) / 100;

        int taken = Math.Min(Math.Max(1, (int)damage), target.Hp);
        target.Hp -= taken;
        target.StirredAt = room.Now;
        Score(by, target, taken, weapon);
        Heal(by, taken, weapon, isCrit);

        bool killed = !target.IsAfloat;
        if (killed) Sink(by, target, weapon);
        var hit = new T
        {
            PlayerID = by.Id, TargetID = target.Id, Damage = taken, CurHP = target.Hp, Killed = killed, Reborth = killed ? ServerRules.Of.Battle.RespawnSeconds : 0,
            IsCrit = isCrit, ActiveSkill = Wakes(by, weapon, isCrit, killed),
        };
        if (throwsBack) ThrowBack(target, by, taken * target.OfCaptain(2) / 100);
        return hit;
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

    void Heal(Fighter by, int damage, Weapon weapon, bool isCrit)
    {
        room.Recovery.Heal(by, HitRules.Relief(by, weapon));
        room.Recovery.Heal(by, HitRules.SkillHealing(by, weapon, damage));
        room.Recovery.Heal(by, HitRules.BondHealing(by, damage, isCrit));
    }

    void Sink(Fighter by, Fighter target, Weapon weapon)
    {
        target.SunkAt = room.Now;
        target.BackAt = room.Now + ServerRules.Of.Battle.RespawnSeconds;
        by.HasSunk = true;
        room.Recovery.Heal(by, HitRules.Spoils(by, weapon));
        room.Goal.Sank(by, target);
    }

    /// <summary>Whether the shooter's bond does something on this hit that clients carry out.</summary>
    bool Wakes(Fighter by, Weapon weapon, bool isCrit, bool killed)
    {
        var bond = by.Ship.ActiveBond;
        return bond.Id switch
        {
            Bonds.CriticalHealing => weapon.IsTorpedo && isCrit && _rules.Draws((float)ServerRules.Of.Battle.BondResetShare * 100),
            Bonds.FastLaunchers => weapon.IsTorpedo && _rules.Draws(bond.P1),
            Bonds.SpeedingFighter => killed && by.IsSpeeding,
            _ => false,
        };
    }

    void ThrowBack(Fighter by, Fighter target, double damage)
    {
        if (damage >= 1 && Strike<CaptainHit>(by, target, damage, Weapon.Captain, isThrownBack: true) is { } hit) room.Tell(hit);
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
            case Weapon.Torpedo or Weapon.TwinTorpedo: (record.TorpedoDamage, record.TorpedoKills) = (record.TorpedoDamage + damage, record.TorpedoKills + kill); break;
            case Weapon.Ram: (record.HonorDamage, record.HornsKills) = (record.HonorDamage + damage, record.HornsKills + kill); break;
            case Weapon.Captain: record.CapDamage += damage; break;
        }
    }
}
