namespace Korvane.Tests;

public sealed class FleetProgressTests : MenuFixture
{
    static int Need(int grade) => Config.ship_cost.Of(1).LvPices[grade];

    /// <summary>Ship 1 is one of the first league and of the first quality.</summary>
    [Theory]
    [InlineData(true, true, false, 1, 0, FleetState.CanImprove, false)]
    [InlineData(true, true, true, 1, 0, FleetState.Nothing, false)]       // the list has shown it
    [InlineData(true, true, false, 1, 1, FleetState.Nothing, false)]      // a piece is missing
    [InlineData(false, false, false, 0, 0, FleetState.Nothing, true)]     // never looked at
    [InlineData(false, true, false, 0, 0, FleetState.CanGet, false)]
    public void The_garage_tells_what_can_be_done(bool isBuilt, bool isKnown, bool isShown, int step, int missing, FleetState state, bool hasNew)
    {
        int pices = Need(3 + step) - missing;
        GameData.AllShips[1] = new() { CfgId = 1, Builded = isBuilt, IsLoked = isKnown, IsLoked2 = isShown, Grade = 3, ArmorPices = pices, CannonPices = pices, TorpedoPices = pices, RamPices = pices };
        Assert.Equal((state, hasNew), FleetProgress.OfShips(arena: 10));
    }

    [Fact]
    public void A_ship_of_the_last_grade_wants_nothing()
    {
        int last = Config.ship_cost.Of(1).LvPices.Count - 1;
        GameData.AllShips[1] = new() { CfgId = 1, Builded = true, Grade = last, ArmorPices = 9999, CannonActived = true };
        Assert.Equal(FleetState.Nothing, FleetProgress.OfShips(arena: 10).State);
    }
}
