namespace Korvane.Tests;

public class BattleEndTests
{
    /// <summary>Also to who was away at the end, and has not heard it before.</summary>
    [Theory]
    [InlineData(Modes.Stronghold, "100%")]
    [InlineData(Modes.Flags, "100")]
    [InlineData(Modes.DeathMatch, "100")]
    [InlineData(Modes.Stars, "100")]
    [InlineData(Modes.KillRace, "100")]
    public void Every_team_battle_shows_what_decided_and_goes_on_to_the_result(int mode, string decided)
    {
        using var battle = new Battle(mode);
        Assert.InRange(battle.End(), 3, 6);
        Assert.Contains(decided, Battle.Plate.Node.All<Text>().Select(text => text.Content));
    }

    [Fact]
    public void What_the_losers_hold_of_a_stronghold_counts_to_the_last_second()
    {
        using var battle = new Battle(Modes.Stronghold);
        BattleInfo.Ins.Team2Process = 58;
        battle.End();
        Assert.Equal("58%", ((StrongholdUI)Battle.Plate).EnemyProcess.Content);
    }

    [Fact]
    public void An_escort_that_came_home_has_all_of_her_way_behind_her()
    {
        using var battle = new Battle(Modes.Escort);
        Assert.InRange(battle.End(), 3, 6);
        Assert.Equal(1, ((HuSongUI)Battle.Plate).Process.Fill);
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

    sealed class Battle(int mode) : BattleFixture(mode: mode)
    {
        public static ModePlate Plate => BattleUI.Ins!.Node.All<ModePlate>().Single();

        /// <summary>Seconds until the first page of the result.</summary>
        public float End()
        {
            PVPMgr.Ins.OnMsgGameOver(new Msg.GameOver { WinTeam = 1, MvpID = 2, Team1 = 100, Team2 = 58, Records = { new[] { 1, 2, 3, 4 }.Select(id => new Msg.BattleRecord { PlayerID = id, Score = id }) } });
            float time = 0;
            for (; time < 10 && BattleUI.Ins!.GameOverUI.Page == null; time += FrameTime) Wait(FrameTime);
            return time;
        }
    }
}
