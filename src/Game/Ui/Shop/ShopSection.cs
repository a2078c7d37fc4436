namespace Korvane;

/// <summary>What the shop has, in its order.</summary>
public enum ShopSection
{
    Offers, Pieces, Chests, Gems, Gold, Subscription,
}
