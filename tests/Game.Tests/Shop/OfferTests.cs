using Msg;

namespace Korvane.Tests;

/// <summary>Special offers beside the shelves: which one is shown, and what becomes of it.</summary>
public sealed class OfferTests : MenuFixture
{
    readonly PromotionPanelUI _panel;

    public OfferTests()
    {
        (GameData.MyPlayerInfo!.Score, GameData.MyPlayerInfo.BestScore) = (500, 500);
        GameData.ShopRefreshTime = GameData.TimeIn(5000);
        GameData.ShopChestList.Add(new ShopChest { ChestCfgId = 12, LeftNum = 1 });
        Offer(1, PromotionType.PtChest, 14, seconds: 60);
        Offer(2, PromotionType.PtParts, 9, seconds: -1);
        Offer(3, PromotionType.PtParts, 5, seconds: 0);
        ShopSceneMgr.Open(ShopSection.Gems);
        Wait(1);
        _panel = PromotionPanelUI.Ins!;
    }

    string Shown => _panel.Title.Value!;

    /// <summary>The third had ended before the shop was opened.</summary>
    [Fact]
    public void They_take_turns_and_what_ends_makes_room()
    {
        Assert.Equal(("[[promotion_chest2]]", true), (Shown, _panel.Btn1.Active));
        Wait(8.5f);
        Assert.Equal(Ship(9), Shown);
        _panel.ClickToNext(next: false);
        _panel.ClickToNext(next: false);      // one slide at a time
        Wait(1);
        Assert.Equal("[[promotion_chest2]]", Shown);

        GameData.ShopPromotionRefreshTimes[1] = GameData.Now;
        Wait(1);
        Assert.Equal((Ship(9), false, false), (Shown, _panel.Btn1.Active, _panel.Timer.Active));
        GameData.ReplacePromotion(2, new ShopPromotion { Index = 8, PromotionType = PromotionType.PtParts, Param = 5, State = "0,0,0,0", RefreshSeconds = 60 });
        GameData.HasChanged();
        Wait(1);
        Assert.Equal(Ship(5), Shown);
        GameData.ReplacePromotion(8, null);
        GameData.HasChanged();
        Wait(1);
        Assert.False(_panel.Node.Active);
    }

    [Fact]
    public void Holidays_come_before_all_others()
    {
        GameData.Offer(new HolidayPromotion { Id = 1, RefreshSeconds = 3 });
        Assert.Equal("[[onsale_title1]]", Assert.Single(PromotionItem.All()).Title);
        GameData.HolidayPromotionRefreshTimes[1] = GameData.Now;
        Assert.Equal(2, PromotionItem.All().Count);
    }

    /// <summary>Whoever goes on with Enter after a battle may meet an offer. Pressed, it would say that the gems don't suffice.</summary>
    [Fact]
    public void An_enter_too_many_buys_nothing()
    {
        GameData.Offer(new HolidayPromotion { Id = 1, RefreshSeconds = 60 });
        Menu.Show<HolidayPromotionDialogMgr>().Init(1);
        Wait(0.5f);
        World.Input.Keys.Press(Key.Enter);
        Wait(0.5f);
        Assert.Single(Menu.DialogPanel.Children);
    }

    /// <summary>Pieces that a level needs, from level 1 on, and how far so many lead.</summary>
    [Theory]
    [InlineData(9, 1)]
    [InlineData(29, 1)]
    [InlineData(30, 2)]
    [InlineData(80, 3)]
    [InlineData(900, 3)]
    public void Pieces_lead_a_captain_so_far(int pieces, int level) => Assert.Equal(level, PromotionCaptainUI.Level(pieces, [0, 10, 20, 50]));

    /// <summary>Like the next larger of packs of 100 and 500.</summary>
    [Theory]
    [InlineData(99, 1)]
    [InlineData(100, 2)]
    [InlineData(9000, 2)]
    public void An_amount_looks_as_large_as_it_is(int amount, int pile) => Assert.Equal(pile, OfferLine.Pile(amount, [100, 500]));

    /// <summary>Steps of a day's free chests: the one after the last waits for the next day.</summary>
    [Theory]
    [InlineData(1, 0, 1, true)]
    [InlineData(2, 100, 2, false)]
    [InlineData(2, 14_400, 2, true)]
    [InlineData(4, 50_000, 4, false)]
    public void Free_chests_come_one_after_another(int process, int secondsAgo, int step, bool isDue)
    {
        (GameData.MyPlayerInfo!.GiftProcess, GameData.MyPlayerInfo.LastDaily, GameData.MyPlayerInfo.GiftRefreshTime) = (process, GameData.TimeAgo(secondsAgo), GameData.TimeIn(60));
        Assert.Equal((step, isDue), (GameData.GiftStep, GameData.IsGiftDue));
        GameData.MyPlayerInfo.GiftRefreshTime = GameData.Now;
        if (process > GameData.Gifts) Assert.True(GameData.IsGiftDue);
    }

    static string Ship(int id) => Config.ships.Of(id).Name;

    static void Offer(int index, PromotionType type, int param, int seconds) =>
        GameData.Offer(new ShopPromotion { Index = index, PromotionType = type, Param = param, State = type == PromotionType.PtParts ? "0,0,0,0" : "0", RefreshSeconds = seconds });
}
