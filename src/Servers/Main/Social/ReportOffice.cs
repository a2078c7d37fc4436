using Msg;

namespace Korvane;

/// <summary>Complaints about other players. Nobody judges them here; they stand in the log.</summary>
sealed class ReportOffice : Office
{
    public ReportOffice(MainServer server) : base(server)
    {
        On<ReportPlayerR>((me, ask) =>
        {
            Log.Info($"{me.Id} complains about {ask.PlayerId} in battle {ask.RoomId}");
            return new ReportPlayerA();
        });
        On<WorldChatReportR>((me, ask) =>
        {
            Log.Info($"{me.Id} complains about {ask.PlayerId} in the chat, reason {ask.ReportType}");
            return new WorldChatReportA();
        });
    }
}
