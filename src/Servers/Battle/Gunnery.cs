using Msg;

namespace Korvane;

/// <summary>Turns the contacts that clients report into hits, and tells everybody what they did.</summary>
sealed class Gunnery
{
    const double WreckLasts = 5;        // s in which the explosion of a wreck may still be reported

    readonly Room _room;
    readonly Damage _damage;

    public Gunnery(Room room, Damage damage)
    {
        (_room, _damage) = (room, damage);
        FromHolder<MainHitVote>((by, target, vote) => damage.Strike<MainHit>(by, target, damage.Shell(by, vote), Weapon.Guns, vote.Distance));
        FromHolder<SubHitVote>((by, target, _) => damage.Strike<SubHit>(by, target, by.Ship.SubGunDamage, Weapon.Crossbow));
        FromHolder<ShotHitVote>((by, target, _) => damage.Strike<SyncShotHit>(by, target, by.Ship.SubGunDamage, Weapon.Flame));
        FromHolder<TorpedoHitVote>((by, target, vote) =>
        {
            var hit = damage.Strike<TorpedoHit>(by, target, by.Ship.SubGunDamage, by.Ship.Ship.SubWeapon);
            hit?.Batch = vote.Batch;
            return hit;
        });
        FromHolder<FinalHitVote>((wreck, target, _) => Explodes(wreck) ? damage.Strike<FinalHit>(wreck, target, wreck.FullHp * wreck.Ship.Skill!.Param1 / 100, Weapon.Wreck) : null);
        From<HornsHitVote>(_ => true, (by, target, _) => Ram(by, target));
    }

    void FromHolder<T>(Func<Fighter, Fighter, T, IHit?> strike) where T : IStrike, new() => From(me => me == _room.Holder, strike);

    void From<T>(Predicate<Fighter> isHeard, Func<Fighter, Fighter, T, IHit?> strike) where T : IStrike, new() => _room.On<T>((me, vote) =>
    {
        if (isHeard(me) && _room.Find(vote.PlayerID) is { } by && _room.Find(vote.TargetID) is { } target && strike(by, target, vote) is { } hit) _room.Tell(hit);
    });

    bool Explodes(Fighter wreck) => wreck.Has(ShipSkills.ExplodingWreck) && !wreck.IsAfloat && _room.Now <= wreck.SunkAt + WreckLasts;

    /// <summary>Every client reports a ram that it sees, so the first one counts. A ram strikes a ship once for each speed-up.</summary>
    HornsHit? Ram(Fighter by, Fighter target)
    {
        if (by.Info.BestScore < Config.game_config.Row.RamUnlockScore) return null;
        if (_room.Now > by.SpeedUntil + ServerRules.Of.Battle.SameHitSeconds || by.Rammed.Contains(target.Id)) return null;
        var hit = _damage.Strike<HornsHit>(by, target, by.Ship.RamDamage, Weapon.Ram);
        by.Rammed.Add(target.Id);
        return hit;
    }
}
