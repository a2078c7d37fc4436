using Msg;

namespace Korvane;

/// <summary>An offer of a holiday, for gems, gold or money. Its table says how it looks.</summary>
sealed class HolidayPromotionItemUI(int id) : PromotionItem
{
    public Config.onsale.Types.Record Rd { get; } = Config.onsale.Of(id);
    public Config.onsale_shop.Types.Record ShopRd { get; } = Config.onsale_shop.Of(Config.onsale.Of(id).OnsaleShopId);

    bool HasChest => ShopRd.ChestId > 0;
    ChestContents Chest => ChestContents.Of(ShopRd.ChestId, GameData.MyArenaLv());

    /// <summary>It names its contents one by one; else it tells them in words.</summary>
    public bool IsItemized => Rd.IsFormatMode == 1;

    public override object Key => $"holiday {id}";
    public override string Title => Rd.BigTitleKey;
    public override string Picture => IsItemized && HasChest ? ShipResources.GetChestSpr(Chest.Grade, Chest.IsCaptains) : Asset.GetHolidaySprB(Rd.ImageBigName) ?? "Icon/gift";
    public override (int, int)? ChestInside => HasChest ? (ShopRd.ChestId, GameData.MyArenaLv()) : null;
    public override string? Plate => Asset.GetHolidaySprB(Rd.ImageBgName);
    public override string? Seal => Asset.GetHolidaySprB(Rd.ImageContent);

    /// <summary>In place of the harbour by night, if the season has one.</summary>
    public string? Backdrop => Asset.GetHolidaySprB(Rd.ImageDialogBgName);
    public override bool IsOffered => GameData.HolidayPromotionList.ContainsKey(id);
    public override DateTimeOffset? End => GameData.HolidayPromotionRefreshTimes.TryGetValue(id, out var end) ? end : null;

    public override Cost? Cost => ShopRd.CostGem > 0 ? new(Gems: ShopRd.CostGem) : ShopRd.CostGold > 0 ? new(Gold: ShopRd.CostGold)
        : new(Product: Config.iaps_shop.Of(Rd.IapShopId).ProductId);

    public override IReadOnlyList<OfferLine> Lines
    {
        get
        {
            List<OfferLine> lines = [];
            if (ShopRd.Gold > 0) lines.Add(OfferLine.Gold(ShopRd.Gold));
            if (ShopRd.Gem > 0) lines.Add(OfferLine.OfGems(ShopRd.Gem));
            if (HasChest) lines.AddRange(OfferLine.Inside(Chest));
            return lines;
        }
    }

    public override void Drop() => GameData.HolidayPromotionList.Remove(id);

    public override void Place(Node stage) => OfferStage.Festival(stage);

    public override async Routine<bool> Buy(OfferLine? line)
    {
        bool isChest = Rd.IsChest == 1;
        if (Cost?.Product is { } product)
        {
            if (!await IapMediater.Ins!.BuyProductID(product)) return false;
        }
        else
        {
            SoundMgr.Play("ButtonOn");
            if (!Cost!.Value.IsCovered) return false;
            CardResourceMgr.Ins!.ClearCards();
            if ((await Menu.Busy(MainClient.Ins!.BuyHolidayPrmotion(id, isChest))).Rlt != BuyHolidayPromotionA.Types.Rlt.Success) return Refuse("[[buy_failed]]");
        }
        if (isChest) ChestOpening.Show(ShopRd.ChestId, look: IsItemized ? ChestOpening.Holiday : null);
        return true;
    }
}
