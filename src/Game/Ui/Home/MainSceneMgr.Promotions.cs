using Msg;

namespace Korvane;

/// <summary>One offer at a time, and the next after half a minute. Holidays come before all else.</summary>
public sealed partial class MainSceneMgr
{
    const float OfferTime = 30;

    /// <summary>Offers of special chests begin with this parameter; their names do so with the second.</summary>
    const int FirstSpecialChest = 14, FirstSpecialName = 2;

    int _curPromotionIndex;

    /// <summary>What is offered now: one of the two is empty.</summary>
    public List<ShopPromotion> PormotionTmpList { get; } = [];
    public List<HolidayPromotion> HolidayPromotionTmpList { get; } = [];

    /// <summary>All about offers.</summary>
    public required Node TopRow { get; init; }

    public required Node PromotionBtn { get; init; }
    public required Image PromotionFrame { get; init; }
    public required Image PromotionPicture { get; init; }
    public required LanguageLabel PromotionName { get; init; }
    public required Countdown PromotionRemainingTime { get; init; }

    public required Node HolidayPromotionBtn { get; init; }
    public required Image HolidayIcon { get; init; }
    public required Image HolidayValue { get; init; }
    public required LanguageLabel HolidayName { get; init; }

    public required Node VipBtn { get; init; }

    public void RefreshPromotion()
    {
        TopRow.Active = HasTrained;
        if (!TopRow.Active) return;
        CollectOffers();
        if (_curPromotionIndex >= Math.Max(HolidayPromotionTmpList.Count, PormotionTmpList.Count)) _curPromotionIndex = 0;

        bool isHoliday = HolidayPromotionTmpList.Count > 0;
        HolidayPromotionBtn.Active = isHoliday && ShopSceneMgr.IsUnlocked;
        PromotionBtn.Active = PormotionTmpList.Count > 0 && ShopSceneMgr.IsUnlocked;
        VipBtn.Active = !isHoliday && !PromotionBtn.Active && ShopSceneMgr.IsUnlocked && GameData.VipEndTime <= GameData.Now;
        if (isHoliday) Draw(HolidayPromotionTmpList[_curPromotionIndex]);
        else if (PormotionTmpList.Count > 0) Draw(PormotionTmpList[_curPromotionIndex]);
    }

    public void ToShowPromotion()
    {
        if (_curPromotionIndex < PormotionTmpList.Count) Go(() => Menu.Show<PromotionDialogMgr>().Init((Type: 1, PormotionTmpList[_curPromotionIndex].Index)));
    }

    public void ToShowHolidayPromotion()
    {
        if (_curPromotionIndex < HolidayPromotionTmpList.Count) Go(() => Menu.Show<HolidayPromotionDialogMgr>().Init(HolidayPromotionTmpList[_curPromotionIndex].Id));
    }

    void CollectOffers()
    {
        PormotionTmpList.Clear();
        HolidayPromotionTmpList.Clear();
        HolidayPromotionTmpList.AddRange(GameData.HolidayPromotionList.Values.Where(offer => !IsOver(GameData.HolidayPromotionRefreshTimes, offer.Id)));
        if (HolidayPromotionTmpList.Count == 0)
            PormotionTmpList.AddRange(GameData.ShopPromotionList.Values.Where(offer => offer.State is not ("1" or "1,1,1,1") && !IsOver(GameData.ShopPromotionRefreshTimes, offer.Index)));
    }

    /// <summary>An offer without an end stays.</summary>
    static bool IsOver(Dictionary<int, DateTimeOffset> ends, int offer) => ends.TryGetValue(offer, out var end) && end <= GameData.Now;

    /// <summary>What has ended goes at once.</summary>
    void CheckPromotionEnd()
    {
        if (HolidayPromotionBtn.Active && IsOver(GameData.HolidayPromotionRefreshTimes, HolidayPromotionTmpList[_curPromotionIndex].Id)
            || PromotionBtn.Active && IsOver(GameData.ShopPromotionRefreshTimes, PormotionTmpList[_curPromotionIndex].Index)) RefreshPromotion();
    }

    /// <summary>Another one each time he comes home, and while he stays.</summary>
    async Routine ChangeOffers()
    {
        while (true)
        {
            _curPromotionIndex++;
            if (GameData.MyPlayerInfo != null) RefreshPromotion();
            await Wait.Seconds(OfferTime);
        }
    }

