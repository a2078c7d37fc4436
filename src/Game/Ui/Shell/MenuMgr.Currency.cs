namespace Korvane;

/// <summary>What the top bar shows of the player, and whether he can pay.</summary>
public sealed partial class MenuMgr
{
    public bool IsVip
    {
        get => LMM.IsVip;
        set => LMM.IsVip = value;
    }

    /// <param name="isChange">With its sound.</param>
    public void SetGem(int gem, bool isChange) => Set(TopMgr.Gem, gem, isChange ? "DiamondChange" : "");

    /// <inheritdoc cref="SetGem"/>
    public void SetGold(long gold, bool isChange) => Set(TopMgr.Gold, gold, isChange ? "GoldChange" : "");

    /// <inheritdoc cref="SetGem"/>
    public void SetScore(int score, bool isChange) => Set(TopMgr.Score, score, isChange ? "CupChange" : "");

    public void RefereshName()
    {
        TopMgr.Name.Content = GameData.MyPlayerInfo!.Name;
        TopMgr.Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(GameData.MyPlayerInfo.Region));
    }

    /// <summary>Pictures by their numbers, from 0.</summary>
    public static string GetRankSprsSpr(int idex) => $"Icon/league-{idex + 1}";

    /// <inheritdoc cref="GetRankSprsSpr"/>
    public static string GetShipSpr(int idex) => ShipResources.GetShipSprById(idex + 1);

    /// <summary>Whether the player can pay so much; if not, he is told so and shown the way to the shop.</summary>
    public bool CheckGoldEnough(long needGold)
    {
        if (GameData.MyPlayerInfo!.Gold >= needGold) return true;
        OfferShop("[[gold_not_enough]]", "gold", ToGoldShop);
        return false;
    }

    /// <inheritdoc cref="CheckGoldEnough"/>
    public bool CheckDiamondEnough(int needDiamond)
    {
        if (GameData.MyPlayerInfo!.Gem >= needDiamond) return true;
        // While pop-ups still come one after another, nothing leads away from them.
        OfferShop("[[diamond_not_enough]]", "gems", IsChainOver ? ToDiamondShop : null);
        return false;
    }

    public void ToGoldShop() => ToShop(ShopSection.Gold);
    public void ToDiamondShop() => ToShop(ShopSection.Gems);

    /// <summary>The subscription: to buy it, or to see what it brings.</summary>
    public void ToVipShop()
    {
        SoundMgr.Play("ButtonOn");
        Show<VipDialogMgr>().Init(GameData.VipEndTime > GameData.Now ? 3 : 1);
    }

    public void ShowPlayer()
    {
        if (GameData.MyPlayerInfo is not { } me) return;
        ShowPurses(isChange: false);
        SetShip(me.NowShip);
    }

    /// <summary>Rewards that a pop-up is still to give are not in the purse yet.</summary>
    public void ShowPurses(bool isChange)
    {
        var me = GameData.MyPlayerInfo!;
        RefereshName();
        IsVip = GameData.VipEndTime > GameData.Now;
        int gem = me.Gem - GameData.WeeklyRankRewards.Sum(reward => reward.Gem);
        long gold = me.Gold;
        if (me.VipRewardNum > 0)
        {
            var daily = Config.subscribe.Row;
            gem -= daily.DailyGem;
            gold -= daily.DailyGold;
        }
        foreach (var prize in DialogPanel.All<IHoldsPrizes>().SelectMany(dialog => dialog.Held))
        {
            if (prize.Kind == PrizeKind.Gold) gold -= prize.Num;
            if (prize.Kind == PrizeKind.Gem) gem -= (int)prize.Num;
        }
        TopMgr.RankIcon.Sprite = GetRankSprsSpr(GameData.MyArenaLv() - 1);
        SetScore(me.Score, isChange);
        SetGem(gem, isChange);
        SetGold(gold, isChange);
    }

    void ToShop(ShopSection section)
    {
        if (ShopSceneMgr.Open(section)) ClearDialog();
    }

    /// <summary>Says what he lacks, and leads to the shop, if that is open to him.</summary>
    void OfferShop(string content, string icon, Action? goThere)
    {
        if (!ShopSceneMgr.IsUnlocked) goThere = null;
        var prompt = ShowPromptDialog(content, goThere == null ? 1 : 2);
        prompt.Icon.Sprite = "Icon/" + icon;
        if (goThere == null) return;
        prompt.SetBtn1Text("[[goto_shop]]");
        prompt.SetBtn1ClickedEvent(goThere);
    }

    static void Set(Amount shown, long value, string sound)
    {
        if (shown.Value == value) return;
        if (sound != "") SoundMgr.Play(sound);
        shown.Value = value;
    }
}
