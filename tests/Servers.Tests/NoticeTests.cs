using Msg;

namespace Korvane.Tests;

/// <summary>What a player finds on the board who was away, and how he stands.</summary>
public class NoticeTests
{
    readonly Harbour _harbour = new();
    readonly Client _client, _other;
    readonly Account _me, _mate;

    public NoticeTests()
    {
        (_client, _other) = (_harbour.SignIn(), _harbour.SignIn("other"));
        (_me, _mate) = (_harbour.Servers.Accounts.All.First(), _harbour.Servers.Accounts.All.Last());
        (_me.Info.Gem, _me.Info.Name) = (5000, "<Mira>, first");
    }

    IReadOnlyList<Notice> Read(Client client) => client.Ask<NoticeRecordsA>(new NoticeRecordsR()).Notices;

    [Fact]
    public void Who_was_away_reads_what_happened_to_him()
    {
        string tag = _client.Ask<CreateClanA>(new CreateClanR { Name = "Testers", Region = "DE", Condition = ClanCharter.Open, RequireScoreIdx = 1, Icon = 3 }).Player.ClanTag;
        Assert.Equal(ApplyJoinClanA.Types.Rlt.Success, _other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = tag }).Rlt);
        _harbour.Advance(1);
        Assert.Equal(ClanDonateRequestA.Types.Rlt.Success, _other.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = 1, Module = ModuleType.MtCannon }).Rlt);
        _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = _mate.Id, Job = ClanJob.Elders });
        Assert.Empty(Read(_other));       // he has heard it at once
        _other.Close();
        _harbour.Advance(1);

        _me.Ship(1)!.CannonPices = 5;
        long request = _client.Ask<ClanChatRecordsA>(new ClanChatRecordsR()).Chats.Last(chat => chat.MsgType == ClanChatType.CctRequest).Id;
        _client.Ask<DonateA>(new DonateR { ChatId = request });
        _harbour.Advance(1);
        _harbour.SignIn("other").Close();       // he has read of that one
        _harbour.Advance(1);
        _client.Ask<DonateA>(new DonateR { ChatId = request });
        _client.Ask<DonateA>(new DonateR { ChatId = request });
        _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = _mate.Id, Job = ClanJob.DeputyLeader });
        _client.Ask<AdjustJobA>(new AdjustJobR { PlayerID = _mate.Id, Job = ClanJob.Member });
        _client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = _mate.Id });

        var back = _harbour.SignIn("other");
        var news = Read(back);
        Assert.Equal(["[[home_clan]] [[fired_notice]]", "[[notice_job]] [[guild_job1]]", "[[notice_pieces]] ‹Mira>  first: 2"], news.Select(notice => $"{notice.Sender} {notice.Msg}"));
        Assert.Equal(news.Select(notice => notice.Id), Read(back).Select(notice => notice.Id));
        _harbour.Wall.Advance(TimeSpan.FromDays(8));
        Assert.Empty(Read(back));
    }

    [Fact]
    public void Who_was_admitted_while_he_was_away_reads_to_which_clan()
    {
        string tag = _client.Ask<CreateClanA>(new CreateClanR { Name = "Tide, Pool", Region = "DE", Condition = ClanCharter.OnApproval, RequireScoreIdx = 1, Icon = 3 }).Player.ClanTag;
        _other.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = tag });
        _other.Close();
        _harbour.Advance(1);
        _client.Ask<DealClanApplyA>(new DealClanApplyR { PlayerId = _mate.Id, IsApproved = true });
        Assert.Equal("Tide, Pool", Read(_harbour.SignIn("other")).Single().Msg);
    }

    [Fact]
    public void Power_is_ranked_by_quality_and_over_all_ships()
    {
        var all = _client.Ask<PrRankMembersA>(new PrRankMembersR { Quality = 5 });
        Assert.Equal(Enumerable.Range(1, 4).Sum(quality => _client.Ask<PrRankMembersA>(new PrRankMembersR { Quality = quality }).Players.Count(player => player.Id > int.MaxValue)), all.Players.Count(player => player.Id > int.MaxValue));
        Assert.True(all.SelfInfo.Pr > 0);
    }

    [Fact]
    public void A_league_is_ranked_by_score_and_tells_who_has_risen()
    {
        _me.Info.Score = 480;
        var members = _client.Ask<LeagueMembersA>(new LeagueMembersR()).Players;
        Assert.Equal(Enumerable.Range(1, members.Count), members.Select(member => member.Rank));
        Assert.Equal(members.OrderByDescending(member => member.Score).Select(member => member.Id), members.Select(member => member.Id));

        (_me.RankDay, _me.ScoreBefore, _me.Info.Score) = (new Calendar(_harbour.Wall).Day, 0, 100_000);
        var own = _client.Ask<TotalRankMembersA>(new TotalRankMembersR()).SelfInfo;
        Assert.Equal(1, own.Rank);
        Assert.True(own.LeagueRankChange > 50);
    }

    [Fact]
    public void Clans_rise_and_fall_from_day_to_day()
    {
        IReadOnlyList<ClanData4Rank> Rank() => _client.Ask<WeeklyRankClansA>(new WeeklyRankClansR()).Clans;
        var before = Rank();
        Assert.All(before, clan => Assert.Equal(0, clan.RankChange));
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        _harbour.Advance(1);
        var now = Rank();
        Assert.Equal(now.Select(clan => before.Single(was => was.Tag == clan.Tag).Rank - clan.Rank), now.Select(clan => clan.RankChange));
        Assert.Contains(now, clan => clan.RankChange != 0);
    }
}
