using Msg;

namespace Korvane.Tests;

/// <summary>Friends and the teams that they form, and the matches of the weekend.</summary>
public class FriendTests
{
    readonly Harbour _harbour = new();
    readonly Client _client, _other;
    readonly Account _me, _friend;

    public FriendTests()
    {
        (_client, _other) = (_harbour.SignIn(), _harbour.SignIn("other"));
        (_me, _friend) = (_harbour.Servers.Accounts.All.First(), _harbour.Servers.Accounts.All.Last());
    }

    void Befriend()
    {
        var found = _client.Ask<SearchFriendsA>(new SearchFriendsR { Name = Common.ID2String(_friend.Id) }).Friends;
        Assert.Contains(_friend.Id, found.Select(who => who.Id));
        Assert.Equal(MakeFriendA.Types.Rlt.Success, _client.Ask<MakeFriendA>(new MakeFriendR { Id = _friend.Id }).Rlt);
        Assert.Equal(MakeFriendA.Types.Rlt.ErrRepeated, _client.Ask<MakeFriendA>(new MakeFriendR { Id = _friend.Id }).Rlt);
        Assert.Equal(_me.Id, _other.Next<ApplyMakeFriendPlayer>().Id);
        Assert.Equal(_me.Id, _other.Ask<DealMakeFriendApplyA>(new DealMakeFriendApplyR { PlayerId = _me.Id, IsApproved = true }).FriendInfo.Id);
        Assert.Equal(_friend.Id, _client.Next<Friend>().Id);
    }

    [Fact]
    public void Gold_is_swapped_once_a_day()
    {
        Befriend();
        int gold = (int)_me.Info.Gold, his = (int)_friend.Info.Gold;
        Assert.True(_client.Ask<SendGoldA>(new SendGoldR { Id = -1 }).Ok);
        Assert.False(_client.Ask<SendGoldA>(new SendGoldR { Id = _friend.Id }).Ok);
        long mail = _other.Next<FriendMail>().Id;
        Assert.True(_other.Ask<ReceveiFriendMailRewardA>(new ReceveiFriendMailRewardR { MailId = mail }).Ok);
        Assert.False(_other.Ask<ReceveiFriendMailRewardA>(new ReceveiFriendMailRewardR { MailId = mail }).Ok);
        Assert.True(_client.Ask<ReceveiFriendMailRewardA>(new ReceveiFriendMailRewardR { MailId = -1 }).Ok);
        Assert.Equal((gold + 50, his + 50), (_me.Info.Gold, _friend.Info.Gold));
        Assert.Empty(_client.Ask<FriendMailRecordsA>(new FriendMailRecordsR()).Mails);
    }

    [Fact]
    public void Friends_read_what_they_write_until_they_part()
    {
        Befriend();
        _client.Ask<FriendChatTalkA>(new FriendChatTalkR { TargetId = _friend.Id, Msg = "Ahoy, you" });
        var line = _other.Next<FriendChat>();
        Assert.Equal((_me.Id, _me.Id), (line.SenderID, line.FriendId));
        Assert.EndsWith(",Ahoy, you", line.Msg);
        Assert.Single(_client.Ask<GetFriendsListA>(new GetFriendsListR()).Friends.Single().Chats);
        _client.Ask<DelFriendA>(new DelFriendR { FriendId = _friend.Id });
        Assert.Empty(_other.Next<GetFriendsListA>().Friends);      // she hasn't asked
    }

    [Fact]
    public void Rivals_have_something_to_say_too()
    {
        Assert.All(_client.Ask<WorldChatListA>(new WorldChatListR()).Chats, chat => Assert.True(chat.SenderID > int.MaxValue && chat.SendAt > 0));
        _client.Ask<WorldChatTalkA>(new WorldChatTalkR { Msg = "Anybody awake?" });
        Assert.Equal(_me.Info.Name, ((WorldChat)_client.Next(message => message is WorldChat chat && chat.SenderID != _me.Id, within: 300)).ReplyName);

        var rival = _client.Ask<SearchFriendsA>(new SearchFriendsR()).Friends.First(friend => friend.Id > int.MaxValue && friend.State == 0);
        _client.Ask<MakeFriendA>(new MakeFriendR { Id = rival.Id });
        _client.Next<Friend>(within: 30);
        _client.Ask<FriendChatTalkA>(new FriendChatTalkR { TargetId = rival.Id, Msg = "Ahoy, you" });
        Assert.Equal(_me.Id, _client.Next<FriendChat>().SenderID);
        var answer = _client.Next<FriendChat>(within: 30);
        Assert.Equal((rival.Id, rival.Id), (answer.SenderID, answer.FriendId));
        Assert.Contains(",[[clockwork_answer", answer.Msg);       // in every language
        _harbour.Advance(60);
        Assert.Null(_client.Hear<FriendChat>());
    }

