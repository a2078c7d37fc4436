namespace Korvane;

/// <summary>Two teams, and one ring to hold.</summary>
public sealed class PVPMgrStronghold : PVPMgr
{
    protected override void HearServer(MsgHandlers server)
    {
        base.HearServer(server);
        server.On<Msg.OccupyProcess>(this, news =>
            (Info.Team1Process, Info.Team2Process, Info.StrongholdState, Info.StrongholdProcess, Info.StrongholdIn) =
            (news.Team1, news.Team2, news.HoldState, news.Process, news.InState));
    }
}
