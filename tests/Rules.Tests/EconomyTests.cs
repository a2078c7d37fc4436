namespace Korvane.Tests;

public class EconomyTests
{
    [Fact]
    public void Experience_beyond_a_grade_waits_for_the_next_one()
    {
        int cap = Config.ships_exp.All.Last(level => level.NeedQLv == 1).Lv, plenty = Config.ships_exp.Of(cap + 2).Exp;
        var (exp, lv) = ShipTraining.Learn(0, 1, grade: 1, plenty);
        Assert.Equal((plenty, cap), (exp, lv));
        Assert.Equal((plenty, cap + 2), ShipTraining.Learn(exp, lv, grade: 2, 0));
    }

    [Theory]
    [InlineData(-5, 0)]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(600, 1)]
    [InlineData(601, 2)]
    public void Waiting_costs_a_gem_for_each_ten_minutes_begun(int seconds, int gems) => Assert.Equal(gems, Hurry.Gems(seconds));

    /// <summary>Task, its parameter, and whether the ship counts: she is of type 1 with torpedoes in twos.</summary>
    [Theory, InlineData(3, 3, true), InlineData(3, 1, false), InlineData(7, 0, true), InlineData(4, 1, false), InlineData(2, 5, true), InlineData(5, 2, true)]
    public void A_task_marks_the_ships_that_bring_it_on(int task, int param, bool isWanted) => Assert.Equal(isWanted,
        BattleTasks.Suits(new Msg.DailyTask { BattleTaskId = task, Param = param }, new Config.ships.Types.Record { Id = 5, Type = 1, SubBatch = 2, Quality = 2 }));
}
