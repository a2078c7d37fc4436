using Msg;

namespace Korvane;

/// <summary>Each for himself: places go by ships sunk, then by damage.</summary>
sealed class FreeForAllGoal(Room room) : Goal(room)
{
    public override (int Team1, int Team2) Progress => default;

    public override void Second()
    {
        float left = Left(ServerRules.Of.Modes.FreeForAll.Seconds);
        Room.Tell(new AloneSync
        {
            EndTime = left,
            Items = { Room.Fighters.Select(fighter => new AloneItem { Player = fighter.Id, KIlls = fighter.Record.Kills, Damage = fighter.Record.Dps }) },
        });
        if (left <= 0) Room.Finish(Standings.Places(Room.Fighters).First().Team);
    }
}
