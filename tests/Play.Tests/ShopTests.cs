namespace Korvane.Tests;

/// <summary>The shop on its server: what is pressed is charged once and comes, and what is too dear costs nothing.</summary>
public sealed class ShopTests : IDisposable
{
    readonly Sailor _sailor = new(settings => settings.Purchases = true);
    readonly Account _me;

    public ShopTests()
    {
        _sailor.Login();
        _me = _sailor.Servers.Accounts.All.Single();
        (_me.Info.Score, _me.Info.BestScore, _me.Info.Gold, _me.Info.Gem, _me.ChestsWon) = (500, 500, 20_000, 1000, 50);
        _sailor.Do(MainClient.Ins!.GetPlayerInfo());
        _sailor.Run(1);
        MenuMgr.Ins!.ClearDialog();
    }

    public void Dispose()
    {
        _sailor.Dispose();
        Settings.Run = new Settings();
    }

    static MyPlayer Player => GameData.MyPlayerInfo!;

    T Open<T>(ShopSection section) where T : Component
    {
        ShopSceneMgr.Open(section);
        _sailor.Until(() => _sailor.Find<T>() != null && !MenuMgr.Ins!.Loading.Node.Active);
        _sailor.Run(1);
        return _sailor.Find<T>()!;
    }

    [Fact]
    public void Two_quick_presses_buy_once()
    {
        var pieces = Open<PartsPanelUI>(ShopSection.Pieces);
        var offer = GameData.ShopPiceList[0];
        long gold = Player.Gold;
        pieces.Shelf[1].Clicked!();
        pieces.Shelf[1].Clicked!();
        _sailor.Run(2);
        Assert.Equal((0, gold - offer.Price), (offer.LeftNum, Player.Gold));
        Assert.Equal(Player.Gold, _me.Info.Gold);
    }

    /// <summary>On servers so near, each press but the last has its answer before the next one comes.</summary>
    [Fact]
    public void A_hammered_button_buys_once()
    {
        var gold = Open<GoldPanelUI>(ShopSection.Gold);
        var pack = gold.Shelf[gold.Shelf.Node.All<ShelfCard>().Count() - 3];
        for (int press = 0; press < 5; press++)
        {
            Hand.Tap(_sailor.World, pack.Buy.Node);
            _sailor.Run(0.12);
        }
        _sailor.Run(1);
        Assert.Equal((980, 980), (_me.Info.Gem, Player.Gem));
    }

    [Fact]
    public void Who_has_too_little_is_shown_the_way_and_charged_nothing()
    {
        var gold = Open<GoldPanelUI>(ShopSection.Gold);
        Player.Gem = _me.Info.Gem = 19;
        _sailor.Run(1);
        gold.Shelf[gold.Shelf.Node.All<ShelfCard>().Count() - 3].Clicked!();
        _sailor.Run(1);
        Assert.Equal("[[diamond_not_enough]]", _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
        Assert.Equal(19, _me.Info.Gem);
    }

    [Fact]
    public void A_chest_shows_its_inside_before_it_is_paid()
    {
        Open<ChestPanelUI>(ShopSection.Chests).Shelf[0].Clicked!();
        _sailor.Until(() => _sailor.Find<ShopBoxDialog>() is { Animationing: false });
        int price = _sailor.Find<ShopBoxDialog>()!.Btn.Cost.Gems;
        _sailor.Find<ShopBoxDialog>()!.BtnOnclick();
        _sailor.World.Input.PressBack();       // too late
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        Assert.NotEmpty(CardResourceMgr.Ins!.Cards);
        Assert.Equal((1000 - price, 4), (_me.Info.Gem, GameData.ShopChestList[0].LeftNum));
    }

    /// <summary>Who leaves the film early still has his gift to take.</summary>
    [Fact]
    public void A_free_chest_costs_a_film()
    {
        MenuMgr.Ins!.Open<GiftBoxDialog>(gift => gift.Init(1));
        _sailor.Until(() => _sailor.Find<GiftBoxDialog>() is { Animationing: false });
        var gift = _sailor.Find<GiftBoxDialog>()!;
        gift.BtnOnclick();
        _sailor.Until(() => Film != null);
        _sailor.World.Input.PressBack();       // leaves the film, and only that
        _sailor.Run(1);
        Assert.Equal((1, false), (GameData.GiftStep, MenuMgr.Ins!.Loading.Node.Active));

        gift.BtnOnclick();
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active, 30);
        Assert.Equal((2, false), (GameData.GiftStep, GameData.IsGiftDue));
    }

