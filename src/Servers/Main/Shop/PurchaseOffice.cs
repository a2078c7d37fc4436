using Msg;

namespace Korvane;

/// <summary>
/// Pays out what was bought in a store. A receipt counts if the store has signed it, and once; what it brings follows from its product
/// alone, never from what the client says it was for.
/// </summary>
sealed class PurchaseOffice : Office
{
    readonly VipOffice _vip;
    readonly PassOffice _pass;
    readonly PromotionOffice _promotions;
    readonly FairOffice _fairs;

    public PurchaseOffice(MainServer server, VipOffice vip, PassOffice pass, PromotionOffice promotions, FairOffice fairs) : base(server)
    {
        (_vip, _pass, _promotions, _fairs) = (vip, pass, promotions, fairs);
        On<BoughtGoodsR>(BuyGems);
        On<BuyIapPromotionR>(Buy);
        On<BuyIapHolidayPromotionR>(BuyHoliday);
    }

    static Config.iaps_shop.Types.Record? Find(Receipt? receipt) =>
        receipt == null ? null : Config.iaps_shop.All.FirstOrDefault(row => row.ProductId == receipt.Product);

    Receipt? Read(string bought, string signature) => Receipt.Read(bought, signature, Server.Settings.StoreKey);

    /// <summary>Whoever sends it: it was paid out before.</summary>
    bool IsRepeated(Receipt receipt) => Server.Accounts.All.Any(account => account.Orders.Contains(receipt.Order));

    BoughtGoodsA BuyGems(Account me, BoughtGoodsR ask)
    {
        var answer = new BoughtGoodsA { Rlt = BoughtGoodsA.Types.Rlt.Err, OrderCode = ask.OrderCode };
        var receipt = Read(ask.OrderCode, ask.Signature);
        if (Find(receipt) is { IapType: Goods.Gems } pack)
        {
            answer.Rlt = IsRepeated(receipt!) ? BoughtGoodsA.Types.Rlt.ErrRepeatOrderErr : BoughtGoodsA.Types.Rlt.Ok;
            if (answer.Rlt == BoughtGoodsA.Types.Rlt.Ok)
            {
                me.Orders.Add(receipt!.Order);
                me.Info.Gem += me.GemPacks.Add(pack.Id) ? 2 * pack.DiamondNum : pack.DiamondNum;
                _fairs.CountGems(me, pack.Id, pack.DiamondNum, answer);
            }
        }
        answer.Gem = me.Info.Gem;
        return answer;
    }

    BuyIapPromotionA Buy(Account me, BuyIapPromotionR ask)
    {
        var answer = new BuyIapPromotionA { Rlt = BuyIapPromotionA.Types.Rlt.ErrNotExist };
        var receipt = Read(ask.ReceiptData, ask.Signature);
        if (Find(receipt) is { } goods)
        {
            answer.Rlt = IsRepeated(receipt!) ? BuyIapPromotionA.Types.Rlt.ErrRepeatOrderErr : Give(me, goods, answer);
            if (answer.Rlt == BuyIapPromotionA.Types.Rlt.Success) me.Orders.Add(receipt!.Order);
        }
        // Clients take all of these over, whatever was bought.
        (answer.Gold, answer.Gem, answer.SkinToken, answer.CrewToken) = (me.Info.Gold, me.Info.Gem, me.Info.SkinToken, me.Info.CrewToken);
        (answer.CurScore, answer.SeasonUnlockIndex, answer.VipState) = _pass.Standing(me);
        return answer;
    }

