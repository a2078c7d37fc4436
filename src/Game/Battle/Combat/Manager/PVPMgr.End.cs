namespace Korvane;

/// <summary>A lost connection, and the end.</summary>
public partial class PVPMgr
{
    const float Retry = 1, ResultWatch = 20;

    /// <summary>Seconds without a line after which the player may go home. Nobody tells him when the servers are gone for good.</summary>
    const float LongestLoss = 60;

    Job? _reconnect;
    double? _lostAt;
    bool _isRefused;
    PromptDialogMgr? _badBattle;

    /// <summary>How the battle ended; null while it goes on.</summary>
    public Msg.GameOver? Result { get; private set; }

    /// <summary>A reconnection is under way.</summary>
    public bool WaitReconnectResult { get; private set; }

    /// <summary>The line is cut. What happens until the player is back, nobody tells him later.</summary>
    protected virtual void OnDisconnectDo()
    {
        if (Info.GameOver || _isRefused) return;
        Info.IsAIHolder = false;
        _lostAt ??= Time.Real;
        _reconnect?.Stop();
        _reconnect = Run(IReconnect());
    }

    /// <summary>A failed attempt raises the event again, and so the next one begins.</summary>
    async Routine IReconnect()
    {
        WaitReconnectResult = true;
        if (Time.Real > _lostAt + LongestLoss) OfferMenu("[[no_harbour]]");      // the battle may go on all the same
        await Wait.Seconds(Retry);
        var server = PVPClient.Ins!;
        await server.Connect();
        if (server.Connected) await IEnter(server);
    }

    /// <summary>Takes the player's place in the room, and how the battle stands there by now.</summary>
    async Routine IEnter(PVPClient server)
    {
        WaitReconnectResult = true;
        if (await server.Ready())
        {
            WaitReconnectResult = false;
            _lostAt = null;
            if (_badBattle.Exists()) _badBattle.Close();
            Info.ProcessingData();
            BattleUI.Ins?.ShowKillInfo();
            // A bot's torpedoes from his ship may still run, and each needs a number of its own.
            if (Info.ReConnTorpedoIds.TryGetValue(Info.MyInfo.Id, out int torpedo)) MyShipControl.TorpedoIdBegin = torpedo;
            if (!CanSyncTrans)
            {
                PlaceShips();
                RestoreShips();
            }
            // Only the first place tells the server that somebody is here, and a sunk ship reports none.
            server.Send(MyShipControl.GetTrans());
            return;
        }

        _isRefused = true;
        Run(IAskForResult());
        await Wait.RealSeconds(LongestLoss);
        OfferMenu("[[no_harbour]]");        // nobody answers
    }

    /// <summary>
    /// The result comes once and unasked, perhaps while the battle still loads. Should it be lost, the battle would never end; nor should
    /// the question for it, when the battle server knows the player no more.
    /// </summary>
    async Routine IWatchForResult()
    {
        while (!Info.GameOver)
        {
            await IAskForResult();
            await Wait.RealSeconds(ResultWatch);
        }
    }

    async Routine IAskForResult()
    {
        if (MainClient.Ins is not { } client) return;
        if (await client.Insist(main => main.CheckGameOver()) is { Mgo: { } result, Players.Count: > 0 } && IsOurs(result)) OnMsgGameOver(result);
        else if (_isRefused && !Info.GameOver) ShowBadBattle();      // the answer may be from before the end
    }

    /// <summary>The main server tells how the battle ended.</summary>
    public virtual void OnMsgGameOver(Msg.GameOver result)
    {
        if (Info.GameOver || GameData.BattleMode != BattleMode.Normal || !IsOurs(result)) return;
        if (result.WinTeam != 0) DoGameOver(result);
        else ShowBadBattle();
    }

    /// <summary>The server keeps the last result until it knows that it was seen: it may be that of the battle before.</summary>
    bool IsOurs(Msg.GameOver result) => result.RoomId == 0 || result.RoomId == Info.RoomID;

    void DoGameOver(Msg.GameOver result)
    {
        Info.GameOver = true;
        Result = result;
        SoundMgr.Stop("AreaEnd");
        DestoryShips();
        BattleUI.Ins?.ShowGameOver(result);
        SetWinners(result);
        MainClient.Ins?.SendCheckGameOverN(result);
        _reconnect?.Stop();
        PVPClient.Ins?.Disconnect();
    }

    void DestoryShips()
    {
        foreach (var thing in NeedHideTransforms) thing.Active = false;
        foreach (var ship in Ships.Values) ship.Node.Destroy();
        Ships.Clear();
    }

    /// <summary>The best player stands in the first place; the free for all has but one winner.</summary>
    void SetWinners(Msg.GameOver result)
    {
        if (GameOverShips?.Find("Pos") is not { } places) return;
        if (GameData.Mode == Modes.FreeForAll)
        {
            if (result.Records.FirstOrDefault(record => record.Score == 1) is { } first) Place(Info.PlayerMap[first.PlayerID], places, 1);
            return;
        }
        int next = 2;
        foreach (var player in Info.Players.Where(player => player.TeamID == result.WinTeam))
            Place(player, places, player.Id == result.MvpID ? 1 : next++);
    }

    static void Place(PVPPlayer player, Node places, int number)
    {
        if (places.Find(number.ToString()) is not { } place) return;
        var ship = Make(player);
        place.Add(ship.Node);
        ship.Node.Get<Body>().Floats = false;
        ship.Node.LocalPosition = new(0, 0, 5 - ship.Size.Z / 2);
    }

    void ShowBadBattle() => OfferMenu("[[bad_battle_tips]]");

    void OfferMenu(string why)
    {
        if (BattleUI.Ins is not { } display || _badBattle.Exists()) return;
        _badBattle = PromptDialogMgr.Ask(display.Node, why, 1);
        _badBattle.DotCanClose();
        _badBattle.SetBtn1ClickedEvent(ToMenu);
    }

    void ToMenu() => World.Scenes.Load("to_menu");
}