    /// <summary>He has it all the same: he sees what was in it, and is no longer offered it.</summary>
    [Fact]
    public void A_free_chest_whose_answer_cannot_be_read_opens_once_the_line_is_back()
    {
        MenuMgr.Ins!.Open<GiftBoxDialog>(gift => gift.Init(1));
        _sailor.Until(() => _sailor.Find<GiftBoxDialog>() is { Animationing: false });
        _sailor.Servers.Faults.Add("PickFreeChestA", Fault.Garble);
        long gold = Player.Gold;
        _sailor.Find<GiftBoxDialog>()!.BtnOnclick();
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active && _sailor.Find<GiftBoxDialog>() == null);
        Assert.Equal(_me.Info.Gold - gold, CardResourceMgr.Ins!.Cards.Single(card => card.Type == MyCard.Gold).Num);
    }

    /// <summary>He has paid for it. Whoever pressed again would buy the next one.</summary>
    [Fact]
    public void An_offered_chest_whose_answer_is_lost_opens_too()
    {
        _sailor.Do(MainClient.Ins!.RefreshShop());
        _sailor.Run(1);
        var offer = GameData.ShopPromotionList.Values.First(offer => offer.PromotionType == Msg.PromotionType.PtChest);
        MenuMgr.Ins!.Show<PromotionDialogMgr>().Init((Type: 1, offer.Index));
        _sailor.Until(() => _sailor.Find<PromotionDialogMgr>() is { Animationing: false });
        _sailor.Servers.Faults.Add("BuyPromotionA", Fault.Cut);
        _sailor.Find<PromotionDialogMgr>()!.Buy();
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active && _sailor.Find<PromotionDialogMgr>() == null);
    }

    /// <summary>He is at the till when its last seconds run out.</summary>
    [Fact]
    public void A_chest_whose_offer_ends_while_it_is_paid_for_opens_all_the_same()
    {
        var till = new Till(IapMediater.Store!);
        IapMediater.Store = till;
        _sailor.Do(MainClient.Ins!.RefreshShop());
        _sailor.Run(1);
        var offer = GameData.ShopPromotionList.Values.First(offer => offer.PromotionType == Msg.PromotionType.PtIap);
        _sailor.Idle(GameData.ShopPromotionRefreshTimes[offer.Index] - GameData.Now - TimeSpan.FromSeconds(3));
        Hand.DismissGreetings();
        MenuMgr.Ins!.Show<PromotionDialogMgr>().Init((Type: 1, offer.Index));
        _sailor.Run(1);
        _sailor.Find<PromotionDialogMgr>()!.Buy();
        _sailor.Run(5);
        till.Pay();
        _sailor.Until(() => MenuMgr.Ins.OpenBoxCanvas.Active && CardResourceMgr.Ins!.Cards.Count > 0, 5);
        _sailor.Until(() => _sailor.Find<PromotionDialogMgr>() == null, 5);
    }

    /// <summary>The next day has other pieces on offer, and he never wanted those.</summary>
    [Fact]
    public void Who_says_yes_when_the_offer_is_gone_buys_nothing()
    {
        var offers = Open<PromotionPanelUI>(ShopSection.Offers);
        var offer = GameData.ShopPromotionList.Values.First(offer => offer.PromotionType == Msg.PromotionType.PtParts);
        offers.ClickToNext(next: true);
        _sailor.Run(2);
        offers.Buy(offers.Lines[0].Line);
        _sailor.Run(1);
        var question = _sailor.Find<PromptDialogMgr>()!;
        while (GameData.ShopPromotionList[offer.Index].Param == offer.Param)
        {
            _sailor.Idle(TimeSpan.FromDays(1));
            _sailor.Run(2);
        }
        _sailor.Tap(question.Btn1);
        _sailor.Run(2);
        Assert.Equal(1000, _me.Info.Gem);
    }

    /// <summary>He has taken those of his first gems, and pays for more.</summary>
    [Fact]
    public void Skin_tokens_that_come_with_later_gems_are_in_his_purse_at_once()
    {
        while (GameData.SkinTokenActiveInfo == null)
        {
            _sailor.Idle(TimeSpan.FromDays(1));
            _sailor.Run(3);
        }
        _sailor.Do(IapMediater.Ins!.BuyProductID("korvane.gems2"));
        _sailor.Until(() => Due.SkinTokens);
        _sailor.Do(MainClient.Ins!.ReceiveGiveSkinToken());
        _sailor.Until(() => Player.SkinToken == 4);
        _sailor.Do(IapMediater.Ins.BuyProductID("korvane.gems3"));
        _sailor.Until(() => Player.SkinToken == 12);
        Assert.Equal(12, _me.Info.SkinToken);
    }

    [Fact]
    public void An_extra_chest_that_he_has_left_is_not_offered_again()
    {
        _me.Info.ExtraChest = new() { Quality = 3, Arena = 1, RemainTime = 3600 };
        _sailor.Do(MainClient.Ins!.GetPlayerInfo());
        _sailor.Run(1);
        MenuMgr.Ins!.Show<ExtraBoxDialogMgr>();
        _sailor.Until(() => _sailor.Find<ExtraBoxDialogMgr>() is { Animationing: false });
        _sailor.Servers.Faults.Add("PickExtraChestA", Fault.Cut);
        _sailor.Find<ExtraBoxDialogMgr>()!.Btn1Onclick();
        _sailor.Until(() => _sailor.Find<ExtraBoxDialogMgr>() == null);
    }

    /// <summary>Each shelf is found by its button, with its name in sight; and a chest that is too dear cannot be ordered.</summary>
    [Fact]
    public void Every_shelf_has_a_way_to_it()
    {
        var shop = Open<ShopSceneMgr>(ShopSection.Pieces);
        Assert.True(shop.Dot.IsShown);
        Hand.Tap(_sailor.World, shop.Node.Get("Bg/Counter/Btns/Gems"));
        _sailor.Run(1);
        Assert.Equal(-shop.Shelves[2].AnchoredY, shop.View.Offset + 66, 1f);

        Player.Gem = _me.Info.Gem = 39;
        _sailor.Find<ChestPanelUI>()!.Shelf[0].Clicked!();
        _sailor.Until(() => _sailor.Find<ShopBoxDialog>() is { Animationing: false });
        Assert.False(_sailor.Find<ShopBoxDialog>()!.Btn.Button.Interactable);
    }

    [Fact]
    public void The_subscription_opens_its_chest_and_then_pays_the_first_day()
    {
        Open<VipPanelUI>(ShopSection.Subscription);
        int gems = Player.Gem;
        _sailor.Do(Subscription.Buy());
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        Assert.Equal(gems, MenuMgr.Ins!.TopMgr.Gem.Value);       // the award is shown when one takes it
        MenuMgr.Ins.HideOpenBoxPanel();
        _sailor.Run(1);
        _sailor.Find<VipDialogMgr>()!.BtnOnclick();
        _sailor.Until(() => _sailor.Find<VipDialogMgr>() == null);
        _sailor.Run(3);
        Assert.Equal((gems + 30, gems + 30), (Player.Gem, MenuMgr.Ins.TopMgr.Gem.Value));
        Assert.True(Subscription.IsRunning);
    }

    /// <summary>Each kind of offer, bought where it pops up: it goes, and what it held has come, as the server has it.</summary>
    [Theory]
    [InlineData(Msg.PromotionType.PtChest)]
    [InlineData(Msg.PromotionType.PtIap)]
    [InlineData(Msg.PromotionType.PtNewIapParts)]
    [InlineData(Msg.PromotionType.PtIapParts)]
    [InlineData(Msg.PromotionType.PtIapCaptain)]
    public void An_offer_that_pops_up_is_sold_once(Msg.PromotionType type)
    {
        (_me.Info.Score, _me.Info.BestScore, _me.PaidOffersTurn) = (3000, 3000, 0);
        _sailor.Do(MainClient.Ins!.GetPlayerInfo());
        _sailor.Do(MainClient.Ins!.RefreshShop());
        _sailor.Run(1);
        var offer = GameData.ShopPromotionList.Values.First(offer => offer.PromotionType == type);
        MenuMgr.Ins!.Show<PromotionDialogMgr>().Init((Type: 1, offer.Index));
        _sailor.Run(1);
        int before = Pieces;
        var dialog = _sailor.Find<PromotionDialogMgr>()!;
        Assert.Equal(type is Msg.PromotionType.PtChest or Msg.PromotionType.PtIap, dialog.LookBtn.Active);
        dialog.Buy(null);
        dialog.Buy(null);
        _sailor.Run(3);
        if (type is Msg.PromotionType.PtChest or Msg.PromotionType.PtIap)
        {
            Assert.True(MenuMgr.Ins.OpenBoxCanvas.Active);
            Assert.NotEmpty(CardResourceMgr.Ins!.Cards);
            MenuMgr.Ins.HideOpenBoxPanel();
            _sailor.Run(1);
        }
        Assert.Null(_sailor.Find<PromotionDialogMgr>());
        Assert.False(GameData.ShopPromotionList.ContainsKey(offer.Index));
        Assert.True(Pieces > before);
        Assert.Equal((_me.Info.Gold, _me.Info.Gem), (Player.Gold, Player.Gem));
        Assert.Equal(_me.Ships.Sum(ship => ship.ArmorPices + ship.CannonPices), GameData.AllShips.Values.Sum(ship => ship.ArmorPices + ship.CannonPices));
    }

    [Fact]
    public void Who_has_built_a_ship_is_no_longer_offered_what_that_takes()
    {
        (_me.Info.Score, _me.Info.BestScore, _me.PaidOffersTurn) = (3000, 3000, 0);
        foreach (var ship in _me.Ships) ship.ArmorPices = ship.CannonPices = ship.TorpedoPices = ship.HornsPices = 9;
        _sailor.Do(MainClient.Ins!.RefreshShop());
        _sailor.Run(1);
        var offer = GameData.ShopPromotionList.Values.Single(IsNewShip);
        _sailor.Do(MainClient.Ins!.BuildShip(Config.rmb_promotion.Of(offer.Param).ShipId));
        _sailor.Run(1);
        Assert.DoesNotContain(GameData.ShopPromotionList.Values, IsNewShip);
        _sailor.Do(MainClient.Ins!.RefreshShop());
        _sailor.Run(1);
        Assert.DoesNotContain(GameData.ShopPromotionList.Values, IsNewShip);

        static bool IsNewShip(Msg.ShopPromotion offer) => offer.PromotionType == Msg.PromotionType.PtNewIapParts;
    }

    [Fact]
    public void The_other_games_theatre_opens_when_the_last_greeting_is_leaving()
    {
        (Player.ShowAdPromotion, Player.FightTimes, OtherGameTrailer.Times) = (true, 300, 0);
        MenuMgr.Ins!.ShowPromptDialog("[[exit_prompt]]", 1).Node.Destroy();
        MainSceneMgr.Ins!.Trailer.CheckShow();
        _sailor.Run(1);
        Assert.True(MainSceneMgr.Ins.Trailer.Theatre.IsShown);
    }

    static int Pieces => GameData.AllShips.Values.Sum(ship => ship.ArmorPices + ship.CannonPices + ship.TorpedoPices + ship.RamPices) + GameData.AllCaptains.Values.Sum(captain => captain.Pices);

    [Fact]
    public void A_subscription_whose_answer_is_lost_still_pays_its_first_day()
    {
        Open<VipPanelUI>(ShopSection.Subscription);
        int gems = Player.Gem;
        _sailor.Servers.Faults.Add("BuyIapPromotionA", Fault.Cut);
        _sailor.Do(Subscription.Buy());
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        MenuMgr.Ins!.HideOpenBoxPanel();
        _sailor.Until(() => _sailor.Find<VipDialogMgr>() is { Animationing: false } && !MenuMgr.Ins!.Loading.Node.Active);
        _sailor.Run(1);
        _sailor.Find<VipDialogMgr>()!.BtnOnclick();
        _sailor.Until(() => _sailor.Find<VipDialogMgr>() == null);
        _sailor.Run(3);
        Assert.Equal((gems + 30, gems + 30, true), (Player.Gem, MenuMgr.Ins!.TopMgr.Gem.Value, Subscription.IsRunning));
    }

    /// <summary>It was paid for and given, but nobody heard it: he is not asked to pay again.</summary>
    [Fact]
    public void A_pass_whose_answer_is_lost_is_no_longer_for_sale()
    {
        MenuMgr.Ins!.Open<BattlePassVipMgr>();
        _sailor.Until(() => _sailor.Find<BattlePassVipMgr>() is { Animationing: false });
        _sailor.Servers.Faults.Add("BuyIapPromotionA", Fault.Cut);
        _sailor.Find<BattlePassVipMgr>()!.Btn2Onclick();
        _sailor.Until(() => _sailor.Find<BattlePassVipMgr>() == null);
        Assert.Equal((2, true), (_me.PassVip, PassLevel.HasPremium));
    }

    HomeFilm? Film => _sailor.World.Root.All<HomeFilm>().FirstOrDefault();

    /// <summary>A store at which one is asked to pay, and does so when he likes.</summary>
    sealed class Till(IStore store) : IStore
    {
        string _product = "";

        public void Initialize(IReadOnlyList<string> products, IStoreListener listener) => store.Initialize(products, listener);
        public void Purchase(string product) => _product = product;
        public void Pay() => store.Purchase(_product);
        public void Confirm(StorePurchase purchase) => store.Confirm(purchase);
    }
}
