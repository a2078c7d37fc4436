namespace Korvane;

/// <summary>What ships have from the bonds of their fleets, and from sinking others.</summary>
sealed partial class PveHit
{
    const int HealsOnCrit = 1, HarderWhenWeak = 2, Tough = 4, ToughWithoutCaptain = 5, FeedsOnRam = 6, HealsWhenWeak = 7, StrongerWhenWeak = 8,
        NextSalvo = 9, Guard = 10, Piercing = 11, HastyFighter = 12, LeechWhenWeak = 13, Desperate = 14, QuickHands = 15;

    const int ReloadsBySinking = 5, TorpedoesBySinking = 6, HealsBySinking = 8, HurriesBySinking = 9;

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
            case NextSalvo when by.Node.Find<PVEShip>() is { } own && own.BonusOf(hit.Volley) is > 0 and var bonus:
                Raise(bonus, _damage);
                own.UseUpBonus(hit.Volley);
                break;
            case Piercing when by.CurHP < target.CurHP && Draws(bond.P1):
                Raise(bond.P2 / 100, hit.Damage);
                _isPiercing = true;
                break;
            case HastyFighter when by.SpeedUpRemainingTime > 0: Raise(bond.P2 / 100, _damage); break;
        }
    }

    void AddSubBonds()
    {
        var bond = Bond.Of(by);
        switch (bond.Id)
        {
            case HarderWhenWeak when IsBelow(by, bond.P1) && Draws(bond.P3): _damage = (int)(_damage * 1.5f); break;
            case HealsWhenWeak when IsBelow(by, bond.P1): Heal(bond.P2 * by.MaxHP / 100); break;
            case StrongerWhenWeak when IsBelow(by, bond.P1): Raise(bond.P3 / 100, _damage); break;
            case Desperate when bond.P1 > 0:
                int steps = Math.Max(0, (int)MathF.Ceiling((by.MaxHP - by.CurHP) * 100f / by.MaxHP / bond.P1) - 1);
                Raise(bond.P2 / 100, steps * _damage);
                break;
            case QuickHands when Draws(bond.P1): by.SubCdReduce(bond.P2); break;
            case HastyFighter when by.SpeedUpRemainingTime > 0: Raise(bond.P2 / 100, _damage); break;
        }
    }

    void TakeOffBonds()
    {
        var bond = Bond.Of(target);
        // Some figures are shares, some are per cent.
        float share = bond.Id switch
        {
            Tough when !_isPiercing && IsBelow(target, bond.P1) && Draws(bond.P2) => bond.P3,
            ToughWithoutCaptain when target.Cap is { CurCD: > 0 } => bond.P2,
            HastyFighter when target.SpeedUpRemainingTime > 0 => bond.P1 / 100,
            Guard when IsBelow(target, bond.P1) && target.Node.Get<PVEShip>().IsOnGuard() => bond.P2,
            _ => 0,
        };
        if (!_isPiercing) Raise(-share, _damage);
    }

    void HealByBonds()
    {
        var bond = Bond.Of(by);
        if (bond.Id == HealsOnCrit && hit.IsCrit) Heal(bond.P2 * _damage / 100);
        if (bond.Id != LeechWhenWeak || !IsBelow(by, bond.P1)) return;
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
                case ReloadsBySinking when IsMain: by.MainCdReduce(first); break;
                case TorpedoesBySinking when IsSub:
                    Heal(second * by.MaxHP / 100);
                    by.SubCdReduce(first);
                    break;
                case HurriesBySinking: by.CurSpeedUpCd = Math.Max(0, by.CurSpeedUpCd - first); break;
                case HealsBySinking:
                    Heal(first * by.MaxHP / 100);
                    by.CurSpeedUpCd = Math.Max(0, by.CurSpeedUpCd - second);
                    break;
            }
            if (bond.Id == FeedsOnRam && hit.Kind == HitKind.Ram) Heal(bond.P1 * by.MaxHP / 100);
        }
        if (bond.Id == NextSalvo) by.Node.Find<PVEShip>()?.PromiseBonus(bond.P1 / 100);
    }
}
