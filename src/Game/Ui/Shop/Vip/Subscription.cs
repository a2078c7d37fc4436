using static Engine.Place;

namespace Korvane;

/// <summary>The subscription: a chest at once, and gems and gold on each of its days.</summary>
static class Subscription
{
    const int Day = 86400;
    const string ChestName = "[[promotion_chest2]]";

    static MenuMgr Menu => MenuMgr.Ins!;
    static Config.subscribe.Types.Record Terms => Config.subscribe.Row;

    public static bool IsRunning => GameData.VipEndTime > GameData.Now;

    public static int Days => Terms.EffectiveDays;

    /// <summary>Days that are over, today not among them.</summary>
    public static int DaysGone => IsRunning ? Math.Clamp(Days - (int)Math.Ceiling((GameData.VipEndTime - GameData.Now).TotalDays), 0, Days) : 0;

    public static Prize Gems => new(PrizeKind.Gem, Terms.DailyGem);
    public static Prize Gold => new(PrizeKind.Gold, Terms.DailyGold);

    public static Cost Cost => new(Product: Config.iaps_shop.Of(Terms.IapsShopId).ProductId);

    /// <summary>Whole days, or that this is the last.</summary>
    public static void WriteRest(LanguageLabel label)
    {
        int left = GameData.GetNowTimeSpanSec(GameData.VipEndTime);
        label.Value = left >= Day ? "[[vip_remaining1]]" : "[[vip_remaining2]]";
        label.UpdateParams($"{left / Day}");
    }

    /// <summary>What comes at once.</summary>
    public static Node ChestCard(Place place)
    {
        var chest = new Prize(PrizeKind.Chest, 1, Terms.GiftChestId);
        float foot = place.Size.Y * 0.3f;
        return new Node("Card", place)
        {
            new Image($"Skin/Quality{chest.Quality}"),
            new Node("Icon", Inset(18, foot, 18, 14)) { new Image(chest.Sprite) },
            Widgets.Words("Name", Inset(14, 8, 14, place.Size.Y - foot - 4), ChestName, Lettering.Title.At(foot * 0.5f)),
        };
    }

    public static void LookInside()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<PromotionBoxDialog>(box => box.Init(Terms.GiftChestId, GameData.MyArenaLv(), ChestName));
    }

    /// <summary>True: the chest is being opened, and the first day's award is shown after it.</summary>
    public static async Routine<bool> Buy()
    {
        if (IsRunning || !await IapMediater.Ins!.BuyProductID(Cost.Product!)) return false;
        ChestOpening.Show(Terms.GiftChestId);
        Menu.NeedShowVip = Menu.IsVip = true;
        return true;
    }
}
