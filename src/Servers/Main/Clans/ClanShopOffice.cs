using Msg;

namespace Korvane;

/// <summary>The clan's shop, with one stock for all members, and the gems that members give to one another.</summary>
sealed class ClanShopOffice : Office
{
    public ClanShopOffice(MainServer server) : base(server)
    {
        On<ClanShopR>(Show);
        On<BuyClanShopItemR>((me, ask) =>
        {
            var answer = new BuyClanShopItemA();
            answer.Rlt = Buy(me, ask.CfgId, answer);
            answer.ClanToken = me.Info.ClanToken;
            return answer;
        });
        On<RefreshClanShopManuallyR>((me, _) => new RefreshClanShopManuallyA
        {
            Rlt = Restock(me), CurFund = (int)Math.Min(int.MaxValue, Clans.Of(me.Id)?.Info.Fund ?? 0),
        });
        On<ClanPackListR>((me, _) => new ClanPackListA { Packs = { Waiting(me).Select(Pack) } });
        On<PickOneClanPackR>((me, ask) => new PickOneClanPackA
        {
            Rlt = Open(me, gift => gift.Id == ask.PackId) ? PickOneClanPackA.Types.Rlt.Success : PickOneClanPackA.Types.Rlt.HasReceivedErr,
            CurGem = me.Info.Gem,
        });
        On<PickAllClanPackR>((me, _) => new PickAllClanPackA
        {
            Rlt = Open(me, _ => true) ? PickAllClanPackA.Types.Rlt.Success : PickAllClanPackA.Types.Rlt.HasReceivedErr,
            CurGem = me.Info.Gem,
        });
    }

    Clans Clans => Server.Clans;

    ClanShopA Show(Account me, ClanShopR ask)
    {
        if (Clans.Of(me.Id) is not { } clan) return new ClanShopA();
        me.BeginClanDay(Calendar.Day);
        return new ClanShopA
        {
            RefreshTime = Calendar.DayEnds, IsRefreshed = clan.IsRestocked,
            ShopItems =
            {
                Config.clan_shop.All.Select(row => new ClanShopItem
                {
                    CfgId = row.Id, RemainingNum = Left(clan, row), TodayHasBuy = me.ClanShop.GetValueOrDefault(row.Id),
                }),
            },
        };
    }

    static int Left(Clan clan, Config.clan_shop.Types.Record row) =>
        Math.Max(0, row.MaxNum[Math.Min(clan.Info.Lv, row.MaxNum.Count) - 1] - clan.Sold.GetValueOrDefault(row.Id));

    BuyClanShopItemA.Types.Rlt Buy(Account me, int id, BuyClanShopItemA answer)
    {
        me.BeginClanDay(Calendar.Day);
        if (Clans.Of(me.Id) is not { } clan || Config.clan_shop.Find(id) is not { } row) return BuyClanShopItemA.Types.Rlt.Other;
        if (Left(clan, row) < 1) return BuyClanShopItemA.Types.Rlt.ErrNotHas;
        if (me.ClanShop.GetValueOrDefault(id) >= row.PersonalMaxNum) return BuyClanShopItemA.Types.Rlt.ErrMaxToday;
        if (me.Info.ClanToken < row.Cost) return BuyClanShopItemA.Types.Rlt.ErrNotEnoughToken;
        me.Info.ClanToken -= row.Cost;
        me.ClanShop[id] = me.ClanShop.GetValueOrDefault(id) + 1;
        clan.Sold[id] = clan.Sold.GetValueOrDefault(id) + 1;
        var loot = Gifts.Give(me, Prize.Of(row), Dice);
        answer.Gold = loot.Gold;
        answer.Pices.AddRange(loot.Pices);
        return BuyClanShopItemA.Types.Rlt.Success;
    }

    RefreshClanShopManuallyA.Types.Rlt Restock(Account me)
    {
        if (Clans.Of(me.Id) is not { } clan) return RefreshClanShopManuallyA.Types.Rlt.Other;
        if (!clan.IsLed(me.Id)) return RefreshClanShopManuallyA.Types.Rlt.NotLeaderErr;
        if (clan.IsRestocked) return RefreshClanShopManuallyA.Types.Rlt.HasRefreshedErr;
        if (clan.Info.Fund < Clan.Rules.RefreshShopCost) return RefreshClanShopManuallyA.Types.Rlt.NotEnoughFundErr;
        clan.Info.Fund -= Clan.Rules.RefreshShopCost;
        Clans.Notify(clan, NoticeType.NtFundChange, $"{clan.Info.Fund}", except: me.Id);
        clan.IsRestocked = true;
        clan.Sold.Clear();
        return RefreshClanShopManuallyA.Types.Rlt.Success;
    }

    IEnumerable<ClanGift> Waiting(Account me) => (Clans.Of(me.Id)?.Gifts ?? []).Where(gift => gift.Waiting.Contains(me.Id));

    ClanPack Pack(ClanGift gift)
    {
        var from = Server.People.Find(gift.From);
        return new ClanPack
        {
            PackId = gift.Id, SenderId = gift.From, Name = from?.Name ?? "", Score = from?.Score ?? 0, Region = from?.Region ?? "", Amount = gift.Gems,
            ClanJob = Clans.Of(gift.From)?.Member(gift.From)?.Job ?? ClanJob.None,
        };
    }

    bool Open(Account me, Func<ClanGift, bool> which)
    {
        var gifts = Waiting(me).Where(which).ToArray();
        foreach (var gift in gifts)
        {
            me.Info.Gem += gift.Gems;
            gift.Waiting.Remove(me.Id);
        }
        if (gifts.Length == 0) return false;
        var clan = Clans.Of(me.Id)!;
        clan.Gifts.RemoveAll(gift => gift.Waiting.Count == 0);
        return true;
    }
}
