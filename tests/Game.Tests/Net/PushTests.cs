using Msg;

namespace Korvane.Tests;

public sealed class PushTests : IDisposable
{
    readonly ScriptedServer _server = new();

    static MyPlayer Me => GameData.MyPlayerInfo!;

    public void Dispose() => _server.Dispose();

    [Fact]
    public void The_clan_changes_unasked()
    {
        _server.Push(Notice(NoticeType.NtFundChange, "900"));
        _server.Push(Notice(NoticeType.NtBeDonated, "1,2,Moss"));
        _server.Push(Notice(NoticeType.NtClanLvUp, "no number"));
        Assert.Equal((900L, 6, 0), (GameData.TempClan!.Fund, GameData.AllShips[1].CannonPices, Me.ClanLv));

        _server.Push(new NotifyClanMemberOnOff { PlayerId = 8, State = 3 });
        Assert.Equal(-1, GameData.GetClanMemberById(8)!.State);

        _server.Push(new ClanChat { Id = 9, Msg = "unread" });
        _server.Push(Notice(NoticeType.NtClanExpel, ""));
        _server.Push(new ClanChat { Id = 1, Msg = "too late" });
        Assert.Equal(("", null, 0, 0), (Me.ClanTag, GameData.MyClan, GameData.ClanChats.Count, GameData.NewGuidMessageNum));

        _server.Push(Notice(NoticeType.NtClanInvite, "#B,Salt, Rope and Co,4"));
        _server.Push(new ClanChat { Id = 2, Msg = "welcome" });
        Assert.Equal(("#B", "Salt, Rope and Co", 4, 1), (Me.ClanTag, Me.ClanName, Me.ClanIcon, GameData.ClanChats.Count));
    }

    /// <summary>Whoever becomes one learns who would like to join, and hears no more of it afterwards.</summary>
    [Fact]
    public void Applications_are_the_officers_business()
    {
        _server.Push(Notice(NoticeType.NtChangeJob, "3"));
        _server.Ask(ScriptedServer.Client.SearchClanMatchRoom());
        Assert.Contains(new ClanApplyListR { ClanTag = "#A" }, _server.Heard);
        GameData.ApplyJoinPlayers.Add(new Player4Clan { Id = 9 });
        _server.Push(Notice(NoticeType.NtChangeJob, "1"));
        Assert.Empty(GameData.ApplyJoinPlayers);
    }

    [Fact]
    public void A_request_that_already_got_something_is_not_new()
    {
        _server.Push(new ClanChat { Id = 1, MsgType = ClanChatType.CctRequest, Msg = "Moss,1,2,10,3,0" });
        Assert.Equal(0, GameData.NewGuidMessageNum);
        _server.Push(new ClanChat { Id = 2, MsgType = ClanChatType.CctRequest, Msg = "Moss,1,2,10,0,0" });
        Assert.Equal((1, true), (GameData.NewGuidMessageNum, GameData.NewGuidMessageTypes[1]));
    }

    /// <summary>The server has taken it back by then: nobody could give him anything. After a lost line it tells what has happened meanwhile.</summary>
    [Fact]
    public void Who_asks_for_something_else_or_goes_waits_no_longer_for_what_he_has_asked_for()
    {
        for (int id = 1; id <= 3; id++) _server.Push(new ClanChat { Id = id, SenderID = 8 + id % 2, MsgType = ClanChatType.CctRequest, Msg = "Moss,1,2,10,0,0" });
        Assert.Equal([2, 3], ClanLog.ReadRequests().Select(note => note.Id));
        _server.Ask(ScriptedServer.Client.ClanChatRecords(), new ClanChatRecordsA { Chats = { new ClanChat { Id = 4, SenderID = 8, MsgType = ClanChatType.CctLeave, Msg = "Moss" } } });
        Assert.Equal([3], ClanLog.ReadRequests().Select(note => note.Id));
    }

    [Fact]
    public void Two_who_join_at_once_are_both_in_the_list()
    {
        for (int id = 9; id <= 10; id++) _server.Push(new ClanChat { Id = id, SenderID = id, MsgType = ClanChatType.CctJoin });
        for (int id = 9; id <= 10; id++) _server.Push(new GetPlayer4ClanA { Player = new Player4Clan { Id = id } });
        Assert.Equal([8, 9, 10], GameData.TempClan!.Members.Select(member => member.Id));
    }

    [Fact]
    public void A_new_friend_introduces_himself()
    {
        var heard = new List<string>();
        ScriptedServer.Client.OnFriendChat += chat => heard.Add($"chat {chat.Id}");
        ScriptedServer.Client.OnNewFriend += friend => heard.Add($"friend {friend.Id}");
        GameData.ApplyMakeFriendsList.Add(new ApplyMakeFriendPlayer { Id = 9 });
        _server.Push(new Friend { Id = 9, Name = "Wren" });
        Assert.Equal(["chat -9", "friend 9"], heard);
        Assert.Empty(GameData.ApplyMakeFriendsList);
        Assert.Equal([9], GameData.NewFriendMessage);
    }

    /// <summary>Also who sails under no flag, and after the line was lost.</summary>
    [Fact]
    public void What_a_new_friend_has_said_can_be_read_and_stays()
    {
        var friend = new Friend { Id = 9, Name = "Wren, the Old" };
        _server.Push(friend);
        _server.Ask(ScriptedServer.Client.GetFriendsList(), new GetFriendsListA { Friends = { friend } });
        var said = ChatText.Read(Assert.Single(GameData.MyFriends[9].ChatList).Msg)!.Value;
        Assert.Equal(("Wren  the Old", LanguagesTool.GetString("new_friend_message")), (said.Name, said.Words));
    }

    /// <summary>Who was asked and agrees reads the same line as the other, as his own words.</summary>
    [Fact]
    public void Who_agrees_to_be_friends_says_so_himself()
    {
        ScriptedServer.Client.Befriend(new Friend { Id = 9, Name = "Wren" });
        var line = Assert.Single(GameData.MyFriends[9].ChatList);
        Assert.Equal((Me.Id, Me.Name, LanguagesTool.GetString("new_friend_message")), (line.SenderId, ChatText.Read(line.Msg)!.Value.Name, ChatText.Read(line.Msg)!.Value.Words));
        Assert.Empty(GameData.NewFriendMessage);
    }

    [Fact]
    public void Who_opened_a_room_closes_it_when_he_leaves()
    {
        _server.Push(new ClanMatchRoom { RoomId = 5, Players = { new Player4ClanMatch { Id = 1 } }, PlayersStatus = "1" });
        _server.Push(new ClanMatchRoomPlayerIn { RoomId = 5, Player = new Player4ClanMatch { Id = 2 } });
        _server.Push(new ClanMatchRoomPlayerOut { RoomId = 5, PlayerId = 2 });
        Assert.Single(GameData.ClanMatchRooms[5].Players);
        _server.Push(new ClanMatchRoomPlayerOut { RoomId = 5, PlayerId = 1 });
        Assert.Empty(GameData.ClanMatchRooms);
    }

    [Fact]
    public void Damaged_messages_cost_nothing_but_themselves()
    {
        var random = new Random(1);
        for (int i = 0; i < Trials.Count; i++)
        {
            var body = new byte[random.Next(2, 40)];
            random.NextBytes(body);
            (body[0], body[1]) = ((byte)(120 + random.Next(12)), 0);      // notices, chats and their neighbours
            _server.PushRaw(body);
        }
        _server.Run();
        Assert.True(ScriptedServer.Client.Connected);
    }

    static Notice Notice(NoticeType type, string text) => new() { MsgType = type, Msg = text };
}
