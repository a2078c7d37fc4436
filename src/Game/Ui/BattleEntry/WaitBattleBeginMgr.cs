namespace Korvane;

/// <summary>The wait for others: it counts the seconds, can be given up, and ends when the server has brought a match together.</summary>
public sealed partial class WaitBattleBeginMgr : Component
{
    Job? _asking;
    float _waitSecond;
    bool _isStarted;
    (int Type, string Ships, string Captains) _activeMatch;

    public required Text RemainingTime { get; init; }
    public required Node CancelBtn { get; init; }

    /// <summary>The clan's or team's room that the battle is for, or 0.</summary>
    public long RoomId { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    static ITeamRoom? TeamRoom => Menu.OtherLayer.All<ITeamRoom>().FirstOrDefault();

    public void Init(long roomId) => RoomId = roomId;

    /// <param name="shipIds">Separated by commas, the chosen ship first; so are their captains.</param>
    public void InitByActiveMatch(int type, string shipIds, string captainIds) => _activeMatch = (type, shipIds, captainIds);

    /// <summary>The button lies where the one was that began the wait: an impatient second press there is not meant for it.</summary>
    public void CancelByButton()
    {
        if (_waitSecond >= 0.7f) Cancel();
    }

    public void Cancel()
    {
        SoundMgr.Play("ButtonOff");
        Run(ICancel());
    }

    protected override void OnCreated()
    {
        RemainingTime.Content = "00";
        HearOfStart();
    }

    protected override void OnStarted()
    {
        Run(IRemaining());
        Ask();
    }

    protected override void OnFrame()
    {
        if (Input.Back && !Menu.Loading.Node.Active) Cancel();
        if (_asking is not { IsRunning: true }) Ask();        // the question was lost with its line, or that was away already
    }

    void HearOfStart()
    {
        if (MainClient.Ins?.OpFuncs is not { } pushes) return;
        if (GameData.IsGuildBattle) pushes.On<Msg.NotifyStartClanMatch>(this, start => Begin(start.PvpHost, start.PvpPort, start.Mode, start.MapId, room: 0, start.NeedGuide));
        if (TeamRoom is not { } room) return;
        pushes.On<Msg.JoinMatchA>(this, start => Begin(start.PvpHost, start.PvpPort, start.Mode, start.MapId, start.RoomId, start.NeedGuide));
        pushes.On<Msg.NotifyHostCancelTeamBattle>(this, cancel =>
        {
            if (cancel.RoomId == RoomId) Close();
        });
        CancelBtn.Active = room.IsHost;
    }

    void Ask()
    {
        if (MainClient.Ins is { Connected: true } client && GameData.HasChannelLogin) _asking = Run(IWait(client, isAgain: _waitSecond > 0));
    }

    async Routine IWait(MainClient client, bool isAgain)
    {
        if (isAgain && await HasBegun()) return;
        if (_activeMatch.Type != 0)
        {
            switch (await client.StartActiveMatch(_activeMatch.Type, _activeMatch.Ships, _activeMatch.Captains))
            {
                case Msg.StartActiveMatchA.Types.Rlt.Success: break;
                case Msg.StartActiveMatchA.Types.Rlt.ErrHasOver:
                    Menu.ShowTips("[[active_match_over_tips]]");
                    Close();
                    return;
                default:
                    Explain();
                    return;
            }
        }
        else if (GameData.IsGuildBattle || TeamRoom != null) await Wait.Until(() => _isStarted);
        else
        {
            await client.JoinMatch(GameData.Mode);
            if (GameData.PVPServerHost == "")
            {
                Explain();
                return;
            }
        }
        GameData.IsReconnectBattle = false;
        World.Scenes.Load("loading");
    }

    void Begin(string host, int port, int mode, int map, long room, bool needGuide)
    {
        (GameData.PVPServerHost, GameData.PVPServerPort) = (host, port);
        (GameData.Mode, GameData.MapID, GameData.RoomID, GameData.IsModeGuide) = (mode, map, room, needGuide);
        _isStarted = true;
    }

    async Routine IRemaining()
    {
        int patience = Config.game_config.Row.FightWaitTime, shown = 0;
        while (shown <= patience)
        {
            await Wait.Frame;
            _waitSecond += Time.Delta;
            if ((int)_waitSecond == shown) continue;
            shown = (int)_waitSecond;
            if (shown > patience) break;
            RemainingTime.Content = $"{shown:00}";
            SoundMgr.Play("RemainigSound");
        }
        await GiveUp();
    }

    async Routine GiveUp()
    {
        if (MainClient.Ins is not { Connected: true } || !await HasBegun()) Explain();
    }

    /// <summary>The battle may have begun, and only its message been lost. Whoever asked for another one would leave his crew.</summary>
    static Routine<bool> HasBegun() => Menu.GoToBattle(guild: GameData.IsGuildBattle);

    /// <summary>Nobody was found, or the server wants no battle now.</summary>
    void Explain()
    {
        Close();
        Menu.ShowPromptDialog("[[wait_battle_time_out]]", 1);
    }

    async Routine ICancel()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.CancelBattle(GameData.MyPlayerInfo!.Id, RoomId));
        if (rlt != Msg.CancelBattleA.Types.Rlt.Success) return;
        Close();
        if (RoomId != 0) BattleReadySceneMgr.Ins?.Close();
    }

    void Close()
    {
        TeamRoom?.CancelBattle();
        Node.Destroy();
        Resources.UnloadUnusedAssets();
    }
}
