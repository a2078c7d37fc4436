namespace Korvane.Tests;

public class BattleEndTests
{
    /// <summary>Also to who was away at the end, and has not heard it before.</summary>
    [Theory]
    [InlineData(Modes.Stronghold, "100%", "58%")]
    [InlineData(Modes.Flags, "100", "58")]
    [InlineData(Modes.DeathMatch, "100", "58")]
    [InlineData(Modes.Stars, "100", "58")]
    [InlineData(Modes.KillRace, "100", "58")]
    public void Every_team_battle_shows_what_both_sides_have_reached_and_goes_on_to_the_result(int mode, string winners, string losers)
    {
        using var battle = new Battle(mode);
        Assert.InRange(battle.End(), 3, 6);
        Assert.Subset(Battle.Plate.Node.All<Text>().Select(text => text.Content).ToHashSet(), new HashSet<string> { winners, losers });
    }

    [Fact]
    public void An_escort_that_came_home_has_all_of_her_way_behind_her()
    {
        using var battle = new Battle(Modes.Escort);
        Assert.InRange(battle.End(), 3, 6);
        Assert.Equal(1, ((HuSongUI)Battle.Plate).Process.Fill);
    }

    [Fact]
    public void An_escort_that_did_not_come_home_has_no_time_left()
    {
        using var battle = new Battle(Modes.Escort);
        BattleInfo.Ins.EndTime = 19;
        battle.End(winTeam: 2);
        Assert.Equal("00:00", ((HuSongUI)Battle.Plate).TimeText.Content);
    }

    [Theory]
    [InlineData(Modes.Stronghold)]
    [InlineData(Modes.Stars)]
    [InlineData(Modes.KillRace)]
    public void Who_was_away_at_the_end_reads_what_both_sides_have_reached(int mode)
    {
        using var battle = new Battle(mode);
        battle.End();
        var page = (GameOverPanel2)BattleUI.Ins!.GameOverUI.Page!;
        Assert.Equal(("100", "58"), (page.Score1.Content, page.Score2.Content));
    }

    [Fact]
    public void Settings_and_questions_that_were_open_do_not_cover_the_result()
    {
        using var battle = new Battle(Modes.KillRace);
        var display = BattleUI.Ins!;
        display.OpenSettings();
        battle.Run(1);
        PromptDialogMgr.Ask(display.Node, "[[exit_training_tips]]", 2);
        battle.Run(0.1f);       // it still pops up
        battle.End();
        Assert.Empty(display.Node.All<BaseDialog>());
    }

    sealed class Battle(int mode) : BattleFixture(mode: mode)
    {
        public void Run(float seconds) => Wait(seconds);

        public static ModePlate Plate => BattleUI.Ins!.Node.All<ModePlate>().Single();

        /// <summary>Seconds until the first page of the result.</summary>
        public float End(int winTeam = 1)
        {
            PVPMgr.Ins.OnMsgGameOver(new Msg.GameOver { WinTeam = winTeam, MvpID = 2, Team1 = 100, Team2 = 58, Records = { new[] { 1, 2, 3, 4 }.Select(id => new Msg.BattleRecord { PlayerID = id, Score = id }) } });
            float time = 0;
            for (; time < 10 && BattleUI.Ins!.GameOverUI.Page == null; time += FrameTime) Wait(FrameTime);
            return time;
        }
    }
}
