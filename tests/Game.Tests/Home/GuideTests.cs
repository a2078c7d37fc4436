namespace Korvane.Tests;

/// <summary>Which of the menu's guides begin, and where they lead.</summary>
public sealed class GuideTests : MenuFixture
{
    static IEnumerable<string> Guides => Menu.MainCanvas.All<Guide4MainMgr>().Select(guide => $"{guide.Type} {guide.Target?.Name} {guide.ShipId}");

    public GuideTests() => Menu.CheckIndex = 26;

    [Fact]
    public void One_begins_at_a_time()
    {
        SamplePlayer.Put(1, 1, ChestStates.Locked, 60);
        GameData.GuidSteps.AddRange([15, 7]);
        MainSceneMgr.Ins!.CheckGuide();
        Assert.Equal(["15 FightBtn 0"], Guides);
    }

    [Fact]
    public void Who_knows_a_weapon_is_led_on_to_what_is_new()
    {
        Startup.End(World);
        using var server = new ScriptedServer();
        server.World.Scenes.Load("menu1");
        server.Run();
        GameData.SaveGuideBattle(1);
        GameData.MyPlayerInfo!.FightTimes = 0;
        GameData.GuidSteps.Clear();
        GameData.GuidSteps.AddRange([12, 15]);
        MainSceneMgr.Ins!.CheckGuide();
        server.Ask(Pause());
        Assert.Equal(12, server.Heard.OfType<Msg.CompleteGuideR>().Single().GuideId);
        Assert.Equal((15, true), (Guide4MainMgr.Ins?.Type, GameData.IsGuide));
    }

    [Fact]
    public void One_begins_when_the_last_dialog_closes()
    {
        Menu.ShowPromptDialog("", 1);
        GameData.GuidSteps.Add(15);
        Wait(1);
        Assert.Empty(Guides);
        Menu.DialogPanel.Children[0].Destroy();
        Wait(0.1f);
        Assert.Equal(["15 FightBtn 0"], Guides);
    }

    /// <summary>The server must know, or the lesson would come again with the next chest.</summary>
    [Fact]
    public void Opening_a_chest_ends_the_lesson_about_it()
    {
        Startup.End(World);
        using var server = new ScriptedServer();
        server.World.Scenes.Load("menu1");
        server.Run();
        var panel = Resources.Load("Scenes/GuidePanel")!;
        Menu.MainCanvas.Add(panel);
        var guide = panel.Get<Guide4MainMgr>();
        guide.Begin(16, null);
        GameData.IsGuide = true;

        Menu.OpenBox(1, openType: 2);
        server.Ask(Pause());
        Assert.Equal(16, server.Heard.OfType<Msg.CompleteGuideR>().Single().GuideId);
        Assert.Equal((false, true), (guide.Exists(), MainSceneMgr.Ins!.NeedCheckGuide14));
    }

    [Fact]
    public void Only_a_guide_that_can_be_followed_begins()
    {
        int need = Config.ship_cost.Of(1).LvPices[0];
        GameData.AllShips[1] = new() { CfgId = 1, ArmorPices = need, CannonPices = need, TorpedoPices = need, RamPices = need };
        GameData.MyPlayerInfo!.Gold = 1_000_000;
        GameData.GuidSteps.AddRange([3, 4, 7]);
        MainSceneMgr.Ins!.CheckGuide();
        Assert.Equal(["4 DockBtn 1"], Guides);
    }

    static async Routine Pause() => await Engine.Wait.Seconds(0.5f);
}
