using Msg;

namespace Korvane.Tests;

public sealed class PVPClientTests : IDisposable
{
    const float FrameTime = 0.1f;

    readonly World _world = new();
    readonly FrameListener _listener = FrameListener.OpenInMemory();
    readonly TCPClientEx _server;
    readonly List<byte[]> _heard = [];
    readonly List<string> _events = [];

    static PVPClient Client => PVPClient.Ins!;

    public PVPClientTests()
    {
        Settings.Run = new Settings();
        Startup.Begin(_world);
        (GameData.PVPServerHost, GameData.PVPServerPort, GameData.MyPlayerInfo) = ("127.0.0.1", _listener.Port, new MyPlayer { Id = 7 });
        Client.OnDisconnected += () => _events.Add("lost");
        Client.Run(Client.Connect());
        _server = _listener.Accept()!;
        _server.OnMsgReceived = _heard.Add;
        Run(0.1f);
    }

    public void Dispose()
    {
        Startup.End(_world);
        _listener.Dispose();
    }

    [Fact]
    public void An_accepted_player_finds_the_battle_as_it_stands()
    {
        _world.Root.Add(new Node("Battle") { new BattleInfo() });
        var ready = Client.Ready();
        Client.Run(ready);
        long serverTime = 5000;
        _server.Send(Common.PackMsg(new Begin
        {
            Ok = true, RoomID = 3, ServerTime = serverTime, BeginRemainSecond = 12, Team1Kill = 2,
            Players = { new Msg.PVPPlayer { Id = 7 }, new Msg.PVPPlayer { Id = 1, IsAI = true } },
            AllReconInfo = { new ReconInfo { PlayerId = 7, Item3Durs = 4 } },
        }));
        Run(0.2f);

        var info = BattleInfo.Ins;
        Assert.True(ready.Result);
        Assert.Equal((3L, 2, 2, 1), (info.RoomID, info.Team1KillCout, info.Players.Count, info.RealCnt));
        Assert.True(info.ItemCds[3].ContainsKey(7));
        Assert.InRange(Client.CalDelay(serverTime - 200), 0.2f, 5);
    }

    /// <summary>What the server sends to measure the way comes back as it was, even what the client does not know of.</summary>
    [Fact]
    public void Pings_go_both_ways()
    {
        Run(0.6f);
        _server.Update();
        Assert.Equal(0, Common.UnpackMsgType(Assert.Single(_heard)));
        byte[] answer = [0, 0, 8, 1, 16, 9, 24, 5];
        _server.Send(answer);
        Run(0.1f);
        _server.Update();
        Assert.Equal(answer, _heard[1]);
    }

    [Fact]
    public void Ten_silent_seconds_end_the_line_but_a_long_frame_does_not()
    {
        _world.Run(60);
        Assert.True(Client.Connected);
        Run(10);
        Assert.Equal(["lost"], _events);
        Assert.False(Client.Connected);
    }

    void Run(float seconds)
    {
        for (; seconds > 0.01f; seconds -= FrameTime) _world.Run(FrameTime);
    }
}
