using Msg;

namespace Korvane;

/// <summary>Carry more flags than the others. They rise where stars do; a sunk ship loses its own.</summary>
sealed class FlagGoal : Goal
{
    readonly Dictionary<int, (Flag Flag, double Since)> _sea = [];
    double _nextAt;
    int _last;

    public FlagGoal(Room room) : base(room) => room.On<PickFlag>(Pick);

    public override (int Team1, int Team2) Progress => (Carried(1), Carried(2));

    static ServerRules.FlagRules Rules => ServerRules.Of.Modes.Flags;

    Vector2[] Places => Room.Map.Stars.Points;

    public override void Second()
    {
        foreach (var (flag, since) in _sea.Values.ToArray())
            if (Room.Now > since + Rules.ReturnAfter && !Places.Contains(At(flag)) && Free() is { } home)
            {
                (flag.X, flag.Z) = ((int)home.X, (int)home.Y);
                Room.Tell(new ReturnFlag { Flag = flag });
            }
        if (Room.Time >= _nextAt && Free() is { } place)
        {
            _nextAt = Room.Time + Rules.Interval;
            Room.Tell(new GenerateFlag { Flag = Put(place) });
        }
        float left = Left(Rules.Seconds);
        int lead = Carried(1).CompareTo(Carried(2));
        Room.Tell(new GrabFlagProcess { HoldState = lead > 0 ? 1 : lead < 0 ? 2 : 0, Countdown = left });
        if (left <= 0) Decide(Carried(1), Carried(2));
    }

    public override void Sank(Fighter by, Fighter ship)
    {
        if (ship.Carried == 0) return;
        var drop = new DropFlag { PlayerId = ship.Id };
        for (; ship.Carried > 0; ship.Carried--) drop.Flags.Add(Put(NearBy(ship.At)));
        Room.Tell(drop);
    }

    /// <summary>Of everybody, for some may have lost their flags while he was away.</summary>
    public override void Tell(Fighter me)
    {
        foreach (var (flag, _) in _sea.Values) me.Caller?.Send(new GenerateFlag { Flag = flag });
        foreach (var fighter in Room.Fighters) me.Caller?.Send(new PickFlagA { PlayerId = fighter.Id, OwnFlagCnt = fighter.Carried });
    }

    /// <summary>Several ships may touch a flag at once; the first report counts.</summary>
    void Pick(Fighter me, PickFlag pick)
    {
        if (me != Room.Holder || Room.Find(pick.PlayerID) is not { IsAfloat: true } ship || !_sea.Remove(pick.FlagID)) return;
        Room.Tell(new PickFlagA { FlagId = pick.FlagID, PlayerId = ship.Id, OwnFlagCnt = ++ship.Carried });
    }

    Flag Put(Vector2 at)
    {
        var flag = new Flag { Id = ++_last, X = (int)at.X, Z = (int)at.Y };
        _sea[flag.Id] = (flag, Room.Now);
        return flag;
    }

    Vector2? Free()
    {
        var free = Places.Where(place => _sea.Values.All(flag => At(flag.Flag) != place)).ToArray();
        return free.Length == 0 ? null : Room.Dice.Pick(free);
    }

    static Vector2 At(Flag flag) => new(flag.X, flag.Z);
}
