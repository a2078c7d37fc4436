using Msg;

namespace Korvane;

/// <summary>The shop: dealt anew each day, for gems and gold. Nothing here is sold for money.</summary>
sealed class ShopOffice : Office
{
    const int Bundles = 5, GoldForChest = 1;

    readonly GiftOffice _gifts;

    public ShopOffice(MainServer server, GiftOffice gifts) : base(server)
    {
        _gifts = gifts;
        On<RefreshShopR>(Show);
        On<BuyChestR>(BuyChest);
        On<BuyModuleR>(BuyBundle);
        On<BuyDailyPiceR>(BuyPieces);
        On<BuyPromotionR>(BuyPromotion);
        On<ExchangeR>(Exchange);
        On<ReceiveShopFreeAwardsR>((me, _) => new ReceiveShopFreeAwardsA { Gem = me.Info.Gem, Gold = me.Info.Gold });
    }

    RefreshShopA Show(Account me, RefreshShopR ask)
    {
        if (me.ShopDay != Calendar.Day) (me.ShopDay, me.Shop) = (Calendar.Day, Deal(me));
        me.Shop.NextRefreshSeconds = Calendar.DayEnds;
        me.Shop.FreeProcess = _gifts.Step(me);
        foreach (var offer in me.Shop.Promotion) offer.RefreshSeconds = Calendar.DayEnds;
        return me.Shop;
    }

    RefreshShopA Deal(Account me)
    {
        var open = me.Ships.Where(ship => FleetOffice.IsOpen(me, ship.CfgId)).ToArray();
        var shop = new RefreshShopA
        {
            Chests = { CfgMgr.GetTable<Config.chest_shop>().Records.Select(chest => new ShopChest { ChestCfgId = chest.Id, LeftNum = chest.MaxNum }) },
            FreeAwards = new ShopFreeAwards { IsReceived = true },
            DailyPices = { open.Select(ship => new DailyPice { ShipId = ship.CfgId, State = "0,0,0,0", Num = Price(ship.CfgId).Num[0] }) },
        };
        for (int i = 1; i <= Bundles; i++)
        {
            var ship = open[Dice.Next(open.Length)];
            var price = Price(ship.CfgId);
            shop.Pices.Add(new ShopPice
            {
                Id = i, ShipCfgId = ship.CfgId, PiceType = Pieces.Modules[Dice.Next(Pieces.Modules.Length)], LeftNum = price.Num[0],
                Price = (int)(price.Num[0] * price.Price * CfgMgr.GetTable<Config.other>().Row.GemGold),
            });
        }
        var chests = CfgMgr.GetTable<Config.chest_promotion>().Records;
        int promotedChest = chests[Dice.Next(chests.Count)].ChestId, promotedShip = open[Dice.Next(open.Length)].CfgId;
        shop.Promotion.Add(new ShopPromotion { Index = 1, PromotionType = PromotionType.PtChest, Param = promotedChest, State = "0" });
        shop.Promotion.Add(new ShopPromotion { Index = 2, PromotionType = PromotionType.PtParts, Param = promotedShip, State = "0,0,0,0" });
        return shop;
    }

    BuyChestA BuyChest(Account me, BuyChestR ask)
    {
        var answer = new BuyChestA { Rlt = BuyChestA.Types.Rlt.ErrNotExist };
        if (me.Shop.Chests.FirstOrDefault(chest => chest.ChestCfgId == ask.Idx && chest.LeftNum > 0) is { } offer)
        {
            int price = CfgMgr.GetTable<Config.chest_shop>().GetRecordById(offer.ChestCfgId)!.Prices[Growth.League(me)];
            answer.Rlt = price > me.Info.Gem ? BuyChestA.Types.Rlt.ErrNotEnoughGem : BuyChestA.Types.Rlt.Success;
            if (answer.Rlt == BuyChestA.Types.Rlt.Success)
            {
                me.Info.Gem -= price;
                offer.LeftNum--;
                var loot = Loot.Open(me, offer.ChestCfgId, Growth.League(me), Dice);
                answer.Gold = loot.Gold;
                answer.Pices.AddRange(loot.Pices);
            }
        }
        answer.Gem = me.Info.Gem;
        return answer;
    }

    BuyModuleA BuyBundle(Account me, BuyModuleR ask)
    {
        var answer = new BuyModuleA { Rlt = BuyModuleA.Types.Rlt.ErrNotExist };
        if (me.Shop.Pices.FirstOrDefault(bundle => bundle.Id == ask.Idx && bundle.LeftNum > 0) is { } bundle)
        {
            answer.Rlt = bundle.Price > me.Info.Gold ? BuyModuleA.Types.Rlt.ErrNotEnoughGold : BuyModuleA.Types.Rlt.Success;
            if (answer.Rlt == BuyModuleA.Types.Rlt.Success)
            {
                me.Info.Gold -= bundle.Price;
                answer.Pice = Give(me, bundle.ShipCfgId, bundle.PiceType, bundle.LeftNum);
                bundle.LeftNum = 0;
            }
        }
        answer.Gold = me.Info.Gold;
        return answer;
    }

