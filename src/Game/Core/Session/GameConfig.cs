namespace Korvane;

/// <summary>What this build is: where its servers are, what it calls itself there, and the colours and figures that are no table's business.</summary>
public static partial class GameConfig
{
    /// <summary>The word for this version that servers ask for: without its dots.</summary>
    public static string UpdateVersion { get; } = App.Version.Replace(".", "");

    public const string TestPlatform = "Android";

    /// <summary>Seconds between two reports of the own ship's place to the battle server.</summary>
    public const float SyncDelta = 0.1f;

    /// <summary>Bots steer for an item that is as near as this.</summary>
    public const float ItemFollowDis = 200;

    /// <summary>Time factor of currency and items that fly into their places.</summary>
    public const float AnimationTimeRate = 0.7f;

    /// <summary>The update server answers with the host that counts.</summary>
    public static string MainServerHost { get; set; } = "127.0.0.1";

    /// <summary>None as long as nobody has named one: a stage or a test must not sign in to a game that somebody plays on this machine.</summary>
    public static int MainServerPort { get; set; }
    public static string UpdateServerHost { get; set; } = "127.0.0.1";
    /// <inheritdoc cref="MainServerPort"/>
    public static int UpdateServerPort { get; set; }

    /// <summary>Plays on the servers of this host from the next login on.</summary>
    public static void UseServers(string host, ServerPorts ports)
    {
        UpdateServerHost = MainServerHost = host;
        (UpdateServerPort, MainServerPort) = (ports.Update, ports.Main);
    }

    /// <summary>Whether things are sold for money.</summary>
    public static bool SupportInBilling { get; set; } = true;

    /// <summary>For taking pictures: battles and menu show next to nothing on top.</summary>
    public static bool HideBattleUI { get; set; }

    /// <summary>For trying a captain out: every battle is an empty sea with the player's ship alone.</summary>
    public static bool TestCaptain { get; set; }

    /// <summary>Main guns of each ship, by its id less one.</summary>
    public static IReadOnlyList<int> MainGunNum { get; } = [.. ShipHull.All.Select(ship => ship.Guns.Length)];
}
