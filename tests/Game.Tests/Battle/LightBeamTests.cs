namespace Korvane.Tests;

public class LightBeamTests
{
    [Theory]
    [InlineData(0, 0, 50, false)]      // nobody's
    [InlineData(2, 0, 95, true)]       // held, and nobody near
    [InlineData(2, 2, 95, true)]
    [InlineData(2, 1, 89, true)]
    [InlineData(2, 1, 90, false)]      // about to be won, and contested
    public void Coins_rise_while_the_holder_is_undisturbed(int holder, int inside, int process, bool hasCoins) =>
        Assert.Equal(hasCoins, LightBeam.HasCoins(new BattleInfo { StrongholdState = holder, StrongholdIn = inside, Team1Process = process }));
}
