using Msg;

namespace Korvane.Tests;

/// <summary>An event is for everybody: who lacks its ships borrows them.</summary>
public sealed class EventMatchTests : IDisposable
{
    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);

    public void Dispose() => _sailor.Dispose();

    /// <param name="day">A Saturday, counted from the clock's first day.</param>
    [Theory]
    [InlineData(10, ActiveMatchKind.Hunt)]
    [InlineData(17, ActiveMatchKind.OneQuality)]
    [InlineData(31, ActiveMatchKind.FullPower)]
    [InlineData(38, ActiveMatchKind.OneShip)]
    public void A_player_with_one_ship_sails_in_every_event_and_is_paid_for_it(int day, ActiveMatchKind kind)
    {
        _sailor.Idle(TimeSpan.FromDays(day));
        var who = new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 500, BestScore = 500, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 };
        _sailor.Servers.Admit(Device.Id, who, [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1, CrewFormIndex = 1 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 1 }]);
        _sailor.Login();
        _sailor.ComeHome();
        var match = GameData.GetNeerActiveMatch()!;
        Assert.Equal(kind, match.Kind());

        MenuMgr.Ins!.ChangeToBattleReady4ActiveMatch(match);
        _sailor.Until(() => BattleReadySceneMgr.Ins?.CurSelectedItem != null);
        var ready = BattleReadySceneMgr.Ins!;
        ready.ChangeCaptain();
        _sailor.Run(1);
        _sailor.Find<ChangeCaptainSceneMgr>()!.Hire();
        _sailor.Run(2);
        int ship = ready.CurSelectedItem!.Ship.CfgId;
        ready.Fight();
        _sailor.Until(() => PVPMgr.OwnShip != null, otherwise: $"Her captain is {ready.CurSelectedItem.Ship.CaptainId}.");
        Assert.Equal(ship, BattleInfo.Ins.MyInfo.ShipCfgId);
        _sailor.Until(_sailor.IsHome, 400);
        Assert.True(GameData.ActiveMatchList.Single().SelfPoint > 0);

        TakeReward(_sailor);
    }

    /// <summary>Waits for the event's end, and takes what it pays.</summary>
    internal static void TakeReward(Sailor sailor)
    {
        sailor.Idle(TimeSpan.FromDays(2));
        sailor.ComeHome();
        MenuMgr.Ins!.Open<ActiveMatchListMgr>();
        int gems = GameData.MyPlayerInfo!.Gem;
        sailor.Press("[[active_match_receive]]");
        sailor.Press("[[receive]]");
        sailor.Until(() => GameData.MyPlayerInfo!.Gem > gems && GameData.ActiveMatchList.Count == 1);
    }
}
