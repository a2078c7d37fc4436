using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>The three pages of a clan's chat, for every screen that has them. Each keeps itself up to date, and what it shows counts as seen.</summary>
static class ClanChatPages
{
    /// <summary>What members say, and between it what happens.</summary>
    public static Node Talk(string name, Place place) => Page(name, place, "[[chat_none]]", ClanLog.Talk, () => ClanLog.ReadTalk().Select(chat => new ChatEntry(chat.Id, () =>
        chat.MsgType != ClanChatType.CctTalk ? GuildChatSysInfoItemUI.Make(chat)
            : ChatText.Read(chat.Msg, mayBeShort: true) is { } said ? ChatTextItemUI.Make(said, chat.SendAt, chat.SenderId) : new Node("Nothing", Row(0)), chat.SenderId)));

    public static Node Say(Place place, float button = 306) => new ChatInput { To = "[[clan_say]]", Say = words => MainClient.Ins!.ClanTalk(words) }.Build(place, button);

    /// <summary>Whoever needs pieces pins a note to the board.</summary>
    public static Node Requests(string name, Place place, int lanes = 3) => new(name, place)
    {
        new Image("Skin/CorkBoard"),
        Page("Notes", Inset(33, 33, 33, 36), "[[clan_requests_none]]", ClanLog.Requests, () => ClanLog.ReadRequests().Select(chat => new ChatEntry(chat.Id, () => GuildChatAskForItemUI.Make(chat.Id))), 15, lanes),
    };

    /// <summary>Rooms that can be joined, and how the last battles went.</summary>
    public static Node Rooms(string name, Place place) => Page(name, place, "[[clan_rooms_none]]", ClanLog.Rooms,
        () => ClanLog.ReadRooms().Select(room => new ChatEntry(room.Chat.Id, () => GuildBattleResultItemUI.Make(room.News, room.Chat.SendAt))), 12);

    /// <summary>Clans that want the player, for who has none, pin up their banners.</summary>
    public static Node Invitations(string name, Place place)
    {
        var page = new Node(name, place) { new Image("Skin/CorkBoard"), ChatList.Make("Banners", Inset(33, 33, 33, 36), "[[chat_invited_none]]", out var list, 15, lanes: 2) };
        page.Add(new Follows(() => list.Show(GameData.InviteList.Select(clan => new ChatEntry(clan.ClanTag.GetHashCode(), () => GuildInvitedItemUI.Make(clan))))));
        return page;
    }

    static Node Page(string name, Place place, string empty, int flag, Func<IEnumerable<ChatEntry>> read, float spacing = 9, int lanes = 1)
    {
        var page = ChatList.Make(name, place, empty, out var list, spacing, lanes);
        page.Add(new Follows(() =>
        {
            list.Show(read());
            GameData.SaveGuildMessageLooked(flag);
        }) { Interval = 1 });      // requests and rooms run out by themselves
        return page;
    }
}
