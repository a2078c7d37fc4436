namespace Korvane.Tests;

/// <summary>Two members of a clan on the weekend of the patchwork cup.</summary>
public sealed class ClanCupTests() : PairFixture(days: 24)
{
    [Fact]
    public void A_cup_is_fought_together_and_its_place_pays_both()
    {
        JoinBobsClan();
        MenuMgr.Ins!.Open<ActiveMatchListMgr>();
        Ada.Press("[[active_match_name6]]");
        Ada.Press("[[home_battle]]");
        Ada.Press("[[clan_room_open]]");
        Ada.Press("[[ready]]");
        Bob.Do(() => GuildSceneMgr.OpenRoom(0));
        Until(() => Hand.Press(Mate.World, "[[join]]"));
        Ada.Until(() => GuildBattleMgr.FindOwnRoom() is { Players.Count: > 1 });
        Ada.Press("[[go]]");
        Ada.Press("[[yes]]");       // they know that they bring the same ship
        Ada.Until(() => PVPMgr.Ins.Exists() && Bob.Ask(() => PVPMgr.Ins.Exists()));
        Assert.True(PVPMgr.Ins.MyShipControl.Info.SameShip);
        Ada.Until(Ada.IsHome, 400);
        Ada.Run(5);
        Bob.Do(() => Mate.World.Scenes.Load("to_menu"));
        Assert.True(GameData.ActiveMatchList.Single().SelfPoint > 0);

        Hand.DismissGreetings();
        Ada.Idle(TimeSpan.FromDays(2));
        Ada.ComeHome();
        MenuMgr.Ins!.Open<ActiveMatchListMgr>();
        int gems = GameData.MyPlayerInfo!.Gem;
        Ada.Press("[[active_match_receive]]");
        Ada.Press("[[receive]]");
        Ada.Until(() => GameData.MyPlayerInfo!.Gem > gems && GameData.ActiveMatchList.Count == 1);
        Until(() => Due.MatchReward);
    }
}
