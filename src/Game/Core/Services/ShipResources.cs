namespace Korvane;

/// <summary>Which picture, material or model shows a ship, a captain, a skill, a flag or a clan.</summary>
public static class ShipResources
{
    public static string ShipPath(int cfgId) => $"Ships/uShip_{cfgId}";
    public static string CaptainPath(int cfgId) => $"Captains/captain_{cfgId}";

    /// <summary>A new model; nothing for an unknown ship.</summary>
    public static Node? ShipIns(int cfgId) => Resources.Load(ShipPath(cfgId));

    public static Node? CaptainIns(int cfgId) => Resources.Load(CaptainPath(cfgId));
    public static Node? TouchEffectIns() => Resources.Load("Scenes/TouchEffect");

    /// <summary>Material of a skin that the player owns; nothing for an unknown one.</summary>
    public static string? GetSkinByID(int skinID) =>
        Config.ship_skin.Find(skinID) is { } skin ? "Ships/Skins/" + skin.SkinMaterial : null;

    /// <summary>The glow that comes with a skin; nothing when it has none.</summary>
    public static Node? GetSkinLightByID(int skinID) =>
        GetSkinByID(skinID) is { } path && path.LastIndexOf('/') is var slash && path.IndexOf('_', slash) is >= 0 and var from
            ? Resources.Load("Ships/Skins/Light" + path[from..])
            : null;

    /// <summary>A ram. Some skins only paint the plain one, the others have a shape of their own.</summary>
    public static Node? GetHornsIns(int skinID)
    {
        string skin = Config.ship_skin.Find(skinID)?.SkinMaterial ?? "Horns_0";
        if (Resources.Load("Cannons/Horns_" + skin) is { } shaped) return shaped;
        var ram = Resources.Load("Cannons/Horns");
        ram?.Get<Body>().Coat("Ships/Skins/" + skin);
        return ram;
    }

    /// <summary>The coating of a ship's hull; -1 is the sea monster's.</summary>
    public static string GetCoating(int id) => id == -1 ? "Ships/Skins/Coating_pve_boss" : $"Ships/Skins/Coating_{id}";

    public static string GetShipBodySkin(int cfgId, int idx) => $"Ships/Skins/Body_{cfgId}_{idx}";
    public static string GetShipCannonSkin(int cfgId, int idx) => $"Ships/Skins/Cannon_{cfgId}_{idx}";
    public static string GetShipFanSkin(int cfgId, int idx) => $"Ships/Skins/Fan_{cfgId}_{idx}";

    public static string GetShipSprById(int id) => $"CommonUI/ship_icon{id}";

    /// <summary>Under the sails of the other side.</summary>
    public static string GetFoeSprById(int id) => $"CommonUI/foe_icon{id}";

    public static string GetBigShipSprById(int id) => $"CommonUI/ship_big{id}";
    public static string GetShopShipSprById(int id) => $"CommonUI/shop_pice_ship{id}";
    public static string GetCaptainSprById(int id) => $"CommonUI/captain_icon{id}";
    public static string GetCaptainAvatarById(int id) => $"CommonUI/captain_avatar{id}";
    public static string GetCaptainCardSprById(int id) => $"CommonUI/captain_card{id}";

    /// <summary>A chest, shut.</summary>
    public static string GetChestSpr(int quality, bool isForCaptains) => $"RewardItem/{(isForCaptains ? "CaptainBox" : "TreasureBox")}{quality}";

    /// <summary>What comes for nothing comes in barrels, captains apart.</summary>
    public static string GetGiftSpr(int quality, bool isForCaptains) => isForCaptains ? GetChestSpr(quality, isForCaptains) : $"RewardItem/FreeBox{quality}";

    public static string GetCaptainSkillSprById(int id) => $"CommonUI/captain_skill{id}";
    public static string GetCaptainSkillBgSprByQ(int q) => $"CommonUI/skill_bg{q}";
    public static string GetSkillDamageIconById(int id) => $"CommonUI/skill{id}_damage_icon";
    public static string GetShipSkillById(int id) => $"CommonUI/ship_skill{id}";
    public static string GetYokeSkillById(int id) => $"CommonUI/yoke_skill_icon{id}";

    /// <summary>The module's icon; the sub-weapon's follows from the ship.</summary>
    public static string GetShipAttrSpr(int index, Weapon sub) => index switch
    {
        1 or 2 or 4 => GetShipAttrSprByIndex(index),
        _ => GetShipSubGunSprByType(sub),
    };

    public static string GetShipAttrSprByIndex(int index) => index switch
    {
        1 => "CommonUI/attr1_icon",
        2 => "CommonUI/attr2_icon",
        4 => "CommonUI/attr6_icon",
        _ => "CommonUI/attr3_icon1",
    };

    public static string GetShipSubGunSprByType(Weapon sub) => sub switch
    {
        Weapon.Crossbow => "CommonUI/attr4_icon",
        Weapon.Flame => "CommonUI/attr5_icon",
        Weapon.TwinTorpedo => "CommonUI/attr3_icon2",
        _ => "CommonUI/attr3_icon1",
    };

    public static string GetShipSkin(string skin) => "Skins/" + skin;
    public static string FlagSpr(string name) => "NationalFlag/" + name;
    public static string GuildIconIns(int id) => $"GuildIcon/guild_icon{id}";
    public static string GetGuildLvSpr(int lv) => $"GuildIcon/clan_lv{lv}";

    /// <summary>Shows a clan's emblem, and on it the badge of its level, on an image that has no other children.</summary>
    public static void SetGuildIcon(Image image, int id, int lv)
    {
        const string badge = "ClanLv";
        image.Sprite = GuildIconIns(id);
        var old = image.Node.Find(badge);
        if (id < 1 || lv < 1)
        {
            old?.Destroy();
            return;
        }
        if (old == null)
        {
            float side = Math.Min(56, image.Node.Height * 0.46f);
            image.Node.Add(old = new Node(badge, Place.Box(side, side).At(side * 0.59f, side * -0.71f)) { new Image() });
        }
        old.Get<Image>().Sprite = GetGuildLvSpr(lv);
    }
}
