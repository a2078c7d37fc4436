using Msg;

namespace Korvane;

/// <summary>Friends, talk, and who somebody is. Lines that the player sends come back like everybody's.</summary>
public sealed partial class MainClient
{
    public async Routine GetFriendsList() => await DoRequest<GetFriendsListA>(new GetFriendsListR());

    /// <summary>Players who want to become friends.</summary>
    public async Routine GetApplyMakeFriendList()
    {
        var a = await DoRequest<GetApplyMakeFriendListA>(new GetApplyMakeFriendListR());
        GameData.ApplyMakeFriendsList.Clear();
        GameData.ApplyMakeFriendsList.AddRange(a.Players);
    }

    public async Routine<SearchFriendsA> SearchFriends(string name) => await DoRequest<SearchFriendsA>(new SearchFriendsR { Name = name });

    public async Routine<MakeFriendA.Types.Rlt> MakeFriends(long id) => (await DoRequest<MakeFriendA>(new MakeFriendR { Id = id })).Rlt;

    public async Routine<DealMakeFriendApplyA> DealMakeFriendsApply(long id, bool agree) =>
        await DoRequest<DealMakeFriendApplyA>(new DealMakeFriendApplyR { PlayerId = id, IsApproved = agree });

    public async Routine DelFriend(long id) => await DoRequest<DelFriendA>(new DelFriendR { FriendId = id });

    /// <param name="id">-1 for all friends.</param>
    public async Routine<bool> SendGold(long id)
    {
        var a = await DoRequest<SendGoldA>(new SendGoldR { Id = id });
        if (!a.Ok) return false;
        foreach (var friend in GameData.MyFriends.Values.Where(friend => id == All || friend.Id == id)) friend.IsSendedGold = true;
        return true;
    }

    public async Routine FriendChatTalk(string content, long targetId) =>
        await DoRequest<FriendChatTalkA>(new FriendChatTalkR { Msg = content, TargetId = targetId });

    public async Routine GetWorldChatList()
    {
        var a = await DoRequest<WorldChatListA>(new WorldChatListR());
        GameData.WorldChats.Clear();
        foreach (var chat in a.Chats) GameData.WorldChats[chat.Id] = MyWorldChat.ParseFrom(chat);
    }

    /// <param name="replayName">Who is answered, if anybody.</param>
    public async Routine WorldTalk(string msg, string replayName) =>
        await DoRequest<WorldChatTalkA>(new WorldChatTalkR { Msg = msg, ReplyName = replayName });

    /// <param name="type">The reason chosen, from 1.</param>
    public async Routine WorldChatReport(long playerId, int type, string content) =>
        await DoRequest<WorldChatReportA>(new WorldChatReportR { PlayerId = playerId, ReportType = type, ChatContent = content });

    /// <summary>Somebody behaved badly in a battle.</summary>
    public async Routine ReportPlayer(long id, long roomId) => await DoRequest<ReportPlayerA>(new ReportPlayerR { PlayerId = id, RoomId = roomId });

    /// <summary>What everybody may know of a player; null for an unknown one.</summary>
    public async Routine<PlayerPublish?> GetPlayerPublish(long id) =>
        (await DoRequest<GetPlayerPublishA>(new GetPlayerPublishR { PlayerId = id })).Player;
}
