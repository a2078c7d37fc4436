namespace Korvane;

public static partial class GameData
{
    /// <summary>The chests won in battle, by slot from 1.</summary>
    public static OrderedDictionary<int, MyChest> BattleChests { get; private set; } = [];

    public static MyChest? ExtraChest { get; set; }

    public static bool IsAnyChestUnlocking => BattleChests.Values.Any(chest => chest.IsUnlocking);

    /// <summary>A queued chest has begun to unlock when the one before it was done, even if the player was elsewhere.</summary>
    public static void MoveQueueOn()
    {
        if (IsAnyChestUnlocking || GetWaitOpenChest() is not (> 0 and var next)) return;
        BattleChests[next].Unlock(BattleChests.Values.Where(chest => chest.IsReady).Max(chest => (DateTimeOffset?)chest.OpenTime));
        HasChanged();
    }

    static void ResetChests() => (BattleChests, ExtraChest) = ([], null);
}
