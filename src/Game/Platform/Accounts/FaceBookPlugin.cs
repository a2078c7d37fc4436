namespace Korvane;

/// <summary>The player's account at the social network. Where there is no way to it, the sign-in fails.</summary>
public static class FaceBookPlugin
{
    /// <summary>A platform that has the service sets it.</summary>
    public static ISocialNetwork? Service { get; set; }

    /// <summary>The account's mail or number; empty if nobody signed in.</summary>
    public static async Routine<string> Login() => Service == null ? "" : await Outside.Ask(Service.SignIn(), "");

    /// <summary>The player comes into the game.</summary>
    public static void Activate() => Tell(service => service.Activated());

    public static void LogPurchase(string productId, string currency, decimal price) => Tell(service => service.Bought(productId, currency, price));

    static void Tell(Action<ISocialNetwork> tell)
    {
        if (Service is { } service) Outside.Tell(() => tell(service));
    }
}
