using System.Security.Cryptography;
using System.Text;
using Msg;

namespace Korvane.Tests;

/// <summary>What a store has sold is paid out once, to the letter of its receipt.</summary>
public sealed class PurchaseTests : IDisposable
{
    const int ScoreWithShop = 100;

    readonly ECDsa _store = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    readonly Harbour _harbour;
    readonly Client _client;
    readonly Account _me;
    int _orders;

    public PurchaseTests()
    {
        _harbour = new Harbour(settings => settings.StoreKey = Convert.ToBase64String(_store.ExportSubjectPublicKeyInfo()));
        _client = _harbour.SignIn();
        _me = _harbour.Servers.Accounts.All.Single();
        _client.Ask<PlayerInfoA>(new PlayerInfoR());
    }

    public void Dispose() => _harbour.Dispose();

    /// <summary>Each kind of goods: what the player has of it before and after.</summary>
    static readonly (string Product, Func<Account, long> Of, long Gain)[] _goods =
    [
        ("korvane.offer3", me => me.Info.Gem, 160),
        ("korvane.offer21", me => me.Info.Gold, 2000),
        ("korvane.offer11", me => me.Ship(5)!.CannonPices, 60),
        ("korvane.offer31", me => me.Captain(4)!.Pices, 60),
        ("korvane.month", me => me.Info.Gem, 30),
        ("korvane.pass", me => me.PassVip, 1),
        ("korvane.pass.premium", me => me.PassVip, 2),
        ("korvane.clangift2", me => me.Info.Gem, 300),
        ("korvane.choose", me => me.Info.Gem, 60),
    ];

    [Fact]
    public void Every_product_brings_its_goods_once_and_all_totals()
    {
        Assert.True(_client.Ask<SelectedCustomizePackA>(new SelectedCustomizePackR { Lv1Index = 0, Lv2Index = 1, Lv3Index = 2 }).Ok);
        foreach (var (product, of, gain) in _goods)
        {
            long before = of(_me);
            var receipt = Receipt(product);
            var answer = _client.Ask<BuyIapPromotionA>(receipt);
            Assert.True(answer.Rlt == BuyIapPromotionA.Types.Rlt.Success, product);
            Assert.True(of(_me) - before == gain || product == "korvane.pass.premium" && of(_me) == gain, $"{product}: {of(_me) - before}");
            Assert.Equal((_me.Info.Gold, _me.Info.Gem, _me.Info.SkinToken, _me.Info.CrewToken, _me.PassVip), (answer.Gold, answer.Gem, answer.SkinToken, answer.CrewToken, answer.VipState));

            var (gold, gem) = (_me.Info.Gold, _me.Info.Gem);
            Assert.Equal(BuyIapPromotionA.Types.Rlt.ErrRepeatOrderErr, _client.Ask<BuyIapPromotionA>(receipt).Rlt);
            Assert.Equal((gold, gem), (_me.Info.Gold, _me.Info.Gem));
        }
    }

    /// <summary>The first time a pack counts twice.</summary>
    [Fact]
    public void Gems_come_once_for_each_order_whoever_sends_it()
    {
        int had = _me.Info.Gem;
        var first = Gems("korvane.gems2");
        Assert.Equal((BoughtGoodsA.Types.Rlt.Ok, had + 640), (_client.Ask<BoughtGoodsA>(first).Rlt, _me.Info.Gem));
        Assert.Equal(had + 960, _client.Ask<BoughtGoodsA>(Gems("korvane.gems2")).Gem);
        Assert.Equal("2", _client.Ask<RefreshShopA>(new RefreshShopR()).HasBuyToken);

        var other = _harbour.SignIn("another");
        Assert.Equal(BoughtGoodsA.Types.Rlt.ErrRepeatOrderErr, other.Ask<BoughtGoodsA>(first).Rlt);
    }

    [Fact]
    public void Nobody_can_write_his_own_receipt()
    {
        var fine = Gems("korvane.gems1");
        BoughtGoodsR[] forged =
        [
            new() { OrderCode = fine.OrderCode.Replace("gems1", "gems6"), Signature = fine.Signature }, new() { OrderCode = fine.OrderCode, Signature = "" },
            new() { OrderCode = fine.OrderCode, Signature = "no base64" }, new(), Gems("korvane.pass"), Gems("korvane.nothing"),
        ];
        int had = _me.Info.Gem;
        foreach (var receipt in forged) Assert.Equal(BoughtGoodsA.Types.Rlt.Err, _client.Ask<BoughtGoodsA>(receipt).Rlt);

        _harbour.Servers.Main.Settings.StoreKey = "";      // where there is no store
        Assert.Equal(BoughtGoodsA.Types.Rlt.Err, _client.Ask<BoughtGoodsA>(fine).Rlt);
        Assert.Equal(had, _me.Info.Gem);
    }

