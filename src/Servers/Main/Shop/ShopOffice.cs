using Msg;

namespace Korvane;

/// <summary>The shop: dealt anew each day, for gems and gold.</summary>
sealed class ShopOffice : Office
{
    const int Bundles = 5;
    const int FreeGems = 1;

    readonly GiftOffice _gifts;
    readonly PromotionOffice _promotions;

    public ShopOffice(MainServer server, GiftOffice gifts, PromotionOffice promotions) : base(server)
    {
        (_gifts, _promotions) = (gifts, promotions);
        On<RefreshShopR>(Show);
        On<BuyChestR>(BuyChest);
        On<BuyModuleR>(BuyBundle);
        On<BuyDailyPiceR>(BuyPieces);
        On<ExchangeR>(Exchange);
        On<ReceiveShopFreeAwardsR>(TakeAward);
    }

    RefreshShopA Show(Account me, RefreshShopR ask)
    {
        if (me.ShopDay != Calendar.Day) (me.ShopDay, me.Shop) = (Calendar.Day, Deal(me));
        var shop = me.Shop.Clone();
        shop.NextRefreshSeconds = Calendar.DayEnds;
        shop.FreeProcess = _gifts.Step(me);
        shop.HasBuyToken = string.Join(',', me.GemPacks);
        shop.VipRemainingTime = Calendar.Until(me.VipEnds);
        _promotions.Show(me, shop);
        return shop;
    }

    RefreshShopA Deal(Account me)
    {
        var open = me.Ships.Where(ship => FleetOffice.IsOpen(me, ship.CfgId)).ToArray();
        var shop = new RefreshShopA
        {
            Chests = { Config.chest_shop.All.Select(chest => new ShopChest { ChestCfgId = chest.Id, LeftNum = chest.MaxNum }) },
            FreeAwards = Award(),
            DailyPices = { open.Select(ship => new DailyPice { ShipId = ship.CfgId, State = "0,0,0,0", Num = Price(ship.CfgId).Num[0] }) },
        };
        var modules = open.SelectMany(ship => Pieces.Modules.Select(module => (Ship: ship.CfgId, Module: module))).ToArray();
        Dice.Shuffle(modules);
        foreach (var (i, (ship, module)) in modules.Take(Bundles).Index())
        {
            var price = Price(ship);
            shop.Pices.Add(new ShopPice
            {
                Id = i + 1, ShipCfgId = ship, PiceType = module, LeftNum = price.Num[0],
                Price = (int)(price.Num[0] * price.Price * Config.other.Row.GemGold),
            });
        }
        _promotions.Deal(me, shop, open);
        return shop;
    }

    ShopFreeAwards Award()
    {
        var rows = Config.free_awards.All;
        int drawn = Dice.Next(rows.Sum(row => row.Weight));
        var award = rows.First(row => (drawn -= row.Weight) < 0);
        return award.Id == FreeGems ? new() { Gem = award.Num } : new() { Gold = award.Num };
    }

    static ReceiveShopFreeAwardsA TakeAward(Account me, ReceiveShopFreeAwardsR ask)
    {
        var rlt = ReceiveShopFreeAwardsA.Types.Rlt.Other;
        if (me.Shop.FreeAwards is { IsReceived: false } award)
        {
            rlt = ReceiveShopFreeAwardsA.Types.Rlt.Success;
            award.IsReceived = true;
            me.Info.Gem += award.Gem;
            me.Info.Gold += award.Gold;
        }
        return new ReceiveShopFreeAwardsA { Rlt = rlt, Gem = me.Info.Gem, Gold = me.Info.Gold };
    }

    BuyChestA BuyChest(Account me, BuyChestR ask)
    {
        var answer = new BuyChestA { Rlt = BuyChestA.Types.Rlt.ErrNotExist };
        if (me.Shop.Chests.FirstOrDefault(chest => chest.ChestCfgId == ask.Idx && chest.LeftNum > 0) is { } offer)
        {
            int price = Config.chest_shop.Of(offer.ChestCfgId).Prices[Growth.League(me)];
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
        if (me.Shop.DailyPices.FirstOrDefault(offer => offer.ShipId == ask.ShipId) is { } offer && Pieces.Take(offer.State, ask.ModuleType) is { } state)
        {
            int price = Prices.DailyPieces(offer.ShipId, offer.Num);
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

    static ExchangeA Exchange(Account me, ExchangeR ask)
    {
        var rlt = ExchangeA.Types.Rlt.ErrNotExist;
        if (Config.exchange_shop.Find(ask.Idx) is { } offer)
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

    static Config.daily_parts.Types.Record Price(int ship) => Config.daily_parts.Of(Config.ships.Of(ship).Quality);
}
