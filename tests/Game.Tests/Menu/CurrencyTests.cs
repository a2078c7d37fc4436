namespace Korvane.Tests;

public class CurrencyTests : MenuFixture
{
    /// <summary>Whole batches of ten for the size of the gain, then the rest.</summary>
    [Theory]
    [InlineData(5, 5)]
    [InlineData(20, 10)]
    [InlineData(1_352, 32)]
    public void Coins_fly_and_the_purse_counts_up(int gain, int coins)
    {
        GameData.MyPlayerInfo!.Gold += gain;
        int before = Menu.MainCanvas.Children.Length;
        Menu.AnimationGetGold(Menu.MainPanel, toC: false);
        Assert.Equal((coins, false), (Menu.MainCanvas.Children.Length - before, Menu.CanTouch));
        Wait(6);
        Assert.Equal((GameData.MyPlayerInfo.Gold, before, true), (Menu.TopMgr.Gold.Value, Menu.MainCanvas.Children.Length, Menu.CanTouch));
    }

    [Fact]
    public void Two_gains_at_once_keep_the_menu_closed_until_both_are_in()
    {
        GameData.MyPlayerInfo!.Gold += 1;
        Menu.AnimationGetGold(Menu.MainPanel, toC: false);
        Menu.AnimationGetDiamond(Menu.MainPanel, 20, toC: true);
        Wait(2);
        Assert.False(Menu.CanTouch);
        Wait(1.5f);
        Assert.Equal((30, true), (Menu.TopMgr.Gem.Value, Menu.CanTouch));
    }

    /// <summary>They are in front of it without the rest of the bar, and its buttons can be pressed through them.</summary>
    [Fact]
    public void Purses_count_in_front_of_a_dialog()
    {
        string[] layers = Layers();
        Menu.ShowPromptDialog("[[ok]]", 1);
        GameData.MyPlayerInfo!.Gold += 5;
        Menu.AnimationGetGold(Menu.MainPanel, toC: false);
        World.Run(FrameTime);
        Assert.Equal((true, false, false), (Menu.TopPanel.Index > Menu.DialogPanel.Index, Menu.TopMgr.MenuBtn.Node.Active, Menu.TopPanel.Get<Group>().TakesTouches));
        Wait(6);
        Assert.Equal((true, true), (Menu.TopMgr.MenuBtn.Node.Active, Menu.TopPanel.Get<Group>().TakesTouches));
        Assert.Equal(layers, Layers());

        static string[] Layers() => [.. Menu.MainCanvas.Children.Select(layer => layer.Name)];
    }

    /// <summary>Not while pop-ups still come one after another, nor before the shop opens.</summary>
    [Theory]
    [InlineData(10, 1000, false)]
    [InlineData(25, 0, false)]
    [InlineData(25, 1000, true)]
    public void Who_cannot_pay_is_shown_the_way_to_the_shop(int step, int bestScore, bool hasWay)
    {
        GameData.MyPlayerInfo!.BestScore = bestScore;
        Menu.MainPanel.Active = false;      // or the steps would pass on
        Menu.CheckIndex = step;
        Assert.True(Menu.CheckDiamondEnough(10));
        Assert.False(Menu.CheckDiamondEnough(11));
        Assert.Equal(hasWay, Menu.DialogPanel.Children[0].Get<PromptDialogMgr>().Btn2.Node.Active);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1000, true)]
    public void Who_lacks_gold_hears_of_the_shop_once_it_is_open(int bestScore, bool hasWay)
    {
        GameData.MyPlayerInfo!.BestScore = bestScore;
        Menu.CheckGoldEnough(GameData.MyPlayerInfo.Gold + 1);
        Assert.Equal(hasWay, Menu.DialogPanel.Children[0].Get<PromptDialogMgr>().Btn2.Node.Active);
    }
}
