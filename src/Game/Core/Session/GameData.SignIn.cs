namespace Korvane;

/// <summary>The connection and who is signed in.</summary>
public static partial class GameData
{
    /// <summary>Tells the next sign-in that the connection was lost.</summary>
    public static bool Reconnect { get; set; }

    /// <summary>The account has signed in elsewhere, so nobody reconnects here.</summary>
    public static bool OtherLogin { get; set; }

    public static bool IsRelogin { get; set; }

    /// <summary>From a successful sign-in until the connection drops.</summary>
    public static bool HasChannelLogin { get; set; }

    /// <summary>One of <see cref="LoginTypes"/>.</summary>
    public static int LoginType { get; set; }

    public static string LoginId { get; set; } = "";
    public static string LoginName { get; set; } = "";

    /// <summary>The account that is signed in beside this one belongs to another player.</summary>
    public static bool IsOtherAccount { get; private set; }

    public static string OtherAccountName { get; private set; } = "";
    public static int OtherAccountScore { get; private set; }

    public static string StoreURL { get; set; } = "";
    public static int MatchSec { get; set; }

    /// <summary>The UTC instant at which the battle server's clock read zero.</summary>
    public static DateTimeOffset SubTime { get; set; } = new(2017, 1, 1, 0, 0, 0, TimeSpan.Zero);

    public static bool IsMaintaining { get; set; }
    public static DateTimeOffset SysMaintainTime { get; set; }

    public static void SetOtherAccout(bool isOther, string name, int score) =>
        (IsOtherAccount, OtherAccountName, OtherAccountScore) = (isOther, name, score);

    static void ResetSignIn()
    {
        OtherLogin = false;
        IsMaintaining = false;
        SetOtherAccout(false, "", 0);
        ReadLoginInfo();
    }
}
