using Msg;

namespace Korvane.Tests;

/// <summary>What is paid for comes, and comes once, whatever breaks on the way.</summary>
public sealed class PurchaseTests : IDisposable
{
    const string Gems = "korvane.gems1", Month = "korvane.month";
    const int FirstPack = 120, Daily = 30;

    readonly string _data = Directory.CreateTempSubdirectory("korvane-store").FullName;
    Sailor _sailor;

    public PurchaseTests() => _sailor = Come();

    public void Dispose()
    {
        _sailor.Dispose();
        Settings.Run = new Settings();
        Directory.Delete(_data, recursive: true);
    }

    static int Purse => GameData.MyPlayerInfo!.Gem;
    static bool IsFree => !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin;

    bool IsSettled => !File.ReadAllText(Path.Combine(_data, "store.json")).Contains("korvane");

    /// <summary>Each step from the payment to the store's last word, and what happens there.</summary>
    public static TheoryData<string, string> Runs
    {
        get
        {
            var runs = new TheoryData<string, string>();
            foreach (string product in (string[])[Gems, Month])
            {
                runs.Add(product, "nothing");
                foreach (var fault in Enum.GetValues<Fault>()) runs.Add(product, $"answer {fault}");
                runs.Add(product, "line before the question");
                runs.Add(product, "crash before the question");
                runs.Add(product, "crash before the answer");
            }
            return runs;
        }
    }

    [Theory, MemberData(nameof(Runs))]
    public void A_purchase_survives(string product, string accident)
    {
        int had = Purse, gain = product == Gems ? FirstPack : Daily;
        bool? isDelivered = null;
        if (accident.StartsWith("answer")) _sailor.Servers.Faults.Add(product == Gems ? "BoughtGoodsA" : "BuyIapPromotionA", Enum.Parse<Fault>(accident[7..]));
        if (accident == "line before the question") MainClient.Ins!.Disconnect();
        _sailor.Do(Buy());
        if (accident.StartsWith("crash"))
        {
            // The server may have heard it; the client is gone before it hears anything.
            if (accident == "crash before the answer") for (int i = 0; i < 20; i++) _sailor.Servers.Advance(0.05);
            Restart();
        }
        else _sailor.Until(() => isDelivered != null && IsFree, 120);
        if (accident == "answer Refuse") Restart();      // the store keeps it, and reports it again

        _sailor.Until(() => IsSettled && Purse == had + gain, 90, $"{Purse - had} gems have come");
        Restart();
        _sailor.Run(2);
        Assert.Equal(had + gain, Purse);

        async Routine Buy() => isDelivered = await IapMediater.Ins!.BuyProductID(product);
    }

    /// <summary>He has it, but not their answer. Servers that were started anew can't give that again: the board stays, and offers it no more.</summary>
    [Fact]
    public void Another_name_is_paid_once()
    {
        (_sailor.Servers.Accounts.All[0].Info.RenameTimes, _sailor.Servers.Accounts.All[0].Info.Gem) = (2, 200);
        _sailor.Arrive();
        MenuMgr.Ins!.Show<ModifyInfoMgr>().Name.Focus();
        _sailor.World.Input.Type("Grace");
        _sailor.Servers.Faults.Add("RenameA", Fault.Lose);
        _sailor.Press("[[settings_done]]");
        _sailor.Run(1);
        _sailor.RestartServers();
        _sailor.Until(() => GameData.MyPlayerInfo!.RenameTimes == 3 && IsFree);
        Assert.Equal((false, 200 - Config.rename_cost.Row.Cost), (ModifyInfoMgr.Ins!.Btn2.Interactable, Purse));
    }

