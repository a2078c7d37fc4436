namespace Korvane.Tests;

public class SoakTests
{
    /// <summary>./run --soak 200 plays more of them.</summary>
    [Fact]
    public void Some_loops_on_failing_servers()
    {
        Settings.Run = new Settings { Port = 0, Seed = 3, BattleSeconds = 20, Lesson = 0 };
        var soak = new Soak(Settings.Run, seed: 3);
        soak.Run(3);
        Assert.Equal((3, null, 0), (soak.Loops, soak.LostIn, soak.Errors));
        Assert.True(soak.Faults > 0);
    }

    /// <summary>It came while he was already on his way to sea.</summary>
    [Fact]
    public void Its_player_closes_a_greeting_that_covers_the_modes()
    {
        using var sailor = new Sailor();
        sailor.Arrive();
        MenuMgr.Ins!.Show<ChooseBattleModeMgr>();
        MenuMgr.Ins.ShowDialog("NewSignDialog");
        sailor.World.Root.Add(new Node("Pilot") { new Pilot(EndlessWay.Go) });
        sailor.Until(() => sailor.World.Scenes.Name == "loading");
    }
}
