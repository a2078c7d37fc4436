using Msg;

namespace Korvane;

/// <summary>Each for himself: places go by ships sunk, then by damage.</summary>
sealed class FreeForAllGoal(Room room) : Goal(room)
{
    public override (int Team1, int Team2) Progress => default;

    /// <summary>What he has sunk himself, and his place, in the order in which clients put what they are told every second.</summary>
    public override (int First, int Second) CountsFor(Fighter me) =>
        (me.Record.Kills, 1 + Room.Fighters.Count(other => Merit(other).CompareTo(Merit(me)) > 0));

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

    static (int Kills, int Damage, long) Merit(Fighter fighter) => (fighter.Record.Kills, fighter.Record.Dps, -fighter.Id);
}
