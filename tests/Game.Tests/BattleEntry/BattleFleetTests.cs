namespace Korvane.Tests;

public class BattleFleetTests : MenuFixture
{
    public BattleFleetTests() => SamplePlayer.SetOut();

    [Fact]
    public void A_normal_battle_offers_built_ships_and_hired_captains()
    {
        var fleet = new BattleFleet();
        Assert.Equal([1, 2, 3, 5, 6], fleet.Ships.Select(ship => ship.CfgId));
        Assert.Equal([1, 2, 3], fleet.Captains.Keys);
        fleet.Ships[0].CaptainId = 9;
        Assert.Equal(1, GameData.AllShips[1].CaptainId);
    }

    [Fact]
    public void Training_offers_everything()
    {
        var fleet = new BattleFleet(isTraining: true);
        Assert.Equal(GameData.AllShips.Count, fleet.Ships.Count);
        Assert.All(fleet.Captains.Values, captain => Assert.True(captain.Owned));
        Assert.All(fleet.Ships, ship => Assert.True(ship.Lv > 0 || ship.Builded));
    }

    [Fact]
    public void Full_power_raises_ships_and_captains_to_the_top()
    {
        var fleet = new BattleFleet(Match(ActiveMatchKind.FullPower));
        var row = Config.ships.Of(5);
        var ship = fleet.Ships.Single(ship => ship.CfgId == 5);
        Assert.Equal((row.Hps.Count - 1, row.HpsStartUp.Count - 1), (ship.Lv, ship.Grade));
        Assert.Equal(Config.captains.Of(1).Sp1.Count - 1, fleet.Captains[1].Lv);
    }

    /// <summary>Three captains at hand and more ships: nobody is on two of them, and helpers fill the gaps.</summary>
    [Fact]
    public void Ships_of_one_quality_share_the_captains()
    {
        var fleet = new BattleFleet(Match(ActiveMatchKind.OneQuality, 2));
        Assert.NotEmpty(fleet.Ships);
        Assert.All(fleet.Ships, ship => Assert.Equal(2, Config.ships.Of(ship.CfgId).Quality));
        Assert.Equal(fleet.Ships.Count, fleet.Ships.Select(ship => ship.CaptainId).Distinct().Count());
        Assert.All(fleet.Ships, ship => Assert.Equal(ship.CfgId, fleet.Pool[ship.CaptainId]));
    }

    [Fact]
    public void An_event_remembers_who_sailed_last()
    {
        var match = Match(ActiveMatchKind.FullPower);
        (match.ShipIds, match.CaptainIds) = ([5, 3], [2, 3]);
        var fleet = new BattleFleet(match);
        Assert.Equal((2, 3), (fleet.Ships.Single(ship => ship.CfgId == 5).CaptainId, fleet.Ships.Single(ship => ship.CfgId == 3).CaptainId));
    }

    static MyActiveMatchInfo Match(ActiveMatchKind kind, int param = 0) => new() { Type = (int)kind, Param = param };
}
