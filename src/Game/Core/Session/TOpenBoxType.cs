namespace Korvane;

/// <summary>The screen from which a chest was opened, and to which its end leads back.</summary>
public enum TOpenBoxType
{
    Menu,
    League,
    Shop,
    Task,
    Gift,
    Adventure,
    Sign,
    BattlePass,
    SeasonShop,
}
