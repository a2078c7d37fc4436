using Msg;

namespace Korvane;

/// <summary>Collect stars, hold them, and let the countdown run out. A sunk ship drops a part of its own.</summary>
sealed class StarGoal(Room room) : Goal(room)
{
    readonly List<(Star Star, Vector2 At)> _sea = [];
    long _last;
    int _leader, _held;

    public override (int Team1, int Team2) Progress => (Carried(1), Carried(2));

    static Config.mode5_config.Types.Record Row => Config.mode5_config.Row;

    public override void Sank(Fighter by, Fighter ship)
    {
        int lost = (int)Math.Ceiling(ship.Carried * Row.DropPercent / 100.0);
        ship.Carried -= lost;
        for (int i = 0; i < lost; i++) Drop(NearBy(ship.At));
    }

    public override void Second()
    {
        Pick();
        Rise();
        Count();
        Room.Tell(new StarsSync
        {
            Players = { Room.Fighters.Select(fighter => fighter.Id) }, Counts = { Room.Fighters.Select(fighter => fighter.Carried) },
            Stars = { _sea.Select(star => star.Star) },
        });
        if (_leader > 0) Room.Tell(new StarProcess { LastDown = Row.LastSecond - _held });
        if (_held >= Row.LastSecond || IsTimeUp) Decide(Carried(1), Carried(2));
    }

    /// <summary>The clock cuts off no countdown, unless the lead changes for ever.</summary>
    bool IsTimeUp => Left(ServerRules.Of.Modes.Stars.Seconds) <= 0 && (_leader == 0 || Left(ServerRules.Of.Modes.Stars.Seconds + 2 * Row.LastSecond) <= 0);

    void Pick()
    {
        foreach (var (star, at) in _sea.ToArray())
        {
            var finder = Room.Fighters.Where(fighter => fighter.IsAfloat && fighter.Trans != null).MinBy(fighter => Vector2.Distance(fighter.At, at));
            if (finder == null || Vector2.Distance(finder.At, at) > ServerRules.Of.Battle.PickupRadius) continue;
            finder.Carried++;
            _sea.Remove((star, at));
            Room.Tell(new PickStar { PlayerID = finder.Id, StarID = star.StarID });
        }
    }

    /// <summary>The sea gives new ones now and then.</summary>
    void Rise()
    {
        if ((int)Room.Time % Row.StarInterval != 0) return;
        var free = Room.Map.Stars.Points.Except(_sea.Select(star => star.At)).ToArray();
        Room.Dice.Shuffle(free);
        int room = Math.Min(Row.BirthCount, ServerRules.Of.Modes.Stars.MostOnSea - _sea.Count);
        foreach (var at in free.Take(Math.Max(0, room))) Drop(at);
    }

    /// <summary>Who has enough, and more than the others, must keep them for a while.</summary>
    void Count()
    {
        int one = Carried(1), two = Carried(2), leader = Math.Max(one, two) < Row.TeamFull ? 0 : one > two ? 1 : two > one ? 2 : 0;
        _held = leader > 0 && leader == _leader ? _held + 1 : 0;
        _leader = leader;
    }

    void Drop(Vector2 at) => _sea.Add((new Star { StarID = ++_last, X = (int)at.X, Z = (int)at.Y }, at));
}
