namespace Korvane;

public static partial class GameData
{
    /// <summary>The chests won in battle, by slot from 1.</summary>
    public static OrderedDictionary<int, MyChest> BattleChests { get; private set; } = [];

    public static MyChest? ExtraChest { get; set; }

    static void ResetChests() => (BattleChests, ExtraChest) = ([], null);
}
