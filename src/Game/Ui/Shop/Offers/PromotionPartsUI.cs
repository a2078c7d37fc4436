using Msg;

namespace Korvane;

/// <summary>The pieces of one ship: part by part for gems, or all together for money.</summary>
sealed class PromotionPartsUI(ShopPromotion offer) : ShopPromotionItem(offer)
{
    bool IsIap => Offer.PromotionType == PromotionType.PtIapParts;

    Config.ships.Types.Record Ship => Config.ships.Of(IsIap ? Deal.ShipId : Offer.Param);

    Config.parts_promotion.Types.Record Price => Config.parts_promotion.Of(Ship.Quality);

    public override string Title => Ship.Name;
    public override string Picture => ShipResources.GetBigShipSprById(Ship.Id);
    public override Cost? Cost => IsIap ? base.Cost : null;

    public override IReadOnlyList<OfferLine> Lines
    {
        get
        {
            var ship = Ship;
            var states = Offer.State.Split(',');
            return [.. Enumerable.Range(1, 4).Select(module =>
            {
                bool isSold = (IsIap ? states[0] : states.ElementAtOrDefault(module - 1)) != "0";
                int num = isSold ? 0 : IsIap ? Deal.MoudleNum : Price.Num;
                return new OfferLine(ship.Quality, ShipResources.GetShipAttrSpr(module, ship.SubWeapon), $"× {num}", NameOf(module))
                {
                    Module = (ModuleType)module, IsSold = isSold, Gems = IsIap ? 0 : Price.Price,
                };
            })];
        }
    }

    public override void Place(Node stage) => OfferStage.Ship(stage, Ship.Id);

    /// <summary>Asks first, since one press is quickly done.</summary>
    public override async Routine<bool> Buy(OfferLine? line)
    {
        if (line == null || IsIap) return await base.Buy(line);
        SoundMgr.Play("ButtonOn");
        if (!Menu.CheckDiamondEnough(line.Gems) || !await IsSure(line)) return false;
        if (!IsOffered) return Refuse();        // he has thought for so long that there is another one in its place
        return (await Menu.Busy(MainClient.Ins!.BuyPrmotion(Offer.Index, line.Module))).Rlt == BuyPromotionA.Types.Rlt.Success || Refuse();
    }

    async Routine<bool> IsSure(OfferLine line)
    {
        bool isSure = false;
        var prompt = Menu.ShowPromptDialog("[[buy_something_tips]]", 2);
        prompt.SetParams($"{line.Gems}", LanguagesTool.Resolve(Ship.Name, null), LanguagesTool.Resolve(line.About, null));
        prompt.SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            isSure = true;
        });
        await Wait.Until(() => !prompt.Exists() || isSure);
        return isSure;
    }

    string NameOf(int module) => module switch
    {
        1 => "[[armor]]",
        2 => "[[cannon]]",
        3 => GameData.GetSubStrByType(Ship.SubWeapon),
        _ => "[[ram]]",
    };
}
