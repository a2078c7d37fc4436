namespace Korvane;

/// <summary>The player, ships, captains, skins and crew.</summary>
public static partial class GameData
{
    public static MyPlayer? MyPlayerInfo { get; set; }

    public static OrderedDictionary<int, MyShip> AllShips { get; private set; } = [];
    public static OrderedDictionary<int, MyCaptain> AllCaptains { get; private set; } = [];
    public static OrderedDictionary<int, Msg.ShipSkinM> AllShipSkins { get; private set; } = [];

    public static OrderedDictionary<int, Msg.Crew> CrewList { get; private set; } = [];
    public static List<Msg.CrewForm> CrewFormList { get; private set; } = [];

    /// <summary>Experience packages held, by kind less one.</summary>
    public static List<int> ExpPackageNums { get; set; } = [];

    /// <summary>The ship chosen for a campaign battle, 0 when one continues.</summary>
    public static int UseShipId { get; set; }

    static void ResetFleet()
    {
        MyPlayerInfo = null;
        AllShips = [];
        AllCaptains = [];
        AllShipSkins = [];
        CrewList = [];
        CrewFormList = [];
        ExpPackageNums = [];
    }
}