    BuyDailyPiceA BuyPieces(Account me, BuyDailyPiceR ask)
    {
        var answer = new BuyDailyPiceA { Rlt = BuyDailyPiceA.Types.Rlt.ErrNotExist };
        if (me.Shop.DailyPices.FirstOrDefault(offer => offer.ShipId == ask.ShipId) is { } offer && Take(offer.State, ask.ModuleType) is { } state)
        {
            int price = (int)Math.Ceiling(Price(offer.ShipId).Price * offer.Num);
            answer.Rlt = price > me.Info.Gem ? BuyDailyPiceA.Types.Rlt.ErrNotEnoughGold : BuyDailyPiceA.Types.Rlt.Success;
            if (answer.Rlt == BuyDailyPiceA.Types.Rlt.Success)
            {
                me.Info.Gem -= price;
                offer.State = state;
                answer.Pice = Give(me, offer.ShipId, ask.ModuleType, offer.Num);
            }
        }
        answer.Gem = me.Info.Gem;
        return answer;
    }

    BuyPromotionA BuyPromotion(Account me, BuyPromotionR ask)
    {
        var answer = new BuyPromotionA { Rlt = BuyPromotionA.Types.Rlt.ErrNotExist };
        var offer = me.Shop.Promotion.FirstOrDefault(offer => offer.Index == ask.Index);
        if (offer?.PromotionType == PromotionType.PtChest) answer.Rlt = BuyPromotedChest(me, offer, answer);
        else if (offer?.PromotionType == PromotionType.PtParts) answer.Rlt = BuyPromotedPieces(me, offer, ask.ModuleType);
        (answer.Gold, answer.Gem) = (me.Info.Gold, me.Info.Gem);
        return answer;
    }

    BuyPromotionA.Types.Rlt BuyPromotedChest(Account me, ShopPromotion offer, BuyPromotionA answer)
    {
        if (offer.State != "0") return BuyPromotionA.Types.Rlt.ErrHasBuy;
        var price = CfgMgr.GetTable<Config.chest_promotion>().GetRecordByChestId(offer.Param)!;
        var (gold, gem) = price.CostType == GoldForChest ? (price.Cost, 0) : (0, price.Cost);
        if (me.Info.Gold < gold) return BuyPromotionA.Types.Rlt.ErrNotEnoughGold;
        if (me.Info.Gem < gem) return BuyPromotionA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gold -= gold;
        me.Info.Gem -= gem;
        offer.State = "1";
        answer.Pices.AddRange(Loot.Open(me, offer.Param, Growth.League(me), Dice).Pices);
        Server.Done(me, DailyTasks.BuyPieces);
        return BuyPromotionA.Types.Rlt.Success;
    }

    BuyPromotionA.Types.Rlt BuyPromotedPieces(Account me, ShopPromotion offer, ModuleType module)
    {
        if (Take(offer.State, module) is not { } state) return BuyPromotionA.Types.Rlt.ErrHasBuy;
        var price = CfgMgr.GetTable<Config.parts_promotion>().GetRecordByQuality(Quality(offer.Param))!;
        if (me.Info.Gem < price.Price) return BuyPromotionA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gem -= price.Price;
        offer.State = state;
        Give(me, offer.Param, module, price.Num);
        return BuyPromotionA.Types.Rlt.Success;
    }

    static ExchangeA Exchange(Account me, ExchangeR ask)
    {
        var rlt = ExchangeA.Types.Rlt.ErrNotExist;
        if (CfgMgr.GetTable<Config.exchange_shop>().GetRecordById(ask.Idx) is { } offer)
        {
            rlt = me.Info.Gem < offer.Gem ? ExchangeA.Types.Rlt.ErrNotEnoughGem : ExchangeA.Types.Rlt.Success;
            if (rlt == ExchangeA.Types.Rlt.Success)
            {
                me.Info.Gem -= offer.Gem;
                me.Info.Gold += offer.Gold;
            }
        }
        return new ExchangeA { Rlt = rlt, Gold = me.Info.Gold, Gem = me.Info.Gem };
    }

    Pice Give(Account me, int ship, ModuleType module, int count)
    {
        var pice = new Pice { ShipCfgId = ship, PiceType = module, PiceCnt = count };
        Pieces.Give(me, [pice]);
        Server.Done(me, DailyTasks.BuyPieces);
        return pice;
    }

    /// <summary>The flags of four modules with one more taken; null when there is nothing to take.</summary>
    static string? Take(string state, ModuleType module)
    {
        var flags = state.Split(',');
        int at = (int)module - 1;
        if (at < 0 || at >= flags.Length || flags[at] != "0") return null;
        flags[at] = "1";
        return string.Join(',', flags);
    }

    static int Quality(int ship) => CfgMgr.GetTable<Config.ships>().GetRecordById(ship)!.Quality;

    static Config.daily_parts.Types.Record Price(int ship) => CfgMgr.GetTable<Config.daily_parts>().GetRecordById(Quality(ship))!;
}
