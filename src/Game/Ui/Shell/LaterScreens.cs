namespace Korvane;

/// <summary>Screens that buttons lead to and that are not built yet. Each is struck out here when it comes.</summary>
static class LaterScreens
{
    public static IReadOnlySet<string> Names { get; } = new HashSet<string>
    {
        // Full screens
        "ActivePanel", "ActiveMatchListPanel", "ActiveMatchDetailPanel", "ActiveMatchRewardPanel", "PvePanel", "ShipsViewPanel",
        "ShipsDetailPanel", "CaptainsPanel", "CrewPanel", "AdventurePanel", "LeaguePanel", "RankPanel", "FriendsPanel", "GuildPanel",
        "ShopPanel", "BattlePassPanel", "BossBattlePanel", "TeamBattlePanel",

        // Dialogs
        "SignPanel", "ChatDialog", "MailPanel", "AchievementPanel", "AdPromotionDialog", "GiftsPanel", "DailyTaskPanel", "UnlockItemPanel",
        "NewSeasonDialog", "WeekRankRewardPanel", "VipDialog", "CdkeyDialog", "OnHookRewardPanel", "InviteJoinTeamDialog",
        "MainAdDialog", "PromotionDialog", "HolidayPromotionDialog", "TaskBoxPanel", "BattlePassVipPanel",
    };

    public static bool Has(string name) => Names.Contains(name);
}
