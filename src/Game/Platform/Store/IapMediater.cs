using System.Text.Json;
using Msg;

namespace Korvane;

/// <summary>
/// The one way to whatever costs money. The store takes the payment, the main server checks the receipt and gives the goods, and only then
/// the store hears that the purchase is over. One that a crash or a lost line has left open is taken up again after the next sign-in; what
/// it was for follows from its product.
/// </summary>
public sealed class IapMediater : Component, ISingle<IapMediater>, IStoreListener
{
    const int PayChannel = 1;

    readonly Dictionary<string, StoreProduct> _products = [];

    /// <summary>Paid for, and not yet confirmed.</summary>
    readonly List<StorePurchase> _open = [];

    /// <summary>Those that the server is still to be asked about, one after another.</summary>
    readonly Queue<StorePurchase> _due = [];

    Job? _settling;

    /// <summary>What the player waits for.</summary>
    Order? _order;

    public static IapMediater? Ins => ISingle<IapMediater>.Ins;

    /// <summary>A platform that has a store sets it.</summary>
    public static IStore? Store { get; set; }

    public bool IsInitialized { get; private set; }

    /// <summary>After each sign-in: connects to the store, or takes up what is still open.</summary>
    public void InitializePurchasing()
    {
        _due.Clear();
        if (!IsInitialized) Store?.Initialize([.. Config.iaps_shop.All.Select(row => row.ProductId)], this);
        else foreach (var purchase in _open) Settle(purchase);
    }

    /// <summary>Such as "USD 4.99"; empty until the store has told it, and for what it doesn't have.</summary>
    public string GetPriceByID(string productId) =>
        _products.TryGetValue(productId, out var product) ? string.Create(LanguagesTool.Culture, $"{product.Currency} {product.Price}") : "";

    /// <summary>
    /// Lets the player buy something, behind the spinner. True: he has it, and <see cref="GameData"/> knows; cards of a chest lie ready.
    /// False: he has been told why not.
    /// </summary>
    public async Routine<bool> BuyProductID(string productId)
    {
        if (!GameConfig.SupportInBilling)
        {
            MenuMgr.Ins!.Refuse("[[no_in_billing]]");
            return false;
        }
        if (_order != null || GetPriceByID(productId) == "") return false;
        SoundMgr.Play("ButtonOn");
        CardResourceMgr.Ins!.ClearCards();
        var order = _order = new Order(productId);
        try
        {
            Store!.Purchase(productId);
            await MenuMgr.Ins!.Busy(Outside.Ask(Outcome(order), false));
            // What the store says later is still heard, and comes as paid for earlier.
            if (order.IsDelivered == null) End(order, isDelivered: false, "[[buy_failed]]");
        }
        finally
        {
            _order = null;
        }
        return order.IsDelivered == true;
    }

    static async Routine<bool> Outcome(Order order)
    {
        await Wait.Until(() => order.IsDelivered != null);
        return order.IsDelivered == true;
    }

    void IStoreListener.OnInitialized(IReadOnlyList<StoreProduct> products)
    {
        IsInitialized = true;
        foreach (var product in products) _products.TryAdd(product.Id, product);
    }

    void IStoreListener.OnInitializeFailed(string reason) => Log.Warn($"The store does not answer: {reason}");

    void IStoreListener.OnPurchaseFailed(string product, string reason)
    {
        Log.Info($"{product} was not bought: {reason}");
        if (_order?.Product == product) End(_order, isDelivered: false, "[[buy_failed]]");
    }

    void IStoreListener.ProcessPurchase(StorePurchase purchase)
    {
        if (_open.Exists(open => open.Id == purchase.Id)) return;
        _open.Add(purchase);
        Settle(purchase);
    }

    void Settle(StorePurchase purchase)
    {
        _due.Enqueue(purchase);
        if (_settling is not { IsRunning: true }) _settling = Play(SettleAll());
    }

    /// <summary>Where no answer comes it ends, and is begun anew after the next sign-in.</summary>
    async Routine SettleAll()
    {
        while (_due.TryDequeue(out var purchase))
        {
            var result = await Ask(purchase);
            if (result == Result.Credited) Report(purchase);
            if (result != Result.Refused)
            {
                _open.Remove(purchase);
                Store!.Confirm(purchase);
            }
            if (_order?.Product == purchase.Product) End(_order, isDelivered: result == Result.Credited, result == Result.Refused ? "[[buy_failed]]" : "[[buy_success]]");
            else if (result == Result.Credited) MenuMgr.Ins?.ShowTips("[[buy_success]]");      // it was paid for earlier
        }
    }

