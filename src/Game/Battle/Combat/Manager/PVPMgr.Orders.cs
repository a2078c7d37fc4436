namespace Korvane;

/// <summary>Ships sail and fire when the server passes the order on, the player's own too.</summary>
public partial class PVPMgr
{
    void HearOrders(MsgHandlers server)
    {
        While<Msg.SyncTrans>(server, OnSyncTrans);
        While<Msg.SyncLock>(server, OnSyncLock);
        While<Msg.SyncMainFire>(server, OnSyncMainFire);
        While<Msg.SyncSubFire>(server, OnSyncSubFire);
        While<Msg.SyncShotFire>(server, order => Ships.GetValueOrDefault(order.PlayerID)?.FireShot(order, Delay(order.SendTime)));
        While<Msg.SyncShotBomb>(server, order => ShotBullets.GetValueOrDefault(order.Index)?.Bomb(toServer: false));
        While<Msg.SyncSpeedUp>(server, order => Ships[order.PlayerID].SkillSpeedUp(Delay(order.SendTime)));
        While<Msg.SyncTorpedoFire>(server, OnSyncTorpedoFire);
        While<Msg.SyncTorpedoDestroy>(server, order => Ships[order.PlayerID].TorpedoBomb(order.TorpedoIdx));
        While<Msg.SyncTorpedoCollide>(server, order =>
        {
            Ships[order.Player1ID].TorpedoBomb(order.TorpedoIdxOfPlayer1);
            Ships[order.Player2ID].TorpedoBomb(order.TorpedoIdxOfPlayer2);
        });
        While<Msg.CaptainLock>(server, OnCaptainLock);
        While<Msg.CaptainFire>(server, OnCaptainFire);
        While<Msg.BattleQuickMsg>(server, OnBattleQuickMsg);
    }

    /// <summary>Fire bombs under way, by the server's names for them.</summary>
    public Dictionary<int, ShotBullet> ShotBullets { get; } = [];

    /// <summary>Hears a message as long as the battle is not over.</summary>
    protected void While<T>(MsgHandlers server, Action<T> handle) where T : Google.Protobuf.IMessage, new() =>
        server.On<T>(this, message =>
        {
            if (!Info.GameOver) handle(message);
        });

    static float Delay(long sendTime) => PVPClient.Ins!.CalDelay(sendTime);

    void OnSyncTrans(Msg.SyncTrans report)
    {
        var ship = Ships[report.PlayerID];
        if (report.ToBack) ship.InitPos(new(report.PosX, 0, report.PosZ), Angles.Turned(report.RotateY));
        else if (ship != MyShipControl) ship.SyncTrans(report);     // its own player steers it, whatever an old bot says
    }

    /// <summary>The player's own guns and captain take aim at once. What comes back of it is old: he may look at somebody else by now.</summary>
    void OnSyncLock(Msg.SyncLock order)
    {
        var ship = Ships[order.SenderID];
        if (ship != MyShipControl) ship.ChangeTargetShip(Ships.GetValueOrDefault(order.TargetID)?.Node);
    }

    /// <inheritdoc cref="OnSyncLock"/>
    void OnCaptainLock(Msg.CaptainLock order)
    {
        var ship = Ships[order.PlayerID];
        if (ship != MyShipControl) ship.Cap?.Lock(new(order.TX, 0, order.TZ));
    }

    void OnSyncMainFire(Msg.SyncMainFire order)
    {
        var ship = Ships[order.PlayerID];
        if (!ship.Die) FireAt(ship, Ships.GetValueOrDefault(order.TargetID), () => ship.FireMain(order, Delay(order.SendTime)));
    }

    void OnSyncSubFire(Msg.SyncSubFire order)
    {
        var (ship, target) = (Ships[order.PlayerID], Ships[order.TargetID]);
        if (!ship.Die && !target.Die) FireAt(ship, target, () => ship.FireSub(order, PVPClient.Ins!.Ping / 1000f));
    }

    /// <summary>At whom the order names, while the player keeps his aim.</summary>
    void FireAt(ShipControl ship, ShipControl? target, Action fire)
    {
        var aim = ship.TargetShip;
        ship.TargetShip = target?.Node;
        fire();
        if (ship == MyShipControl) ship.TargetShip = aim;
    }

    void OnSyncTorpedoFire(Msg.SyncTorpedoFire order)
    {
        var ship = Ships[order.PlayerID];
        ship.TorpedoIdBegin = order.TorpedoIdB;
        if (!ship.Die) ship.FireTorpedo(order, Delay(order.SendTime));
    }

    void OnCaptainFire(Msg.CaptainFire order)
    {
        if (Ships[order.PlayerID].Cap is not { } captain) return;
        captain.Lock(new(order.TX, 0, order.TZ));
        captain.Fire(order.TargetID, Delay(order.SendTime));
    }

    void OnBattleQuickMsg(Msg.BattleQuickMsg news)
    {
        if (!GameData.ReceiveEmoji || !Ships.ContainsKey(news.Id)) return;
        if (news.Type == 1) BattleUI.Ins?.ShowCapBubble(news.Id, news.Index, 5);
        else BattleUI.Ins?.ShowEmoji(news.Id, news.Index, 3);
    }
}
