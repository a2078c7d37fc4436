using Msg;

namespace Korvane;

/// <summary>
/// Something that a player gets, wherever it comes from: what it is and how much of it. Each table numbers the kinds of its gifts in
/// its own way; only here are those numbers read.
/// </summary>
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

    public static Prize Of(Config.new_sign.Types.Record day) => Gift(day.TypeId, day.RewardId, day.Num, day.Param);

    public static Prize Of(Config.time_limit_sign.Types.Record day) => Gift(day.TypeId, day.RewardId, day.Num, day.Param);

    public static Prize Of(Config.top_up.Types.Record step) => Gift(step.TypeId, step.RewardId, step.Num, step.Param);

    public static Prize Of(Config.new_player_score.Types.Record step) => Present(step.TypeId, step.RewardId, step.Num);

    public static Prize Of(Config.sp_active.Types.Record present) => Present(present.TypeId, present.RewardId, present.Num);

    public static Prize Of(Config.season_shop.Types.Record good) => Good(good.Type, good.Num, good.ChestId);

    public static Prize Of(Config.clan_shop.Types.Record good) => Good(good.Type, good.Num, good.ChestId);

    public static Prize Of(Config.battle_pass_reward.Types.Record level) => level.Type switch
    {
        0 => new(PrizeKind.Pass, level.Num),
        1 => new(PrizeKind.Gem, level.Num),
        2 => new(PrizeKind.Gold, level.Num),
        3 => new(PrizeKind.Experience, level.Num, level.RewardId),
        4 or 5 => new(PrizeKind.Chest, level.Num, level.RewardId),
        6 => new(PrizeKind.Skin, level.Num, level.RewardId),
        7 => new(PrizeKind.CrewToken, level.Num),
        8 => new(PrizeKind.ShipPieces, level.Num, level.RewardId, (ModuleType)level.ModuleType),
        9 => new(PrizeKind.Sailor, level.Num, level.RewardId),
        10 => new(PrizeKind.SkinToken, level.Num),
        _ => default,
    };

    /// <summary>One of the things that a pack of one's own choice offers; kinds above 100 are ships.</summary>
    /// <param name="choice">From 0.</param>
    public static Prize Of(Config.customize_pack.Types.Record level, int choice) => (Kind: level.Type[choice + 1], Num: level.Num[choice + 1]) switch
    {
        (1, var num) => new(PrizeKind.Gem, num),
        (2, var num) => new(PrizeKind.Gold, num),
        (3, var num) => new(PrizeKind.CrewToken, num),
        (4, var num) => new(PrizeKind.SkinToken, num),
        var (kind, num) => new(PrizeKind.ShipPieces, num, kind - 100),
    };

    /// <summary>What the day's videos bring.</summary>
    /// <param name="video">From 0.</param>
    public static Prize OfVideo(Config.other.Types.Record rules, int video) => (Kind: rules.MainAdRewardsType[video], Num: rules.MainAdRewardsNum[video]) switch
    {
        (1, var num) => new(PrizeKind.Gem, num),
        (2, var num) => new(PrizeKind.Gold, num),
        (3, var num) => new(PrizeKind.CrewToken, num),
        (_, var chest) => new(PrizeKind.Chest, 1, chest),
    };

    static Prize Gift(int kind, int id, int num, int module) => kind switch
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

    static Prize Present(int kind, int quality, int num) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.CrewToken, num),
        7 => new(PrizeKind.SkinToken, num),
        4 => new(PrizeKind.ShipPack, num, quality),
        _ => new(PrizeKind.CaptainPack, num, quality),
    };

    static Prize Good(int kind, int num, int chest) => kind switch
    {
        1 => new(PrizeKind.Gem, num),
        2 => new(PrizeKind.Gold, num),
        3 => new(PrizeKind.CrewToken, num),
        _ => new(PrizeKind.Chest, 1, chest),
    };
}
