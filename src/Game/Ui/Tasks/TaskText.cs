using Msg;

namespace Korvane;

/// <summary>What a daily task is called, what it asks for, and its picture.</summary>
static class TaskText
{
    /// <summary>By task, from 1.</summary>
    static readonly string[] _icons = ["battle", "chest", "gift", "gift", "chat", "repair", "shop", "crew", "anchor", "boost", "sunk"];

    static readonly string[] _classes = ["torpedo", "crossbow", "twin-torpedo", "flame"];

    public static string Name(DailyTask task) => $"[[daily_quest_name{task.Id}]]";

    public static (string Key, string[] Values) Content(DailyTask task) => task.Id < DailyTasks.FirstBattleTask || task.BattleTaskId == 0
        ? ($"[[daily_quest_content{task.Id}]]", [$"{task.Condition}"])
        : BattleContent(task.BattleTaskId, task.Param, task.Condition);

    /// <summary>A battle of some kind, with or without a certain ship, captain or weapon.</summary>
    public static (string Key, string[] Values) BattleContent(int kind, int param, int condition) => (kind, param) switch
    {
        (_, 0) => ($"[[quest_content{kind}]]", [$"{condition}"]),
        (BattleTasks.WithShip, _) => ($"[[quest_content{kind}]]", [$"{condition}", LanguagesTool.Resolve(Config.ships.Find(param)?.Name ?? "")]),
        (BattleTasks.WithCaptain, _) => ($"[[quest_content{kind}]]", [$"{condition}", LanguagesTool.GetString($"captain{param}")]),
        _ => ($"[[quest_content{kind}_{param}]]", [$"{condition}"]),
    };

    public static string Icon(DailyTask task) => "Icon/" + (task.Id <= _icons.Length ? _icons[task.Id - 1] : (task.BattleTaskId, task.Param) switch
    {
        (BattleTasks.WithClass or BattleTasks.WithSubWeapon, > 0 and <= 4) => _classes[task.Param - 1],
        (BattleTasks.WithWeapon, BattleTasks.Guns) => "main-gun",
        (BattleTasks.WithWeapon, BattleTasks.Ram) => "ram",
        (BattleTasks.WithCaptain or BattleTasks.WithCaptainQuality, _) or (BattleTasks.WithWeapon, BattleTasks.CaptainsSkill) => "captains",
        (BattleTasks.WithShip, _) => "garage",
        (BattleTasks.WithQuality, _) => "sunk",
        _ => "battle",
    });
}