    [Fact]
    public void Friends_see_that_somebody_s_machine_stands_still_but_not_that_it_is_busy()
    {
        Befriend();
        _other.IsFrozen = true;
        _harbour.Advance(40);
        Assert.True(_other.Connected);
        _harbour.Advance(40);
        Assert.Equal(_friend.Id, ((NotifyFriendStateChange)_client.Next(message => message is NotifyFriendStateChange { State: > 0 })).FriendId);
    }

    [Fact]
    public void Friends_see_who_waits_for_a_team_and_may_ask_to_join_it()
    {
        Befriend();
        _harbour.Advance(2);
        long room = _other.Ask<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR()).RoomId;
        Assert.Equal((_friend.Id, -1), _client.Next<NotifyFriendStateChange>() is var waits ? (waits.FriendId, waits.State) : default);
        Assert.Equal(ApplyJoinTeamBattleRoomA.Types.Rlt.Success, _client.Ask<ApplyJoinTeamBattleRoomA>(new ApplyJoinTeamBattleRoomR { PlayerId = _friend.Id }).Rlt);
        Assert.Equal(_me.Id, _other.Next<NotifyApplyJoinTeamBattleRoom>().PlayerId);

        _other.Ask<StartTeamBattleA>(new StartTeamBattleR { RoomId = room });
        Assert.Equal(JoinTeamBattleRoomA.Types.Rlt.ErrHasDestroy, _client.Ask<JoinTeamBattleRoomA>(new JoinTeamBattleRoomR { RoomId = room }).Rlt);
        _client.Next(message => message is NotifyFriendStateChange { State: -2 });
    }

    [Fact]
    public void Who_comes_back_hears_again_what_was_said_since_he_came_in()
    {
        long room = _client.Ask<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR()).RoomId;
        Say("Shall we ask her?");
        Assert.Equal(JoinTeamBattleRoomA.Types.Rlt.Success, _other.Ask<JoinTeamBattleRoomA>(new JoinTeamBattleRoomR { RoomId = room }).Rlt);
        Say("Welcome");
        _other.Close();
        Say("Where is she?");
        var back = _harbour.SignIn("other", again: true);
        Assert.EndsWith(",Welcome", back.Next<TeamBattleChat>().Msg);
        Assert.EndsWith(",Where is she?", back.Next<TeamBattleChat>().Msg);

        void Say(string words) => _client.Ask<TeamBattleChatTalkA>(new TeamBattleChatTalkR { RoomId = room, Msg = words });
    }

    [Fact]
    public void Once_a_day_a_rival_wants_to_be_a_friend()
    {
        _me.Info.FightTimes = 10;
        long rival = _client.Next<ApplyMakeFriendPlayer>(within: 30).Id;
        Assert.Equal(rival, _client.Ask<DealMakeFriendApplyA>(new DealMakeFriendApplyR { PlayerId = rival, IsApproved = true }).FriendInfo.Id);
        Assert.Equal(rival, _client.Ask<GetFriendsListA>(new GetFriendsListR()).Friends.Single().Id);
        _harbour.Advance(30);
        Assert.Null(_client.Hear<ApplyMakeFriendPlayer>());
    }

    [Fact]
    public void Whom_one_has_met_in_battle_can_be_a_friend_and_is_the_same_everywhere()
    {
        var battle = new Seat(_harbour, _client.Ask<JoinMatchA>(new JoinMatchR { Mode = 1 }).PvpPort, _me.Id);
        var met = battle.Begin.Players.Where(player => player.Id != _me.Id).ToArray();
        Assert.Equal(9, met.DistinctBy(player => player.Id).Count());
        Assert.All(met, player => Assert.InRange(_client.Ask<GetPlayerPublishA>(new GetPlayerPublishR { PlayerId = player.Id }).Player.Score, 0, 300));     // beginners, as he is
        Assert.Equal(MakeFriendA.Types.Rlt.Success, _client.Ask<MakeFriendA>(new MakeFriendR { Id = met[0].Id }).Rlt);
        var friend = _client.Next<Friend>(within: 30);
        Assert.Equal((met[0].Id, met[0].Name, met[0].Region), (friend.Id, friend.Name, friend.Region));
    }

    [Fact]
    public void Who_asks_for_others_sees_others()
    {
        var suggested = _client.Ask<SearchFriendsA>(new SearchFriendsR()).Friends.Select(friend => friend.Id);
        Assert.NotEmpty(_client.Ask<SearchFriendsA>(new SearchFriendsR()).Friends.Select(friend => friend.Id).Except(suggested));
    }

    [Fact]
    public void Rivals_accept_friends_and_invitations()
    {
        var suggested = _client.Ask<SearchFriendsA>(new SearchFriendsR()).Friends.First(friend => friend.Id > int.MaxValue && friend.State == 0);
        _client.Ask<MakeFriendA>(new MakeFriendR { Id = suggested.Id });
        Assert.Equal(suggested.Id, _client.Next<Friend>(within: 30).Id);

        _me.Info.Score = suggested.Score;
        long room = _client.Ask<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR()).RoomId;
        Assert.Equal(InviteJoinTeamBattleRoomA.Types.Rlt.Success, _client.Ask<InviteJoinTeamBattleRoomA>(new InviteJoinTeamBattleRoomR { PlayerId = suggested.Id }).Rlt);
        _client.Next<NotifyJoinTeamBattleRoom>();
        Assert.Equal(StartTeamBattleA.Types.Rlt.ErrHasUnReady, _client.Ask<StartTeamBattleA>(new StartTeamBattleR { RoomId = room }).Rlt);
        Assert.True(_client.Next<NotifyPlayerTeamBattleState>().IsReady);
        Assert.Equal(StartTeamBattleA.Types.Rlt.Success, _client.Ask<StartTeamBattleA>(new StartTeamBattleR { RoomId = room }).Rlt);
        _client.Next<JoinMatchA>();
        var battle = _harbour.Servers.FindBattle(_me.Id)!;
        Assert.Equal(battle.Find(_me.Id)!.Team, battle.Find(suggested.Id)!.Team);
    }

    [Fact]
    public void A_team_takes_nobody_who_is_far_better_than_its_host()
    {
        (_me.Info.Score, _friend.Info.Score) = (500, 500 + Config.team_battle_config.Row.DiffMaxScore + 1);
        var join = new JoinTeamBattleRoomR { RoomId = _client.Ask<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR()).RoomId };
        Assert.Equal(InviteJoinTeamBattleRoomA.Types.Rlt.ErrScore, _client.Ask<InviteJoinTeamBattleRoomA>(new InviteJoinTeamBattleRoomR { PlayerId = _friend.Id }).Rlt);
        Assert.Equal(JoinTeamBattleRoomA.Types.Rlt.ErrScore, _other.Ask<JoinTeamBattleRoomA>(join).Rlt);
        _friend.Info.Score--;
        Assert.Equal(JoinTeamBattleRoomA.Types.Rlt.Success, _other.Ask<JoinTeamBattleRoomA>(join).Rlt);
    }

    [Fact]
    public void A_team_follows_its_host()
    {
        long room = _client.Ask<CreateTeamBattleRoomA>(new CreateTeamBattleRoomR()).RoomId;
        _client.Ask<InviteJoinTeamBattleRoomA>(new InviteJoinTeamBattleRoomR { PlayerId = _friend.Id });
        Assert.Equal(room, _other.Next<NotifyInviteJoinTeamBattleRoom>().RoomId);
        Assert.Equal("1,0", _other.Ask<JoinTeamBattleRoomA>(new JoinTeamBattleRoomR { RoomId = room }).States);
        _other.Ask<ChangeTeamBattleStateA>(new ChangeTeamBattleStateR { RoomId = room, IsReady = true });

        var ship = _me.Ships.First(ship => !ship.Builded);
        (ship.Builded, ship.NowCaptain) = (true, _me.Info.NowCaptain);
        _client.Ask<ChangeShipA>(new ChangeShipR { ShipId = ship.CfgId });
        Assert.Equal(ship.CfgId, _client.Next<NotifyTeamBattleRoomPlayerChange>().Player.NowShip);
        Assert.Equal(ship.CfgId, _other.Next<NotifyTeamBattleRoomPlayerChange>().Player.NowShip);

        _client.Ask<StartTeamBattleA>(new StartTeamBattleR { RoomId = room });
        _other.Next<NotifyStartWaitingTeamBattle>();
        _other.Ask<CheckTeamBattleStateA>(new CheckTeamBattleStateR { RoomId = room });      // as after a cut line, on which the start may have got lost
        _other.Next<NotifyStartWaitingTeamBattle>();
        Assert.Equal(CancelBattleA.Types.Rlt.Success, _client.Ask<CancelBattleA>(new CancelBattleR { RoomId = room }).Rlt);
        _other.Next<NotifyHostCancelTeamBattle>();
        Assert.True(_client.Ask<LeaveTeamBattleRoomA>(new LeaveTeamBattleRoomR { RoomId = room }).IsSuccessful);
        Assert.Equal(_me.Id, _other.Next<NotifyLeaveTeamBattleRoom>().PlayerId);
        Assert.Equal(CheckTeamBattleStateA.Types.Rlt.ErrHasDestroy, _other.Ask<CheckTeamBattleStateA>(new CheckTeamBattleStateR { RoomId = room }).Rlt);
        Assert.True(_other.Ask<LeaveTeamBattleRoomA>(new LeaveTeamBattleRoomR { RoomId = room }).IsSuccessful);
    }

    ActiveMatchInfo Match() => _client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[0];

    void AwaitMatch(int kind)
    {
        while (Match() is not { CurEndTime: > 0 } match || match.Type != kind) _harbour.Wall.Advance(TimeSpan.FromDays(1));
    }

    /// <summary>The second place is worth 15 points, and each sunk ship one.</summary>
    [Fact]
    public void In_the_hunt_all_sail_the_same_ship_and_each_for_himself()
    {
        AwaitMatch(5);
        int ship = Match().Param;
        _client.Ask<StartActiveMatchA>(new StartActiveMatchR { MatchType = 5, ShipIds = $"{ship}", CaptainIds = $"{_me.Info.NowCaptain}" });
        var battle = _harbour.Servers.FindBattle(_me.Id)!;
        Assert.Equal((Modes.FreeForAll, 10), (battle.Mode, battle.Fighters.Select(fighter => fighter.Team).Distinct().Count()));
        Assert.Equal((ship, _me.Ship(ship)!.Lv), Assert.Single(battle.Fighters.Select(fighter => (fighter.Info.ShipCfgId, fighter.Info.ShipLv)).Distinct()));

        battle.Find(_me.Id)!.Record.Kills = 3;
        var first = battle.Fighters.First(fighter => fighter.Id != _me.Id);
        first.Record.Kills = 4;
        battle.Finish(first.Team);
        Assert.Equal(18, _client.Next<GameOver>().Records.Single(record => record.PlayerID == _me.Id).MatchScore);
        Assert.Equal(18, Match().SelfPoint);
    }

    [Fact]
    public void An_event_match_opens_at_the_weekend_and_pays_once()
    {
        AwaitMatch(2);
        var ask = new StartActiveMatchR { MatchType = 2, ShipIds = $"{_me.Info.NowShip}", CaptainIds = $"{_me.Info.NowCaptain}" };
        Assert.Equal(StartActiveMatchA.Types.Rlt.Success, _client.Ask<StartActiveMatchA>(ask).Rlt);
        Assert.True(_harbour.Servers.FindBattle(_me.Id)!.Find(_me.Id)!.Info.ShipLv > 10);

        (_me.Event!.Points, _me.Event.Fights, _me.Event.Wins) = (100000, 3, 3);
        long match = Match().MatchId;
        var ranks = _client.Ask<ActiveMatchRankA>(new ActiveMatchRankR { MatchId = match });
        Assert.Equal(1, ranks.SelfInfo.Rank);
        Assert.Contains(ranks.Players, player => player.ClanName != "");
        Assert.Equal(ReceiveActiveMatchRewardA.Types.Rlt.ErrOverTime, _client.Ask<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = match }).Rlt);
        _harbour.Wall.Advance(TimeSpan.FromDays(2));
        var over = _client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[1];
        Assert.Equal((match, 3), (over.MatchId, over.TaskList.Count));      // as many as can be seen
        Assert.Equal(300, _client.Ask<ActiveMatchRewardInfoA>(new ActiveMatchRewardInfoR { MatchId = match }).RankReward);
        var (gems, gold) = (_me.Info.Gem, _me.Info.Gold);
        var reward = _client.Ask<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = match });
        Assert.Equal((gems + 300, gold + over.TaskList.Where(task => task.Progress >= task.Condition).Sum(task => task.RewardGold)), (reward.CurGem, reward.CurGold));
        Assert.Equal(ReceiveActiveMatchRewardA.Types.Rlt.ErrOverTime, _client.Ask<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = match }).Rlt);
    }
}
