namespace Korvane;

/// <summary>Two teams: who sinks more ships.</summary>
public sealed class PVPMgrKill : PVPMgr
{
    protected override AIControllerBase MakePilot() => new KillAIController();

    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.KillSync>(this, news =>
            (Info.EndTime, Info.Team1KillCout, Info.Team2KillCout) = (news.EndTime, news.Team1KIll, news.Team2Kill));
    }
}
