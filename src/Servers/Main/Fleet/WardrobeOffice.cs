using Msg;

namespace Korvane;

/// <summary>Skins and coatings: bought, worn, and worn off.</summary>
sealed class WardrobeOffice : Office
{
    public WardrobeOffice(MainServer server) : base(server)
    {
        On<AllShipSkinsR>((me, _) => new AllShipSkinsA { ShipSkins = { me.Skins } });
        On<LookShipSkin>((me, looked) =>
        {
            if (Find(me, looked.CfgId) is { } skin) skin.IsNew = false;
            return null;
        });
        On<EquipShipSkinR>((me, ask) => new EquipShipSkinA { Rlt = Wear(me, ask) });
        On<BuyShipSkinR>((me, ask) => new BuyShipSkinA { Rlt = Buy(me, ask.SkinId), CurGem = me.Info.Gem });
        On<ExchangeSkinR>((me, ask) => new ExchangeSkinA { Rlt = Exchange(me, ask.SkinId), CurToken = me.Info.SkinToken });
        On<UseCoatingR>(Paint);
    }

    /// <summary>Who has it already gets what it is worth.</summary>
    public static void Give(Account me, int skin)
    {
        if (Find(me, skin) is not { } mine) return;
        if (mine.Own) me.Info.SkinToken += Config.ship_skin.Of(skin).CostToken;
        else (mine.Own, mine.IsNew) = (true, true);
    }

    static EquipShipSkinA.Types.Rlt Wear(Account me, EquipShipSkinR ask)
    {
        if (me.Ship(ask.ShipId) is not { } ship) return EquipShipSkinA.Types.Rlt.Other;
        if (ask.SkinId != 0)
        {
            var row = Config.ship_skin.Find(ask.SkinId);
            if (row == null || row.Type != ask.SkinType || row.ShipId != 0 && row.ShipId != ship.CfgId) return EquipShipSkinA.Types.Rlt.ErrNotMatch;
            if (Find(me, ask.SkinId) is not { Own: true }) return EquipShipSkinA.Types.Rlt.ErrNotOwn;
        }
        switch (ask.SkinType)
        {
            case 1: ship.ArmorSkin = ask.SkinId; break;
            case 2: ship.CannonSkin = ask.SkinId; break;
            case 3: ship.SailSkin = ask.SkinId; break;
            case 4: ship.HornsSkin = ask.SkinId; break;
            default: return EquipShipSkinA.Types.Rlt.ErrNotMatch;
        }
        return EquipShipSkinA.Types.Rlt.Success;
    }

    static BuyShipSkinA.Types.Rlt Buy(Account me, int id)
    {
        if (Find(me, id) is not { } skin || Config.ship_skin.Find(id) is not { From: SkinSources.Gems } row) return BuyShipSkinA.Types.Rlt.ErrNotExist;
        if (skin.Own) return BuyShipSkinA.Types.Rlt.ErrHasOwn;
        if (me.Info.Gem < row.Price) return BuyShipSkinA.Types.Rlt.ErrGemNotEnough;
        me.Info.Gem -= row.Price;
        skin.Own = true;
        return BuyShipSkinA.Types.Rlt.Success;
    }

    static ExchangeSkinA.Types.Rlt Exchange(Account me, int id)
    {
        if (Find(me, id) is not { Own: false } skin || Config.ship_skin.Find(id) is not { From: SkinSources.Tokens } row) return ExchangeSkinA.Types.Rlt.Other;
        if (me.Info.SkinToken < row.CostToken) return ExchangeSkinA.Types.Rlt.ErrTokenNotEnough;
        me.Info.SkinToken -= row.CostToken;
        skin.Own = true;
        return ExchangeSkinA.Types.Rlt.Success;
    }

    /// <summary>The same coating again lasts longer; another one takes its place.</summary>
    UseCoatingA Paint(Account me, UseCoatingR ask)
    {
        var row = Config.coating.Find(ask.CoatingId);
        var ship = me.Ship(ask.ShipId);
        var end = me.Coatings.GetValueOrDefault(ask.ShipId);
        bool ok = row != null && ship is { Builded: true } && me.Info.Gem >= row.Price;
        if (ok)
        {
            me.Info.Gem -= row!.Price;
            var from = ship!.CoatingId == row.Id && end > Calendar.Now ? end : Calendar.Now;
            ship.CoatingId = row.Id;
            me.Coatings[ship.CfgId] = end = from.AddSeconds(row.Dur);
        }
        return new UseCoatingA { Success = ok, CurGem = me.Info.Gem, OverTime = Calendar.Until(end) };
    }

    static ShipSkinM? Find(Account me, int skin) => me.Skins.Find(own => own.CfgId == skin);
}
