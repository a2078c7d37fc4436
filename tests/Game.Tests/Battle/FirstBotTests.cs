namespace Korvane.Tests;

public class FirstBotTests : BattleFixture
{
    /// <summary>An enemy close by always tempts it; one beyond the range of its guns never does.</summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(600, false)]
    public void It_sails_and_fires_at_who_is_near(float away, bool fires)
    {
        Place(3, 0, -250);
        for (int id = 1; id <= 4; id++)
            if (id != 3) Place(id, id * 20, -250 + away, 90);
        Reports();
        Ship(3).Node.Add(new AIControllerBak());
        var orders = new List<Msg.SyncMainFire>();
        for (int second = 0; second < 30; second++)
        {
            Wait(1);
            orders.AddRange(Heard.OfType<Msg.SyncMainFire>());
            if (second == 5) Assert.True(Vector3.Distance(Ship(3).Node.Position, new(0, 0, -250)) > 20);
            if (second > 8 && !fires) break;        // later it might come near
        }
        Assert.Equal(fires, orders.Count > 0);
        Assert.All(orders, order => Assert.Equal((3, 0.5f), (order.PlayerID, order.K)));
    }
}
