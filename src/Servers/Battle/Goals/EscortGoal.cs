using Msg;

namespace Korvane;

/// <summary>Team 1 brings a ship home along its route, team 2 stops it. It sails only while nobody but its escorts is near, and goes back without them.</summary>
sealed class EscortGoal : Goal
{
    const float Middle = 0.5f;

    readonly Config.mode3_config.Types.Record _row;
    HuSongProcess _news;
    Vector2 _at;
    float _way;
    bool _isPastMiddle;

    public EscortGoal(Room room) : base(room)
    {
        _row = Config.mode3_config.Find(room.Map.Id) ?? Config.mode3_config.Row;
        _news = new() { EndTime = _row.StartTime };
        _at = room.Map.Escort?.Path[0].At ?? room.Map.Middle;
        room.On<HuSongGo>((me, seen) =>
        {
            if (me == room.Holder) _at = new(seen.StrongholdX, seen.StrongholdZ);
        });
    }

    public override int OpensAfter => Rules.OpensAfter;
    public override (int Team1, int Team2) Progress => ((int)(_way * 100), 0);

    static ServerRules.EscortRules Rules => ServerRules.Of.Modes.Escort;

    public override void Second()
    {
        int one = Inside(1, _at, Reaches.Of.EscortRing), two = Inside(2, _at, Reaches.Of.EscortRing);
        bool isOpen = Room.Time >= OpensAfter;
        int inside = !isOpen ? 0 : (one > 0 ? 1 : 0) + (two > 0 ? 2 : 0);
        if (isOpen) Sail(inside, one);
        foreach (var fighter in Room.Fighters)
            if (fighter.IsAfloat && fighter.Trans != null && Vector2.Distance(fighter.At, _at) <= Reaches.Of.EscortRing) fighter.GoalSeconds++;

        float left = Left(_row.StartTime + (_isPastMiddle ? _row.AddTime : 0));
        _news = new HuSongProcess
        {
            Team1 = _way, HoldState = _isPastMiddle ? 1 : 0, InState = inside, Team1Num = one,
            StrongholdX = _at.X, StrongholdZ = _at.Y, EndTime = left,
        };
        Room.Tell(_news);
        if (_way >= 1) Room.Finish(1);
        else if (left <= 0) Room.Finish(2);
    }

    /// <summary>At once: if he sails the bots, he tells from now on where he sees her.</summary>
    public override void Tell(Fighter me) => me.Caller?.Send(_news);

    /// <param name="inside">The team that has her to itself, 3 for both and 0 for nobody, as clients are told.</param>
    void Sail(int inside, int escorts)
    {
        if (inside == 1) _way = Math.Min(1, _way + _row.SpeedFactor[Math.Min(escorts, _row.SpeedFactor.Count - 1)] / _row.FullPathTime);
        else if (inside != 3) _way = Math.Max(_isPastMiddle ? Middle : 0, _way - _row.SpeedFactor[1] / _row.FullPathTime);
        _isPastMiddle |= _way >= Middle;
    }
}
