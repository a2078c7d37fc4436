namespace Korvane;

/// <summary>Each for himself: who sinks most ships.</summary>
public sealed class PVPMgrAlone : PVPMgr
{
    protected override AIControllerBase MakePilot() => new KillAIController();

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.AloneSync>(this, OnMsgAloneSync);
    }

    void OnMsgAloneSync(Msg.AloneSync news)
    {
        Info.EndTime = news.EndTime;
        Info.AloneItems.Clear();
        Info.AloneItems.AddRange(news.Items.OrderByDescending(item => item.KIlls).ThenByDescending(item => item.Damage).ThenBy(item => item.Player));
        int own = Info.AloneItems.FindIndex(item => item.Player == Info.MyInfo.Id);
        if (own >= 0) (Info.Team1KillCout, Info.Team2KillCout) = (Info.AloneItems[own].KIlls, own + 1);
    }
}