    BuyIapHolidayPromotionA BuyHoliday(Account me, BuyIapHolidayPromotionR ask)
    {
        var answer = new BuyIapHolidayPromotionA { Rlt = BuyIapHolidayPromotionA.Types.Rlt.ErrNotExist };
        var receipt = Read(ask.ReceiptData, ask.Signature);
        if (Find(receipt) is { IapType: Goods.HolidayOffer } goods && Config.onsale.All.FirstOrDefault(row => row.IapShopId == goods.Id) is { } offer)
        {
            answer.Rlt = IsRepeated(receipt!) ? BuyIapHolidayPromotionA.Types.Rlt.ErrRepeatOrderErr : BuyIapHolidayPromotionA.Types.Rlt.Success;
            if (answer.Rlt == BuyIapHolidayPromotionA.Types.Rlt.Success)
            {
                me.Orders.Add(receipt!.Order);
                var loot = _promotions.Hand(me, offer);
                answer.ChestGold = loot.Gold;
                answer.Pices.AddRange(loot.Pices);
            }
        }
        (answer.Gold, answer.Gem) = (me.Info.Gold, me.Info.Gem);
        return answer;
    }

    BuyIapPromotionA.Types.Rlt Give(Account me, Config.iaps_shop.Types.Record goods, BuyIapPromotionA answer)
    {
        switch (goods.IapType)
        {
            case Goods.Offer when Config.rmb_promotion.Find(goods.PromotionId) is { } deal:
                me.PaidOffers.RemoveAll(offer => offer.Param == deal.Id);
                Hand(me, deal, answer);
                return BuyIapPromotionA.Types.Rlt.Success;
            case Goods.Subscription:
                var gift = _vip.Begin(me);
                (answer.ChestGold, answer.VipRemainingTime) = (gift.Gold, Calendar.Until(me.VipEnds));
                answer.Pices.AddRange(gift.Pices);
                return BuyIapPromotionA.Types.Rlt.Success;
            case Goods.BattlePass: return _pass.Raise(me, goods.Id) ? BuyIapPromotionA.Types.Rlt.Success : BuyIapPromotionA.Types.Rlt.ErrHasBuy;
            case Goods.ClanPack when Config.clan_gift.All.FirstOrDefault(row => row.IapsShopId == goods.Id) is { } pack:
                me.Info.Gem += pack.Gem;
                if (Server.Clans.Of(me.Id) is { Members.Count: > 1 } clan)
                {
                    clan.Gifts.Add(new ClanGift { Id = me.NextNumber(), From = me.Id, Gems = pack.GiftGem, Waiting = [.. clan.Members.Select(member => member.Id).Where(id => id != me.Id)] });
                    Server.Clans.Notify(clan, NoticeType.NtClanPack, me.Info.Name, except: me.Id);
                }
                return BuyIapPromotionA.Types.Rlt.Success;
            case Goods.OwnChoice:
                if (!ChosenPack.Give(me, answer.Pices)) return BuyIapPromotionA.Types.Rlt.ErrNotExist;
                answer.CustomizePackInfo = _fairs.ShowPack(me) ?? ChosenPack.Show(me);
                return BuyIapPromotionA.Types.Rlt.Success;
            default: return BuyIapPromotionA.Types.Rlt.ErrNotExist;
        }
    }

    /// <summary>A chest of its league with gold and gems, pieces of a ship, all that a new ship needs, or pieces of a captain.</summary>
    void Hand(Account me, Config.rmb_promotion.Types.Record deal, BuyIapPromotionA answer)
    {
        me.Info.Gold += deal.GoldNum;
        me.Info.Gem += deal.DiamondNum;
        if (deal.Arena > 0)
        {
            var loot = Loot.Open(me, ChestRows.Offered, deal.Arena, Dice);
            answer.ChestGold = loot.Gold + deal.GoldNum;
            answer.Pices.AddRange(loot.Pices);
            return;
        }
        if (deal.ShipId > 0)
        {
            int each = deal.MoudleNum > 0 ? deal.MoudleNum : Prices.Build(deal.ShipId, me.Ship(deal.ShipId)!.Grade).Pieces;
            answer.Pices.AddRange(Pieces.Modules.Select(module => new Pice { ShipCfgId = deal.ShipId, PiceType = module, PiceCnt = each }));
        }
        if (deal.CaptainId > 0) answer.Pices.Add(new Pice { CapCfgId = deal.CaptainId, PiceCnt = deal.CaptainNum });
        Pieces.Give(me, answer.Pices);
    }
}
