namespace Korvane;

/// <summary>What a new day brings, wherever in the menu the player is when it begins. He is greeted with it when he next sees his harbour.</summary>
static class NewDay
{
    /// <summary>His record may be older than his tasks, where midnight came between the two.</summary>
    public static DateTimeOffset Begins => GameData.MyPlayerInfo!.DayEnd < GameData.TaskRefreshTime ? GameData.MyPlayerInfo.DayEnd : GameData.TaskRefreshTime;

    public static async Routine Fetch(MainClient client)
    {
        await client.RefreshTask();
        if (TaskBoxDialog.Ins is { IsTask: true } chest) chest.Node.Destroy();      // yesterday's points are gone
        await client.GetActiveInfo();
        await client.GetBattlePassInfo();
        await client.GetPveInfo();          // last week's place is paid now
        await client.GetPlayerInfo();
        await client.GetFriendsList();      // they may have gold again
        await client.FriendMailRecords();
        if (GameData.MyPlayerInfo!.SeasonEndTime <= GameData.Now) await client.GetSeasonChangeInfo();
        MainSceneMgr.Ins?.GreetAgain();
    }
}
