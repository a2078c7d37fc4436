using Msg;

namespace Korvane;

public enum PrizeKind
{
    Gold, Gem, CrewToken, SkinToken, PartsToken, SeasonToken, ClanToken,
    /// <summary>Its id says which package.</summary>
    Experience,
    /// <summary>Of a ship; without a module they are of all its modules.</summary>
    ShipPieces,
    CaptainPieces,
    Skin, Sailor,
    /// <summary>Its id is the row in the table of chests.</summary>
    Chest,
}

/// <summary>Something that a player gets, wherever it comes from: what it is and how much of it.</summary>
public readonly record struct Prize(PrizeKind Kind, long Num, int Id = 0, ModuleType Module = 0)
{
    public static Prize Of(Pice pieces) => pieces.ShipCfgId != 0
        ? new(PrizeKind.ShipPieces, pieces.PiceCnt, pieces.ShipCfgId, pieces.PiceType)
        : new(PrizeKind.CaptainPieces, pieces.PiceCnt, pieces.CapCfgId);

    public static Prize Of(SignItem item) => item.ItemType switch
    {
        SignItem.Types.SignItemType.Pice => Of(item.Pices ?? new()),
        SignItem.Types.SignItemType.Gold => new(PrizeKind.Gold, item.Num),
        SignItem.Types.SignItemType.Gem => new(PrizeKind.Gem, item.Num),
        _ => new(PrizeKind.CrewToken, item.Num),
    };

    public static Prize Of(MailReward reward) => new(reward.RewardType switch
    {
        MailRewardType.Gem => PrizeKind.Gem,
        MailRewardType.ShipModulePice => PrizeKind.ShipPieces,
        MailRewardType.CaptainPice => PrizeKind.CaptainPieces,
        MailRewardType.CrewToken => PrizeKind.CrewToken,
        MailRewardType.ShipExpPackage => PrizeKind.Experience,
        MailRewardType.ShipSkin => PrizeKind.Skin,
        MailRewardType.ShipSkinToken => PrizeKind.SkinToken,
        _ => PrizeKind.Gold,
    }, reward.Num, reward.ConfigId, reward.PiceType);

    /// <summary>By the number that the table of video rewards has for it.</summary>
    public static PrizeKind KindOfVideo(int type) => type switch { 1 => PrizeKind.Gem, 2 => PrizeKind.Gold, 3 => PrizeKind.CrewToken, _ => PrizeKind.Chest };

    /// <summary>It grows with the player's league.</summary>
    static int ChestQuality(int id)
    {
        var byLeague = CfgMgr.GetTable<Config.chest>().GetRecordById(id)?.Quality;
        return byLeague is not { Count: > 0 } ? 1 : Math.Clamp(byLeague[Math.Min(GameData.MyArenaLv(), byLeague.Count - 1)], 1, 4);
    }

    bool IsMoney => Kind is PrizeKind.Gold or PrizeKind.Gem;

    public string Sprite => Kind switch
    {
        PrizeKind.Gold => "Icon/gold",
        PrizeKind.Gem => "Icon/gems",
        PrizeKind.CrewToken => "Icon/crew-token",
        PrizeKind.SkinToken => "Icon/skin-token",
        PrizeKind.PartsToken => "Icon/parts-token",
        PrizeKind.SeasonToken => "Icon/ticket",
        PrizeKind.ClanToken => "Icon/clan-token",
        PrizeKind.Experience => "Icon/experience",
        PrizeKind.ShipPieces when Id > 0 => ShipResources.GetShopShipSprById(Id),
        PrizeKind.ShipPieces => "Icon/ship-pieces",
        PrizeKind.CaptainPieces when Id > 0 => ShipResources.GetCaptainCardSprById(Id),
        PrizeKind.CaptainPieces => "Icon/captain-pieces",
        PrizeKind.Skin when CfgMgr.GetTable<Config.ship_skin>().GetRecordById(Id) is { } skin => ShipResources.GetShipSkin(skin.Icon),
        PrizeKind.Sailor => "Icon/crew-card",
        PrizeKind.Chest => ShipResources.GetChestSpr(Quality),
        _ => "Icon/gift",
    };

    /// <summary>The part that ship pieces are for, in a corner of the card.</summary>
    public string? Part => Kind == PrizeKind.ShipPieces && Module != 0 && CfgMgr.GetTable<Config.ships>().GetRecordById(Id) is { } ship
        ? ShipResources.GetShipAttrSpr((int)Module, ship.Type, ship.SubBatch)
        : null;

    /// <summary>The frame of the card, from 1 to 4.</summary>
    public int Quality => Kind switch
    {
        PrizeKind.Gem or PrizeKind.SkinToken => 2,
        PrizeKind.ShipPieces => CfgMgr.GetTable<Config.ships>().GetRecordById(Id)?.Quality ?? 1,
        PrizeKind.CaptainPieces => CfgMgr.GetTable<Config.captains>().GetRecordById(Id)?.Quality ?? 1,
        PrizeKind.Chest => ChestQuality(Id),
        PrizeKind.Skin => 3,
        _ => 1,
    };

    /// <summary>Money is counted, everything else multiplied.</summary>
    public string Amount => (IsMoney ? "" : "× ") + LanguagesTool.Number(Num);
}
