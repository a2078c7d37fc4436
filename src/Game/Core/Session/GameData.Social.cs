namespace Korvane;

/// <summary>Mail, chat, friends and notices.</summary>
public static partial class GameData
{
    public static OrderedDictionary<long, MyMail> Mails { get; private set; } = [];
    public static OrderedDictionary<long, MyFriendMail> FriendMails { get; private set; } = [];

    public static OrderedDictionary<long, MyWorldChat> WorldChats { get; private set; } = [];
    public static bool HasNewWorldMessage { get; set; }

    /// <summary>When the player last wrote to the world, in seconds since the program started.</summary>
    public static float LastWorldChatTime { get; set; }

    public static int ChatIgnoreType { get; set; }
    public static List<string> ChatIgnoreCountries { get; private set; } = [];

    /// <summary>Whom the player has reported: he hears no more of them where many talk.</summary>
    public static HashSet<long> SilencedPlayers { get; private set; } = [];

    public static OrderedDictionary<long, MyFriend> MyFriends { get; private set; } = [];
    public static List<Msg.ApplyMakeFriendPlayer> ApplyMakeFriendsList { get; private set; } = [];

    /// <summary>Friends whose lines are not read yet.</summary>
    public static List<long> NewFriendMessage { get; private set; } = [];

    /// <summary>Clans that invite the player.</summary>
    public static List<Msg.InviteInfo> InviteList { get; private set; } = [];

    public static long InviteTeamBattleRoomId { get; set; }
    public static string InviteTeamBattleName { get; set; } = "";

    public static List<MyNotice> NoticeList { get; private set; } = [];

    /// <summary>The notices that the player has seen.</summary>
    public static List<string> SavedNotices { get; } = [];

    static void ResetSocial()
    {
        Mails = [];
        FriendMails = [];
        WorldChats = [];
        ChatIgnoreCountries = [];
        SilencedPlayers = [];
        MyFriends = [];
        ApplyMakeFriendsList = [];
        NewFriendMessage = [];
        InviteList = [];
        NoticeList = [];
    }
}
