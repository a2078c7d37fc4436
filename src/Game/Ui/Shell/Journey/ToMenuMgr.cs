namespace Korvane;

/// <summary>The way back from a battle: it asks the main server for what battles change, and for all where the line was lost meanwhile.</summary>
public sealed class ToMenuMgr : Component
{
    const float LongestStay = 120, ClosingTime = 0.8f;

    Job? _loading;
    bool _isReconnected;

    public required Voyage Process { get; init; }

    protected override void OnStarted()
    {
        GameData.IsBackFormBattle = true;
        MainClient.Ins!.OnDisconnected += Restart;
        MainClient.Ins.ReconnectEndCallback += OnReconnectEnd;
        Run(ToLogin());
        Restart();
    }

    protected override void OnDestroyed()
    {
        if (MainClient.Ins is not { } client) return;
        client.OnDisconnected -= Restart;
        client.ReconnectEndCallback -= OnReconnectEnd;
    }

    void Restart()
    {
        _loading?.Stop();
        _loading = Run(Loading());
    }

    void OnReconnectEnd(bool ok, string err)
    {
        _isReconnected = ok;
        if (!ok) World.Scenes.Load("login");
    }

    async Routine Loading()
    {
        var client = MainClient.Ins!;
        GameData.SetBattleKind();
        Process.Part = 0.2f;
        if (client.IsUpToDate) await Refresh(client);
        else
        {
            _isReconnected = false;
            client.StartMainReconnect();
            await Wait.Until(() => _isReconnected);
        }

        for (double end = Time.Real + ClosingTime; Time.Real < end; await Wait.Frame)
            Process.Part = 0.8f - 0.4f * (float)((end - Time.Real) / ClosingTime);
        var load = World.Scenes.LoadAsync("menu1")!;
        while (true)
        {
            Process.Part = 0.8f + 0.2f * load.Progress;
            await Wait.Frame;
        }
    }

    /// <summary>Whatever an answer says, the next question follows.</summary>
    async Routine Refresh(MainClient client)
    {
        await client.GetPlayerInfo();
        Process.Part = 0.3f;
        await client.GetBattleChests();
        bool isNewDay = GameData.TaskRefreshTime <= GameData.Now;
        await client.RefreshTask();
        if (isNewDay)
        {
            await client.GetFriendsList();      // they may have gold again
            await client.FriendMailRecords();
        }
        await client.RefreshShop();
        Process.Part = 0.35f;
        if (GameData.MyPlayerInfo is { ClanTag: not "" } me)
        {
            await client.ClanData(me.ClanTag);
            await client.ClanChatRecords();
            await client.SearchClanMatchRoom();
            if (me.ClanJob >= Msg.ClanJob.DeputyLeader) await client.GetClanApplyList(me.ClanTag);
            GameData.LoadNewGuildMessageNum();
        }
        await client.GetWorldChatList();
        await client.GetInvitedList();
        await client.GetActiveInfo();
        await client.GetBattlePassInfo();
        await client.ActiveMatchList();
        await client.GetPveInfo();
        await client.NoticeRecords();
        GameData.LoadWorldMessageState();
        Process.Part = 0.4f;
    }

    async Routine ToLogin()
    {
        await Wait.RealSeconds(LongestStay);
        MainClient.Ins!.Disconnect();
        World.Scenes.Load("login");
    }
}
