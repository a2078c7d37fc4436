using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>
/// One battle: who takes part, who is there, and its clock. What happens in it is divided among the parts that this room
/// brings together; each hears the messages that concern it.
/// </summary>
sealed partial class Room
{
    const double NobodyComes = 60, Afterwards = 60;     // seconds

    static readonly DateTime _firstDay = new(2017, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly Dictionary<MsgType, Action<Fighter, byte[]>> _rules = [];
    readonly BattlePlan _plan;
    readonly TimeProvider _wall;
    readonly FloatingItems _items;
    readonly MineField _mines;
    double _begins = double.PositiveInfinity, _ended;
    int _seconds;

    public Room(long id, BattlePlan plan, TimeProvider wall, Random dice)
    {
        Id = id;
        _plan = plan;
        _wall = wall;
        Dice = dice;
        Fighters = [.. plan.Players.Select(info => new Fighter(info, plan, this))];
        Map = BattleMap.Get(plan.Map) ?? BattleMap.All[0];

        Recovery = new Recovery(this);
        _items = new FloatingItems(this);
        _mines = new MineField(this);
        _ = new Relay(this);
        var damage = new Damage(this);
        _ = new Gunnery(this, damage);
        _ = new CaptainSkills(this, damage);
        Goal = Goal.Of(this);
        On<SyncTrans>(Move);
        On<BattleRecordsR>((me, _) => me.Caller?.Send(new BattleRecordsA { Records = { Fighters.Select(fighter => fighter.Record) } }));
        On<ExitTraining>((me, _) => Leave(me));
    }

    public long Id { get; }
    public int Mode => _plan.Mode;
    public bool IsTraining => _plan.IsTraining;
    public BattleMap Map { get; }
    public IReadOnlyList<Fighter> Fighters { get; }
    public Goal Goal { get; }
    public Recovery Recovery { get; }
    public Random Dice { get; }

    /// <summary>Seconds since the room was opened.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds since the countdown ended.</summary>
    public double Time => Now - _begins;

    public int? SetLength => _plan.Seconds;
    public bool IsRunning => Time >= 0 && !IsOver;
    public bool IsOver { get; private set; }

    /// <summary>Nobody needs the room any more.</summary>
    public bool IsEmpty => IsOver && (Now > _ended + Afterwards || Fighters.All(fighter => fighter.Caller == null));

    /// <summary>The clock that all clients share, as messages carry it.</summary>
    public long Stamp => (long)(_wall.GetUtcNow().UtcDateTime - _firstDay).TotalMilliseconds;

    public Fighter? Find(long id) => Fighters.FirstOrDefault(fighter => fighter.Id == id);

    public void On<T>(Action<Fighter, T> rule) where T : IMessage, new() =>
        _rules[Messages.TypeOf<T>()] = (me, body) => rule(me, Common.UnpackMsg<T>(body));

    public void Hear(Fighter me, MsgType type, byte[] body)
    {
        if (!IsOver && _rules.TryGetValue(type, out var rule)) rule(me, body);
    }

    public void Tell(IMessage message)
    {
        foreach (var fighter in Fighters)
            if (fighter.IsReady) fighter.Caller?.Send(message);
    }

    public void Advance(double seconds)
    {
        Now += seconds;
        if (IsOver) return;
        if (!IsRunning)
        {
            if (double.IsPositiveInfinity(_begins) && Now > NobodyComes) Close();
            return;
        }
        ChooseHolder();
        foreach (var fighter in Fighters)
            if (!fighter.IsAfloat && Now >= fighter.BackAt) Return(fighter);
        for (; _seconds <= Time && !IsOver; _seconds++)
        {
            Recovery.Second();
            _items.Second();
            _mines.Second();
            Goal.Second();
        }
        Recovery.Tell();
    }

    /// <summary>
    /// The servers stood still for so long, and so did the battle. Only clients count down to its beginning, and to the opening of its
    /// goal, by clocks of their own.
    /// </summary>
    public void Wake(double stood)
    {
        if (!double.IsPositiveInfinity(_begins)) Advance(Math.Clamp(Goal.OpensAfter - Time, 0, stood));
    }

    /// <summary>Ends the battle. Without a winner it counts for nobody.</summary>
    public void Finish(int winTeam)
    {
        if (IsOver) return;
        Close();
        _plan.OnOver(this, new Standings(this).Result(winTeam));
    }

    /// <summary>Ends the battle for nobody.</summary>
    public void Close()
    {
        if (IsOver) return;
        IsOver = true;
        _ended = Now;
    }

    void Return(Fighter fighter)
    {
        fighter.Return(Now, Config.game_config.Row.RebirthInvincibleDur);
        Tell(new Reborth { PlayerID = fighter.Id });
    }
}
