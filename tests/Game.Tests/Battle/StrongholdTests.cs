namespace Korvane.Tests;

public class StrongholdTests() : BattleFixture(mode: Modes.Stronghold)
{
    static StrongholdUI Plate => BattleUI.Ins!.BaseUI.All<StrongholdUI>().Single();

    /// <summary>Who holds the ring, how far it is taken (below 0 by team 1) and who is inside, and what a player of each team reads.</summary>
    [Theory]
    [InlineData(0, -40, 1, "battle_tips4", "battle_tips3")]
    [InlineData(0, 40, 2, "battle_tips3", "battle_tips4")]
    [InlineData(1, -40, 3, "battle_tips2", "battle_tips2")]
    [InlineData(1, -100, 3, "battle_tips6", "battle_tips7")]
    [InlineData(1, -60, 2, "battle_tips3", "battle_tips4")]
    [InlineData(2, 100, 0, "battle_tips7", "battle_tips6")]
    [InlineData(0, 20, 0, "", "")]
    public void Each_side_reads_how_the_ring_stands(int holder, float taken, int inside, string team1, string team2)
    {
        foreach (var (player, expected) in ((int, string)[])[(1, team1), (3, team2)])
        {
            BattleInfo.Ins.MyInfo = BattleInfo.Ins.PlayerMap[player];
            Tell(new Msg.OccupyProcess { Team1 = 20, Team2 = 30, HoldState = 0, Process = 0, InState = 0 });
            Tell(new Msg.OccupyProcess { Team1 = 20, Team2 = 30, HoldState = holder, Process = taken, InState = inside });
            Wait(1);
            var (plate, isOwn) = (Plate, taken < 0 == (player == 1));
            Assert.Equal(expected == "" ? "" : $"[[{expected}]]", plate.Tips.Words);
            Assert.Equal((isOwn ? Palette.Own : Palette.Enemy, player == 1 ? "20%" : "30%"), (plate.FlagProcess.Color, plate.SelfProcess.Content));
            Assert.Equal(Math.Abs(taken) / 100, plate.FlagProcess.Fill, 0.01f);
            Assert.Equal((holder == BattleInfo.Ins.MyInfo.TeamID, holder != 0 && holder != BattleInfo.Ins.MyInfo.TeamID), (plate.SelfFull.Active, plate.EnemyFull.Active));
        }
    }

    /// <summary>From 80 % on the alarm sounds; only who holds the ring between enemies is told to hold out.</summary>
    [Fact]
    public void The_end_is_near()
    {
        var sounds = new List<string>();
        World.Sounds.Started += sounds.Add;
        Tell(new Msg.OccupyProcess { Team1 = 79, HoldState = 1, Process = -60, InState = 3 });
        Wait(0.1f);
        Assert.DoesNotContain("AreaEnd", sounds);
        Tell(new Msg.OccupyProcess { Team1 = 80, HoldState = 1, Process = -60, InState = 3 });
        Wait(0.1f);
        Assert.Equal((1, "[[battle_tips5]]"), (sounds.Count("AreaEnd".Equals), Plate.Tips.Words));
        Tell(new Msg.OccupyProcess { Team1 = 81, HoldState = 1, Process = -60, InState = 1 });
        Wait(0.1f);
        Assert.Equal(("[[battle_tips6]]", 1f), (Plate.Tips.Words, Plate.Tips.Node.Scale));
    }

    /// <summary>The winner's number is the server's last word: time may run out long before 100 %.</summary>
    [Fact]
    public void The_result_shows_the_score_that_won()
    {
        Tell(new Msg.OccupyProcess { Team1 = 40, Team2 = 62, HoldState = 2, Process = 100, InState = 2 });
        Wait(0.1f);
        PVPMgr.Ins.OnMsgGameOver(new Msg.GameOver { WinTeam = 2, Team1 = 40, Team2 = 63 });
        Wait(2.5f);
        Assert.Equal(("40%", "63%"), (Plate.SelfProcess.Content, Plate.EnemyProcess.Content));
    }

    /// <summary>Seen from the start, and with the back to it: then it stands at the lower edge and points down.</summary>
    [Fact]
    public void The_pointer_finds_the_ring()
    {
        var (pointer, screen) = (BattleUI.Ins!.ControlUIPanel.All<FootholdCueUI>().Single(), World.Screen.Size);
        Wait(0.1f);
        Assert.Equal((0, screen.X / 2), (pointer.ArrImage.Roll, pointer.Node.Position.X), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 1 && MathF.Abs(a.Item2 - b.Item2) < screen.X / 20);
        CameraCenter.Ins!.Node.Heading += 180;
        Wait(0.1f);
        Assert.InRange(pointer.Node.Position.Y, 0, screen.Y / 3);
        Assert.InRange(MathF.Abs(pointer.ArrImage.Roll), 0, 20);
        CameraCenter.Ins.Node.Heading += 90;       // now it lies to the right
        Wait(0.1f);
        Assert.InRange(pointer.Node.Position.X, screen.X * 3 / 4, screen.X);
        Assert.InRange(pointer.ArrImage.Roll, 45, 135);
    }
}
