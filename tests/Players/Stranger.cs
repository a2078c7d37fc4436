using System.Net;
using Google.Protobuf;

namespace Korvane.Tests;

/// <summary>Another client of the same main server, without a program behind it.</summary>
sealed class Stranger : IDisposable
{
    readonly TCPClientEx _line = new();

    public Stranger(int port) => _line.BeginConnect(IPAddress.Loopback, port);

    public void SignIn(string device) => Send(new Msg.DeviceLoginR { DeviceId = device, Uuid = device });

    public void Send(IMessage message) => _line.Send(Common.PackMsg(message));

    public void Dispose() => _line.Disconnect();
}
