namespace Korvane;

/// <summary>How a prize looks, and what it is to this player.</summary>
static class PrizeLook
{
    extension(Prize prize)
    {
        /// <summary>What the player gets if he takes it now: for a skin that he has already, what it is worth.</summary>
        public Prize ForMe => prize.Kind == PrizeKind.Skin && GameData.AllShipSkins.TryGetValue(prize.Id, out var skin) && skin.Own
            ? new(PrizeKind.SkinToken, Config.ship_skin.Of(prize.Id).CostToken)
            : prize;

        /// <summary>A chest of captains, or cards of them.</summary>
        public bool IsForCaptains => prize.Kind == PrizeKind.CaptainPack || prize.Kind == PrizeKind.Chest && Config.chest.Find(prize.Id) is { IsForCaptains: true };

        bool IsMoney => prize.Kind is PrizeKind.Gold or PrizeKind.Gem;

        public string Sprite => prize.Kind switch
        {
            PrizeKind.Gold => "Icon/gold",
            PrizeKind.Gem => "Icon/gems",
            PrizeKind.CrewToken => "Icon/crew-token",
            PrizeKind.SkinToken => "Icon/skin-token",
            PrizeKind.PartsToken => "Icon/parts-token",
            PrizeKind.SeasonToken => "Icon/season-token",
            PrizeKind.ClanToken => "Icon/clan-token",
            PrizeKind.Experience => "Icon/experience",
            PrizeKind.ShipPieces when prize.Id > 0 => ShipResources.GetShopShipSprById(prize.Id),
            PrizeKind.ShipPieces => "Icon/ship-pieces",
            PrizeKind.CaptainPieces when prize.Id > 0 => ShipResources.GetCaptainCardSprById(prize.Id),
            PrizeKind.CaptainPieces => "Icon/captain-pieces",
            PrizeKind.Skin when Config.ship_skin.Find(prize.Id) is { } skin => ShipResources.GetShipSkin(skin.Icon),
            PrizeKind.Sailor when Config.sailor.Find(prize.Id) is { } sailor => "CrewCards/" + sailor.IconName,
            PrizeKind.Chest or PrizeKind.ShipPack or PrizeKind.CaptainPack => ShipResources.GetChestSpr(prize.Quality, prize.IsForCaptains),
            PrizeKind.Pass => "Icon/ticket",
            _ => "Icon/gift",
        };

        /// <summary>The part that ship pieces are for, in a corner of the card.</summary>
        public string? Part => prize.Kind == PrizeKind.ShipPieces && prize.Module != 0 && Config.ships.Find(prize.Id) is { } ship
            ? ShipResources.GetShipAttrSpr((int)prize.Module, ship.SubWeapon)
            : null;

        /// <summary>The frame of the card, from 1 to 4.</summary>
        public int Quality => prize.Kind switch
        {
            PrizeKind.Gem or PrizeKind.SkinToken => 2,
            PrizeKind.ShipPieces => Config.ships.Find(prize.Id)?.Quality ?? 1,
            PrizeKind.CaptainPieces => Config.captains.Find(prize.Id)?.Quality ?? 1,
            PrizeKind.Chest => ChestQuality(prize.Id),
            PrizeKind.Skin => Config.ship_skin.Find(prize.Id)?.Quality ?? 3,
            PrizeKind.ShipPack or PrizeKind.CaptainPack => Math.Clamp(prize.Id, 1, 4),
            PrizeKind.Pass => 3,
            PrizeKind.Sailor => (Config.sailor.Find(prize.Id)?.Level ?? 1) switch { < 3 => 1, 3 => 2, < 6 => 3, _ => 4 },
            _ => 1,
        };

        /// <summary>Money is counted, everything else multiplied. Of some things there is only one.</summary>
        public string Amount => prize.Kind switch
        {
            PrizeKind.Skin when Config.ship_skin.Find(prize.Id) is { } skin => LanguagesTool.Resolve(skin.Name),
            PrizeKind.Pass => LanguagesTool.GetString("bp_vip1"),
            PrizeKind.Sailor when prize.Num <= 1 => $"{LanguagesTool.GetString("lv")} {Config.sailor.Find(prize.Id)?.Level}",
            PrizeKind.Chest or PrizeKind.ShipPack or PrizeKind.CaptainPack when prize.Num <= 1 => "",
            _ => (prize.IsMoney ? "" : "× ") + LanguagesTool.Number(prize.Num),
        };
    }

    /// <summary>It grows with the player's league.</summary>
    static int ChestQuality(int id)
    {
        var byLeague = Config.chest.Find(id)?.Quality;
        return byLeague is not { Count: > 0 } ? 1 : Math.Clamp(byLeague[Math.Min(GameData.MyArenaLv(), byLeague.Count - 1)], 1, 4);
    }
}
