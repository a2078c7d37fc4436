namespace Korvane;

/// <summary>The player's account at the platform's game service. Where there is no such service, nobody is signed in.</summary>
public static class GooglePlugin
{
    static (string Id, string Name) _account = ("", "");
    static bool _isAsking;

    /// <summary>A platform that has the service sets it.</summary>
    public static IPlayerAccounts? Service { get; set; }

    static bool IsSignedIn => _account is { Id: not "", Name: not "" };

    public static string GetUid() => _account.Id;
    public static string GetName() => _account.Name;

    /// <summary>True if somebody is signed in. The service is asked once, whoever waits for its answer.</summary>
    public static async Routine<bool> LoginIn()
    {
        if (_isAsking) await Wait.Until(() => !_isAsking);
        else if (!IsSignedIn && Service is { } service)
        {
            _isAsking = true;
            try
            {
                _account = await Outside.Ask(service.SignIn(), null) ?? ("", "");
            }
            finally
            {
                _isAsking = false;
            }
        }
        return IsSignedIn;
    }

    public static void LogOut()
    {
        if (_account.Id != "" && Service is { } service) Outside.Tell(service.SignOut);
        _account = ("", "");
    }
}
