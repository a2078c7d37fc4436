namespace Korvane;

/// <summary>The player's account at the platform's game service. Where there is no such service, nobody is signed in.</summary>
public static class GooglePlugin
{
    /// <summary>Signs in there, and gives the account; null if that fails. A platform that has the service sets it.</summary>
    public static Func<Routine<(string Id, string Name)?>>? Service { get; set; }

    static (string Id, string Name) _account = ("", "");

    public static string GetUid() => _account.Id;
    public static string GetName() => _account.Name;

    /// <summary>True if somebody is signed in.</summary>
    public static async Routine<bool> LoginIn()
    {
        _account = (Service == null ? null : await Service()) ?? ("", "");
        return _account.Id != "";
    }
}
