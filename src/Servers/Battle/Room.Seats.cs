using Msg;

namespace Korvane;

/// <summary>Who is there, and who sails the ships of those who aren't.</summary>
sealed partial class Room
{
    /// <summary>Seconds, as long as clients wait for a silent server. They ping twice a second.</summary>
    const double Patience = 10;

    /// <summary>Seconds of silence after which somebody else sails the bots: meanwhile they lie still for all, and nothing hits.</summary>
    const double HolderPatience = 2;

    /// <summary>The participant whose client runs the bots and the ships of absent players.</summary>
    public Fighter? Holder { get; private set; }

    /// <summary>Whether somebody may speak for a ship.</summary>
    public bool Drives(Fighter who, Fighter ship) => who == ship || who == Holder && (ship.IsBot || ship.IsAway);

    /// <summary>Takes somebody in, at the beginning or again, and tells how things stand.</summary>
    public Begin Seat(Fighter me, Caller caller)
    {
        var former = me.Caller;
        (me.Caller, me.IsReady) = (caller, false);
        if (former != caller) former?.Close();
        if (Holder == me) Holder = null;
        if (double.IsPositiveInfinity(_begins)) _begins = Now + ServerRules.Of.Modes.CountdownSeconds;

        var (first, second) = Goal.CountsFor(me);
        return new Begin
        {
            Ok = true,
            RoomID = Id,
            ServerTime = Stamp,
            BeginRemainSecond = (float)-Time,
            UnlockRemainSecond = (float)(Goal.OpensAfter - Time),
            Players = { Fighters.Select(fighter => fighter.Info) },
            AllTrans = { Fighters.Select(fighter => fighter.Trans).OfType<SyncTrans>() },
            AllTorpedoIds = { Fighters.Select(fighter => new TorpedoIdBs { PlayerID = fighter.Id, TorpedoIdB = fighter.TorpedoId }) },
            Team1Kill = first,
            Team2Kill = second,
            Reborth = me.IsAfloat ? 0 : Left(me.BackAt),
            AllReconInfo = { Fighters.Select(Effects) },
        };
    }

    public int Kills(int team) => Fighters.Where(fighter => fighter.Team == team).Sum(fighter => fighter.Record.Kills);

    /// <summary>A connection has ended. The ship sails on, and its player may come back.</summary>
    public void Lose(Fighter me)
    {
        (me.Caller, me.IsReady, me.LostAt) = (null, false, Now);
        if (IsOver) return;
        if (Holder == me) Holder = null;
        else if (Holder != null) Tell(new LostPlayer { PlayerId = me.Id });
    }

    /// <summary>Whoever else is there must not wait for the ships that a silent client sails.</summary>
    public void PartFromSilent()
    {
        if (!IsRunning || !Fighters.Any(fighter => fighter is { IsReady: true, Caller.Silence: <= Patience })) return;
        foreach (var fighter in Fighters)
            if (fighter is { IsReady: true, Caller.Silence: > Patience }) fighter.Caller.Close();
    }

    /// <summary>Somebody has gone for good: he wants to practise no longer, or joins another battle.</summary>
    public void Leave(Fighter me)
    {
        me.HasLeft = true;
        me.Caller?.Close();
        if (IsTraining && Fighters.All(fighter => fighter.IsBot || fighter.HasLeft)) Close();
    }

    void Move(Fighter me, SyncTrans trans)
    {
        if (!me.IsReady) Arrive(me);
        if (Find(trans.PlayerID) is not { } ship || !Drives(me, ship)) return;
        trans.ToBack = false;       // only the server moves ships at once
        ship.Trans = trans;
        // A client that hears of its own ships would lose control of them.
        foreach (var other in Fighters)
            if (other != me && other.IsReady) other.Caller?.Send(trans);
    }

    /// <summary>The first transform tells that a client's battle scene runs.</summary>
    void Arrive(Fighter me)
    {
        me.IsReady = true;
        if (!IsRunning) return;
        if (Holder != null) Tell(new BackPlayer { PlayerId = me.Id });
        Recovery.TellAll(me);
        _items.Tell(me);
        _mines.Tell(me);
        Goal.Tell(me);
    }

    void ChooseHolder()
    {
        if (Holder is { Caller.Silence: <= HolderPatience }) return;
        var next = Fighters.FirstOrDefault(fighter => fighter is { IsReady: true, Caller.Silence: <= HolderPatience });
        if (next == null) return;
        Holder = next;
        Tell(new AIHolder { HolderID = Holder.Id, Losted = { Fighters.Where(fighter => fighter.IsAway).Select(fighter => fighter.Id) } });
    }

    ReconInfo Effects(Fighter fighter) => new()
    {
        PlayerId = fighter.Id,
        FrozenDurs = Left(fighter.FrozenUntil),
        InvisibleDurs = Left(fighter.HiddenUntil),
        SealDurs = Left(fighter.SealedUntil),
        Item2Durs = Left(fighter.Items.GetValueOrDefault(BattleItems.Powder)),
        Item3Durs = Left(fighter.Items.GetValueOrDefault(BattleItems.Speed)),
        Item4Durs = Left(fighter.Items.GetValueOrDefault(BattleItems.Loading)),
    };

    int Left(double until) => (int)Math.Ceiling(Math.Max(0, until - Now));
}
