namespace Korvane;

/// <summary>The wait for others: it counts the seconds, can be given up, and ends when the server has brought a match together.</summary>
public sealed class WaitBattleBeginMgr : Component, IShows<long>
{
    Node? _stage, _viewBefore;
    float _waitSecond;
    bool _isStarted;
    (int Type, string Ships, string Captains) _activeMatch;

    public required Text RemainingTime { get; init; }

    /// <summary>The clan's or team's room that the battle is for, or 0.</summary>
    public long RoomId { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Init(long roomId) => RoomId = roomId;

    /// <param name="shipIds">Separated by commas, the chosen ship first; so are their captains.</param>
    public void InitByActiveMatch(int type, string shipIds, string captainIds) => _activeMatch = (type, shipIds, captainIds);

    public void Cancel()
    {
        SoundMgr.Play("ButtonOff");
        Run(ICancel());
    }

    protected override void OnCreated()
    {
        RemainingTime.Content = "00";
        if (GameData.IsGuildBattle) MainClient.Ins?.OpFuncs.On<Msg.NotifyStartClanMatch>(this, StartClanMatch);
        EnterStage();
    }

    protected override void OnStarted()
    {
        Run(IRemaining());
        if (MainClient.Ins is { } client) Run(IWait(client));
    }

    protected override void OnFrame()
    {
        if (Input.Back && !Menu.Loading.Node.Active) Cancel();
    }

    protected override void OnDestroyed()
    {
        if (MenuMgr.Ins is not { } menu || !_stage.Exists()) return;
        menu.SetView(_viewBefore!);
        menu.SetPanelsVisible(true);
        _stage.Destroy();
    }

    async Routine IWait(MainClient client)
    {
        if (_activeMatch.Type != 0)
        {
            if (await client.StartActiveMatch(_activeMatch.Type, _activeMatch.Ships, _activeMatch.Captains) == Msg.StartActiveMatchA.Types.Rlt.ErrHasOver)
            {
                Menu.ShowTips("[[active_match_over_tips]]");
                Close();
                return;
            }
        }
        else if (GameData.IsGuildBattle) await Wait.Until(() => _isStarted);
        else await client.JoinMatch(GameData.Mode);
        GameData.IsReconnectBattle = false;
        World.Scenes.Load("loading");
    }

    void StartClanMatch(Msg.NotifyStartClanMatch start)
    {
        (GameData.PVPServerHost, GameData.PVPServerPort) = (start.PvpHost, start.PvpPort);
        (GameData.Mode, GameData.MapID, GameData.IsModeGuide) = (start.Mode, start.MapId, start.NeedGuide);
        _isStarted = true;
    }

    async Routine IRemaining()
    {
        int patience = CfgMgr.GetTable<Config.game_config>().Row.FightWaitTime, shown = 0;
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

    /// <summary>The battle may have begun, and only its message been lost.</summary>
    async Routine GiveUp()
    {
        if (MainClient.Ins is { Connected: true } client && await Menu.Busy(client.InBattle()))
        {
            GameData.SetBattleKind();
            World.Scenes.Load("loading");
            return;
        }
        Close();
        Menu.ShowPromptDialog("[[wait_battle_time_out]]", 1);
    }

    async Routine ICancel()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.CancelBattle(GameData.MyPlayerInfo!.Id, RoomId));
        if (rlt != Msg.CancelBattleA.Types.Rlt.Success) return;
        Close();
        if (RoomId != 0) BattleReadySceneMgr.Ins?.AutoBackGuild();
    }

    void Close()
    {
        Node.Destroy();
        Resources.UnloadUnusedAssets();
    }

    /// <summary>The chosen ship has put to sea already.</summary>
    void EnterStage()
    {
        _stage = WaitBeginBattle.Sea(Menu.CurShipId);
        _stage.Active = false;
        Menu.Node.Add(_stage);
        _viewBefore = Menu.SetView(_stage);
        Menu.SetPanelsVisible(false);
    }
}
