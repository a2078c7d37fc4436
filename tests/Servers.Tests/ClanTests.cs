using Msg;

namespace Korvane.Tests;

/// <summary>A clan from its founding to its battles, with rivals who play along.</summary>
public class ClanTests
{
    readonly Harbour _harbour = new();
    readonly Client _client;
    readonly Account _me;

    public ClanTests()
    {
        _client = _harbour.SignIn();
        _me = _harbour.Servers.Accounts.All.Single();
        (_me.Info.Gem, _me.Info.Gold) = (5000, 50000);
    }

    Player Look() => _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;
    ClanData Clan() => _client.Ask<ClanInfoA>(new ClanInfoR { ClanTag = Look().ClanTag }).ClanData;

    void Found(int condition = ClanCharter.Open)
    {
        var answer = _client.Ask<CreateClanA>(new CreateClanR { Name = "Testers", Region = "DE", Condition = condition, RequireScoreIdx = 1, Icon = 3 });
        Assert.Equal((CreateClanA.Types.Rlt.Success, ClanJob.Leader, "Testers"), (answer.Rlt, answer.Player.ClanJob, answer.Player.ClanName));
    }

    [Fact]
    public void A_founder_pays_once_and_leads()
    {
        Found();
        Assert.Equal(4900, _me.Info.Gem);
        Assert.Equal(CreateClanA.Types.Rlt.ErrInClanAlready, _client.Ask<CreateClanA>(new CreateClanR { Name = "Two" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.Success, _client.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 2, RequireScoreIdx = 1, Icon = 9, Description = "Hi, all" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.Other, _client.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 7, RequireScoreIdx = 1, Icon = 9 }).Rlt);
        Assert.Equal(RenameGuildA.Types.Rlt.Success, _client.Ask<RenameGuildA>(new RenameGuildR { Name = "Others, too" }).Rlt);
        var clan = Clan();
        Assert.Equal(("Others, too", "FR", 2, 9, 1, 4800), (clan.Name, clan.Region, clan.Condition, clan.Icon, clan.Members.Count, _me.Info.Gem));
        Assert.Equal(LeaveClanA.Types.Rlt.Success, _client.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        Assert.Equal("", Look().ClanTag);
        Assert.False(_client.Ask<ClanInfoA>(new ClanInfoR { ClanTag = clan.Tag }).Success);
    }

    /// <summary>Who looks at an old cup must not be led to others.</summary>
    [Fact]
    public void A_clan_that_has_won_a_cup_keeps_her_tag_for_ever()
    {
        Found(ClanCharter.Closed);
        _harbour.Servers.Main.Clans.Of(_me.Id)!.Info.Donations = 1_000_000;
        _harbour.Wall.Advance(TimeSpan.FromDays(Calendar.SeasonDays));
        _harbour.Advance(1);
        var cup = _client.Ask<GetClanRankHistoryA>(new GetClanRankHistoryR()).RankInfos.Single().Clans[0];
        Assert.Equal(("Testers", Look().ClanTag), (cup.ClanName, cup.ClanTag));
        _client.Ask<LeaveClanA>(new LeaveClanR());
        Found();
        Assert.NotEqual(cup.ClanTag, Look().ClanTag);
    }

    [Fact]
    public void Rivals_come_when_they_are_invited_and_obey_their_leader()
    {
        Found();
        var guests = _client.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers;
        foreach (var guest in guests.Take(2)) Assert.Equal(ClanInviteA.Types.Rlt.Success, _client.Ask<ClanInviteA>(new ClanInviteR { PlayerID = guest.Id }).Rlt);
        _harbour.Advance(60);
        Assert.True(Clan().Members.Count >= 3);
        long mate = guests[0].Id;
        Assert.Equal(LeaveClanA.Types.Rlt.ErrYouAreManager, _client.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        Assert.Equal(AdjustJobA.Types.Rlt.ErrLimited, _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = mate, Job = ClanJob.Leader }).Rlt);
        Assert.Equal(AdjustJobA.Types.Rlt.Success, _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = mate, Job = ClanJob.DeputyLeader }).Rlt);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.ErrHeIsManager, _client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = mate }).Rlt);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.Success, _client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = guests[1].Id }).Rlt);
        Assert.Equal(HandOverClanA.Types.Rlt.Success, _client.Ask<HandOverClanA>(new HandOverClanR { PlayerID = mate }).Rlt);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.ErrLimited, _client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = mate }).Rlt);
        var chats = _client.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats.Select(chat => chat.MsgType).ToArray();
        Assert.All([ClanChatType.CctJoin, ClanChatType.CctChangeJob, ClanChatType.CctExpel], kind => Assert.Contains(kind, chats));
    }

    [Theory]
    [InlineData(ClanCharter.Open, ApplyJoinClanA.Types.Rlt.Success)]
    [InlineData(ClanCharter.OnApproval, ApplyJoinClanA.Types.Rlt.Pending)]
    [InlineData(ClanCharter.Closed, ApplyJoinClanA.Types.Rlt.ErrRejectAnyone)]
    public void A_clan_decides_who_comes_in(int condition, ApplyJoinClanA.Types.Rlt expected)
    {
        Found(condition);
        var other = _harbour.SignIn("other");
        Assert.Equal(expected, other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag }).Rlt);
        if (expected != ApplyJoinClanA.Types.Rlt.Pending) return;
        var applicant = _client.Next<NotifyApplyJoinClan>().ApplyPlayer;
        Assert.Equal(DealClanApplyA.Types.Rlt.Success, _client.Ask<DealClanApplyA>(new DealClanApplyR { PlayerId = applicant.Id, IsApproved = true }).Rlt);
        Assert.Equal($"{Look().ClanTag},Testers,3", ((Notice)other.Next(message => message is Notice, 5)).Msg);
        Assert.Equal("Testers", other.Ask<PlayerInfoA>(new PlayerInfoR()).Player.ClanName);
    }

    [Fact]
    public void A_clan_invites_who_has_none()
    {
        _me.Info.Lv = 10;
        var host = _client.Next<InviteInfo>(within: 30);
        Assert.Equal(DealClanInviteA.Types.Rlt.AcceptSuccess, _client.Ask<DealClanInviteA>(new DealClanInviteR { ClanTag = host.ClanTag, Accept = true }).Rlt);
        Assert.Equal(host.ClanTag, Look().ClanTag);
    }

    [Fact]
    public void Daily_life_pays_and_refuses_by_the_tables()
    {
        Found();
        var sign = _client.Ask<ClanDailySignA>(new ClanDailySignR());
        Assert.Equal((ClanDailySignA.Types.Rlt.Success, 10, 5L), (sign.Rlt, sign.CurContributeScore, sign.CurPrestige));
        Assert.Equal(ClanDailySignA.Types.Rlt.HasSignedErr, _client.Ask<ClanDailySignA>(new ClanDailySignR()).Rlt);
        for (int i = 0; i < 3; i++) Assert.Equal(ContributionA.Types.Rlt.Success, _client.Ask<ContributionA>(new ContributionR { Type = 3 }).Rlt);
        Assert.Equal(ContributionA.Types.Rlt.ErrNotHasTimes, _client.Ask<ContributionA>(new ContributionR { Type = 3 }).Rlt);
        Assert.Equal((130, 4840), (_me.Info.ClanToken, _me.Info.Gem));

        Assert.Equal(ClanLvUpA.Types.Rlt.FundNotEnoughErr, _client.Ask<ClanLvUpA>(new ClanLvUpR()).Rlt);
        Assert.Equal(SendClanWelfareA.Types.Rlt.PrestigeNotEnoughErr, _client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(ExchangeClanTokenA.Types.Rlt.Success, _client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = 20 }).Rlt);
        Assert.Equal(ExchangeClanTokenA.Types.Rlt.ErrNotEnoughToken, _client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = int.MaxValue }).Rlt);
        Assert.Equal(205, _client.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 20 }).CurPrestige);
        Assert.Equal(SendClanWelfareA.Types.Rlt.Success, _client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(SendClanWelfareA.Types.Rlt.NotHasTimesErr, _client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(50500, _client.Ask<ReceiveClanWelfareA>(new ReceiveClanWelfareR()).CurGold);
        Assert.Equal(ReceiveClanWelfareA.Types.Rlt.HasReceivedErr, _client.Ask<ReceiveClanWelfareA>(new ReceiveClanWelfareR()).Rlt);

        Assert.Equal(BuyClanShopItemA.Types.Rlt.Success, _client.Ask<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = 3 }).Rlt);
        Assert.Equal(BuyClanShopItemA.Types.Rlt.ErrMaxToday, _client.Ask<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = 3 }).Rlt);
        Assert.Equal((80, 4650), (_me.Info.ClanToken, _me.Info.Gem));
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        _harbour.Advance(0.2);
        Assert.Equal(ClanDailySignA.Types.Rlt.Success, _client.Ask<ClanDailySignA>(new ClanDailySignR()).Rlt);
    }

    [Fact]
    public void Members_give_pieces_to_who_asks()
    {
        var other = _harbour.SignIn("other");
        Found();
        other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag });
        var friend = _harbour.Servers.Accounts.All.Single(account => account != _me);
        int ship = _me.Info.NowShip, before = friend.Ship(ship)!.CannonPices = 5;
        int had = _me.Ship(ship)!.CannonPices;
        _client.Forget();
        Assert.Equal(ClanDonateRequestA.Types.Rlt.Success, _client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = ship, Module = ModuleType.MtCannon }).Rlt);
        Assert.Equal(ClanDonateRequestA.Types.Rlt.ErrTimeLimited, _client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = ship, Module = ModuleType.MtCannon }).Rlt);
        var plea = (ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest });
        Assert.Equal(DonateA.Types.Rlt.Success, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
        Assert.Equal((before - 1, had + 1), (friend.Ship(ship)!.CannonPices, _me.Ship(ship)!.CannonPices));
        Assert.EndsWith(",1,1", ((ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest })).Msg);
        Assert.Equal(DonateA.Types.Rlt.ErrNotExist, other.Ask<DonateA>(new DonateR { ChatId = 999 }).Rlt);
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal(DonateA.Types.Rlt.ErrNotExist, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
    }

    /// <summary>No quest of today's table asks for it, but the next one may.</summary>
    [Fact]
    public void An_adventure_may_ask_for_pieces_given_and_got()
    {
        var other = _harbour.SignIn("other");
        Found();
        other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag });
        var friend = _harbour.Servers.Accounts.All.Single(account => account != _me);
        friend.Ship(1)!.CannonPices = 5;
        (_me.Info.CurAdventure, friend.Info.CurAdventure) = (new Adventure { Id = 1 }, new Adventure { Id = 2 });
        var (got, given) = (Config.adventure.Of(1), Config.adventure.Of(2));
        var before = (got.QuestType, given.QuestType);
        (got.QuestType, given.QuestType) = (26, 27);
        try
        {
            _client.Forget();
            _client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = 1, Module = ModuleType.MtCannon });
            var plea = (ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest });
            Assert.Equal(DonateA.Types.Rlt.Success, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
            Assert.Equal((1, 1), (_me.Info.CurAdventure.Progress, friend.Info.CurAdventure.Progress));
        }
        finally
        {
            (got.QuestType, given.QuestType) = before;
        }
    }

    [Fact]
    public void The_boss_loses_what_is_reported_once()
    {
        Found();
        Assert.Equal(0, _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState);
        Assert.Equal(0, _client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = 1000 }).TotalDamage);      // without a fight
        Assert.True(_client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        for (int i = 0; i < 2; i++)
            Assert.Equal((59000, 1, 300), Told(_client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = 59000 })));
        Assert.Equal(50300, _me.Info.Gold);
        Assert.False(_client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        _harbour.Wall.Advance(TimeSpan.FromHours(1));
        Assert.True(_client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        Assert.Equal(60000, _client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = int.MaxValue }).TotalDamage);
        var end = _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR());
        Assert.Equal((1, 50, 1), (end.BossState, end.RewardGem, end.HasBekillTimes));
        for (int i = 0; i < 2; i++) Assert.Equal(4950, _client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR()).CurGem);
        Assert.Equal(ResetClanBossA.Types.Rlt.Success, _client.Ask<ResetClanBossA>(new ResetClanBossR { Method = 2 }).Rlt);
        Assert.Equal((0, 4750), (_client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState, _me.Info.Gem));
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal(1, _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).Lv);       // it has got away

        static (int, int, int) Told(GetChallengeBossRecordA record) => (record.TotalDamage, record.Rank, record.RewardGold);
    }

    /// <summary>An attack that began in time counts, though she was thought to have got away. Newcomers get nothing for her.</summary>
    [Fact]
    public void A_late_report_may_sink_the_boss()
    {
        Found();
        Assert.True(_client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        _harbour.Wall.Advance(TimeSpan.FromHours(19));
        _client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR());
        Assert.Equal(4, _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState);
        _client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = int.MaxValue });

        _me.ClanFrom = _harbour.Wall.GetUtcNow().UtcDateTime.AddDays(2);
        Assert.Equal(0, _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).RewardGem);
        _me.ClanFrom = default;
        Assert.Equal((1, 50), _client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()) is var info ? (info.BossState, info.RewardGem) : default);
        Assert.Equal(4950, _client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR()).CurGem);
    }

    [Fact]
    public void A_battle_room_leads_its_members_into_a_battle()
    {
        var other = _harbour.SignIn("other");
        Found();
        other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag });
        Assert.True(_client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }).IsSucessful);
        long room = other.Next<ClanMatchRoom>().RoomId;
        Assert.Equal(room, _client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }).RoomID);      // the first answer may have got lost
        Assert.Equal(JoinClanMatchRoomA.Types.Rlt.Success, other.Ask<JoinClanMatchRoomA>(new JoinClanMatchRoomR { RoomId = room }).Rlt);
        _harbour.Advance(2);
        Assert.Equal(StartClanMatchA.Types.Rlt.Other, other.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        Assert.Equal(StartClanMatchA.Types.Rlt.Success, _client.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        foreach (var client in new[] { _client, other }) Assert.True(client.Next<NotifyStartClanMatch>().PvpPort > 0);
        var battle = _harbour.Servers.FindBattle(_me.Id)!;
        Assert.Equal(10, battle.Fighters.Count);
        Assert.Single(_harbour.Servers.Accounts.All.Select(account => battle.Find(account.Id)!.Team).Distinct());
        Assert.Empty(_client.Ask<SearchClanMatchRoomA>(new SearchClanMatchRoomR()).Rooms);
        _client.Next(message => message is NotifyClanMemberOnOff { State: 3 });

        // A client knows a line of the chat by its number: one that was withdrawn must not come back as another.
        var lines = new List<long>();
        while (_client.Hear<ClanChat>() is { } line) lines.Add(line.Id);
        Assert.Distinct(lines);
    }

    /// <summary>And the clan's points are shown to all its members, and its place is worth the same to them, whoever comes for it first.</summary>
    [Fact]
    public void In_a_mixed_cup_nobody_should_bring_the_same()
    {
        while (_client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[0] is not { Type: 6, CurEndTime: > 0 }) _harbour.Wall.Advance(TimeSpan.FromDays(1));
        var other = _harbour.SignIn("other");
        Found();
        other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag });
        _client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 });
        long room = other.Next<ClanMatchRoom>().RoomId;
        other.Ask<JoinClanMatchRoomA>(new JoinClanMatchRoomR { RoomId = room });
        Assert.Equal(StartClanMatchA.Types.Rlt.Success, _client.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        var battle = _harbour.Servers.FindBattle(_me.Id)!;
        Assert.True(battle.Find(_me.Id)!.Info is { SameShip: true, SameCaptain: true });

        battle.Finish(battle.Find(_me.Id)!.Team);
        Assert.Equal(25, _client.Next<GameOver>().Records.Single(record => record.PlayerID == _me.Id).MatchScore);
        _me.Event!.Points = 100000;
        _harbour.Wall.Advance(TimeSpan.FromDays(2));
        foreach (var client in new[] { _client, other })
        {
            var over = client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[1];
            Assert.Equal((1, 100025), (over.SelfRank, over.SelfPoint));
            Assert.Equal((1, 200), client.Ask<ActiveMatchRewardInfoA>(new ActiveMatchRewardInfoR { MatchId = over.MatchId }) is var reward ? (reward.SelfRank, reward.RankReward) : default);
            Assert.Equal(ReceiveActiveMatchRewardA.Types.Rlt.Success, client.Ask<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = over.MatchId }).Rlt);
            Assert.Single(client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList);
        }
    }

    /// <summary>Whatever a client sends: only who may decides. A deputy runs the clan's days, the clan itself is its leader's.</summary>
    [Theory]
    [InlineData(ClanJob.Member, false)]
    [InlineData(ClanJob.Elders, false)]
    [InlineData(ClanJob.DeputyLeader, true)]
    public void Rights_are_the_servers_business(ClanJob job, bool isOfficer)
    {
        var other = _harbour.SignIn("other");
        Found();
        other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag });
        long id = _harbour.Servers.Accounts.All.Single(account => account != _me).Id, guest = _client.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers[0].Id;
        if (job != ClanJob.Member) _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = id, Job = job });
        _client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = 40 });
        _client.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 20 });

        Assert.NotEqual(RemoveClanMemberA.Types.Rlt.Success, other.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = _me.Id }).Rlt);
        foreach (long whom in new[] { _me.Id, guest })
            Assert.Equal(AdjustJobA.Types.Rlt.ErrLimited, other.Ask<AdjustJobA>(new AdjustJobR { PlayerID = whom, Job = ClanJob.Member }).Rlt);
        Assert.Equal(HandOverClanA.Types.Rlt.Other, other.Ask<HandOverClanA>(new HandOverClanR { PlayerID = id }).Rlt);
        Assert.Equal(RenameGuildA.Types.Rlt.Other, other.Ask<RenameGuildA>(new RenameGuildR { Name = "Mine" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.ErrLimited, other.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 1, RequireScoreIdx = 1, Icon = 9 }).Rlt);
        Assert.Equal(isOfficer, other.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 1 }).Rlt == ExchangeClanPrestigeA.Types.Rlt.Success);
        Assert.Equal(isOfficer, other.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt == SendClanWelfareA.Types.Rlt.Success);

        // Into an open clan everybody may invite.
        Assert.Equal(ClanInviteA.Types.Rlt.Success, other.Ask<ClanInviteA>(new ClanInviteR { PlayerID = guest }).Rlt);
        _client.Ask<EditClanA>(new EditClanR { Region = "DE", Condition = ClanCharter.OnApproval, RequireScoreIdx = 1, Icon = 3 });
        Assert.Equal(isOfficer, other.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers.Count > 0);
        var clan = Clan();
        Assert.Equal(("Testers", _me.Id), (clan.Name, clan.Members.Single(member => member.ClanJob == ClanJob.Leader).Id));
    }

    [Fact]
    public void A_clan_outlives_its_servers()
    {
        string data = Directory.CreateTempSubdirectory("korvane").FullName;
        try
        {
            string tag;
            long line;
            using (var harbour = new Harbour(settings => settings.Data = data))
            {
                var client = harbour.SignIn();
                tag = client.Ask<QuickJoinClanA>(new QuickJoinClanR()).ClanData.Tag;
                Assert.NotEqual("", tag);
                line = Talk(client);
                Assert.True(client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }).IsSucessful);
            }
            using var again = new Harbour(settings => settings.Data = data);        // where it is as late as before: the clock was set back
            var member = again.SignIn();
            Assert.Equal(tag, member.Ask<PlayerInfoA>(new PlayerInfoR()).Player.ClanTag);
            Assert.True(Talk(member) > line);
            Assert.DoesNotContain(member.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats, chat => chat.MsgType == ClanChatType.CctBattleResult);      // its room is gone
        }
        finally
        {
            Directory.Delete(data, recursive: true);
        }

        static long Talk(Client client)
        {
            client.Ask<ClanTalkA>(new ClanTalkR { Msg = "Ahoy" });
            return client.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats.Max(chat => chat.Id);
        }
    }
}
