using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Korvane.Benches;

/// <summary>The frame transport beside bare sockets that carry the same bytes.</summary>
static class NetBench
{
    const int Small = 24, Messages = 30_000, Large = 1 << 20, Bodies = 40, Rounds = 75;

    public static void Run()
    {
        var (messages, bareMessages) = Compare(Small, Messages);
        Measure.Print("net.messages", Messages / messages, "messages/s");
        Measure.Print("net.messages.bare", Messages / bareMessages, "messages/s");

        var (bodies, bareBodies) = Compare(Large, Bodies);
        Measure.Print("net.throughput", Bodies / bodies, "MB/s");
        Measure.Print("net.throughput.bare", Bodies / bareBodies, "MB/s");
        Measure.Print("net.ratio", bareBodies / bodies, "");
        Measure.Print("net.allocated", Allocated(), "bytes a frame beyond its body");
    }

    /// <summary>
    /// Seconds for so many bodies through one connection, ours and a bare one: the middle of many rounds, in which they take
    /// turns and begin with memory equally empty, so that a busy machine disturbs both.
    /// </summary>
    static (double Ours, double Bare) Compare(int size, int count)
    {
        var (ours, bare) = (new double[Rounds], new double[Rounds]);
        for (int i = 0; i < Rounds; i++)
            foreach (bool isOurs in (bool[])[i % 2 == 0, i % 2 != 0])
            {
                GC.Collect();
                (isOurs ? ours : bare)[i] = isOurs ? Ours(size, count) : Bare(size, count);
            }
        return (ours.Order().ElementAt(Rounds / 2), bare.Order().ElementAt(Rounds / 2));
    }

    static double Ours(int size, int count)
    {
        using var line = new Line();
        var body = new byte[size];
        return Measure.Milliseconds(() => line.Carry(body, count)) / 1000;
    }

    /// <summary>The same by hand: each message is one send, and at the other end an array of its own that another thread takes.</summary>
    static double Bare(int size, int count)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        client.Connect((IPEndPoint)listener.LocalEndpoint);
        using var server = listener.AcceptSocket();

        var sent = new byte[size];
        var bodies = new ConcurrentQueue<byte[]>();
        return Measure.Milliseconds(() =>
        {
            var sending = Task.Run(() =>
            {
                for (int i = 0; i < count; i++) client.Send(sent);
            });
            var receiving = Task.Run(() =>
            {
                for (int i = 0; i < count; i++)
                {
                    var body = GC.AllocateUninitializedArray<byte>(size);
                    for (int have = 0; have < size;) have += server.Receive(body.AsSpan(have));
                    bodies.Enqueue(body);
                }
            });
            for (int received = 0; received < count; Thread.Sleep(1))
                while (bodies.TryDequeue(out _)) received++;
            Task.WaitAll(sending, receiving);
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
