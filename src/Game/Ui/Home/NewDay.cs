namespace Korvane;

/// <summary>What a new day brings, wherever in the menu the player is when it begins. He is greeted with it when he next sees his harbour.</summary>
sealed class NewDay : Component
{
    /// <summary>Of the day that he was greeted with. Where his line was lost over midnight, all else is the new one's when it is back.</summary>
    DateTimeOffset? _end;

    /// <summary>His record may be older than his tasks, where midnight came between the two.</summary>
    static DateTimeOffset End => GameData.MyPlayerInfo!.DayEnd < GameData.TaskRefreshTime ? GameData.MyPlayerInfo.DayEnd : GameData.TaskRefreshTime;

    protected override void OnCreated() => Node.Add(new Renews(() => _end ??= End, Fetch));

    async Routine Fetch(MainClient client)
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
        _end = End;
    }
}
