using Google.Protobuf;

namespace Content;

/// <summary>Chests and everything that is sold.</summary>
sealed class ShopChecks(Book book) : Check(book)
{
    const int FirstOfferChest = 14, ForGems = 2, BattlePass = 83, BattlePassWithLevels = 84, CustomPack = 104;

    public override void Run()
    {
        Chests();
        Products();
        Offers();

        var films = Get<other>().GetRecord(1)!;
        Expect(films.MainAdRewardsType.Count >= Math.Max(5, films.AdGemTimes) && films.MainAdRewardsNum.Count >= Math.Max(5, films.AdGemTimes),
            films, "main_ad_rewards_type", "each film needs its reward, five at least");
        Expect(films.MainAdRewardsType[4] == 4, films, "main_ad_rewards_type", "the fifth is a chest");
        Refers(films, "main_ad_rewards_num", films.MainAdRewardsNum[4], Get<chest>());
        Above0(films, "battle_chat_cd");
    }

    void Chests()
    {
        var chests = Get<chest>();
        foreach (int known in (int[])[1, 2, 8, 9, 10, 22]) Refers(chests, "id", known, chests);
        foreach (var chest in chests.Records)
        {
            ByLeague(chest, "quality", "gold", "pices_count", "rare_pices", "epic_pices", "legend_pices", "rare_pices_dr", "epic_pices_dr", "legend_pices_dr");
            OneOf(chest, "type", 1, 2);
            Expect(chest.Quality.All(quality => quality is >= 1 and <= 4), chest, "quality", "is 1 to 4");
            for (int league = 1; league <= Leagues && league < chest.PicesCount.Count; league++)
                Expect(chest.RarePices[league] + chest.EpicPices[league] + chest.LegendPices[league] <= chest.PicesCount[league],
                    chest, "pices_count", $"holds less than it promises in league {league}");
        }
        foreach (int won in Get<loot_box>().Records[0].BoxQuality.Distinct())
        {
            Refers(Get<loot_box>().Records[0], "box_quality", won, chests);
            HasText(Get<loot_box>().Records[0], "box_quality", $"[[chest{won - 2}]]");
        }
    }

    void Products()
    {
        var products = Get<iaps_shop>();
        var packs = products.Records.Where(product => product.IapType == Goods.Gems).Select(product => product.Id).ToList();
        Expect(products.Records.Take(packs.Count).Select(product => product.Id).SequenceEqual(Enumerable.Range(1, packs.Count)),
            products, "iap_type", "the gem packs come first, numbered from 1");
        Expect(products.Records.DistinctBy(product => product.ProductId).Count() == products.Records.Count, products, "product_id", "two rows have the same");
        foreach (int known in (int[])[BattlePass, BattlePassWithLevels, CustomPack]) Refers(products, "id", known, products);
        Refers(Get<subscribe>().GetRecord(1)!, "iaps_shop_id", Get<subscribe>().GetRecord(1)!.IapsShopId, products);
        Refers(Get<subscribe>().GetRecord(1)!, "gift_chest_id", Get<subscribe>().GetRecord(1)!.GiftChestId, Get<chest>());
        foreach (var gift in Get<clan_gift>().Records) Refers(gift, "iaps_shop_id", gift.IapsShopId, products);

        foreach (var offer in Get<rmb_promotion>().Records)
        {
            Expect(products.Records.Any(product => product.PromotionId == offer.Id), offer, "id", "no product of iaps_shop sells it");
            if (offer.ShipId != 0) Refers(offer, "ship_id", offer.ShipId, Get<ships>());
            if (offer.CaptainId != 0) Refers(offer, "captain_id", offer.CaptainId, Get<captains>());
            Expect(offer.Arena <= Leagues, offer, "arena", "unknown league");
        }
    }

    void Offers()
    {
        foreach (var offer in Get<chest_shop>().Records)
        {
            Refers(offer, "id", offer.Id, Get<chest>());
            ByLeague(offer, "prices");
        }
        Rises(Get<exchange_shop>(), "gold", Get<exchange_shop>().Records.Select(offer => offer.Gold));
        Expect(Get<exchange_shop>().Records.Count <= 3, Get<exchange_shop>(), "", "the page has three places");
        foreach (var offer in Get<chest_promotion>().Records)
        {
            Refers(offer, "chest_id", offer.ChestId, Get<chest>());
            Expect(offer.ChestId >= FirstOfferChest, offer, "chest_id", $"offers use chests from {FirstOfferChest} on");
            if (offer.CostType == ForGems) IsNoWorseThanTheShelf(offer);
        }
        foreach (var sale in Get<onsale>().Records)
        {
            Refers(sale, "onsale_shop_id", sale.OnsaleShopId, Get<onsale_shop>());
            if (sale.IapShopId != 0) Refers(sale, "iap_shop_id", sale.IapShopId, Get<iaps_shop>());
            Expect(sale.FontColor.Count >= 3, sale, "font_color", "a colour has three parts");
            Expect(sale.StrokesColor.Count >= 3, sale, "strokes_color", "a colour has three parts");
        }
    }

    /// <summary>Both stand side by side in the shop: in the offer a gem buys as much of everything as in any chest of its kind.</summary>
    void IsNoWorseThanTheShelf(chest_promotion.Types.Record offer)
    {
        string[] contents = ["gold", "pices_count", "rare_pices", "epic_pices", "legend_pices"];
        var offered = Get<chest>().GetRecordById(offer.ChestId);
        foreach (var sold in Get<chest_shop>().Records)
        {
            var chest = Get<chest>().GetRecordById(sold.Id);
            if (offered == null || chest?.Type != offered.Type) continue;
            for (int league = 1; league <= Leagues; league++)
                Expect(contents.All(field => In(offered, field, league) * In(sold, "prices", league) >= In(chest, field, league) * offer.Cost),
                    offer, "cost", $"buys less than chest {sold.Id} of the shop in league {league}");
        }
    }

    static double In(IMessage row, string field, int league) => List(row, field) is var list && league < list.Count ? Convert.ToDouble(list[league]) : 0;
}
