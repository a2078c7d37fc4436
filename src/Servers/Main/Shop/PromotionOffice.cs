using Msg;

namespace Korvane;

/// <summary>
/// The shop's special offers: each day a chest and the pieces of one ship, for gems or gold. Where a store sells for money there are
/// others for that, which stay for two days; and while the festival lasts, it has offers of its own.
/// </summary>
sealed class PromotionOffice : Office
{
    const int PaidDays = 2, FirstPaid = 101;

    public PromotionOffice(MainServer server) : base(server)
    {
        On<BuyPromotionR>(Buy);
        On<BuyHolidayPromotionR>(BuyHoliday);
    }

    bool HasStore => Server.Settings.StoreKey != "";

    static IEnumerable<Config.rmb_promotion.Types.Record> Deals => Config.rmb_promotion.All.Where(deal => deal.Active == 1);

    /// <param name="open">Ships that he can have.</param>
    public void Deal(Account me, RefreshShopA shop, Ship[] open)
    {
        me.PromotedChests.Clear();
        var chests = Config.chest_promotion.All;
        shop.Promotion.Add(new ShopPromotion { Index = 1, PromotionType = PromotionType.PtChest, Param = Dice.Pick(chests).ChestId, State = "0" });
        shop.Promotion.Add(new ShopPromotion { Index = 2, PromotionType = PromotionType.PtParts, Param = Dice.Pick(open).CfgId, State = "0,0,0,0" });
    }

    public void Show(Account me, RefreshShopA shop)
    {
        foreach (var offer in shop.Promotion) offer.RefreshSeconds = Calendar.DayEnds;
        shop.HolidayPromotion.AddRange(Holiday(me).Select(offer => new HolidayPromotion { Id = offer.Id, RefreshSeconds = Calendar.FestivalEnds }));
        if (!HasStore) return;
        int turn = Calendar.Day / PaidDays;
        if (me.PaidOffersTurn != turn) (me.PaidOffersTurn, me.PaidOffers) = (turn, DealPaid(me));
        me.PaidOffers.RemoveAll(offer => offer.PromotionType == PromotionType.PtNewIapParts && me.Ship(Config.rmb_promotion.Of(offer.Param).ShipId) is { Builded: true });
        foreach (var offer in me.PaidOffers) offer.RefreshSeconds = Calendar.Until((turn + 1) * PaidDays);
        shop.Promotion.AddRange(me.PaidOffers);
    }

    /// <summary>Hands over what a festival's offer holds.</summary>
    public Loot Hand(Account me, Config.onsale.Types.Record offer)
    {
        var goods = Config.onsale_shop.Of(offer.OnsaleShopId);
        me.FestivalOffers.Add(offer.Id);
        me.Info.Gold += goods.Gold;
        me.Info.Gem += goods.Gem;
        var loot = goods.ChestId > 0 ? Loot.Open(me, goods.ChestId, Growth.League(me), Dice) : new Loot(0, []);
        return loot with { Gold = loot.Gold + (int)goods.Gold };
    }

    /// <summary>A chest of his league, a ship and her pieces, and a captain; as far as there is one for him.</summary>
    List<ShopPromotion> DealPaid(Account me)
    {
        int league = Growth.League(me);
        var offers = new List<ShopPromotion>();
        Add(PromotionType.PtIap, deal => deal.Arena == league);
        Add(PromotionType.PtNewIapParts, deal => deal is { ShipId: > 0, MoudleNum: 0 } && me.Ship(deal.ShipId) is { Builded: false });
        Add(PromotionType.PtIapParts, deal => deal.MoudleNum > 0 && FleetOffice.IsOpen(me, deal.ShipId));
        Add(PromotionType.PtIapCaptain, deal => deal.CaptainId > 0 && CaptainOffice.IsOpen(me, deal.CaptainId));
        return offers;

        void Add(PromotionType type, Func<Config.rmb_promotion.Types.Record, bool> suits)
        {
            var deals = Deals.Where(suits).ToArray();
            if (deals.Length > 0) offers.Add(new ShopPromotion { Index = FirstPaid + offers.Count, PromotionType = type, Param = Dice.Pick(deals).Id, State = "0" });
        }
    }

    IEnumerable<Config.onsale.Types.Record> Holiday(Account me)
    {
        if (me.FestivalOffersSeason != Calendar.Season)
        {
            me.FestivalOffersSeason = Calendar.Season;
            me.FestivalOffers.Clear();
        }
        int league = Growth.League(me);
        return Calendar.FestivalEnds == 0 ? [] : Config.onsale.All.Where(offer => (offer.IapShopId == 0 || HasStore) && !me.FestivalOffers.Contains(offer.Id)
            && league >= offer.ArenaMinLv && league <= offer.ArenaMaxLv && me.Info.Lv >= offer.PlayerMinLv && me.Info.Lv <= offer.PlayerMaxLv);
    }

