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
        UntilBothFight();
        Assert.True(PVPMgr.Ins.MyShipControl.Info.SameShip);
        Ada.Until(Ada.IsHome, 400);
        Ada.Run(5);
        Bob.Do(() => Mate.World.Scenes.Load("to_menu"));
        Assert.True(GameData.ActiveMatchList.Single().SelfPoint > 0);

        Hand.DismissGreetings();
        EventMatchTests.TakeReward(Ada);
        Until(() => Due.MatchReward);
    }
}
