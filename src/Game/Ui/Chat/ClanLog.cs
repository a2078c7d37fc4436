using Msg;

namespace Korvane;

/// <summary>The clan's chat by what it is about. Each part has its flag among <see cref="GameData.NewGuidMessageTypes"/>.</summary>
public static class ClanLog
{
    public const int Talk = 0, Requests = 1, Rooms = 2;

    static TimeSpan RequestLife => TimeSpan.FromSeconds(Config.donate.Row.QuestDur);

    /// <summary>What members say, and who comes, goes and rises.</summary>
    public static IEnumerable<MyClanChat> ReadTalk() => Sorted(chat =>
        chat.MsgType is not (ClanChatType.CctRequest or ClanChatType.CctBattleResult) && !(chat.MsgType == ClanChatType.CctTalk && GameData.SilencedPlayers.Contains(chat.SenderId)));

    /// <summary>Who still needs pieces.</summary>
    public static IEnumerable<MyClanChat> ReadRequests() => Sorted(chat => chat.MsgType == ClanChatType.CctRequest && EndOf(chat) > GameData.Now
        && DonationRequest.Read(chat.Msg) is { } wanted && wanted.Received < wanted.Wanted && !GameData.ClanChats.Values.Any(news => TakesBack(news, chat)));

    /// <summary>Who asks for something else, or goes, no longer waits for what he asked for before.</summary>
    static bool TakesBack(MyClanChat news, MyClanChat request) => news.Id > request.Id && news.SenderId == request.SenderId
        && news.MsgType is ClanChatType.CctRequest or ClanChatType.CctLeave or ClanChatType.CctExpel;

    /// <summary>When nobody reads a request any more.</summary>
    public static DateTimeOffset EndOf(MyClanChat request) => request.SendAt + RequestLife;

    /// <summary>The last word about each battle room, unless it was withdrawn or nobody can join any more.</summary>
    public static IEnumerable<(MyClanChat Chat, RoomNews News)> ReadRooms() => Sorted(chat => chat.MsgType == ClanChatType.CctBattleResult)
        .Select(chat => (Chat: chat, News: RoomNews.Read(chat.Msg))).GroupBy(line => line.News?.Room).Select(room => room.Last())
        .Where(line => line.News is { } news && news.State != RoomState.Withdrawn && (news.State != RoomState.Open || MyClanMatchRoom.IsOpen(news.Room)))
        .Select(line => (line.Chat, line.News!.Value));

    static IEnumerable<MyClanChat> Sorted(Func<MyClanChat, bool> which) => GameData.ClanChats.Values.Where(which).OrderBy(chat => chat.SendAt).ThenBy(chat => chat.Id);
}
