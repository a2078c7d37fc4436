using System.ComponentModel;
using System.Net;

namespace Korvane;

/// <summary>
/// What is set for one run of the program, and read by client and local servers alike. Each property is a setting:
/// <c>BattleSeconds</c> is <c>--set battle.seconds=90</c>. Its description appears in <c>--help</c>.
/// </summary>
public sealed partial class Settings
{
    /// <summary>The settings of this process. Servers in tests take their own.</summary>
    public static Settings Run { get; set; } = new();

    /// <summary>Where the player's own things are kept, unless he names another folder.</summary>
    public static string UsualData =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Korvane");

    /// <summary>Folder of preferences, packs and progress. Empty, nothing outlives the process.</summary>
    public string Data { get; set; } = "";

    /// <summary>Host of the update server. Empty, local servers are started.</summary>
    public string Server { get; set; } = "";

    [Description("port of the update server, the others follow; 0 takes free ones")]
    public int Port { get; set; } = 12347;

    [Description("address on which the local servers listen; one that this machine has in a network, or 0.0.0.0 for all, lets others play there with --server")]
    public IPAddress Listen { get; set; } = IPAddress.Loopback;

    [Description("public key of who publishes update packs, as base64; without it every pack is refused")]
    public string UpdateKey { get; set; } = "";

    [Description("the stand-in store of this machine sells everything, for nothing; else nothing is sold for money")]
    public bool Purchases { get; set; }

    [Description("public key of the store whose receipts count, as base64; without it none does")]
    public string StoreKey { get; set; } = "";

    [Description("web addresses of the two other games that the home screen tells of, with a comma between them; without them it tells of none")]
    public string PromotedGames { get; set; } = "";

    [Description("web address of the terms of service; without it the game shows its own")]
    public string TermsUrl { get; set; } = "";

    [Description("web address of the privacy policy; without it the game shows its own")]
    public string PrivacyUrl { get; set; } = "";

    [Description("seed of everything random; 0 differs each time")]
    public int Seed { get; set; }

    [Description("speed of the clock that client and local servers share")]
    public float Speed { get; set; } = 1;

    [Description("the first lesson of new players in one of its forms, 1 or 2; 0 spares them all lessons and the training")]
    public int Lesson { get; set; } = 2;

    [Description("length of a battle; 0 is as the tables say")]
    public int BattleSeconds { get; set; }

    [Description("mode of the next battles; 0 lets the server choose")]
    public int BattleMode { get; set; }

    [Description("map of the next battles; 0 lets the server choose")]
    public int BattleMap { get; set; }

    [Description("bots in a battle; -1 fills all free places")]
    public int BattleBots { get; set; } = -1;

    [Description("answers of the local servers that fail on purpose, as in PlayerInfoA:cut,check_alive:delay")]
    public string Faults { get; set; } = "";

    [Description("for taking pictures: battles show next to nothing on top, and the button of the battle pass hides and shows the home screen")]
    public bool Bare { get; set; }

    [Description("shows the makers' window: messages, memory, system")]
    public bool Debug { get; set; }

    /// <summary>The same for servers beside those that keep the players' progress: two can't write one folder.</summary>
    public Settings WithoutData()
    {
        var copy = (Settings)MemberwiseClone();
        copy.Data = "";
        return copy;
    }
}
