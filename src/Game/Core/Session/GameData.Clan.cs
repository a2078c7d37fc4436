namespace Korvane;

public static partial class GameData
{
    public static Msg.ShortClanData? MyClan { get; set; }

    static Msg.ClanData? _ownClan;

    /// <summary>The clan looked at last, the own one or another.</summary>
    public static Msg.ClanData? TempClan
    {
        get;
        set
        {
            field = value;
            if (value != null && value.Tag == MyPlayerInfo?.ClanTag) _ownClan = value;
        }
    }

    /// <summary>All about the own clan, as soon as it has been looked at.</summary>
    public static Msg.ClanData? OwnClan => _ownClan is { } clan && clan.Tag == MyPlayerInfo?.ClanTag ? clan : null;

    /// <summary>What the last search found.</summary>
    public static List<Msg.ShortClanData> Clans { get; private set; } = [];

    public static List<Msg.Player4Clan> ApplyJoinPlayers { get; private set; } = [];
    public static List<Msg.Player4Clan> InvitePlayers { get; private set; } = [];
    public static OrderedDictionary<long, MyClanChat> ClanChats { get; private set; } = [];
    public static OrderedDictionary<long, MyClanMatchRoom> ClanMatchRooms { get; private set; } = [];
    public static List<Msg.ClanPack> ClanPackList { get; private set; } = [];

    /// <summary>The clan event that is on, if one is: it is fought from battle rooms.</summary>
    public static MyActiveMatchInfo? ClanEvent =>
        GetNeerActiveMatch() is { Type: (int)ActiveMatchKind.Clans or (int)ActiveMatchKind.ClansMixed } match && match.CurEndTime > Now ? match : null;

    /// <summary>The battle room in which the player waits, 0 for none.</summary>
    public static long ClanMatchRoomId { get; set; }

    /// <summary>Clan chat lines not read yet.</summary>
    public static int NewGuidMessageNum { get; private set; }

    /// <summary>What is among them: talk, a request for pieces, a battle's result.</summary>
    public static bool[] NewGuidMessageTypes { get; } = new bool[3];

    /// <summary>What clan members may do once a day, they may do again.</summary>
    public static void BeginClanDay()
    {
        if (MyPlayerInfo is not { } me || me.ClanRefreshTime >= Now) return;
        me.HasClanSign = false;
        OwnClan?.WageTimes = 0;
        foreach (var member in OwnClan?.Members ?? []) member.HasSign = false;
        me.ContributionTimes = Config.clan.Row.ContributionTimes;
        me.ClanRefreshTime += TimeSpan.FromDays(Math.Floor((Now - me.ClanRefreshTime).TotalDays) + 1);
        HasChanged();
    }

    static void ResetClan()
    {
        MyClan = null;
        TempClan = _ownClan = null;
        Clans = [];
        ApplyJoinPlayers = [];
        InvitePlayers = [];
        ClanChats = [];
        ClanMatchRooms = [];
        ClanMatchRoomId = 0;
        ClanPackList = [];
        ForgetNewGuildMessages();
    }
}
