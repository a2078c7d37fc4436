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
        _room = room;
        _damage = damage;

        FromHolder<MainHitVote>(vote => (vote.PlayerID, vote.TargetID), (by, target, vote) =>
        {
            if (_damage.Strike(by, target, _damage.Shell(by, target, vote), Weapon.Guns, vote.Distance) is { } blow)
                room.Tell(new MainHit
                {
                    PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed,
                    Reborth = blow.Reborth, IsCrit = blow.IsCrit, ActiveSkill = blow.ActiveSkill,
                });
        });
        FromHolder<SubHitVote>(vote => (vote.PlayerID, vote.TargetID), (by, target, _) =>
        {
            if (_damage.Strike(by, target, by.Ship.SubGunDamage, Weapon.Crossbow) is { } blow)
                room.Tell(new SubHit
                {
                    PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed,
                    Reborth = blow.Reborth, IsCrit = blow.IsCrit, ActiveSkill = blow.ActiveSkill,
                });
        });
        FromHolder<TorpedoHitVote>(vote => (vote.PlayerID, vote.TargetID), (by, target, vote) =>
        {
            if (_damage.Strike(by, target, by.Ship.SubGunDamage, by.Ship.Ship.SubWeapon) is { } blow)
                room.Tell(new TorpedoHit
                {
                    PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed,
                    Reborth = blow.Reborth, IsCrit = blow.IsCrit, ActiveSkill = blow.ActiveSkill, Batch = vote.Batch,
                });
        });
        FromHolder<ShotHitVote>(vote => (vote.PlayerID, vote.TargetID), (by, target, _) =>
        {
            if (_damage.Strike(by, target, by.Ship.SubGunDamage, Weapon.Flame) is { } blow)
                room.Tell(new SyncShotHit
                {
                    PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed,
                    Reborth = blow.Reborth, IsCrit = blow.IsCrit, ActiveSkill = blow.ActiveSkill,
                });
        });
        FromHolder<FinalHitVote>(vote => (vote.PlayerID, vote.TargetID), (wreck, target, _) =>
        {
            if (!wreck.Has(ShipSkills.ExplodingWreck) || wreck.IsAfloat || room.Now > wreck.SunkAt + WreckLasts) return;
            if (_damage.Strike(wreck, target, wreck.FullHp * wreck.Ship.Skill!.Param1 / 100, Weapon.Wreck) is { } blow)
                room.Tell(new FinalHit
                {
                    PlayerID = wreck.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed, Reborth = blow.Reborth,
                });
        });
        room.On<HornsHitVote>(Ram);
    }

    void FromHolder<T>(Func<T, (long By, long Target)> names, Action<Fighter, Fighter, T> strike) where T : Google.Protobuf.IMessage, new() =>
        _room.On<T>((me, vote) =>
        {
            var (by, target) = names(vote);
            if (me == _room.Holder && _room.Find(by) is { } shooter && _room.Find(target) is { } struck) strike(shooter, struck, vote);
        });

    /// <summary>Every client reports a ram that it sees, so the first one counts. A ram strikes a ship once for each speed-up.</summary>
    void Ram(Fighter me, HornsHitVote vote)
    {
        if (_room.Find(vote.PlayerID) is not { } by || _room.Find(vote.TargetID) is not { } target) return;
        if (by.Info.BestScore < Config.game_config.Row.RamUnlockScore) return;
        if (_room.Now > by.SpeedUntil + ServerRules.Of.Battle.SameHitSeconds || by.Rammed.Contains(target.Id)) return;
        var struck = _damage.Strike(by, target, by.Ship.RamDamage, Weapon.Ram);
        by.Rammed.Add(target.Id);
        if (struck is { } blow)
            _room.Tell(new HornsHit
            {
                PlayerID = by.Id, TargetID = target.Id, Damage = blow.Damage, CurHP = blow.CurHP, Killed = blow.Killed,
                Reborth = blow.Reborth, IsCrit = blow.IsCrit, ActiveSkill = blow.ActiveSkill,
            });
    }
}
