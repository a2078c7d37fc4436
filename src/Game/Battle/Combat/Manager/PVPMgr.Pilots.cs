namespace Korvane;

/// <summary>The server chooses one client to sail the bots, and the ships of players who were cut off.</summary>
public partial class PVPMgr
{
    void HearHolder(MsgHandlers server)
    {
        While<Msg.AIHolder>(server, OnMsgAIHolder);
        server.On<Msg.LostPlayer>(this, news => { if (Info.IsAIHolder) Pilot(news.PlayerId, isOn: true); });
        server.On<Msg.BackPlayer>(this, OnMsgBackPlayer);
    }

    /// <summary>Whether a bot sails the player's ship too: in a client that has no player.</summary>
    public bool HasNoPlayer { get; set; } = App.IsBatchMode;

    /// <summary>The mode's kind of bot.</summary>
    protected virtual AIControllerBase MakePilot() => new AIController();

    void OnMsgAIHolder(Msg.AIHolder news)
    {
        foreach (var player in Info.Players) Pilot(player.Id, isOn: false);
        Info.IsAIHolder = news.HolderID == Info.MyInfo.Id;
        if (!Info.IsAIHolder) return;
        foreach (var player in Info.Players)
            if (player.IsAI || news.Losted.Contains(player.Id) || HasNoPlayer && player == Info.MyInfo) Pilot(player.Id, isOn: true);
    }

    /// <summary>He knows nothing of what a bot has fired from his ship: unless her launchers are loaded here, too, he alone sees his next torpedoes.</summary>
    void OnMsgBackPlayer(Msg.BackPlayer news)
    {
        if (Info.IsAIHolder) Pilot(news.PlayerId, isOn: false);
        if (Ships.TryGetValue(news.PlayerId, out var ship) && ship != MyShipControl) ship.ClearMainSubCd();
    }

    void Pilot(long playerId, bool isOn)
    {
        if (!Ships.TryGetValue(playerId, out var ship)) return;
        if (ship.Node.Find<AIControllerBase>() is { } pilot) pilot.Enabled = isOn;
        else if (isOn) ship.Node.Add(MakePilot());
    }

    /// <summary>Without the server nobody knows who is to sail them. It says so again afterwards.</summary>
    void RemovePilots()
    {
        foreach (var player in Info.Players)
            if (Ships.TryGetValue(player.Id, out var ship)) ship.Node.Find<AIControllerBase>()?.Destroy();
    }
}
