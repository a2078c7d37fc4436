using Msg;

namespace Korvane;

/// <summary>The three tasks of the day that ask for a battle of some kind. Each fits a ship that the player has.</summary>
static class BattleTasks
{
    const int FightWithSize = 1, WinWithShip = 2, WinWithClass = 3, WinWithCaptain = 4, SinkWithQuality = 5, SinkWithWeapon = 9;
    const int Guns = 1;

    static readonly int[] Kinds = [FightWithSize, WinWithShip, WinWithClass, WinWithCaptain, SinkWithQuality, SinkWithWeapon];

    public static void Choose(DailyTask task, Account me, Random dice)
    {
        var built = me.Ships.FindAll(ship => ship.Builded);
        var ship = Config.ships.Of(built[dice.Next(built.Count)].CfgId);
        var captains = me.Captains.FindAll(captain => captain.Onwed);
        task.BattleTaskId = Kinds[dice.Next(Kinds.Length)];
        task.Param = task.BattleTaskId switch
        {
            FightWithSize => ship.ShipSize,
            WinWithShip => ship.Id,
            WinWithClass => Class(ship),
            WinWithCaptain => captains[dice.Next(captains.Count)].CfgId,
            SinkWithQuality => ship.Quality,
            _ => Guns,
        };
    }

    /// <summary>What a battle adds to a task.</summary>
    public static int Progress(DailyTask task, PVPPlayer sailed, BattleRecord record, bool won)
    {
        var ship = Config.ships.Of(sailed.ShipCfgId);
        int win = won ? 1 : 0;
        return task.BattleTaskId switch
        {
            FightWithSize => ship.ShipSize == task.Param ? 1 : 0,
            WinWithShip => ship.Id == task.Param ? win : 0,
            WinWithClass => Class(ship) == task.Param ? win : 0,
            WinWithCaptain => sailed.CaptainCfgId == task.Param ? win : 0,
            SinkWithQuality => ship.Quality == task.Param ? record.Kills : 0,
            SinkWithWeapon => record.MainHitKills,
            _ => 0,
        };
    }

    /// <summary>Single torpedo, crossbow, twin torpedo, flame.</summary>
    static int Class(Config.ships.Types.Record ship) => ship.Type switch { 2 => 2, 3 => 4, _ => ship.SubBatch == 2 ? 3 : 1 };
}
