using System.Net;
using System.Net.Sockets;

namespace Korvane.Tests;

public class ConnectionTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Bodies_of_any_size_arrive_in_order_on_both_sides(bool inMemory)
    {
        using var listener = inMemory ? FrameListener.OpenInMemory() : FrameListener.Open(0);
        var client = new Peer(new TCPClientEx());
        client.Link.BeginConnect(IPAddress.Loopback, listener.Port);
        TCPClientEx? accepted = null;
        Until(() => client.Update() is ["yes"] && (accepted ??= listener.Accept()) != null);
        var server = new Peer(accepted!);

        int[] sizes = [0, 1, 6, 300, 65535, 3_000_000, 2];
        foreach (int size in sizes) client.Link.Send(new byte[size]);
        Until(() => server.Update().Count == sizes.Length);
        Assert.Equal(sizes.Select(size => size.ToString()), server.Log);

        server.Link.Send([1]);
        server.Link.Disconnect();
        server.Link.Send([1]);
        if (inMemory) Until(() => client.Update().Count == 3);
        else Until(() => client.Update().Contains("end"));
        client.Link.Disconnect();
        Assert.Equal("end", client.Log[^1]);
        Assert.False(client.Link.Connected);
    }

    [Fact]
    public void A_stream_cut_at_any_byte_ends_the_connection_and_its_threads()
    {
        byte[] stream = [.. Frame.Pack([1, 2, 3]), .. Frame.Pack([4])];
        int threads = Threads();
        for (int cut = 0; cut <= stream.Length; cut++)
        {
            using var listener = new TcpListener(IPAddress.Loopback, 0);
            listener.Start();
            var client = new Peer(new TCPClientEx());
            client.Link.BeginConnect(IPAddress.Loopback, ((IPEndPoint)listener.LocalEndpoint).Port);
            using (var server = listener.AcceptSocket()) server.Send(stream.AsSpan(0, cut));

            Until(() => client.Update().Contains("end"));
            Assert.Equal(cut == stream.Length ? ["yes", "3", "1", "end"] : cut >= 9 ? ["yes", "3", "end"] : ["yes", "end"], client.Log);
        }
        // The runtime may have taken a few for itself meanwhile; a connection that leaves its own leaves one for each cut.
        Until(() => Threads() <= threads + stream.Length / 2);
    }

    [Fact]
    public void Who_announces_more_than_any_client_says_is_cut_off()
    {
        using var listener = FrameListener.Open(0);
        using var stranger = new TcpClient("127.0.0.1", listener.Port);
        var header = new byte[Frame.HeaderSize];
        Frame.WriteHeader(header, 1 << 30);
        stranger.GetStream().Write(header);
        TCPClientEx? accepted = null;
        Until(() => (accepted ??= listener.Accept()) != null);
        var server = new Peer(accepted!);
        Until(() => server.Update() is ["end"]);
    }

    [Fact]
    public void Without_a_server_the_outcome_is_no()
    {
        using var listener = FrameListener.Open(0);
        foreach (int port in new[] { listener.Port, 70_000 })
        {
            listener.Dispose();
            var client = new Peer(new TCPClientEx());
            client.Link.BeginConnect(IPAddress.Loopback, port);
            Until(() => client.Update() is ["no"]);
        }
    }

    /// <summary>As with "localhost", which usually names one more.</summary>
    [Fact]
    public void One_open_address_of_a_host_is_enough()
    {
        using var listener = FrameListener.Open(0);
        var client = new Peer(new TCPClientEx());
        client.Link.BeginConnect([IPAddress.IPv6Loopback, IPAddress.Parse("127.0.0.2"), IPAddress.Loopback], listener.Port);
        Until(() => client.Update() is ["yes"]);
        client.Link.Disconnect();
    }

    [Fact]
    public void A_line_calls_from_where_it_is_told()
    {
        using var listener = FrameListener.Open(0);
        var from = IPAddress.Parse("127.0.0.3");
        var client = new Peer(new TCPClientEx());
        client.Link.BeginConnect([IPAddress.Loopback], listener.Port, from);
        Until(() => client.Update() is ["yes"]);
        Assert.Equal((from, from), (client.Link.Origin!.MapToIPv4(), listener.Accept()!.Origin));
        client.Link.Disconnect();
    }

    [Fact]
    public void A_handler_that_fails_costs_only_its_own_message()
    {
        using var listener = FrameListener.OpenInMemory();
        var client = new TCPClientEx();
        client.BeginConnect(IPAddress.Loopback, listener.Port);
        var server = listener.Accept()!;
        var log = new List<string>();
        server.OnFault = e => log.Add(e.Message);
        server.OnMsgReceived = body => log.Add(body[0] == 0 ? throw new Exception("fault") : "good");
        client.Send([0]);
        client.Send([1]);
        server.Update();
        Assert.Equal(["fault", "good"], log);
    }

    static int Threads() => System.Diagnostics.Process.GetCurrentProcess().Threads.Count;

    static void Until(Func<bool> isDone) => Assert.True(SpinWait.SpinUntil(isDone, TimeSpan.FromSeconds(10)));

    /// <summary>One end, and what it has heard.</summary>
    sealed class Peer
    {
        public Peer(TCPClientEx link)
        {
            Link = link;
            link.OnResult = isConnected => Log.Add(isConnected ? "yes" : "no");
            link.OnMsgReceived = body => Log.Add(body.Length.ToString());
            link.OnDisconnected = () => Log.Add("end");
        }

        public TCPClientEx Link { get; }
        public List<string> Log { get; } = [];

        public List<string> Update()
        {
            Link.Update();
            return Log;
        }
    }
}
