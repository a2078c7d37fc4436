using Msg;

namespace Korvane.Tests;

/// <summary>Who belongs to a clan, who leads it, and what he may do.</summary>
public class ClanTests : ClanFixture
{
    ClanData Clan() => Client.Ask<ClanInfoA>(new ClanInfoR { ClanTag = Look().ClanTag }).ClanData;

    [Fact]
    public void A_founder_pays_once_and_leads()
    {
        Found();
        Assert.Equal(4900, Me.Info.Gem);
        Assert.Equal(CreateClanA.Types.Rlt.ErrInClanAlready, Client.Ask<CreateClanA>(new CreateClanR { Name = "Two" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.Success, Client.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 2, RequireScoreIdx = 1, Icon = 9, Description = "Hi, all" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.Other, Client.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 7, RequireScoreIdx = 1, Icon = 9 }).Rlt);
        // He asks twice, as who hasn't heard the answer does.
        for (int i = 0; i < 2; i++) Assert.Equal(RenameGuildA.Types.Rlt.Success, Client.Ask<RenameGuildA>(new RenameGuildR { Name = "Others, too" }, number: 1).Rlt);
        var clan = Clan();
        Assert.Equal(("Others, too", "FR", 2, 9, 1, 4800), (clan.Name, clan.Region, clan.Condition, clan.Icon, clan.Members.Count, Me.Info.Gem));
        Assert.Equal(LeaveClanA.Types.Rlt.Success, Client.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        Assert.Equal("", Look().ClanTag);
        Assert.False(Client.Ask<ClanInfoA>(new ClanInfoR { ClanTag = clan.Tag }).Success);
    }

    /// <summary>Who looks at an old cup must not be led to others.</summary>
    [Fact]
    public void A_clan_that_has_won_a_cup_keeps_her_tag_for_ever()
    {
        Found(ClanCharter.Closed);
        Harbour.Servers.Main.Clans.Of(Me.Id)!.Info.Donations = 1_000_000;
        Harbour.Wall.Advance(TimeSpan.FromDays(Calendar.SeasonDays));
        Harbour.Advance(1);
        var cup = Client.Ask<GetClanRankHistoryA>(new GetClanRankHistoryR()).RankInfos.Single().Clans[0];
        Assert.Equal(("Testers", Look().ClanTag), (cup.ClanName, cup.ClanTag));
        Client.Ask<LeaveClanA>(new LeaveClanR());
        Found();
        Assert.NotEqual(cup.ClanTag, Look().ClanTag);
    }

    /// <summary>A season ends at the player's midnight, when elsewhere it is still the day before.</summary>
    [Fact]
    public void An_old_cup_has_the_days_of_its_season()
    {
        Harbour.Wall.Zone = TimeZoneInfo.FindSystemTimeZoneById("Asia/Tokyo");
        var calendar = Harbour.Servers.Main.Calendar;
        string days = calendar.Period(0, Calendar.SeasonDays);
        Harbour.Wall.Advance(TimeSpan.FromSeconds(calendar.SeasonEnds));
        Harbour.Advance(1);
        Assert.Equal(days, Client.Ask<GetClanRankHistoryA>(new GetClanRankHistoryR()).RankInfos.Single().TimeStr);
    }

    [Fact]
    public void Rivals_come_when_they_are_invited_and_obey_their_leader()
    {
        Found();
        var guests = Client.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers;
        Assert.NotEmpty(Client.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers.ExceptBy(guests.Select(guest => guest.Id), other => other.Id));
        foreach (var guest in guests.Take(2)) Assert.Equal(ClanInviteA.Types.Rlt.Success, Client.Ask<ClanInviteA>(new ClanInviteR { PlayerID = guest.Id }).Rlt);
        Harbour.Advance(60);
        Assert.True(Clan().Members.Count >= 3);
        long mate = guests[0].Id;
        Assert.Equal(LeaveClanA.Types.Rlt.ErrYouAreManager, Client.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        Assert.Equal(AdjustJobA.Types.Rlt.ErrLimited, Client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = mate, Job = ClanJob.Leader }).Rlt);
        for (int press = 0; press < 2; press++)
            Assert.Equal(AdjustJobA.Types.Rlt.Success, Client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = mate, Job = ClanJob.DeputyLeader }).Rlt);
        Assert.Single(Client.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats, chat => chat.MsgType == ClanChatType.CctChangeJob);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.ErrHeIsManager, Client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = mate }).Rlt);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.Success, Client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = guests[1].Id }).Rlt);
        Assert.Equal(HandOverClanA.Types.Rlt.Success, Client.Ask<HandOverClanA>(new HandOverClanR { PlayerID = mate }).Rlt);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.ErrLimited, Client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = mate }).Rlt);
        var chats = Client.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats.Select(chat => chat.MsgType).ToArray();
        Assert.All([ClanChatType.CctJoin, ClanChatType.CctChangeJob, ClanChatType.CctExpel], kind => Assert.Contains(kind, chats));
    }

    [Theory]
    [InlineData(ClanCharter.Open, ApplyJoinClanA.Types.Rlt.Success)]
    [InlineData(ClanCharter.OnApproval, ApplyJoinClanA.Types.Rlt.Pending)]
    [InlineData(ClanCharter.Closed, ApplyJoinClanA.Types.Rlt.ErrRejectAnyone)]
    public void A_clan_decides_who_comes_in(int condition, ApplyJoinClanA.Types.Rlt expected)
    {
        Found(condition);
        var other = Harbour.SignIn("other");
        Assert.Equal(expected, other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag }).Rlt);
        if (expected != ApplyJoinClanA.Types.Rlt.Pending) return;
        var applicant = Client.Next<NotifyApplyJoinClan>().ApplyPlayer;
        Assert.Equal(DealClanApplyA.Types.Rlt.Success, Client.Ask<DealClanApplyA>(new DealClanApplyR { PlayerId = applicant.Id, IsApproved = true }).Rlt);
        Assert.Equal($"{Look().ClanTag},Testers,3", ((Notice)other.Next(message => message is Notice, 5)).Msg);
        Assert.Equal("Testers", other.Ask<PlayerInfoA>(new PlayerInfoR()).Player.ClanName);
    }

    [Fact]
    public void A_clan_invites_who_has_none()
    {
        Me.Info.Lv = 10;
        var host = Client.Next<InviteInfo>(within: 30);
        Assert.Equal(DealClanInviteA.Types.Rlt.AcceptSuccess, Client.Ask<DealClanInviteA>(new DealClanInviteR { ClanTag = host.ClanTag, Accept = true }).Rlt);
        Assert.Equal(host.ClanTag, Look().ClanTag);
    }

    /// <summary>Whatever a client sends: only who may decides. A deputy runs the clan's days, the clan itself is its leader's.</summary>
    [Theory]
    [InlineData(ClanJob.Member, false)]
    [InlineData(ClanJob.Elders, false)]
    [InlineData(ClanJob.DeputyLeader, true)]
    public void Rights_are_the_servers_business(ClanJob job, bool isOfficer)
    {
        var (other, account) = FoundWithMate();
        long id = account.Id, guest = Client.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers[0].Id;
        if (job != ClanJob.Member) Client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = id, Job = job });
        Client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = 40 });
        Client.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 20 });

        Assert.NotEqual(RemoveClanMemberA.Types.Rlt.Success, other.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = Me.Id }).Rlt);
        foreach (long whom in new[] { Me.Id, guest })
            Assert.Equal(AdjustJobA.Types.Rlt.ErrLimited, other.Ask<AdjustJobA>(new AdjustJobR { PlayerID = whom, Job = ClanJob.Member }).Rlt);
        Assert.Equal(HandOverClanA.Types.Rlt.Other, other.Ask<HandOverClanA>(new HandOverClanR { PlayerID = id }).Rlt);
        Assert.Equal(RenameGuildA.Types.Rlt.Other, other.Ask<RenameGuildA>(new RenameGuildR { Name = "Mine" }).Rlt);
        Assert.Equal(EditClanA.Types.Rlt.ErrLimited, other.Ask<EditClanA>(new EditClanR { Region = "FR", Condition = 1, RequireScoreIdx = 1, Icon = 9 }).Rlt);
        Assert.Equal(isOfficer, other.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 1 }).Rlt == ExchangeClanPrestigeA.Types.Rlt.Success);
        Assert.Equal(isOfficer, other.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt == SendClanWelfareA.Types.Rlt.Success);

        // Into an open clan everybody may invite.
        Assert.Equal(ClanInviteA.Types.Rlt.Success, other.Ask<ClanInviteA>(new ClanInviteR { PlayerID = guest }).Rlt);
        Client.Ask<EditClanA>(new EditClanR { Region = "DE", Condition = ClanCharter.OnApproval, RequireScoreIdx = 1, Icon = 3 });
        Assert.Equal(isOfficer, other.Ask<ClanInviteListA>(new ClanInviteListR()).ApplyPlayers.Count > 0);
        var clan = Clan();
        Assert.Equal(("Testers", Me.Id), (clan.Name, clan.Members.Single(member => member.ClanJob == ClanJob.Leader).Id));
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