    /// <summary>Has the main server check the receipt and give the goods.</summary>
    static async Routine<Result> Ask(StorePurchase purchase)
    {
        if (Read(purchase) is not var (bought, signature) || Config.iaps_shop.All.FirstOrDefault(row => row.ProductId == purchase.Product) is not { } goods)
        {
            Log.Warn($"The receipt of {purchase.Product} cannot be read.");
            return Result.Refused;
        }
        var client = MainClient.Ins!;
        switch (goods.IapType)
        {
            case Goods.Gems:
                var gems = await client.BuyGem(PayChannel, bought, signature);
                if (gems == BoughtGoodsA.Types.Rlt.Ok) GameData.HasDoubleToken.Remove(goods.Id);
                return gems switch { BoughtGoodsA.Types.Rlt.Ok => Result.Credited, BoughtGoodsA.Types.Rlt.ErrRepeatOrderErr => Result.Repeated, _ => Result.Refused };
            case Goods.HolidayOffer:
                var offer = Config.onsale.All.FirstOrDefault(row => row.IapShopId == goods.Id);
                GameData.CurHolidayPromotionId = offer?.Id ?? 0;
                return (await client.BuyIapHolidayPrmotion(PayChannel, bought, signature, offer?.IsChest == 1)).Rlt switch
                {
                    BuyIapHolidayPromotionA.Types.Rlt.Success => Result.Credited,
                    BuyIapHolidayPromotionA.Types.Rlt.ErrRepeatOrderErr => Result.Repeated,
                    _ => Result.Refused,
                };
            default:
                GameData.CurIapPromotionIndex = IndexOf(goods);
                return (await client.BuyIapPrmotion(PayChannel, bought, signature)).Rlt switch
                {
                    BuyIapPromotionA.Types.Rlt.Success => Result.Credited,
                    BuyIapPromotionA.Types.Rlt.ErrRepeatOrderErr => Result.Repeated,
                    _ => Result.Refused,
                };
        }
    }

    /// <summary>An offer that is gone since has none, and is paid out all the same.</summary>
    static int IndexOf(Config.iaps_shop.Types.Record goods) => goods.IapType switch
    {
        Goods.Subscription => -1,
        Goods.BattlePass => -2,
        Goods.ClanPack => -3,
        Goods.OwnChoice => -4,
        _ => GameData.ShopPromotionList.Values.FirstOrDefault(offer => offer.Param == goods.PromotionId && GameData.IsForMoney(offer))?.Index ?? 0,
    };

    /// <summary>To whoever counts what the game earns.</summary>
    void Report(StorePurchase purchase)
    {
        if (!_products.TryGetValue(purchase.Product, out var product) || Read(purchase) is not var (_, signature)) return;
        string offer = Config.iaps_shop.All.First(row => row.ProductId == purchase.Product).IapType switch
        {
            Goods.Gems => "Gem",
            Goods.Subscription => "Vip",
            Goods.HolidayOffer => "HPromotion",
            Goods.BattlePass => "Bp",
            Goods.ClanPack => "ClanPack",
            Goods.OwnChoice => "CustomizePack",
            _ => "Promotion",
        };
        AnalyticsMediator.BuyIapEvent(offer, product.Id, purchase.Receipt, signature, "shop");
        AnalyticsMediator.UserBuyIapEvent(Common.ID2String(GameData.MyPlayerInfo!.Id), product.Id, purchase.Id);
        AttributionMediator.LogEventPurchase(product.Id, product.Currency, product.Price);
        ADUtil.Tell(network => network.Bought(product.Price, product.Currency));
        FaceBookPlugin.LogPurchase(product.Id, product.Currency, product.Price);
    }

    static (string Bought, string Signature)? Read(StorePurchase purchase)
    {
        try
        {
            using var receipt = JsonDocument.Parse(purchase.Receipt);
            using var payload = JsonDocument.Parse(receipt.RootElement.GetProperty("Payload").GetString()!);
            return (payload.RootElement.GetProperty("json").GetString()!, payload.RootElement.GetProperty("signature").GetString()!);
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException or ArgumentNullException)
        {
            return null;
        }
    }

    /// <param name="tip">Said where the screen has nothing to show: it was refused, or had come with an answer that got lost.</param>
    static void End(Order order, bool isDelivered, string tip)
    {
        order.IsDelivered = isDelivered;
        if (!isDelivered) MenuMgr.Ins?.ShowTips(tip);
    }

    enum Result { Refused, Credited, Repeated }

    sealed class Order(string product)
    {
        public string Product => product;

        /// <summary>Null until it is known.</summary>
        public bool? IsDelivered { get; set; }
    }
}