    /// <summary>Whichever line brings the answers, and if the second question was only heard there.</summary>
    [Theory]
    [InlineData(Fault.Cut, 1)]
    [InlineData(Fault.Cut, 2)]
    [InlineData(Fault.Garble, 2)]
    [InlineData(Fault.Delay, 1)]
    public void Two_purchases_at_once_are_each_paid_once(Fault fault, int times)
    {
        _sailor.Arrive();
        var me = _sailor.Servers.Accounts.All[0].Info;
        me.Gem = 1000;
        _sailor.Servers.Faults.Add("ExchangeA", fault, times);
        Routine<ExchangeA.Types.Rlt>[] exchanges = [MainClient.Ins!.Exchange(1), MainClient.Ins.Exchange(2)];
        foreach (var exchange in exchanges) _sailor.Do(MenuMgr.Ins!.Busy(exchange));
        _sailor.Until(() => !exchanges.Any(exchange => exchange.IsRunning) && IsFree);
        Assert.All(exchanges, exchange => Assert.Equal(ExchangeA.Types.Rlt.Success, exchange.Result));
        int price = Config.exchange_shop.Of(1).Gem + Config.exchange_shop.Of(2).Gem;
        Assert.Equal((1000 - price, 1000 - price, me.Gold), (me.Gem, Purse, GameData.MyPlayerInfo!.Gold));
    }

    /// <summary>The line comes back to another player, who is not to pay for what this one wanted.</summary>
    [Fact]
    public void Nobody_pays_for_another()
    {
        using var other = new Stranger(_sailor.Servers.Ports.Main);
        other.SignIn("other");
        other.Send(new ChannelBindR { ChannelType = "GP", ChannelToken = "other" });
        _sailor.Arrive();
        var accounts = _sailor.Servers.Accounts.All;
        foreach (var account in accounts) account.Info.Gem = 1000;
        _sailor.Servers.Faults.Add("ExchangeA", Fault.Cut);
        var exchange = MainClient.Ins!.Exchange(1);
        _sailor.Do(exchange);
        GameData.SaveLoginInfo(LoginTypes.GooglePlayGames, "other", "");
        _sailor.Until(() => !exchange.IsRunning && IsFree);
        Assert.Equal((accounts[1].Id, 1000), (GameData.MyPlayerInfo!.Id, accounts[1].Info.Gem));
    }

    /// <summary>There is no player yet to whom it could be told. He hears of it as he signs in.</summary>
    [Fact]
    public void An_answer_may_find_the_login_open()
    {
        _sailor.Servers.Accounts.All[0].Info.Gem = 1000;
        _sailor.Servers.Faults.Add("ExchangeA", Fault.Delay);
        _sailor.Do(MainClient.Ins!.Exchange(1));
        _sailor.Run(1.5);
        _sailor.World.Scenes.Load("login");
        _sailor.Run(1);
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        Assert.Equal(1000 - Config.exchange_shop.Of(1).Gem, Purse);
    }

    /// <summary>They don't know what he has asked: one was done, the other never heard. He sees what he has, and may go on.</summary>
    [Fact]
    public void Servers_that_were_started_anew_take_no_gems_twice()
    {
        _sailor.Servers.Accounts.All[0].Info.Gem = 1000;
        _sailor.Arrive();
        _sailor.Servers.Faults.Add("ExchangeA", Fault.Lose);
        Routine<ExchangeA.Types.Rlt> done = MainClient.Ins!.Exchange(1), unheard = MainClient.Ins.Exchange(2), next = MainClient.Ins.Exchange(1);
        _sailor.Do(MenuMgr.Ins!.Busy(done));
        _sailor.Run(1);
        _sailor.Do(MenuMgr.Ins!.Busy(unheard));
        _sailor.RestartServers();
        _sailor.Until(() => !done.IsRunning && !unheard.IsRunning && IsFree);
        int price = Config.exchange_shop.Of(1).Gem;
        Assert.Equal((1000 - price, 1000 - price), (_sailor.Servers.Accounts.All[0].Info.Gem, Purse));
        _sailor.Do(next);
        _sailor.Until(() => !next.IsRunning);
        Assert.Equal((ExchangeA.Types.Rlt.Success, 1000 - 2 * price), (next.Result, Purse));
    }

