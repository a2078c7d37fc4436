using Msg;

namespace Korvane;

/// <summary>
/// A ring to hold. The side with more ships inside pulls the flag over; who has it fills his score until the others have
/// pulled it back to the middle.
/// </summary>
sealed class StrongholdGoal(Room room) : Goal(room)
{
    const int Full = 100;

    readonly double[] _score = new double[3];
    float _flag;        // -100 is team 1's, 100 team 2's
    int _holder;

    public override int OpensAfter => Rules.StrongholdUnlock;
    public override (int Team1, int Team2) Progress => ((int)_score[1], (int)_score[2]);

    static Config.game_config.Types.Record Rules => Config.game_config.Row;

    public override void Second()
    {
        var ring = Room.Map.Ring;
        int one = Inside(1, ring.At, ring.Radius), two = Inside(2, ring.At, ring.Radius);
        if (Room.Time >= OpensAfter) Pull(two - one);
        foreach (var fighter in Room.Fighters)
            if (fighter.IsAfloat && fighter.Trans != null && (fighter.At - ring.At).Length() <= ring.Radius) fighter.GoalSeconds++;

        Room.Tell(new OccupyProcess
        {
            Team1 = (int)_score[1], Team2 = (int)_score[2], HoldState = _holder, Process = _flag, InState = (one > 0 ? 1 : 0) + (two > 0 ? 2 : 0),
        });
        if (Math.Max(_score[1], _score[2]) >= Full || Left(Rules.StrongholdLast) <= 0) Decide(_score[1], _score[2]);
    }

    void Pull(int more)
    {
        var rules = ServerRules.Of.Modes.Stronghold;
        _flag = Math.Clamp(_flag + rules.CapturePerSecond * Math.Clamp(more, -rules.MostCapturing, rules.MostCapturing), -Full, Full);
        if (Math.Abs(_flag) == Full) _holder = _flag < 0 ? 1 : 2;
        else if (_holder == 1 && _flag >= 0 || _holder == 2 && _flag <= 0) _holder = 0;
        if (_holder == 0) return;
        int pace = 1 + rules.FasterAfter.Count(mark => Room.Time >= mark);
        _score[_holder] = Math.Min(Full, _score[_holder] + (double)Full / Rules.StrongholdDur * pace);
    }
}
