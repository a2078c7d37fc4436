using System.Net;
using Msg;

namespace Korvane;

/// <summary>The connection to the battle server, for the length of a battle.</summary>
public sealed partial class PVPClient : ServerLink, ISingle<PVPClient>
{
    public static PVPClient? Ins => ISingle<PVPClient>.Ins;

    protected override (string Host, int Port) Server => (GameData.PVPServerHost, GameData.PVPServerPort);
    protected override float Patience => 10;

    /// <summary>A seat is given only to who calls from where he has signed in, and meanwhile this machine may prefer another of its addresses.</summary>
    protected override IPAddress? CallFrom => GameData.PVPServerHost == GameConfig.MainServerHost ? MainClient.Ins?.Origin : null;

    /// <summary>How many seconds ago the server sent something, by the time that stands in it.</summary>
    public float CalDelay(long sendTime) =>
        (float)(((GameData.Now - GameData.SubTime).TotalMilliseconds - sendTime) / 1000);

    public void SendLock(long sender, long target) => Send(new SyncLock { SenderID = sender, TargetID = target });

    protected override void OnLost()
    {
        Log.Info("与战斗服断开连接");
        RaiseDisconnected();
    }

    /// <summary>A ping that is late shows before it is back.</summary>
    protected override void OnPingDue(double sincePing) => Ping = Math.Max(Ping, (int)(sincePing * 1000) - 1000);
}