    /// <summary>They were started anew before he heard of it: nobody is to pay again for what comes once.</summary>
    [Fact]
    public void An_offer_of_the_festival_is_gone_when_new_servers_know_that_it_was_bought()
    {
        var me = _sailor.Servers.Accounts.All[0].Info;
        (me.Lv, me.Score, me.BestScore) = (20, 3000, 3000);
        _sailor.Idle(TimeSpan.FromDays(21));
        _sailor.ComeHome();
        int offer = GameData.HolidayPromotionList.Values.First(IsForMoney).Id;
        _sailor.Servers.Faults.Add("BuyIapHolidayPromotionA", Fault.Lose);
        MenuMgr.Ins!.Show<HolidayPromotionDialogMgr>().Init(offer);
        _sailor.Press<HolidayPromotionDialogMgr>(dialog => dialog.Btn);
        _sailor.Run(1);
        _sailor.RestartServers();
        _sailor.Until(() => IsSettled && IsFree && !GameData.HolidayPromotionList.ContainsKey(offer));

        static bool IsForMoney(Msg.HolidayPromotion offer) => Config.onsale.Of(offer.Id).IapShopId != 0;
    }

    /// <summary>By who counts what the game earns.</summary>
    [Fact]
    public void What_he_has_bought_is_counted_once()
    {
        var counted = new Analytics();
        (AnalyticsMediator.Service, AttributionMediator.Service, FaceBookPlugin.Service) = (counted, counted, counted);
        _sailor.Do(IapMediater.Ins!.BuyProductID(Gems));
        _sailor.Until(() => IsSettled && IsFree);
        Restart();
        (AnalyticsMediator.Service, AttributionMediator.Service, FaceBookPlugin.Service) = (null, null, null);
        Assert.Equal(["USD 99 Gem korvane.gems1 shop", "BuyIap:korvane.gems1", "af_purchase 0.99 USD", "korvane.gems1 0.99 USD", "activated", "started"], counted.Lines);
    }

    [Fact]
    public void Where_nothing_is_sold_the_player_is_told_so()
    {
        GameConfig.SupportInBilling = false;
        int had = Purse;
        _sailor.Do(IapMediater.Ins!.BuyProductID(Gems));
        Assert.Equal("[[no_in_billing]]", _sailor.Find<PromptDialogMgr>()!.ContentText.Value);
        Assert.Equal((had, true), (Purse, IsFree));
    }

    void Restart()
    {
        _sailor.Dispose();
        _sailor = Come();
    }

    Sailor Come()
    {
        var sailor = new Sailor(settings => (settings.Data, settings.Purchases) = (_data, true));
        sailor.Login();
        sailor.Run(1);
        return sailor;
    }

    /// <summary>All who count, in one list.</summary>
    sealed class Analytics : IAnalytics, IAttribution, ISocialNetwork
    {
        public List<string> Lines { get; } = [];

        public void Business(string currency, int cents, string itemType, string itemId, string cartType, string receipt, string signature) =>
            Lines.Add($"{currency} {cents} {itemType} {itemId} {cartType}");

        public void Spent(string currency, float amount, string itemType, string itemId) => Lines.Add($"{currency} {amount} {itemType} {itemId}");

        /// <summary>Player and purchase have other numbers each time.</summary>
        public void Happened(string what) => Lines.Add(string.Join(':', what.Split(':').Take(2)));

        public void Failed(string what) => Lines.Add(what);

        public event Action<string>? Converted { add { } remove { } }
        public event Action<string>? Opened { add { } remove { } }

        public void Start() => Lines.Add("started");

        public void Happened(string what, IReadOnlyDictionary<string, string> values) => Lines.Add($"{what} {values["af_revenue"]} {values["af_currency"]}");

        public async Routine<string> SignIn() => "";

        public void Activated() => Lines.Add("activated");

        public void Bought(string productId, string currency, decimal price) => Lines.Add(FormattableString.Invariant($"{productId} {price} {currency}"));
    }
}
