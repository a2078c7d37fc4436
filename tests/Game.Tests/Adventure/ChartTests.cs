namespace Korvane.Tests;

/// <summary>The adventure's chart among the other screens.</summary>
public sealed class ChartTests : MenuFixture
{
    public ChartTests()
    {
        SamplePlayer.SetOut();
        GameData.CurAdventure = new() { Id = 3 };
        Menu.ChangeToAdventure();
        Wait(2);
    }

    /// <summary>A quest leads to the garage, which takes the chart's place; from there one comes home.</summary>
    [Fact]
    public void Each_screen_on_the_way_has_its_own_stage()
    {
        var chart = AdventureMapMgr.Ins!.Chart;
        Assert.True(chart.Node.IsShown);
        AdventureMapMgr.Ins.UIMgr.ReceiveReward();
        Wait(2);
        Assert.False(chart.Exists());
        var garage = Menu.Opened<ShipsViewSceneMgr>()!;
        Assert.True(garage.Get<ScreenFrame>().Stage!.IsShown);
        Menu.Close(garage);
        Wait(1);
        Assert.True(Menu.MainCamPanel.IsShown);
        Assert.Single(World.Seen.Cameras, camera => camera.Target == null);
    }

    /// <summary>One looks around, and a tap leads down to another island.</summary>
    [Fact]
    public void A_finger_moves_the_chart_and_finds_an_island()
    {
        var map = AdventureMapMgr.Ins!;
        map.UIMgr.ArrowBtnOnclick();
        Wait(1);
        Assert.Equal(0, map.CurSelectedId);
        var before = map.Chart.At;
        World.Input.Press(0, new(900, 300));
        World.Run(FrameTime);
        for (int i = 1; i <= 10; i++)
        {
            World.Input.Move(0, new(900, 300 - 20 * i));
            World.Run(FrameTime);
        }
        World.Input.Release(0, new(900, 100));
        World.Run(FrameTime);
        var dropped = map.Chart.At;
        Assert.True(dropped.Y > before.Y + 50, "the islands ahead come nearer");
        Wait(1);
        Assert.True(map.Chart.At.Y > dropped.Y, "it runs on");

        int island = Enumerable.Range(1, IslandChart.Count).First(id => Place(id) is { X: > 300 and < 1600, Y: > 150 and < 850 });
        World.Input.Press(0, Place(island));
        World.Input.Release(0, Place(island));
        Wait(1);
        Assert.Equal(island, map.CurSelectedId);

        Vector2 Place(int id)
        {
            var seen = map.Chart.Camera.ToScreen(map.Chart.Islands[id - 1].Position + new Vector3(0, 8, 0));
            return new(seen.X, seen.Y);
        }
    }
}
