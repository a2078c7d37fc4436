using System.Net;
using System.Net.Sockets;

namespace Korvane.Benches;

/// <summary>The frame transport beside bare sockets that carry the same bytes.</summary>
static class NetBench
{
    const int Small = 24, Messages = 300_000, Large = 1 << 20, Bodies = 300, Rounds = 5;

    public static void Run()
    {
        double messages = Best(() => Ours(Small, Messages)), bareMessages = Best(() => Bare(Small, Messages));
        Measure.Print("net.messages", Messages / messages, "messages/s");
        Measure.Print("net.messages.bare", Messages / bareMessages, "messages/s");

        double bodies = Best(() => Ours(Large, Bodies)), bareBodies = Best(() => Bare(Large, Bodies));
        Measure.Print("net.throughput", Bodies / bodies, "MB/s");
        Measure.Print("net.throughput.bare", Bodies / bareBodies, "MB/s");
        Measure.Print("net.ratio", bareBodies / bodies, "");
        Measure.Print("net.allocated", Allocated(), "bytes a frame beyond its body");
    }

    /// <summary>Seconds for so many bodies through one connection.</summary>
    static double Ours(int size, int count)
    {
        using var listener = FrameListener.Open(0);
        var client = new TCPClientEx();
        client.BeginConnect(IPAddress.Loopback, listener.Port);
        TCPClientEx? server = null;
        SpinWait.SpinUntil(() => (server ??= listener.Accept()) != null && client.Connected);
        int received = 0;
        server!.OnMsgReceived = _ => received++;

        var body = new byte[size];
        double seconds = Measure.Milliseconds(() =>
        {
            var sending = Task.Run(() =>
            {
                for (int i = 0; i < count; i++) client.Send(body);
            });
            for (; received < count; Thread.Sleep(1)) server.Update();
            sending.Wait();
        }) / 1000;
        client.Disconnect();
        server.Disconnect();
        return seconds;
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

    static double Allocated()
    {
        Ours(Small, Messages);
        long before = GC.GetTotalAllocatedBytes(precise: true);
        Ours(Small, Messages);
        const int arrayHead = 24;
        return (double)(GC.GetTotalAllocatedBytes(precise: true) - before) / Messages - arrayHead - Small;
    }

    static double Best(Func<double> run) => Enumerable.Range(0, Rounds).Min(_ => run());
}
