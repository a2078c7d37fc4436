namespace Korvane.Tests;

public class KillRaceTests : BattleFixture
{
    /// <summary>Seconds until the fight, seconds left if he has heard of them, and what the clock says; near the end it warns.</summary>
    [Theory]
    [InlineData(12.7f, 240f, "00:12", false)]
    [InlineData(-1, 179.9f, "02:59", false)]
    [InlineData(-1, 605f, "10:05", false)]
    [InlineData(-1, 30.5f, "00:30", true)]
    [InlineData(-1, 0f, "00:00", false)]
    [InlineData(-1, null, "", false)]
    public void The_clock_opens_with_the_fight_and_warns_near_its_end(float until, float? left, string expected, bool warns)
    {
        var info = BattleInfo.Ins;
        (info.BeginTime, info.EndTime) = (World.Time.Real + until + 2 * FrameTime, left);
        var sounds = new List<string>();
        World.Sounds.Started += sounds.Add;
        var display = Resources.Load("Scenes/ModePlate6")!;
        World.Scenes.Current!.Add(display);
        Wait(2 * FrameTime);

        Assert.Equal(expected, display.Get<KillBattleUI>().TimeDownText.Content);
        Assert.Equal(warns, sounds.Contains("AreaEnd"));
    }

    [Fact]
    public void Each_side_sees_its_own_score_first()
    {
        Tell(new Msg.KillSync { EndTime = 100, Team1KIll = 3, Team2Kill = 5 });
        BattleInfo.Ins.MyInfo = BattleInfo.Ins.PlayerMap[3];
        BattleInfo.Ins.BeginTime = 0;
        var display = Resources.Load("Scenes/ModePlate6")!;
        World.Scenes.Current!.Add(display);
        Wait(2 * FrameTime);
        var score = display.Get<KillBattleUI>();
        Assert.Equal(("5", "3"), (score.SelfKillsText.Content, score.EnemyKillsText.Content));
    }

    [Fact]
    public void In_a_free_for_all_the_result_has_the_last_word_on_the_players_place()
    {
        var display = Resources.Load("Scenes/ModePlate7")!;
        World.Scenes.Current!.Add(display);
        var plate = display.Get<AloneKillBattleUI>();
        plate.Run(plate.PresentEnd(false, new Msg.GameOver { Records = { new Msg.BattleRecord { PlayerID = 2, Score = 1 }, new Msg.BattleRecord { PlayerID = 1, Score = 4 } } }));
        Wait(2);
        Assert.Equal("4", plate.SelfRankText.Content);
    }
}
