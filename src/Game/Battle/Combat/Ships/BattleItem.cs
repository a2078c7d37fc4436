namespace Korvane;

/// <summary>Things that float on the water, by their rows in the battle_item table.</summary>
public static class BattleItem
{
    public const int Repair = 1, Powder = 2, Speed = 3, Loading = 4, Gems = 5;
}
