namespace Korvane;

/// <summary>By which account a player signs in, as this device keeps it.</summary>
public static class LoginTypes
{
    public const int
        None = -1,      // he has never signed in here
        Device = 0,
        GooglePlayGames = 1,
        Facebook = 10;
}
