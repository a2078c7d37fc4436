using Msg;

namespace Korvane;

/// <summary>The three tasks of the day that ask for a battle of some kind. Each fits a ship that the player has.</summary>
static class TasksInBattle
{
    static readonly int[] _kinds =
    [
        BattleTasks.WithSize, BattleTasks.WithShip, BattleTasks.WithClass, BattleTasks.WithCaptain, BattleTasks.WithQuality, BattleTasks.WithWeapon,
    ];

    public static void Choose(DailyTask task, Account me, Random dice)
    {
        var built = me.Ships.FindAll(ship => ship.Builded);
        var ship = Config.ships.Of(dice.Pick(built).CfgId);
        var captains = me.Captains.FindAll(captain => captain.Onwed);
        task.BattleTaskId = dice.Pick(_kinds);
        task.Param = task.BattleTaskId switch
        {
            BattleTasks.WithSize => ship.ShipSize,
            BattleTasks.WithShip => ship.Id,
            BattleTasks.WithClass => (int)ship.SubWeapon,
            BattleTasks.WithCaptain => dice.Pick(captains).CfgId,
            BattleTasks.WithQuality => ship.Quality,
            _ => BattleTasks.Guns,
        };
    }

    /// <summary>What a battle adds to a task.</summary>
    public static int Progress(DailyTask task, PVPPlayer sailed, BattleRecord record, bool won)
    {
        bool suits = BattleTasks.Suits(task, Config.ships.Of(sailed.ShipCfgId))
            || Config.captains.Find(sailed.CaptainCfgId) is { } captain && BattleTasks.Suits(task, captain);
        return !suits ? 0 : task.BattleTaskId switch
        {
            BattleTasks.WithSize => 1,
            BattleTasks.WithShip or BattleTasks.WithClass or BattleTasks.WithCaptain => won ? 1 : 0,
            BattleTasks.WithQuality => record.Kills,
            BattleTasks.WithWeapon => record.MainHitKills,
            _ => 0,
        };
    }
}
