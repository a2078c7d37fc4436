namespace Korvane;

/// <summary>The clan's boss, as the player's guns, view and display know it.</summary>
public interface IBoss : ICenter
{
    Node Node { get; }
    bool Die { get; }

    /// <summary>Above it, where numbers hang.</summary>
    Node ShipTopPoint { get; }
}
