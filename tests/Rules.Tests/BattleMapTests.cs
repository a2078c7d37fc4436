namespace Korvane.Tests;

public class BattleMapTests
{
    [Fact]
    public void Every_map_has_places_for_two_fleets_and_for_ten_single_ships()
    {
        Assert.Equal([1, 2, 3, 4], BattleMap.All.Select(map => map.Id));
        foreach (var map in BattleMap.All)
        {
            Assert.Equal((5, 5, 10), (map.Start.Team1.Length, map.Start.Team2.Length, map.Start.Alone.Length));
            Assert.All([.. map.Items, .. map.Stars.Points, .. map.Patrol.Team1, .. map.Patrol.Team2], point =>
                Assert.InRange((point - map.Middle).Length(), 1, map.Size * 0.71f));
            Assert.True(map.Ring.Radius > 0);
            Assert.All([.. map.Items, .. map.Stars.Points], point => Assert.True(map.IsWater(point)));
            Assert.All(map.Land, ground => Assert.False(map.IsWater(ground.Outline.Aggregate((sum, corner) => sum + corner) / ground.Outline.Length)));
        }
        Assert.Equal([1, 2, 3], BattleMap.All.Where(map => map.Escort != null && map.Start.EscortTeam1 != null).Select(map => map.Id));
    }
}
