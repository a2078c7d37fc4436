using Msg;

namespace Korvane.Tests;

/// <summary>Rooms in which members gather for a battle.</summary>
public class ClanRoomTests : ClanFixture
{
    [Fact]
    public void A_battle_room_leads_its_members_into_a_battle()
    {
        var (other, _) = FoundWithMate();
        Assert.True(Client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }, number: 1).IsSucessful);
        long room = other.Next<ClanMatchRoom>().RoomId;
        Assert.Equal(room, Client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }, number: 1).RoomID);      // the first answer may have got lost
        Assert.Equal(JoinClanMatchRoomA.Types.Rlt.Success, other.Ask<JoinClanMatchRoomA>(new JoinClanMatchRoomR { RoomId = room }).Rlt);
        Harbour.Advance(2);
        Assert.Equal(StartClanMatchA.Types.Rlt.Other, other.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        Assert.Equal(StartClanMatchA.Types.Rlt.Success, Client.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        foreach (var client in new[] { Client, other }) Assert.True(client.Next<NotifyStartClanMatch>().PvpPort > 0);
        var battle = Harbour.Servers.FindBattle(Me.Id)!;
        Assert.Equal(10, battle.Fighters.Count);
        Assert.Single(Harbour.Servers.Accounts.All.Select(account => battle.Find(account.Id)!.Team).Distinct());
        Assert.Empty(Client.Ask<SearchClanMatchRoomA>(new SearchClanMatchRoomR()).Rooms);
        Client.Next(message => message is NotifyClanMemberOnOff { State: 3 });

        // A client knows a line of the chat by its number: one that was withdrawn must not come back as another.
        var lines = new List<long>();
        while (Client.Hear<ClanChat>() is { } line) lines.Add(line.Id);
        Assert.Distinct(lines);
    }

    /// <summary>Though they are as good as he is.</summary>
    [Fact]
    public void Who_fights_for_his_clan_meets_nobody_of_it_on_the_other_side()
    {
        var clan = Client.Ask<TopClanListA>(new TopClanListR()).Clans.First(clan => clan.Condition == ClanCharter.Open);
        Me.Info.Score = (int)clan.Members.Average(member => member.Score);
        Assert.Equal(ApplyJoinClanA.Types.Rlt.Success, Client.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = clan.Tag }).Rlt);
        var battle = Sail(Client, Me);
        Assert.DoesNotContain(clan.Members, member => battle.Find(member.Id) != null);
    }

    /// <summary>And the clan's points are shown to all who fought for it, and its place is worth the same to them, whoever comes for it first, and from where.</summary>
    [Fact]
    public void In_a_mixed_cup_nobody_should_bring_the_same()
    {
        AwaitCup();
        var (other, _) = FoundWithMate();
        Client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 });
        long room = other.Next<ClanMatchRoom>().RoomId;
        other.Ask<JoinClanMatchRoomA>(new JoinClanMatchRoomR { RoomId = room });
        Assert.Equal(StartClanMatchA.Types.Rlt.Success, Client.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        var battle = Harbour.Servers.FindBattle(Me.Id)!;
        Assert.True(battle.Find(Me.Id)!.Info is { SameShip: true, SameCaptain: true });

        battle.Finish(battle.Find(Me.Id)!.Team);
        Assert.Equal(25, Client.Next<GameOver>().Records.Single(record => record.PlayerID == Me.Id).MatchScore);
        Me.Event!.Points = 100000;
        Harbour.Wall.Advance(TimeSpan.FromDays(2));
        Assert.Equal(LeaveClanA.Types.Rlt.Success, other.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        foreach (var client in new[] { Client, other })
        {
            var over = client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[1];
            Assert.Equal((1, 100025), (over.SelfRank, over.SelfPoint));
            Assert.Equal((1, 200), client.Ask<ActiveMatchRewardInfoA>(new ActiveMatchRewardInfoR { MatchId = over.MatchId }) is var reward ? (reward.SelfRank, reward.RankReward) : default);
            Assert.Equal(ReceiveActiveMatchRewardA.Types.Rlt.Success, client.Ask<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = over.MatchId }).Rlt);
            Assert.Single(client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList);
        }
    }

    [Fact]
    public void Who_is_sent_away_during_a_battle_has_still_fought_for_his_clan()
    {
        AwaitCup();
        var (other, he) = FoundWithMate();
        var battle = Sail(other, he);
        Assert.Equal(RemoveClanMemberA.Types.Rlt.Success, Client.Ask<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = he.Id }).Rlt);
        battle.Finish(battle.Find(he.Id)!.Team);
        Assert.All([Client, other], client => Assert.Equal(25, Cup(client).SelfPoint));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_clan_has_no_points_of_one_that_is_gone(bool isStillFoughtFor)
    {
        AwaitCup();
        var (other, he) = FoundWithMate();
        var battle = Sail(other, he);
        if (!isStillFoughtFor)
        {
            battle.Finish(battle.Find(he.Id)!.Team);
            Assert.Equal(25, Cup(Client).SelfPoint);
        }
        foreach (var client in new[] { other, Client }) Assert.Equal(LeaveClanA.Types.Rlt.Success, client.Ask<LeaveClanA>(new LeaveClanR()).Rlt);
        Found();
        if (isStillFoughtFor) battle.Finish(battle.Find(he.Id)!.Team);
        Assert.Equal(0, Cup(Client).SelfPoint);
    }

    /// <summary>The one in which nobody should bring the same.</summary>
    void AwaitCup()
    {
        while (Cup(Client) is not { Type: 6, CurEndTime: > 0 }) Harbour.Wall.Advance(TimeSpan.FromDays(1));
    }

    static ActiveMatchInfo Cup(Client client) => client.Ask<ActiveMatchListA>(new ActiveMatchListR()).MatchList[0];

    /// <summary>Somebody fights for his clan, without his mates.</summary>
    Room Sail(Client client, Account who)
    {
        long room = client.Ask<CreateClanMatchRoomA>(new CreateClanMatchRoomR { Type = 2 }).RoomID;
        Assert.Equal(StartClanMatchA.Types.Rlt.Success, client.Ask<StartClanMatchA>(new StartClanMatchR { RoomId = room }).Rlt);
        return Harbour.Servers.FindBattle(who.Id)!;
    }
}
