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
    /// <summary>Cards of ships or of captains; its id is the quality.</summary>
    ShipPack, CaptainPack,
    /// <summary>The battle pass itself.</summary>
    Pass,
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

    /// <summary>By the kinds of the tables of gifts: those of the first days, the festival and bought gems.</summary>
    public static Prize OfGift(int kind, int id, int num, int module) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.Experience, num, id),
        4 => new(PrizeKind.Skin, num, id),
        5 => new(PrizeKind.CrewToken, num),
        6 => new(PrizeKind.ShipPieces, num, id),
        7 => new(PrizeKind.CaptainPieces, num, id),
        8 => new(PrizeKind.ShipPieces, num, id, (ModuleType)module),
        9 => new(PrizeKind.Sailor, num, id),
        10 => new(PrizeKind.SkinToken, num),
        _ => default,
    };

    /// <summary>By the kinds of the tables that give cards too: a new player's steps and the anniversary.</summary>
    public static Prize OfPack(int kind, int quality, int num) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.CrewToken, num),
        7 => new(PrizeKind.SkinToken, num),
        4 => new(PrizeKind.ShipPack, num, quality),
        _ => new(PrizeKind.CaptainPack, num, quality),
    };

    /// <summary>By the kinds of the battle pass.</summary>
    public static Prize OfPass(int kind, int id, int num, int module) => kind switch
    {
        0 => new(PrizeKind.Pass, num),
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.Experience, num, id),
        4 or 5 => new(PrizeKind.Chest, num, id),
        6 => new(PrizeKind.Skin, num, id),
        7 => new(PrizeKind.CrewToken, num),
        8 => new(PrizeKind.ShipPieces, num, id, (ModuleType)module),
        9 => new(PrizeKind.Sailor, num, id),
        10 => new(PrizeKind.SkinToken, num),
        _ => default,
    };

    /// <summary>By the kinds of the season's shop.</summary>
    public static Prize OfSeasonShop(int kind, int num, int chest) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.CrewToken, num),
        _ => new(PrizeKind.Chest, 1, chest),
    };

    /// <summary>By the kinds of a pack whose contents one chooses: above 100 it is a ship.</summary>
    public static Prize OfChoice(int kind, int num) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.CrewToken, num),
        4 => new(PrizeKind.SkinToken, num),
        _ => new(PrizeKind.ShipPieces, num, kind - 100),
    };

    /// <summary>By the number that the table of video rewards has for it.</summary>
    public static PrizeKind KindOfVideo(int type) => type switch { 1 => PrizeKind.Gem, 2 => PrizeKind.Gold, 3 => PrizeKind.CrewToken, _ => PrizeKind.Chest };

    /// <summary>What the player gets if he takes it now: for a skin that he has already, what it is worth.</summary>
    public Prize ForMe => Kind == PrizeKind.Skin && GameData.AllShipSkins.TryGetValue(Id, out var skin) && skin.Own ? new(PrizeKind.SkinToken, Config.ship_skin.Of(Id).CostToken) : this;

    const int CaptainChest = 2;

    /// <summary>It grows with the player's league.</summary>
    static int ChestQuality(int id)
    {
        var byLeague = Config.chest.Find(id)?.Quality;
        return byLeague is not { Count: > 0 } ? 1 : Math.Clamp(byLeague[Math.Min(GameData.MyArenaLv(), byLeague.Count - 1)], 1, 4);
    }

    /// <summary>A chest of captains, or cards of them.</summary>
    public bool IsForCaptains => Kind == PrizeKind.CaptainPack || Kind == PrizeKind.Chest && Config.chest.Find(Id)?.Type == CaptainChest;

    bool IsMoney => Kind is PrizeKind.Gold or PrizeKind.Gem;

    public string Sprite => Kind switch
    {
        PrizeKind.Gold => "Icon/gold",
        PrizeKind.Gem => "Icon/gems",
        PrizeKind.CrewToken => "Icon/crew-token",
        PrizeKind.SkinToken => "Icon/skin-token",
        PrizeKind.PartsToken => "Icon/parts-token",
        PrizeKind.SeasonToken => "Icon/season-token",
        PrizeKind.ClanToken => "Icon/clan-token",
        PrizeKind.Experience => "Icon/experience",
        PrizeKind.ShipPieces when Id > 0 => ShipResources.GetShopShipSprById(Id),
        PrizeKind.ShipPieces => "Icon/ship-pieces",
        PrizeKind.CaptainPieces when Id > 0 => ShipResources.GetCaptainCardSprById(Id),
        PrizeKind.CaptainPieces => "Icon/captain-pieces",
        PrizeKind.Skin when Config.ship_skin.Find(Id) is { } skin => ShipResources.GetShipSkin(skin.Icon),
        PrizeKind.Sailor when Config.sailor.Find(Id) is { } sailor => "CrewCards/" + sailor.IconName,
        PrizeKind.Chest or PrizeKind.ShipPack or PrizeKind.CaptainPack => ShipResources.GetChestSpr(Quality, IsForCaptains),
        PrizeKind.Pass => "Icon/ticket",
        _ => "Icon/gift",
    };

    /// <summary>The part that ship pieces are for, in a corner of the card.</summary>
    public string? Part => Kind == PrizeKind.ShipPieces && Module != 0 && Config.ships.Find(Id) is { } ship
        ? ShipResources.GetShipAttrSpr((int)Module, ship.SubWeapon)
        : null;

    /// <summary>The frame of the card, from 1 to 4.</summary>
    public int Quality => Kind switch
    {
        PrizeKind.Gem or PrizeKind.SkinToken => 2,
        PrizeKind.ShipPieces => Config.ships.Find(Id)?.Quality ?? 1,
        PrizeKind.CaptainPieces => Config.captains.Find(Id)?.Quality ?? 1,
        PrizeKind.Chest => ChestQuality(Id),
        PrizeKind.Skin => Config.ship_skin.Find(Id)?.Quality ?? 3,
        PrizeKind.ShipPack or PrizeKind.CaptainPack => Math.Clamp(Id, 1, 4),
        PrizeKind.Pass => 3,
        PrizeKind.Sailor => (Config.sailor.Find(Id)?.Level ?? 1) switch { < 3 => 1, 3 => 2, < 6 => 3, _ => 4 },
        _ => 1,
    };

    /// <summary>Money is counted, everything else multiplied. Of some things there is only one.</summary>
    public string Amount => Kind switch
    {
        PrizeKind.Skin when Config.ship_skin.Find(Id) is { } skin => LanguagesTool.Resolve(skin.Name),
        PrizeKind.Pass => LanguagesTool.GetString("bp_vip1"),
        PrizeKind.Sailor when Num <= 1 => $"{LanguagesTool.GetString("lv")} {Config.sailor.Find(Id)?.Level}",
        PrizeKind.Chest or PrizeKind.ShipPack or PrizeKind.CaptainPack when Num <= 1 => "",
        _ => (IsMoney ? "" : "× ") + LanguagesTool.Number(Num),
    };
}
