namespace Korvane;

/// <summary>A ship as a bot sees it.</summary>
/// <param name="IsHidden">Land is between.</param>
/// <param name="IsFar">Out of range of the bot's main guns.</param>
public readonly record struct Sighting(ShipControl Ship, float Distance, bool IsHidden, bool IsFar)
{
    public bool IsClear => !IsHidden && !IsFar;
    public bool IsVisible => Ship.InvisibleDur <= 0;
}
