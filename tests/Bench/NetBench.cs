using System.Net;
using System.Net.Sockets;

namespace Korvane.Benches;

/// <summary>The frame transport beside bare sockets that carry the same bytes.</summary>
static class NetBench
{
    const int Small = 24, Messages = 300_000, Large = 1 << 20, Bodies = 300, Rounds = 5;

    public static void Run()
    {
        var (messages, bareMessages) = Best(Small, Messages);
        Measure.Print("net.messages", Messages / messages, "messages/s");
        Measure.Print("net.messages.bare", Messages / bareMessages, "messages/s");

        var (bodies, bareBodies) = Best(Large, Bodies);
        Measure.Print("net.throughput", Bodies / bodies, "MB/s");
        Measure.Print("net.throughput.bare", Bodies / bareBodies, "MB/s");
        Measure.Print("net.ratio", bareBodies / bodies, "");
        Measure.Print("net.allocated", Allocated(), "bytes a frame beyond its body");
    }

    /// <summary>Seconds for so many bodies through one connection, ours and a bare one. They take turns, so that a busy machine disturbs both.</summary>
    static (double Ours, double Bare) Best(int size, int count)
    {
        var rounds = Enumerable.Range(0, Rounds).Select(_ => (Ours: Ours(size, count), Bare: Bare(size, count))).ToList();
        return (rounds.Min(round => round.Ours), rounds.Min(round => round.Bare));
    }

    static double Ours(int size, int count)
    {
        using var line = new Line();
        var body = new byte[size];
        return Measure.Milliseconds(() => line.Carry(body, count)) / 1000;
    }

    /// <summary>The same by hand: each message is one send, and gets an array of its own at the other end.</summary>
    static double Bare(int size, int count)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        client.Connect((IPEndPoint)listener.LocalEndpoint);
        using var server = listener.AcceptSocket();

        var sent = new byte[size];
        return Measure.Milliseconds(() =>
        {
            var sending = Task.Run(() =>
            {
                for (int i = 0; i < count; i++) client.Send(sent);
            });
            for (int i = 0; i < count; i++)
            {
                var body = GC.AllocateUninitializedArray<byte>(size);
                for (int have = 0; have < size;) have += server.Receive(body.AsSpan(have));
            }
            sending.Wait();
        }) / 1000;
    }

    /// <summary>In a connection that has been in use for a while, as many messages at a time as a busy frame has.</summary>
    static double Allocated()
    {
        const int burst = 1000, arrayHead = 24;
        using var line = new Line();
        var body = new byte[Small];
        for (int i = 0; i < Messages; i += burst) line.Carry(body, burst);
        long before = GC.GetTotalAllocatedBytes(precise: true);
        for (int i = 0; i < Messages; i += burst) line.Carry(body, burst);
        return (double)(GC.GetTotalAllocatedBytes(precise: true) - before) / Messages - arrayHead - Small;
    }

    /// <summary>Two ends of the game's own transport.</summary>
    sealed class Line : IDisposable
    {
        readonly TCPClientEx _client = new();
        readonly TCPClientEx _server;
        int _received;

        public Line()
        {
            using var listener = FrameListener.Open(0);
            _client.BeginConnect(IPAddress.Loopback, listener.Port);
            TCPClientEx? server = null;
            SpinWait.SpinUntil(() => (server ??= listener.Accept()) != null && _client.Connected);
            _server = server!;
            _server.OnMsgReceived = _ => _received++;
        }

        public void Carry(byte[] body, int count)
        {
            _received = 0;
            for (int i = 0; i < count; i++) _client.Send(body);
            for (_server.Update(); _received < count; _server.Update()) Thread.Sleep(1);
        }

        public void Dispose()
        {
            _client.Disconnect();
            _server.Disconnect();
        }
    }
}
