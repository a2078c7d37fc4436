using System.Globalization;

namespace Korvane;

/// <summary>Tells the service that knows what has led a player to the game what he buys there.</summary>
public static class AttributionMediator
{
    /// <summary>Takes an event and its values. A platform that has the service sets it.</summary>
    public static Action<string, IReadOnlyDictionary<string, string>>? Service { get; set; }

    public static void LogEventPurchase(string productId, string currency, decimal price)
    {
        string revenue = price.ToString("0.00", CultureInfo.InvariantCulture);
        Log.Info($"LogEventPurchase {productId} {currency} {revenue}");
        if (Service is { } service)
            Outside.Tell(() => service("af_purchase", new Dictionary<string, string> { ["af_currency"] = currency, ["af_revenue"] = revenue, ["af_quantity"] = "1" }));
    }
}
