using Msg;

namespace Korvane;

/// <summary>How ships get hit points back: at once, over some time, or by themselves when it has been quiet for a while.</summary>
sealed class Recovery(Room room)
{
    readonly HashSet<Fighter> _changed = [];
    readonly List<(Fighter Fighter, double Until, float PerSecond)> _cures = [];

    public void Heal(Fighter fighter, double hp)
    {
        if (!fighter.IsAfloat || fighter.Hp >= fighter.FullHp || hp <= 0) return;
        fighter.Hp = (int)Math.Min(fighter.FullHp, fighter.Hp + Math.Ceiling(hp));
        _changed.Add(fighter);
    }

    /// <summary>Heals a share of the full hit points, spread over some seconds.</summary>
    public void Cure(Fighter fighter, float percent, float seconds)
    {
        if (seconds > 0) _cures.Add((fighter, room.Now + seconds, fighter.FullHp * percent / 100 / seconds));
    }

    public void Second()
    {
        _cures.RemoveAll(cure => cure.Until <= room.Now || !cure.Fighter.IsAfloat);
        foreach (var (fighter, _, perSecond) in _cures) Heal(fighter, perSecond);
        foreach (var fighter in room.Fighters)
            if (room.Now - fighter.QuietSince > ServerRules.Of.Battle.QuietSeconds) Heal(fighter, fighter.Ship.Recovery(fighter.Hp, fighter.FullHp));
    }

    /// <summary>Tells everybody whose hit points have changed.</summary>
    public void Tell()
    {
        if (_changed.Count == 0) return;
        room.Tell(Of(_changed.Where(fighter => fighter.IsAfloat)));
        _changed.Clear();
    }

    /// <summary>Tells somebody who comes into a running battle how all ships are: twice, for the first word brings those back whole that he takes for sunk.</summary>
    public void TellAll(Fighter me)
    {
        for (int i = 0; i < 2; i++) me.Caller?.Send(Of(room.Fighters));
    }

    static PlayerHPs Of(IEnumerable<Fighter> fighters) =>
        new() { Hps = { fighters.Select(fighter => new CurHP { PlayerID = fighter.Id, Hp = fighter.Hp }) } };
}
