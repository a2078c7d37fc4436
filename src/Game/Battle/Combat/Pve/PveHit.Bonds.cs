namespace Korvane;

/// <summary>What ships have from the bonds of their fleets, and from sinking others.</summary>
sealed partial class PveHit
{
    /// <summary>It went past all that makes the target tougher.</summary>
    bool _isPiercing;

    /// <summary>A bond with its figures at the ship's level; number 0 when she has none.</summary>
    readonly record struct Bond(int Id, float P1, float P2, float P3)
    {
        public static Bond Of(ShipControl ship) => ship is { YokeSkillRd: { } row, Info.YokeSkillLv: > 0 and var lv } ? new(row.Id, row.Param1[lv], row.Param2[lv], row.Param3[lv]) : default;
    }

    void AddMainBonds()
    {
        var bond = Bond.Of(by);
        switch (bond.Id)
        {
            case Bonds.SalvoAfterSinking when by.Node.Find<PVEShip>() is { } own && own.BonusOf(hit.Volley) is > 0 and var bonus:
                Raise(bonus, _damage);
                own.UseUpBonus(hit.Volley);
                break;
            case Bonds.Underdog when by.CurHP < target.CurHP && Draws(bond.P1):
                Raise(bond.P2 / 100, hit.Damage);
                _isPiercing = true;
                break;
            case Bonds.SpeedingFighter when by.SpeedUpRemainingTime > 0: Raise(bond.P2 / 100, _damage); break;
        }
    }

    void AddSubBonds()
    {
        var bond = Bond.Of(by);
        switch (bond.Id)
        {
            case Bonds.LuckySubWeapon when IsBelow(by, bond.P1) && Draws(bond.P3): _damage = (int)(_damage * 1.5f); break;
            case Bonds.HealingByHits when IsBelow(by, bond.P1): Heal(bond.P2 * by.MaxHP / 100); break;
            case Bonds.StrongSubWeapon when IsBelow(by, bond.P1): Raise(bond.P3 / 100, _damage); break;
            case Bonds.Fury when bond.P1 > 0:
                int steps = Math.Max(0, (int)MathF.Ceiling((by.MaxHP - by.CurHP) * 100f / by.MaxHP / bond.P1) - 1);
                Raise(bond.P2 / 100, steps * _damage);
                break;
            case Bonds.FastLaunchers when Draws(bond.P1): by.SubCdReduce(bond.P2); break;
            case Bonds.SpeedingFighter when by.SpeedUpRemainingTime > 0: Raise(bond.P2 / 100, _damage); break;
        }
    }

    void TakeOffBonds()
    {
        var bond = Bond.Of(target);
        // Some figures are shares, some are per cent.
        float share = bond.Id switch
        {
            Bonds.LuckyArmour when !_isPiercing && IsBelow(target, bond.P1) && Draws(bond.P2) => bond.P3,
            Bonds.ArmourWhileCooling when target.Cap is { CurCD: > 0 } => bond.P2,
            Bonds.SpeedingFighter when target.SpeedUpRemainingTime > 0 => bond.P1 / 100,
            Bonds.ArmourAfterHit when IsBelow(target, bond.P1) && target.Node.Get<PVEShip>().IsOnGuard() => bond.P2,
            _ => 0,
        };
        if (!_isPiercing) Raise(-share, _damage);
    }

    void HealByBonds()
    {
        var bond = Bond.Of(by);
        if (bond.Id == Bonds.CriticalHealing && hit.IsCrit) Heal(bond.P2 * _damage / 100);
        if (bond.Id != Bonds.HealingByDamage || !IsBelow(by, bond.P1)) return;
        Heal(bond.P2 * _damage / 100);
        if (!IsSub) Heal((by.SkillRd?.Param1 ?? 0) * _damage / 100);
    }

    void ReapSinking()
    {
        var bond = Bond.Of(by);
        if (!by.Die)
        {
            float first = by.SkillRd?.Param1 ?? 0, second = by.SkillRd?.Param2 ?? 0;
            switch (by.SkillRd?.Id)
            {
                case ShipSkills.ReloadBySinking when IsMain: by.MainCdReduce(first); break;
                case ShipSkills.TorpedoHunter when IsSub:
                    Heal(second * by.MaxHP / 100);
                    by.SubCdReduce(first);
                    break;
                case ShipSkills.HasteBySinking: by.CurSpeedUpCd = Math.Max(0, by.CurSpeedUpCd - first); break;
                case ShipSkills.HealingBySinking:
                    Heal(first * by.MaxHP / 100);
                    by.CurSpeedUpCd = Math.Max(0, by.CurSpeedUpCd - second);
                    break;
            }
            if (bond.Id == Bonds.HealingByRam && hit.Kind == Weapon.Ram) Heal(bond.P1 * by.MaxHP / 100);
        }
        if (bond.Id == Bonds.SalvoAfterSinking) by.Node.Find<PVEShip>()?.PromiseBonus(bond.P1 / 100);
    }
}