    [Fact]
    public void A_subscription_pays_each_day_that_it_runs()
    {
        int had = _me.Info.Gem;
        _harbour.Wall.Advance(TimeSpan.FromSeconds(0.5));
        Assert.Equal(30 * 86_400 - 10 * 3600, _client.Ask<BuyIapPromotionA>(Receipt("korvane.month")).VipRemainingTime);      // today, which is ten hours old, is the first of its days
        Assert.Equal(had + 30, _me.Info.Gem);
        Assert.True(_client.Ask<ReceiveVipAwardA>(new ReceiveVipAwardR()).Ok);
        Assert.False(_client.Ask<ReceiveVipAwardA>(new ReceiveVipAwardR()).Ok);
        Assert.Equal(0, _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player.VipRewardNum);

        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        var next = _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;
        Assert.Equal((1, had + 60), (next.VipRewardNum, next.Gem));
        _harbour.Wall.Advance(TimeSpan.FromHours(29 * 24 - 10) - TimeSpan.FromSeconds(0.5));      // the first moment after its last day
        Assert.Equal(had + 60, _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player.Gem);
    }

    /// <summary>On some days of a season bought gems bring gifts, each once and only when so many have been bought.</summary>
    [Fact]
    public void Bought_gems_bring_gifts_while_those_are_given()
    {
        _client.Ask<BoughtGoodsA>(Gems("korvane.gems2"));
        _me.Info.BestScore = ScoreWithShop;
        Wait(active => active.TopUpAcive);
        Assert.False(TakeGift(1));     // those before don't count
        var bought = _client.Ask<BoughtGoodsA>(Gems("korvane.gems2"));
        Assert.Equal(320, bought.HasChargeToken);
        long gold = _me.Info.Gold;
        Assert.Equal([true, false, true, false], new[] { 1, 1, 2, 3 }.Select(TakeGift));
        Assert.Equal(gold + 2000, _me.Info.Gold);
        Assert.StartsWith("1,1,0", _client.Ask<GetActiveInfoA>(new GetActiveInfoR()).TopUpAcive.States);

        Wait(active => active.GiveSkinTokenActive);
        Assert.Equal(4, _client.Ask<BoughtGoodsA>(Gems("korvane.gems2")).GiveSkinTokenNum);
        for (int i = 0; i < 2; i++) Assert.Equal(4, _client.Ask<ReceiveGiveSkinTokenA>(new ReceiveGiveSkinTokenR()).CurToken);
        Assert.Equal((12, 12), (_client.Ask<BoughtGoodsA>(Gems("korvane.gems3")).GiveSkinTokenNum, _me.Info.SkinToken));       // taken or not, later gems bring theirs

        bool TakeGift(int index) => _client.Ask<ReceiveTopUpRewardA>(new ReceiveTopUpRewardR { Index = index }).Success;
    }

    [Fact]
    public void The_pieces_in_a_pack_of_ones_own_choice_are_told()
    {
        _me.Info.BestScore = ScoreWithShop;
        Wait(active => active.CustomizePackActive);
        _harbour.Wall.Advance(TimeSpan.FromDays(Calendar.SeasonDays));
        _me.PackBought[0].Add(4);       // in the season before
        _me.Info.BestScore--;
        _client.Ask<SelectedCustomizePackA>(new SelectedCustomizePackR { Lv1Index = 4, Lv2Index = 0, Lv3Index = 0 });
        Assert.Null(_client.Ask<GetActiveInfoA>(new GetActiveInfoR()).CustomizePackActive);     // a beginner has no way to the shop
        var answer = _client.Ask<BuyIapPromotionA>(Receipt("korvane.choose"));
        Assert.Equal(20 * 4, answer.Pices.Where(pice => pice.ShipCfgId == 5).Sum(pice => pice.PiceCnt));
        Assert.Equal("0,0,0,0,1", answer.CustomizePackInfo.Lv1State);
    }

    /// <summary>The premium pass reaches and opens ten levels more than battles have.</summary>
    [Fact]
    public void The_premium_pass_begins_further_on()
    {
        int open = _client.Ask<GetBattlePassInfoA>(new GetBattlePassInfoR()).SeasonUnlockIndex;
        Assert.Equal(ReceiveBattlePassRewardA.Types.Rlt.ErrScoreNotEnough, TakeLevel(1));
        var answer = _client.Ask<BuyIapPromotionA>(Receipt("korvane.pass.premium"));
        Assert.Equal((2, open + 10), (answer.VipState, answer.SeasonUnlockIndex));
        Assert.Equal([ReceiveBattlePassRewardA.Types.Rlt.Success, ReceiveBattlePassRewardA.Types.Rlt.ErrHasReceived, ReceiveBattlePassRewardA.Types.Rlt.ErrScoreNotEnough],
            new[] { 10, 10, 11 }.Select(TakeLevel));

        ReceiveBattlePassRewardA.Types.Rlt TakeLevel(int level) => _client.Ask<ReceiveBattlePassRewardA>(new ReceiveBattlePassRewardR { Index = level }).Rlt;
    }

    /// <summary>Days pass until it runs.</summary>
    void Wait(Func<GetActiveInfoA, object?> isOn)
    {
        for (int day = 0; isOn(_client.Ask<GetActiveInfoA>(new GetActiveInfoR())) == null; day++)
        {
            Assert.True(day < Calendar.SeasonDays, "It never runs.");
            _harbour.Wall.Advance(TimeSpan.FromDays(1));
        }
    }

