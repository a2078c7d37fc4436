namespace Korvane;

/// <summary>The kinds of daily tasks that ask for a battle. What each one names is its parameter.</summary>
public static class BattleTasks
{
    public const int
        WithSize = 1,
        WithShip = 2,
        WithClass = 3,
        WithCaptain = 4,
        WithQuality = 5,
        WithCaptainQuality = 6,
        InMode = 7,
        WithSubWeapon = 8,
        WithWeapon = 9;

    /// <summary>The weapons that <see cref="WithWeapon"/> names.</summary>
    public const int Guns = 1, Ram = 2, CaptainsSkill = 3;

    /// <summary>Whether a battle with this ship can bring the task on. A ship's class is her second weapon.</summary>
    public static bool Suits(Msg.DailyTask task, Config.ships.Types.Record ship) => task.BattleTaskId switch
    {
        WithSize => task.Param == ship.ShipSize,
        WithShip => task.Param == ship.Id,
        WithClass or WithSubWeapon => task.Param == (int)ship.SubWeapon,
        WithQuality => task.Param == ship.Quality,
        InMode or WithWeapon => true,
        _ => false,
    };

    /// <summary>Whether a battle with this captain can.</summary>
    public static bool Suits(Msg.DailyTask task, Config.captains.Types.Record captain) => task.BattleTaskId switch
    {
        WithCaptain => task.Param == captain.Id,
        WithCaptainQuality => task.Param == captain.Quality,
        _ => false,
    };
}
