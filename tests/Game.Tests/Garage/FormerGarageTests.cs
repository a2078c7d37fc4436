namespace Korvane.Tests;

/// <summary>The first garage, which nothing leads to any more.</summary>
public sealed class FormerGarageTests : MenuFixture
{
    public FormerGarageTests()
    {
        GarageStages.SetOut();
        Menu.Open<ShipsSceneMgr>();
        Wait(1);
    }

    static ShipsSceneMgr Garage => ShipsSceneMgr.Ins!;

    [Fact]
    public void Built_ships_come_first_and_then_those_that_open_first()
    {
        var ships = Garage.Ships.Select(ship => (IsMissing: !ship.Builded, new ShipPlan(ship).Row.UnlockArena, ship.CfgId)).ToList();
        Assert.Equal(ships.Order(), ships);
        Assert.Equal([false, true], ships.Select(ship => ship.IsMissing).Distinct());
        Assert.Same(Garage.Ships[0], Garage.Chosen);
    }

    [Fact]
    public void A_module_tells_its_name_as_long_as_a_finger_rests_on_it()
    {
        var tip = Garage.Node.All<ModuleTip>().Single();
        var plate = Garage.InfoUI.Modules.Cards[2].Node.Get("Bg").Middle;
        World.Input.Press(0, new(plate.X, plate.Y));
        Wait(0.3f);
        Assert.Equal((1, "[[torpedo1]]"), (tip.Node.Scale, tip.Name.Value));
        World.Input.Release(0, new(plate.X, plate.Y));
        Wait(0.3f);
        Assert.Equal(0, tip.Node.Scale);
    }
}