    /// <summary>Gems, gold or money: what is offered can be bought, and only so often.</summary>
    [Fact]
    public void Offers_are_sold_as_they_are_shown()
    {
        (_me.Info.Gem, _me.Info.Gold) = (5000, 50_000);
        var shop = _client.Ask<RefreshShopA>(new RefreshShopR());
        var chest = shop.Promotion.Single(offer => offer.PromotionType == PromotionType.PtChest);
        int most = Config.chest_promotion.Of(chest.Param).Limited;
        for (int i = 1; i <= most; i++)
        {
            var bought = _client.Ask<BuyPromotionA>(new BuyPromotionR { Index = chest.Index });
            Assert.Equal((BuyPromotionA.Types.Rlt.Success, i < most), (bought.Rlt, bought.NewPromoion != null));
            if (bought.NewPromoion != null) chest = bought.NewPromoion;
        }
        Assert.Equal(BuyPromotionA.Types.Rlt.ErrHasBuy, _client.Ask<BuyPromotionA>(new BuyPromotionR { Index = chest.Index }).Rlt);

        var paid = shop.Promotion.Where(offer => offer.Index > 100).ToList();
        Assert.NotEmpty(paid);
        string product = Config.iaps_shop.All.First(row => row.PromotionId == paid[0].Param).ProductId;
        Assert.Equal(BuyIapPromotionA.Types.Rlt.Success, _client.Ask<BuyIapPromotionA>(Receipt(product)).Rlt);
        Assert.DoesNotContain(_client.Ask<RefreshShopA>(new RefreshShopR()).Promotion, offer => offer.Index == paid[0].Index);
    }

    [Fact]
    public void A_clan_hears_of_a_gift()
    {
        string clan = _client.Ask<QuickJoinClanA>(new QuickJoinClanR()).ClanData.Tag;
        var mate = _harbour.SignIn("mate");
        mate.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = clan });
        _client.Ask<BuyIapPromotionA>(Receipt("korvane.clangift2"));
        mate.Next(message => message is Notice { MsgType: NoticeType.NtClanPack });
    }

    [Fact]
    public void Who_gives_his_mail_address_is_rewarded_once()
    {
        var ask = new ReceiveFBRewardR { FbMail = "someone@korvane.test" };
        Assert.Equal((ReceiveFBRewardA.Types.Rlt.Other, ReceiveFBRewardA.Types.Rlt.Success), (Take(new ReceiveFBRewardR()), Take(ask)));
        Assert.NotEqual(ReceiveFBRewardA.Types.Rlt.Success, Take(ask));

        ReceiveFBRewardA.Types.Rlt Take(ReceiveFBRewardR asked) => _client.Ask<ReceiveFBRewardA>(asked).Rlt;
    }

    /// <summary>Rewards for videos come in their order, each once a day.</summary>
    [Fact]
    public void Videos_pay_in_their_order()
    {
        long gold = _me.Info.Gold;
        Assert.Equal(ReceiveAdGemA.Types.Rlt.IndexErr, Take(2).Rlt);
        Assert.Equal((ReceiveAdGemA.Types.Rlt.Success, 4), (Take(1).Rlt, _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player.AdGemRemainingTimes));
        Assert.Equal(gold + 200, _me.Info.Gold);
        Assert.Equal(ReceiveAdGemA.Types.Rlt.IndexErr, Take(1).Rlt);
        for (int i = 2; i < 5; i++) Take(i);
        var chest = Take(5);
        Assert.NotEmpty(chest.Pices);
        Assert.Equal((ReceiveAdGemA.Types.Rlt.IndexErr, 0), (Take(6).Rlt, chest.AdGemRemainingTimes));
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal(ReceiveAdGemA.Types.Rlt.Success, Take(1).Rlt);

        ReceiveAdGemA Take(int index) => _client.Ask<ReceiveAdGemA>(new ReceiveAdGemR { Index = index });
    }

    /// <summary>The line may have been cut before he heard of it.</summary>
    [Fact]
    public void A_video_raises_a_battles_gold_once_and_tells_it_again()
    {
        long gold = _me.Info.Gold;
        _me.VideoGold = 60;
        Assert.Equal((120, 120, gold + 60), (Raise(), Raise(), _me.Info.Gold));

        int Raise() => _client.Ask<ReceiveAdExtraRewardA>(new ReceiveAdExtraRewardR { RewardGold = 60 }, number: 1).CurRewardGold;
    }

    BoughtGoodsR Gems(string product)
    {
        var (bought, signature) = Sign(product);
        return new() { OrderCode = bought, Signature = signature, PayChanId = 1 };
    }

    BuyIapPromotionR Receipt(string product)
    {
        var (bought, signature) = Sign(product);
        return new() { ReceiptData = bought, Signature = signature, ChannelType = 1 };
    }

    (string Bought, string Signature) Sign(string product)
    {
        string bought = $$"""{"orderId":"order{{++_orders}}","productId":"{{product}}"}""";
        return (bought, Convert.ToBase64String(_store.SignData(Encoding.UTF8.GetBytes(bought), HashAlgorithmName.SHA256)));
    }
}
