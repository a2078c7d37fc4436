using System.Globalization;

namespace Korvane;

/// <summary>Tells the service that knows what has led a player to the game what he buys there.</summary>
public static class AttributionMediator
{
    static IAttribution? _started;

    /// <summary>A platform that has the service sets it.</summary>
    public static IAttribution? Service { get; set; }

    /// <summary>Once, however often the player signs in. What the service finds out, the advertising network hears too.</summary>
    public static void Init()
    {
        if (Service is not { } service || service == _started) return;
        _started = service;
        service.Converted += data => ADUtil.Tell(network => network.Converted(data));
        service.Opened += link => ADUtil.Tell(network => network.Opened(link));
        Outside.Tell(service.Start);
    }

    public static void LogEventPurchase(string productId, string currency, decimal price)
    {
        string revenue = price.ToString("0.00", CultureInfo.InvariantCulture);
        Log.Info($"LogEventPurchase {productId} {currency} {revenue}");
        if (Service is { } service)
            Outside.Tell(() => service.Happened("af_purchase", new Dictionary<string, string> { ["af_currency"] = currency, ["af_revenue"] = revenue, ["af_quantity"] = "1" }));
    }
}
