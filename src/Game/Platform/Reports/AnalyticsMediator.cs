namespace Korvane;

/// <summary>Tells the game's makers what is bought and what goes wrong. Nobody waits for it.</summary>
public static class AnalyticsMediator
{
    /// <summary>A platform that has the service sets it.</summary>
    public static IAnalytics? Service { get; set; }

    public static void SendMyErr(string text)
    {
        Log.Warn(text);
        Tell(service => service.Failed(text));
    }

    /// <summary>By the price in dollars, whatever the player has paid in.</summary>
    public static void BuyIapEvent(string itemType, string productId, string receipt, string signature, string cartType)
    {
        float price = Config.iaps_shop.All.FirstOrDefault(row => row.ProductId == productId)?.Price ?? 0;
        int cents = (int)(price * 100);     // the service's older figures are cut off too: 4.99 is 498 there
        Tell(service => service.Business("USD", cents, itemType, productId, cartType, receipt, signature));
    }

    public static void UserBuyIapEvent(string userId, string productId, string transactionId) =>
        Tell(service => service.Happened($"BuyIap:{productId}:{userId}:{transactionId}"));

    /// <summary>Gems have become gold.</summary>
    public static void ExchangeEvent(int gems, string itemId) => Tell(service => service.Spent("Gem", gems, "Gold", itemId));

    static void Tell(Action<IAnalytics> tell)
    {
        if (Service is { } service) Outside.Tell(() => tell(service));
    }
}