    BuyPromotionA Buy(Account me, BuyPromotionR ask)
    {
        var answer = new BuyPromotionA { Rlt = BuyPromotionA.Types.Rlt.ErrNotExist };
        var offer = me.Shop.Promotion.FirstOrDefault(offer => offer.Index == ask.Index);
        if (offer?.PromotionType == PromotionType.PtChest) answer.Rlt = BuyChest(me, offer, answer);
        else if (offer?.PromotionType == PromotionType.PtParts) answer.Rlt = BuyPieces(me, offer, ask.ModuleType);
        (answer.Gold, answer.Gem) = (me.Info.Gold, me.Info.Gem);
        return answer;
    }

    BuyPromotionA.Types.Rlt BuyChest(Account me, ShopPromotion offer, BuyPromotionA answer)
    {
        if (offer.State != "0") return BuyPromotionA.Types.Rlt.ErrHasBuy;
        var price = Config.chest_promotion.Of(offer.Param);
        var (gold, gem) = price.IsForGold ? (price.Cost, 0) : (0, price.Cost);
        if (me.Info.Gold < gold) return BuyPromotionA.Types.Rlt.ErrNotEnoughGold;
        if (me.Info.Gem < gem) return BuyPromotionA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gold -= gold;
        me.Info.Gem -= gem;
        offer.State = "1";
        answer.Pices.AddRange(Loot.Open(me, offer.Param, Growth.League(me), Dice).Pices);
        Server.Done(me, DailyTasks.BuyPieces);

        int bought = me.PromotedChests[offer.Param] = me.PromotedChests.GetValueOrDefault(offer.Param) + 1;
        if (bought >= price.Limited) return BuyPromotionA.Types.Rlt.Success;
        var next = new ShopPromotion { Index = me.Shop.Promotion.Max(other => other.Index) + 1, PromotionType = offer.PromotionType, Param = offer.Param, State = "0", RefreshSeconds = Calendar.DayEnds };
        me.Shop.Promotion.Add(next);
        answer.NewPromoion = next;
        return BuyPromotionA.Types.Rlt.Success;
    }

    BuyPromotionA.Types.Rlt BuyPieces(Account me, ShopPromotion offer, ModuleType module)
    {
        if (Pieces.Take(offer.State, module) is not { } state) return BuyPromotionA.Types.Rlt.ErrHasBuy;
        var price = Config.parts_promotion.Of(Config.ships.Of(offer.Param).Quality);
        if (me.Info.Gem < price.Price) return BuyPromotionA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gem -= price.Price;
        offer.State = state;
        Pieces.Give(me, [new Pice { ShipCfgId = offer.Param, PiceType = module, PiceCnt = price.Num }]);
        Server.Done(me, DailyTasks.BuyPieces);
        return BuyPromotionA.Types.Rlt.Success;
    }

    BuyHolidayPromotionA BuyHoliday(Account me, BuyHolidayPromotionR ask)
    {
        var answer = new BuyHolidayPromotionA { Rlt = me.FestivalOffers.Contains(ask.Id) ? BuyHolidayPromotionA.Types.Rlt.ErrHasBuy : BuyHolidayPromotionA.Types.Rlt.ErrNotExist };
        if (Holiday(me).FirstOrDefault(offer => offer.Id == ask.Id && offer.IapShopId == 0) is { } offer)
        {
            var price = Config.onsale_shop.Of(offer.OnsaleShopId);
            int gold = price.CostGem > 0 ? 0 : price.CostGold;
            answer.Rlt = me.Info.Gem < price.CostGem ? BuyHolidayPromotionA.Types.Rlt.ErrNotEnoughGem
                : me.Info.Gold < gold ? BuyHolidayPromotionA.Types.Rlt.ErrNotEnoughGold
                : BuyHolidayPromotionA.Types.Rlt.Success;
            if (answer.Rlt == BuyHolidayPromotionA.Types.Rlt.Success)
            {
                me.Info.Gem -= price.CostGem;
                me.Info.Gold -= gold;
                var loot = Hand(me, offer);
                answer.ChestGold = loot.Gold;
                answer.Pices.AddRange(loot.Pices);
            }
        }
        (answer.Gold, answer.Gem) = (me.Info.Gold, me.Info.Gem);
        return answer;
    }
}
