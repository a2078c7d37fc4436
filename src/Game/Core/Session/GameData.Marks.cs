using System.Globalization;

namespace Korvane;

/// <summary>
/// What the player has already seen. For lists that is every id that was there when he last looked, so that what is new stands out,
/// and what has gone is forgotten with the next look.
/// </summary>
public static partial class GameData
{
    const string Silenced = "chat_silenced";
    const int ClanTalk = 0, ClanRequest = 1, ClanBattleResult = 2;

    /// <summary>Type 1 is a ship, any other a captain.</summary>
    public static void SaveLooked(int type, int id) => Keep(LookedKey(type, id), 1);

    public static bool LoadLooked(int type, int id) => PlayerPrefs.GetInt(LookedKey(type, id)) == 1;

    public static void SaveMailLooked(bool isFriend)
    {
        if (isFriend)
        {
            foreach (var mail in FriendMails.Values) mail.IsLooked = true;
            KeepIds("looked_friend_mails", FriendMails.Keys);
        }
        else
        {
            foreach (var mail in Mails.Values) mail.IsLooked = true;
            KeepIds("looked_mails", Mails.Keys);
        }
    }

    public static bool LoadMailLooked(long id, bool isFriend) => LoadIds(isFriend ? "looked_friend_mails" : "looked_mails").Contains(id);

    /// <summary>Counts the clan's lines that are new, and notes their kinds.</summary>
    public static void LoadNewGuildMessageNum()
    {
        var read = LoadIds("guild_chats");
        NewGuidMessageNum = 0;
        foreach (var chat in ClanChats.Values.Where(chat => !read.Contains(chat.Id))) CountNewGuildMessage(chat.MsgType);
    }

    public static void CountNewGuildMessage(Msg.ClanChatType type)
    {
        NewGuidMessageNum++;
        NewGuidMessageTypes[KindOf(type)] = true;
    }

    public static int GetNewGuildMessageNum() => Math.Min(NewGuidMessageNum, 99);

    public static void SaveGuildMessageLooked()
    {
        KeepIds("guild_chats", ClanChats.Keys);
        ForgetNewGuildMessages();
    }

    /// <summary>He looks at the lines of one kind. That is kept at once: after a lost line all are counted anew.</summary>
    public static void SaveGuildMessageLooked(int kind)
    {
        if (!NewGuidMessageTypes[kind]) return;
        NewGuidMessageTypes[kind] = false;
        var known = LoadIds("guild_chats");
        long[] read = [.. ClanChats.Values.Where(chat => KindOf(chat.MsgType) == kind || known.Contains(chat.Id)).Select(chat => chat.Id)];
        NewGuidMessageNum = ClanChats.Count - read.Length;
        KeepIds("guild_chats", read);
    }

    /// <summary>Who is in no clan has nothing to read there.</summary>
    public static void ForgetNewGuildMessages()
    {
        NewGuidMessageNum = 0;
        Array.Clear(NewGuidMessageTypes);
    }

    public static void LoadWorldMessageState()
    {
        var read = LoadIds("world_chats");
        HasNewWorldMessage = WorldChats.Values.Any(chat => !read.Contains(chat.Id) && chat.IsHeard());
    }

    public static void SaveWorldMessageLooked()
    {
        KeepIds("world_chats", WorldChats.Keys);
        HasNewWorldMessage = false;
    }

    public static void LoadFriendMessageState()
    {
        NewFriendMessage.Clear();
        foreach (var friend in MyFriends.Values)
        {
            var read = LoadIds($"friend_chats{friend.Id}");
            if (friend.ChatList.Exists(chat => chat.SenderId != MyPlayerInfo?.Id && !read.Contains(chat.Id))) NewFriendMessage.Add(friend.Id);
        }
    }

    public static void SaveFriendMessageLooked(long id)
    {
        if (!MyFriends.TryGetValue(id, out var friend)) return;
        KeepIds($"friend_chats{id}", friend.ChatList.Select(chat => chat.Id));
        NewFriendMessage.Remove(id);
    }

    /// <summary>The day of the year of the offers that the player has seen, -1 for none.</summary>
    public static int ReadShopRefreshDay() => PlayerPrefs.GetInt("shop_refresh_day", -1);

    public static void SaveShopRefreshDay() => Keep("shop_refresh_day", ShopRefreshTime.DayOfYear);

    public static void SaveChatIgnore() => Keep("chat_ignore", $"{ChatIgnoreType};{string.Join(',', ChatIgnoreCountries)}");

    /// <summary>From now on, on this device.</summary>
    public static void Silence(long player)
    {
        if (SilencedPlayers.Add(player)) KeepIds(Silenced, SilencedPlayers);
    }

    public static void LoadChatIgnore()
    {
        ChatIgnoreType = 1;
        ChatIgnoreCountries.Clear();
        SilencedPlayers = LoadIds(Silenced);
        if (PlayerPrefs.GetString("chat_ignore").Split(';') is not [var type, var countries]) return;
        if (int.TryParse(type, CultureInfo.InvariantCulture, out int ignored)) ChatIgnoreType = ignored;
        ChatIgnoreCountries.AddRange(countries.Split(',', StringSplitOptions.RemoveEmptyEntries));
    }

    public static void SaveNotice() => Keep("notice", string.Join(',', SavedNotices));

    public static void LoadNotice()
    {
        SavedNotices.Clear();
        SavedNotices.AddRange(PlayerPrefs.GetString("notice").Split(',', StringSplitOptions.RemoveEmptyEntries));
    }

    static int KindOf(Msg.ClanChatType type) => type switch
    {
        Msg.ClanChatType.CctRequest => ClanRequest,
        Msg.ClanChatType.CctBattleResult => ClanBattleResult,
        _ => ClanTalk,
    };

    static string LookedKey(int type, int id) => (type == 1 ? "ship" : "captain") + id;

    static void KeepIds(string key, IEnumerable<long> ids) => Keep(key, string.Join(',', ids));

    /// <summary>What is no number cannot be an id, and marks nothing.</summary>
    static HashSet<long> LoadIds(string key) =>
        [.. PlayerPrefs.GetString(key).Split(',').Select(part => long.TryParse(part, CultureInfo.InvariantCulture, out long id) ? id : -1)];
}
