namespace Korvane.Tests;

public class BattleEndTests
{
    [Theory]
    [InlineData(Modes.Stronghold)]
    [InlineData(Modes.Flags)]
    [InlineData(Modes.Escort)]
    [InlineData(Modes.DeathMatch)]
    [InlineData(Modes.Stars)]
    [InlineData(Modes.KillRace)]
    public void Every_team_battle_shows_what_decided_and_goes_on_to_the_result(int mode)
    {
        using var battle = new Battle(mode);
        Assert.InRange(battle.End(), 3, 6);
    }

    [Fact]
    public void Who_was_away_at_the_end_reads_what_both_sides_have_held()
    {
        using var battle = new Battle(Modes.Stronghold);
        battle.End();
        var page = (GameOverPanel2)BattleUI.Ins!.GameOverUI.Page!;
        Assert.Equal(("100", "58"), (page.Score1.Content, page.Score2.Content));
    }

    sealed class Battle(int mode) : BattleFixture(mode: mode)
    {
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
