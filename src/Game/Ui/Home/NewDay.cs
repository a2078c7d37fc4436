namespace Korvane;

/// <summary>Fetches what a new day brings, wherever in the menu the player is when it begins. He is greeted with it when he next sees his harbour.</summary>
sealed class NewDay : Component
{
    /// <summary>An answer that is out of date when it comes is not asked for again at once.</summary>
    const float AskPause = 5;

    Job? _asking;

    protected override void OnFrame()
    {
        if (GameData.MyPlayerInfo == null || GameData.TaskRefreshTime > GameData.Now) return;
        // A server that does not know him yet, as the line comes back, has nothing for him.
        if (_asking is not { IsRunning: true } && GameData.HasChannelLogin && MainClient.Ins is { Connected: true } client) _asking = Run(Ask(client));
    }

    static async Routine Ask(MainClient client)
    {
        await client.RefreshTask();
        if (TaskBoxDialog.Ins is { IsTask: true } chest) chest.Node.Destroy();      // yesterday's points are gone
        await client.GetActiveInfo();
        await client.GetBattlePassInfo();
        await client.GetPlayerInfo();
        await client.GetFriendsList();      // they may have gold again
        await client.FriendMailRecords();
        if (GameData.MyPlayerInfo!.SeasonEndTime <= GameData.Now) await client.GetSeasonChangeInfo();
        MainSceneMgr.Ins?.GreetAgain();
        await Wait.Seconds(AskPause);
    }
}
