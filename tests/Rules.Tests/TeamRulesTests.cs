namespace Korvane.Tests;

public class TeamRulesTests
{
    [Theory]
    [InlineData(50, 99, true)]
    [InlineData(50, 100, false)]
    [InlineData(500, 99, false)]
    [InlineData(500, 1100, true)]
    [InlineData(500, 1101, false)]
    [InlineData(1500, 99999, true)]
    public void Who_may_sail_in_a_team(int host, int score, bool mayCome) => Assert.Equal(mayCome, TeamRules.Suits(host, score));
}
