namespace Korvane.Tests;

public sealed class ChestOpeningTests : MenuFixture
{
    static OpenBoxSceneMgr View => Menu.OpenBoxCanvas.All<OpenBoxSceneMgr>().Single();

    [Fact]
    public void Each_press_brings_a_card_then_all_of_them_then_the_way_back()
    {
        Open(cards: 2);
        Wait(1.5f);
        Assert.Equal((1, 1), (View.Num, View.CardP.Children.Length));
        Press();
        Press();                                    // the second card still rises
        Assert.Equal((2, 0), (View.Num, View.AllCardPanel.Children.Length));
        Wait(1.5f);
        Press();
        Press();                                    // they still turn over
        Assert.Equal((3, 2, true), (View.Num, View.AllCardPanel.Children.Length, Menu.OpenBoxCanvas.Active));
        Wait(1);
        Press();
        Assert.False(Menu.OpenBoxCanvas.Active);
        Assert.Equal(["LandBox", "OpenBox", "NormalCard", "OpenBox", "GoodCard", "ButtonOn", "ButtonOff"], Sounds.Where(sound => sound is not ("GoldChange" or "DiamondChange")));
    }

    /// <summary>As that of a shop which has just sold it.</summary>
    [Fact]
    public void The_back_key_leaves_the_dialog_alone_over_which_a_chest_opens()
    {
        var dialog = Menu.Show<CdkeyDialogMgr>();
        Wait(0.5f);
        Open(cards: 2);
        Wait(1.5f);
        PressBack();
        Wait(1.5f);
        Assert.Equal((2, true), (View.Num, dialog.Exists()));
    }

    [Theory]
    [InlineData(1, "0,0")]
    [InlineData(3, "-1,0 0,0 1,0")]
    [InlineData(4, "-1,0.5 0,0.5 1,0.5 -1,-0.5")]
    [InlineData(7, "-1,1 0,1 1,1 -1,0 0,0 1,0 -1,-1")]
    public void The_cards_lie_in_rows_of_three(int count, string places) => Assert.Equal(places, FormattableString.Invariant(
        $"{string.Join(' ', Enumerable.Range(0, count).Select(i => OpenBoxSceneMgr.PlaceOf(i, count)).Select(at => FormattableString.Invariant($"{at.X},{at.Y}")))}"));

    static void Open(int cards)
    {
        var store = CardResourceMgr.Ins!;
        store.ClearCards();
        store.Cards.Add(new() { Type = MyCard.Gold, Num = 50 });
        if (cards > 1) store.Cards.Add(new() { Type = MyCard.CaptainPice, Id = Config.captains.All.First(captain => captain.Quality == 4).Id, Num = 3 });
        store.LoadBoxObjs(type: 0, quality: 1);
        store.LoadCardObjs();
        Menu.ShowOpenBoxPanel();
    }

    void Press()
    {
        World.Input.Press(0, new(300, 300));
        World.Input.Release(0, new(300, 300));
        World.Run(FrameTime);
    }

    /// <summary>The harbour is there behind the cards all the time.</summary>
    [Fact]
    public void The_training_box_goes_with_its_chest()
    {
        GameData.MyPlayerInfo!.TranningProgress = 3;
        World.Scenes.Load("menu1");
        Wait(0.1f);
        Assert.NotNull(MainSceneMgr.Ins!.Node.Find("Right/TrainingPanel"));
        GameData.MyPlayerInfo.TranningProgress = 4;
        Wait(0.1f);
        Assert.Null(MainSceneMgr.Ins.Node.Find("Right/TrainingPanel"));
    }
}
