using Msg;

namespace Korvane.Tests;

/// <summary>The sea behind the menu, on the real servers.</summary>
public sealed class SeaTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    /// <summary>It comes until it has been driven away, and pays once a day.</summary>
    [Fact]
    public void The_monster_is_announced_and_its_reward_is_paid_once()
    {
        _sailor.Servers.Admit(Device.Id, new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 500, BestScore = 500, Gold = 1000, Gem = 100, NowShip = 5, NowCaptain = 1, NewFightCnt = 4, FightTimes = 300 },
            [new Ship { CfgId = 5, Builded = true, Lv = 12, Grade = 2, NowCaptain = 1, CrewFormIndex = 1 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 5 }]);
        _sailor.Login();
        // He has told his name already.
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
        int gems = GameData.MyPlayerInfo!.Gem;
        int reward = CfgMgr.GetTable<Config.octopus>().Row.AwardGem;
        _sailor.Until(() => GameData.MyPlayerInfo.Gem > gems, 900);
        _sailor.Run(300);
        Assert.Equal(gems + reward, GameData.MyPlayerInfo.Gem);
    }
}
