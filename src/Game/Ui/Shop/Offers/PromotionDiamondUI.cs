namespace Korvane;

/// <summary>The first time a gem pack counts twice. It is bought in the shop.</summary>
sealed class PromotionDiamondUI(int pack) : PromotionItem
{
    Config.iaps_shop.Types.Record Pack => Config.iaps_shop.Of(pack);

    public override object Key => this;
    public override string Title => "[[offer_double_gems]]";
    public override string Picture => $"Icon/gems-pile-{pack}";
    public override Cost? Cost => new(Product: Pack.ProductId);

    public override IReadOnlyList<OfferLine> Lines =>
        [OfferLine.OfGems(Pack.DiamondNum, pack), new(3, Picture, $"+ {LanguagesTool.Number(Pack.DiamondNum)}", "[[extra_give]]")];

    public override void Place(Node stage) => OfferStage.Boat(stage);

    /// <summary>Nothing is bought here: it leads to the shop's gems.</summary>
    public override async Routine<bool> Buy(OfferLine? line)
    {
        Menu.ToDiamondShop();
        await Wait.Frame;
        return false;
    }
}
