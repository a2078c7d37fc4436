using Msg;

namespace Korvane;

/// <summary>
/// The sixteen captains. Clients show what a skill does and report whom it reaches; the hit points and the protections are
/// kept here. The values' meaning stands in the captains' table.
/// </summary>
sealed class CaptainSkills
{
    const double LongestFlight = 10;        // s

    readonly Room _room;
    readonly Damage _damage;
    readonly Dictionary<(Fighter By, Fighter Target), double> _told = [];

    public CaptainSkills(Room room, Damage damage)
    {
        _room = room;
        _damage = damage;
        room.On<CaptainFire>(Fire);
        room.On<CaptainHitVote>(Hit);
        room.On<SyncSkillTreatment>(Treat);
        room.On<SyncNovaTreatment>(Warm);
        room.On<SyncSkillBlessing>(Bless);
    }

    void Fire(Fighter me, CaptainFire fire)
    {
        if (_room.Find(fire.PlayerID) is not { Captain: { } captain } ship || !_room.Drives(me, ship)) return;
        fire.SendTime = _room.Stamp;
        ship.BlowsUnderWay = _room.Now > ship.CaptainOrderedAt + LongestFlight ? 1 : ship.BlowsUnderWay + 1;
        ship.CaptainOrderedAt = _room.Now;
        ship.CaptainReadyAt = _room.Now + (captain.Cd.Count > 0 ? captain.Cd[Math.Min(ship.Info.CaptainLv, captain.Cd.Count - 1)] : 0);
        switch (captain.Id)
        {
            case Captains.Invisibility: ship.HiddenUntil = _room.Now + ship.OfCaptain(1); break;
            case Captains.Frenzy: ship.FrenzyUntil = _room.Now + ship.OfCaptain(1); break;
            case Captains.CounterShield: ship.CounterUntil = _room.Now + ship.OfCaptain(3); break;
        }
        _room.Tell(fire);
    }

    void Hit(Fighter me, CaptainHitVote vote)
    {
        if (_room.Find(vote.PlayerID) is not { Captain: { } captain } by || _room.Find(vote.TargetID) is not { } target) return;
        bool isShell = captain.Id is Captains.Ice or Captains.Slowness or Captains.Seal;
        // Shells fly on every client, and every client reports them; the rest is the holder's.
        if (isShell ? !IsFirst(by, target) : me != _room.Holder) return;

        double damage = captain.Id switch
        {
            Captains.Turret => by.OfCaptain(2),
            Captains.Shark => target.FullHp * (by.OfCaptain(2) + by.OfCaptain(3) * vote.Dis / 100) / 100,
            _ => target.FullHp * by.OfCaptain(2) / 100,
        };
        if (_damage.Strike<CaptainHit>(by, target, damage, Weapon.Captain) is not { } hit) return;
        // Whoever sinks a ship with a net throws the next one at once.
        if (hit.Killed && captain.Id == Captains.Slowness) by.CaptainReadyAt = 0;
        if (isShell) hit.EffectDur = by.OfCaptain(1);
        if (isShell && !hit.Killed)
        {
            if (target.BlessedUntil > _room.Now) hit.ActiveSkill = true;
            else Hold(captain.Id, target, _room.Now + hit.EffectDur);
        }
        _room.Tell(hit);
    }

    /// <summary>Ice and nets also end a speed-up.</summary>
    void Hold(int captain, Fighter target, double until)
    {
        if (captain == Captains.Seal) target.SealedUntil = until;
        else target.SpeedUntil = Math.Min(target.SpeedUntil, _room.Now);
        if (captain == Captains.Ice) target.FrozenUntil = until;
    }

    void Treat(Fighter me, SyncSkillTreatment treatment)
    {
        if (me != _room.Holder || Friends(treatment.Sender, treatment.Target, Captains.Healing) is not { } pair) return;
        float seconds = pair.By.OfCaptain(1);
        _room.Recovery.Heal(pair.Target, pair.Target.FullHp * pair.By.OfCaptain(2) / Math.Max(1, seconds) / 100);
        _room.Recovery.Cure(pair.Target, pair.By.OfCaptain(3), seconds);
    }

    void Warm(Fighter me, SyncNovaTreatment treatment)
    {
        if (me != _room.Holder || Friends(treatment.Sender, treatment.Target, Captains.Nova) is not { } pair) return;
        _room.Recovery.Heal(pair.Target, pair.Target.FullHp * pair.By.OfCaptain(3) / 100);
        _room.Tell(treatment);
    }

    /// <summary>Every client reports a blessing; each report sent on would bless once more.</summary>
    void Bless(Fighter me, SyncSkillBlessing blessing)
    {
        if (Friends(blessing.Sender, blessing.Target, Captains.Blessing) is not { } pair || !IsFirst(pair.By, pair.Target)) return;
        pair.Target.BlessedUntil = _room.Now + pair.By.OfCaptain(1);
        pair.Target.Blessing = pair.By.OfCaptain(2) / 100;
        pair.Target.FrozenUntil = pair.Target.SealedUntil = 0;
        _room.Tell(blessing);
    }

    /// <summary>Whom a captain of that kind helps. Who points at an enemy helps himself.</summary>
    (Fighter By, Fighter Target)? Friends(long sender, long target, int captain)
    {
        if (_room.Find(sender) is not { } by || by.Captain?.Id != captain) return null;
        return (by, _room.Find(target) is { } friend && !by.IsFoe(friend) ? friend : by);
    }

    /// <summary>An order reaches a ship once, however late a client that stood still for a while reports it.</summary>
    bool IsFirst(Fighter by, Fighter target)
    {
        bool isNew = !_told.TryGetValue((by, target), out double last) || by.BlowsUnderWay > 0 && _room.Now > last + ServerRules.Of.Battle.SameHitSeconds;
        if (isNew) (_told[(by, target)], by.BlowsUnderWay) = (_room.Now, Math.Max(0, by.BlowsUnderWay - 1));
        return isNew;
    }
}
