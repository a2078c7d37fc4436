using Msg;

namespace Korvane;

/// <summary>
/// A ring to hold. The side with more ships inside raises its flag. Only at the top does it hold the ring and fill its score: as soon as
/// the others are as many, the flag sinks, and nobody's score moves until one side has the upper hand again.
/// </summary>
sealed class StrongholdGoal(Room room) : Goal(room)
{
    const int Full = 100;

    readonly double[] _score = new double[3];
    float _flag;        // -100 is team 1's, 100 team 2's

    public override int OpensAfter => Rules.StrongholdUnlock;
    public override (int Team1, int Team2) Progress => ((int)_score[1], (int)_score[2]);

    int Holder => _flag == -Full ? 1 : _flag == Full ? 2 : 0;

    static Config.game_config.Types.Record Rules => Config.game_config.Row;

    public override void Second()
    {
        var ring = Room.Map.Ring;
        int one = Inside(1, ring.At, ring.Radius), two = Inside(2, ring.At, ring.Radius);
        if (Room.Time >= OpensAfter && one + two > 0) Pull(two - one);
        Count();
        foreach (var fighter in Room.Fighters)
            if (fighter.IsAfloat && fighter.Trans != null && (fighter.At - ring.At).Length() <= ring.Radius) fighter.GoalSeconds++;

        Room.Tell(new OccupyProcess
        {
            Team1 = (int)_score[1], Team2 = (int)_score[2], HoldState = Holder, Process = _flag, InState = (one > 0 ? 1 : 0) + (two > 0 ? 2 : 0),
        });
        if (Math.Max(_score[1], _score[2]) >= Full || Left(Rules.StrongholdLast) <= 0) Decide(_score[1], _score[2]);
    }

    void Pull(int more)
    {
        var rules = ServerRules.Of.Modes.Stronghold;
        float pull = rules.CapturePerSecond * Math.Clamp(Math.Abs(more), 1, rules.MostCapturing);
        _flag = Math.Clamp(Full * Math.Sign(more), _flag - pull, _flag + pull);
    }

    void Count()
    {
        if (Holder == 0) return;
        int pace = 1 + ServerRules.Of.Modes.Stronghold.FasterAfter.Count(mark => Room.Time >= mark);
        _score[Holder] = Math.Min(Full, _score[Holder] + (double)Full / Rules.StrongholdDur * pace);
    }
}
