namespace Korvane;

/// <summary>The pop-ups that greet the player when the menu opens, in their order.</summary>
public enum TPopWindowsType
{
    PlayerLvUp = 1,
    CuplvUp,
    WeeklyRankRewards,
    OtherAccountTips,
    NewGuide,
    BindTips,
    NewSeason,
    VipReward,
    NotifyDialog,
    ExtraChest,
    NewSign,
    Anniversary,
    TimeLimitSign,
    TopUpDialog,
    CustomizePackDialog,
    GiveSkinToken,
    NewPlayerScore,
    Sign,
    OnHook,
    PromotionDialog,
    TeamBattleInvite,
    Guide,
    ToRate,
    AdPromotion,
    Training,
}
