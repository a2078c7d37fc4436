using Msg;

namespace Korvane.Tests;

/// <summary>The sea behind the menu, on the real servers.</summary>
public sealed class SeaTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <summary>It comes until it has been driven away, and pays once a day.</summary>
    [Fact]
    public void The_monster_is_announced_and_its_reward_is_paid_once()
    {
        ComeHome();
        int gems = Me.Gem, reward = Config.octopus.Row.AwardGem;
        _sailor.Until(() => Me.Gem > gems, 900);
        _sailor.Run(300);
        Assert.Equal(gems + reward, Me.Gem);
    }

    /// <summary>Who was away for long finds it on the pier; who was not lets it fly.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void The_cargo_is_unloaded_once(bool isSimple)
    {
        ComeHome();
        _sailor.Servers.Accounts.All.Single().IdleSince = GameData.TimeAgo(9 * 3600).UtcDateTime;
        long gold = Me.Gold;
        OnHookRewardSceneMgr.Collect(isSimple);
        _sailor.Run(3);
        if (!isSimple)
        {
            var cargo = _sailor.Find<OnHookRewardSceneMgr>()!;
            Assert.Equal("09:00:00", cargo.Des.Content[..8]);
            Assert.Equal((gold, true), (MenuMgr.Ins!.TopMgr.Gold.Value, Me.Gold > gold));      // it still lies on the pier
            cargo.Receive();
            cargo.Go();
            _sailor.Run(8);
            Assert.Null(_sailor.Find<OnHookRewardSceneMgr>());
            Assert.Null(AdventureMapMgr.Ins);
        }
        Assert.True(Me.Gold > gold);
        (gold, int gems) = (Me.Gold, Me.Gem);
        _sailor.Run(8);
        Assert.False(MainSceneMgr.Ins!.OnHookTips.Active);
        OnHookRewardSceneMgr.Collect(isSimple);
        _sailor.Run(8);
        Assert.Equal((gold, gems), (Me.Gold, Me.Gem));
        Assert.Equal(gold, MenuMgr.Ins!.TopMgr.Gold.Value);
    }

    [Theory, MemberData(nameof(AdventureTests.Faults), MemberType = typeof(AdventureTests))]
    public void Nothing_from_the_sea_is_lost_with_the_line(Fault fault)
    {
        ComeHome();
        var account = _sailor.Servers.Accounts.All.Single();
        account.IdleSince = GameData.TimeAgo(9 * 3600).UtcDateTime;
        _sailor.Servers.Faults.Add("GetOnHookRewardsA", fault);
        _sailor.Servers.Faults.Add("GetKillSeaMonsterRewardsA", fault);
        for (int i = 0; i < 2; i++)
        {
            OnHookRewardSceneMgr.Collect(isSimple: true);
            _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin);
        }
        _sailor.Until(() => account.SeaMonsterDay != 0, 900);
        _sailor.Run(30);
        Assert.True(Me.Gold > 1000);
        Assert.Equal((account.Info.Gold, account.Info.Gem), (Me.Gold, Me.Gem));
        Assert.Equal((Me.Gold, Me.Gem), (MenuMgr.Ins!.TopMgr.Gold.Value, MenuMgr.Ins.TopMgr.Gem.Value));
    }

    void ComeHome()
    {
        _sailor.Servers.Admit(Device.Id, new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 500, BestScore = 500, Gold = 1000, Gem = 100, NowShip = 5, NowCaptain = 1, NewFightCnt = 4, FightTimes = 300 },
            [new Ship { CfgId = 5, Builded = true, Lv = 12, Grade = 2, NowCaptain = 1, CrewFormIndex = 1 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 5 }]);
        _sailor.Login();
        // He has told his name already.
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
    }
}
