using Msg;

namespace Korvane;

/// <summary>The shop with all that it can have, and each of its offers and dialogs.</summary>
static class ShopStages
{
    [Template("Stages/Shop")]
    static Node Shop() => Stage.Menu(Stock, _ => ShopSceneMgr.Open(ShopSection.Offers));

    /// <summary>Its lower shelves, and nothing on offer beside them.</summary>
    [Template("Stages/ShopEnd")]
    static Node ShopEnd() => Stage.Menu(() =>
    {
        Stock();
        GameData.ShopPromotionList.Clear();
        GameData.VipEndTime = GameData.TimeIn(18 * 86_400);
    }, _ => ShopSceneMgr.Open(ShopSection.Subscription));

    [Template("Stages/ShopHoliday")]
    static Node ShopHoliday() => Stage.Menu(() =>
    {
        Stock();
        GameData.Offer(new HolidayPromotion { Id = 2, RefreshSeconds = 116_400 });
    }, _ => ShopSceneMgr.Open(ShopSection.Offers));

    [Template("Stages/ShopChest")]
    static Node Chest() => Stage.Menu(Stock, menu => menu.Open<ShopBoxDialog>(dialog => dialog.Init(23)));

    [Template("Stages/Gift")]
    static Node Gift() => Stage.Menu(Stock, menu => menu.Open<GiftBoxDialog>(gift => gift.Init(2)));

    [Template("Stages/LeagueChest")]
    static Node LeagueChest() => Stage.Menu(() =>
    {
        Stock();
        GameData.MyPlayerInfo!.LeagueState = LeagueStates.Chest;
    }, menu => menu.Open<LeagueChestMgr>());

    [Template("Stages/OfferShip")]
    static Node OfferShip() => Offer(PromotionType.PtNewIapParts, 21);

    [Template("Stages/OfferPack")]
    static Node OfferPack() => Offer(PromotionType.PtIap, 4);

    [Template("Stages/OfferChest")]
    static Node OfferChest() => Offer(PromotionType.PtChest, 14);

    [Template("Stages/OfferPieces")]
    static Node OfferPieces() => Offer(PromotionType.PtParts, 9, "1,0,0,0");

    [Template("Stages/OfferCaptain")]
    static Node OfferCaptain() => Offer(PromotionType.PtIapCaptain, 31);

    [Template("Stages/OfferGems")]
    static Node OfferGems() => Stage.Menu(Stock, menu => menu.Show<PromotionDialogMgr>().Init((2, 2)));

    [Template("Stages/Holiday")]
    static Node Holiday() => HolidayOffer(2);

    [Template("Stages/HolidayGems")]
    static Node HolidayGems() => HolidayOffer(1);

    [Template("Stages/Vip")]
    static Node Vip() => Stage.Menu(Stock, menu => menu.Show<VipDialogMgr>().Init(1));

    [Template("Stages/VipRunning")]
    static Node VipRunning() => Stage.Menu(Subscribed, menu => menu.Show<VipDialogMgr>().Init(3));

    [Template("Stages/VipDay")]
    static Node VipDay() => Stage.Menu(Subscribed, menu => menu.Show<VipDialogMgr>().Init(2));

    [Template("Stages/Gifts")]
    static Node Gifts() => Stage.Menu(Stock, menu => menu.Open<GiftsSceneMgr>());

    [Template("Stages/VideoRewards")]
    static Node VideoRewards() => Stage.Menu(Stock, menu => menu.Open<MainAdDialogMgr>());

    [Template("Stages/OtherGame")]
    static Node OtherGame() => Stage.Menu(() =>
    {
        Stock();
        GameData.MyPlayerInfo!.HasReceivedAdPromotion = false;
    }, menu => menu.Open<AdPromotionDialogMgr>());

    [Template("Stages/Trailer")]
    static Node Trailer() => Stage.Menu(Stock, _ => MainSceneMgr.Ins!.Trailer.Open());

    [Template("Stages/Film")]
    static Node Film() => App.Ins!.World.Templates.Make("Scenes/HomeFilm")!;

    static Node Offer(PromotionType type, int param, string state = "0") => Stage.Menu(Stock, menu =>
    {
        GameData.Offer(new ShopPromotion { Index = 50, PromotionType = type, Param = param, State = state, RefreshSeconds = 116_400 });
        menu.Show<PromotionDialogMgr>().Init((1, 50));
    });

    static Node HolidayOffer(int id) => Stage.Menu(Stock, menu =>
    {
        GameData.Offer(new HolidayPromotion { Id = id, RefreshSeconds = 116_400 });
        menu.Show<HolidayPromotionDialogMgr>().Init(id);
    });

    static void Subscribed()
    {
        Stock();
        GameData.VipEndTime = GameData.TimeIn(18 * 86_400 - 600);
    }

    /// <summary>What a server deals on a good day.</summary>
    static void Stock()
    {
        SamplePlayer.SetOut();
        IapMediater.Ins!.InitializePurchasing();
        GameData.ShopRefreshTime = GameData.TimeIn(22_360);
        GameData.ShopFree = new ShopFreeAwards { Gold = 100 };
        GameData.HasDoubleToken.AddRange([2, 4, 5, 6]);
        (GameData.MyPlayerInfo!.GiftProcess, GameData.MyPlayerInfo.LastDaily) = (2, GameData.TimeAgo(40_000));
        int id = 0;
        foreach (var (ship, module, num, price) in ((int, int, int, int)[])[(3, 2, 8, 240), (5, 1, 4, 280), (9, 3, 4, 280), (11, 4, 2, 380), (2, 3, 0, 240)])
            GameData.ShopPiceList.Add(new ShopPice { Id = ++id, ShipCfgId = ship, PiceType = (ModuleType)module, LeftNum = num, Price = price });
        foreach (var row in Config.chest_shop.All) GameData.ShopChestList.Add(new ShopChest { ChestCfgId = row.Id, LeftNum = row.MaxNum });
        GameData.ShopPromotionList.Clear();
        GameData.Offer(new ShopPromotion { Index = 1, PromotionType = PromotionType.PtIap, Param = 5, State = "0", RefreshSeconds = 116_400 });
        GameData.Offer(new ShopPromotion { Index = 2, PromotionType = PromotionType.PtParts, Param = 9, State = "0,0,1,0", RefreshSeconds = 72_000 });
    }
}
