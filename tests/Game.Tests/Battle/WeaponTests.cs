namespace Korvane.Tests;

public class WeaponTests
{
    [Theory]
    [InlineData(3, "0 1 -1")]
    [InlineData(4, "0.5 -0.5 1.5 -1.5")]
    [InlineData(2.5f, "0 1 -1")]         // a part of a torpedo is one
    public void A_volley_spreads_from_its_middle(float count, string expected) =>
        Assert.Equal(expected, string.Join(' ', TorpedoFan.Places(count).Select(place => FormattableString.Invariant($"{place}"))));

    /// <summary>Three bolts a second may go on for six seconds' worth of heat; then it cools for eight.</summary>
    [Fact]
    public void A_crossbow_gives_out_and_comes_back_cold()
    {
        var heat = new CrossbowHeat();
        double now = 0;
        for (int bolt = 0; bolt < 9; bolt++, now += 1 / 3.0)
        {
            Assert.False(heat.IsTooHot);
            heat.Fire(1 / 3f, limit: 6, cooling: 8, delay: 0, now);
        }
        Assert.Equal((true, 8), (heat.IsTooHot, heat.Value));

        heat.Cool(4, now + 0.5);            // not yet: it rests for a second after its last bolt
        Assert.Equal(8, heat.Value);
        heat.Cool(7.9f, now + 2);
        Assert.True(heat.IsTooHot);
        heat.Cool(1, now + 2);
        Assert.Equal((false, 0), (heat.IsTooHot, heat.Value));
    }
}
