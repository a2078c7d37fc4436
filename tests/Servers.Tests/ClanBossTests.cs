using Msg;

namespace Korvane.Tests;

/// <summary>The monster that a whole clan fights.</summary>
public class ClanBossTests : ClanFixture
{
    [Fact]
    public void The_boss_loses_what_is_reported_once()
    {
        Found();
        Assert.Equal(0, Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState);
        Assert.Equal(0, Client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = 1000 }).TotalDamage);      // without a fight
        Assert.True(Client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        for (int i = 0; i < 2; i++)
            Assert.Equal((59000, 1, 300), Told(Client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = 59000 })));
        Assert.Equal(50300, Me.Info.Gold);
        Assert.False(Client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        Harbour.Wall.Advance(TimeSpan.FromHours(1));
        Assert.True(Client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        Assert.Equal(60000, Client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = int.MaxValue }).TotalDamage);
        var end = Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR());
        Assert.Equal((1, 50, 1), (end.BossState, end.RewardGem, end.HasBekillTimes));
        for (int i = 0; i < 2; i++) Assert.Equal(4950, Client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR()).CurGem);
        Assert.Equal(ResetClanBossA.Types.Rlt.Success, Client.Ask<ResetClanBossA>(new ResetClanBossR { Method = 2 }).Rlt);
        Assert.Equal((0, 4750), (Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState, Me.Info.Gem));
        Harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal(1, Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).Lv);       // it has got away

        static (int, int, int) Told(GetChallengeBossRecordA record) => (record.TotalDamage, record.Rank, record.RewardGold);
    }

    /// <summary>An attack that began in time counts, though she was thought to have got away. Newcomers get nothing for her.</summary>
    [Fact]
    public void A_late_report_may_sink_the_boss()
    {
        Found();
        Assert.True(Client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        Harbour.Wall.Advance(TimeSpan.FromHours(19));
        Client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR());
        Assert.Equal(4, Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).BossState);
        Client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = int.MaxValue });

        Me.ClanFrom = Harbour.Wall.GetUtcNow().UtcDateTime.AddDays(2);
        Assert.Equal(0, Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()).RewardGem);
        Me.ClanFrom = default;
        Assert.Equal((1, 50), Client.Ask<GetClanBossInfoA>(new GetClanBossInfoR()) is var info ? (info.BossState, info.RewardGem) : default);
        Assert.Equal(4950, Client.Ask<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR()).CurGem);
    }

    /// <summary>Who signs in after the next one has come sees at once what he got for the last.</summary>
    [Fact]
    public void What_nobody_took_is_in_the_purse_when_the_next_boss_comes()
    {
        Found();
        Assert.True(Client.Ask<ChallengeBossA>(new ChallengeBossR()).Success);
        Client.Ask<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = int.MaxValue });
        Harbour.Wall.Advance(TimeSpan.FromDays(1));
        var told = Look();
        Assert.Equal((4950, 4950, Me.Info.ClanToken), (told.Gem, Me.Info.Gem, told.ClanToken));
    }
}