    void Draw(ShopPromotion offer)
    {
        var deal = Config.rmb_promotion.Find(offer.Param);
        var (picture, name) = offer.PromotionType switch
        {
            PromotionType.PtParts => (ShipResources.GetShopShipSprById(offer.Param), 4),
            PromotionType.PtIapParts => (ShipResources.GetShopShipSprById(deal!.ShipId), 6),
            PromotionType.PtNewIapParts => (ShipResources.GetShopShipSprById(deal!.ShipId), 5),
            PromotionType.PtIap => (ShipResources.GetChestSpr(Config.chest.Of(8).Quality[deal!.Arena], isForCaptains: false), 1),
            PromotionType.PtIapCaptain => (ShipResources.GetCaptainCardSprById(deal!.CaptainId), 7),
            _ => (ChestSpr(offer.Param), offer.Param - FirstSpecialChest + FirstSpecialName),
        };
        PromotionFrame.Sprite = offer.PromotionType == PromotionType.PtIapCaptain ? "Skin/Quality3" : "Skin/Quality2";
        PromotionPicture.Sprite = picture;
        PromotionName.Value = $"[[promotion_chest_tag{name}]]";
        bool ends = GameData.ShopPromotionRefreshTimes.TryGetValue(offer.Index, out var end);
        PromotionRemainingTime.Node.Parent!.Active = ends;
        PromotionRemainingTime.End = end;
    }

    static string ChestSpr(int chestId)
    {
        var chest = ChestContents.Of(chestId, ArenaLv);
        return ShipResources.GetChestSpr(chest.Grade, chest.IsCaptains);
    }

    void Draw(HolidayPromotion offer)
    {
        var row = Config.onsale.Of(offer.Id);
        Asset.SafeChangeHolidaySpr(HolidayPromotionBtn.Get("Bg").Get<Image>(), "holiday_promotion_main_bg", needHide: false);
        Asset.SafeChangeHolidaySpr(HolidayIcon, row.IsFormatMode == 1 ? "holiday_chest_icon" : "holiday_promotion_icon", needHide: false);
        Asset.SafeChangeHolidaySpr(HolidayValue, row.ImageContent, needHide: false);
        HolidayName.Value = row.BigTitleKey;
        var text = HolidayName.Get<Text>();
        if (row.FontColor is [var red, var green, var blue, ..]) text.Color = new(red, green, blue);
        if (row.StrokesColor is [var redEdge, var greenEdge, var blueEdge, ..]) text.OutlineColor = new(redEdge, greenEdge, blueEdge);
    }

    /// <summary>Now and then an offer greets the player: of the season, or the subscription, double gems or goods by their weights.</summary>
    void CheckShowPromotionDialog()
    {
        const int Step = (int)TPopWindowsType.PromotionDialog;
        if (!ShopSceneMgr.IsUnlocked)
        {
            MoveOn();
            return;
        }
        var holidays = GameData.HolidayPromotionList.Values.Where(offer => !IsOver(GameData.HolidayPromotionRefreshTimes, offer.Id)).ToList();
        if (holidays.Count > 0)
        {
            var offer = GameRandom.Of(holidays);
            if (IsNewOffer(Step, GameData.DayBefore(GameData.HolidayPromotionRefreshTimes.GetValueOrDefault(offer.Id)))) Menu.Show<HolidayPromotionDialogMgr>().Init(offer.Id);
            else MoveOn();
            return;
        }
        var rules = Config.popup_window.Row;
        int vip = GameData.VipEndTime > GameData.Now || !GameConfig.SupportInBilling || Me.BestScore < rules.MonthlyCardScore ? 0 : rules.MonthlyCardRate;
        int gems = GameData.HasDoubleToken.Count == 0 || Me.BestScore < rules.DoubleGemScore || !GameConfig.SupportInBilling ? 0 : rules.DoubleGemRate;
        int goods = PormotionTmpList.Count == 0 || Me.BestScore < rules.OnsalScore ? 0 : rules.OnsalRate;
        int all = vip + gems + goods;
        if (all == 0 || !GameRandom.Chance(GameData.IsBackFormBattle ? rules.ComeBackRate : rules.LoginRate) || !IsNewOffer(Step, GameData.Today)) MoveOn();
        else if (GameRandom.Range(0, all) is var drawn && drawn < vip) Menu.Show<VipDialogMgr>().Init(1);
        else if (drawn < vip + gems) Menu.Show<PromotionDialogMgr>().Init((2, GameRandom.Of(GameData.HasDoubleToken)));
        else Menu.Show<PromotionDialogMgr>().Init((1, GameRandom.Of(PormotionTmpList).Index));
    }
}
