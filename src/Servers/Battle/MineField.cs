using Msg;

namespace Korvane;

/// <summary>Mines lie until something sets them off or their time is over. Whoever sees that a mine goes off tells it.</summary>
sealed class MineField
{
    readonly Room _room;
    readonly Dictionary<int, (PutMine Mine, double Until)> _mines = [];
    int _last;

    public MineField(Room room)
    {
        _room = room;
        room.On<PutMine>(Put);
        room.On<MineBomb>((_, bomb) => Explode(bomb.MineId));
    }

    public void Second()
    {
        foreach (var (mine, (_, until)) in _mines.ToArray())
            if (until <= _room.Now) Explode(mine);
    }

    /// <summary>Tells somebody who comes into a running battle where mines lie.</summary>
    public void Tell(Fighter me)
    {
        foreach (var (mine, _) in _mines.Values) me.Caller?.Send(mine);
    }

    void Put(Fighter me, PutMine put)
    {
        if (_room.Find(put.PlayerId) is not { } ship || ship.Captain?.Id != Captains.Mines || !_room.Drives(me, ship)) return;
        put.MineId = ++_last;
        put.Dur = ship.OfCaptain(1);
        put.SendTime = _room.Stamp;
        _mines[put.MineId] = (put, _room.Now + put.Dur);
        _room.Tell(put);
    }

    void Explode(int mine)
    {
        if (_mines.Remove(mine)) _room.Tell(new MineBomb { MineId = mine });
    }
}
