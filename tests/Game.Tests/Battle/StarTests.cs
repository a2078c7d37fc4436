namespace Korvane.Tests;

public class StarTests() : BattleFixture(mode: Modes.Stars)
{
    static PVPMgrStar Battle => (PVPMgrStar)PVPMgr.Ins;
    static StarBattleUI Plate => BattleUI.Ins!.BaseUI.All<StarBattleUI>().Single();

    [Fact]
    public void The_list_of_stars_is_whole_and_players_who_are_not_named_keep_theirs()
    {
        Tell(new Msg.StarsSync { Players = { 1, 2 }, Counts = { 3, 1 }, Stars = { At(7, 100, -200), At(8, -100, -200) } });
        Wait(2.5f);
        Assert.Equal(new Vector3(100, 10, -200), Battle.Stars[7].Node.Position);
        Assert.True(Battle.Stars[7].StarObj.IsShown);

        Tell(new Msg.StarsSync { Players = { 2 }, Counts = { 5 }, Stars = { At(8, -100, -200) } });
        Assert.Equal([8], Battle.Stars.Keys);
        Assert.Equal((3, 8, 0), (Battle.GetSelfStarNum(), Battle.GetStarNum(1), Battle.GetStarNum(2)));
    }

    /// <summary>Still in the air, and after it has landed.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_caught_star_comes_on_board(float after)
    {
        Place(3, 0, -250);
        Tell(new Msg.StarsSync { Stars = { At(7, 100, -200) } });
        Wait(after);
        var star = Battle.Stars[7];
        Tell(new Msg.PickStar { PlayerID = 3, StarID = 7 });
        Wait(1.1f);
        Assert.Equal((true, false), (star.CatchFx.IsShown, star.StarObj.IsShown));
        Assert.Equal(Ship(3).Node.Position, star.Node.Position);
        Wait(2.1f);
        Assert.False(star.Exists());
    }

    /// <summary>25 are enough, if they are more than the others have.</summary>
    [Theory]
    [InlineData(24, 3, false, false)]
    [InlineData(25, 3, true, false)]
    [InlineData(25, 26, false, true)]
    [InlineData(26, 26, false, false)]
    public void The_countdown_belongs_to_the_side_that_has_enough(int own, int others, bool isOurs, bool isTheirs)
    {
        Tell(new Msg.StarsSync { Players = { 2, 4 }, Counts = { own, others } });
        Tell(new Msg.StarProcess { LastDown = 16.2f });
        Wait(0.1f);
        Assert.Equal((isOurs, isTheirs, isOurs || isTheirs), (Plate.Self.Light.Active, Plate.Enemy.Light.Active, Plate.LastSecond.Active));
        if (Plate.LastSecond.Active) Assert.Equal("17", Plate.LastSecondTxt.Content);
        Assert.Equal(($"{own}", own >= 25), (Plate.Self.HoldTxt.Content, Plate.Self.HoldFullP.Active));
    }

    /// <summary>The result closes the line that would tell the last second.</summary>
    [Fact]
    public void The_countdown_that_wins_ends_at_nothing()
    {
        Tell(new Msg.StarsSync { Players = { 2 }, Counts = { 25 } });
        Tell(new Msg.StarProcess { LastDown = 1 });
        Battle.OnMsgGameOver(new Msg.GameOver { WinTeam = 1, MvpID = 2 });
        Wait(0.1f);
        Assert.Equal("0", Plate.LastSecondTxt.Content);
    }

    /// <summary>The octopus lies in the middle of the map.</summary>
    [Fact]
    public void Nobody_sails_through_the_octopus()
    {
        var middle = BattleMap.Get(1)!.Stars.Source;
        Place(1, middle.X, middle.Y - 80);
        Ship(1).Moving = true;
        for (float time = 0; time < 15; time += 0.5f)
        {
            Wait(0.5f);
            var at = Ship(1).Node.Position;
            Assert.True(Vector2.Distance(middle, new(at.X, at.Z)) > 17);
        }
    }

    static Msg.Star At(int id, int x, int z) => new() { StarID = id, X = x, Z = z };
}
