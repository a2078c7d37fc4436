using Google.Protobuf;

namespace Korvane.Tests;

/// <summary>
/// A battle on open water without bots, a kill race unless a test asks for another mode. The test is the battle server: it tells what happened and hears what the client
/// reports. The player's is ship 1; 2 is his friend, 3 and 4 are enemies.
/// </summary>
public abstract class BattleFixture : IDisposable
{
    protected const float FrameTime = 1 / 60f;
    protected const int Mouse = 0, LeftThumb = 1, RightThumb = 2;

    readonly FrameListener _port = FrameListener.OpenInMemory();
    TCPClientEx _client;
    long _lastPing;

    protected BattleFixture(int ownShip = 5, int mode = Modes.KillRace)
    {
        World.Time.Wall = new FrameClock(World.Time);
        Startup.Begin(World);
        GameData.MyPlayerInfo = new MyPlayer { Id = 1, FightTimes = 100, BestScore = 3000 };
        GameData.SetBattleKind();
        (GameData.Mode, GameData.MapID) = (mode, 1);
        (GameData.PVPServerHost, GameData.PVPServerPort) = ("127.0.0.1", _port.Port);

        var link = new PVPClient();
        World.Root.Add(new Node("Battle") { new BattleInfo(), link });
        foreach (var (id, team) in ((int, int)[])[(1, 1), (2, 1), (3, 2), (4, 2)])
            BattleInfo.Ins.AddPlayer(Player(id, team, id == 1 ? ownShip : 5));
        BattleInfo.Ins.ProcessingData();
        link.Run(link.Connect());
        World.Run(FrameTime);
        Welcome();

        World.Scenes.Load($"battle{mode}_1");
        Wait(0.1f);
    }

    protected World World { get; } = new();

    /// <summary>What the client has reported since the last look at it.</summary>
    protected List<IMessage> Heard { get; } = [];

    protected static ShipControl Ship(int id) => PVPMgr.Ins.Ships[id];

    protected static PVPPlayer Player(int id, int team, int ship) => new()
    {
        Id = id, Name = $"Player {id}", TeamID = team, PosIdx = (id + 1) % 2 + 1, ShipCfgId = ship, ShipLv = 1, ShipGrade = 1,
        CaptainCfgId = 1, CaptainLv = 1, BestScore = 3000,
    };

    public void Dispose()
    {
        Startup.End(World);
        _port.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The server tells something.</summary>
    protected void Tell(IMessage news)
    {
        _client.Send(Common.PackMsg(news));
        World.Run(FrameTime);
        _client.Update();
    }

    /// <summary>The line is cut, and the client comes back into the same battle.</summary>
    protected void CutLine()
    {
        PVPClient.Ins!.Disconnect();
        Wait(2);
        Welcome();
        Wait(1);
    }

    protected void Wait(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds / FrameTime); i++)
        {
            World.Run(FrameTime);
            _client.Update();
        }
    }

    /// <summary>The kinds of reports about hits and shots, without the steady ones about places and targets.</summary>
    protected string Reports()
    {
        _client.Update();
        string reports = string.Join(", ", Heard.Where(message => message is not (Msg.SyncTrans or Msg.SyncLock or Msg.ValidationData)).Select(message => message.Descriptor.Name).Distinct());
        Heard.Clear();
        return reports;
    }

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_client))]
    void Welcome()
    {
        _client = _port.Accept()!;
        _client.OnMsgReceived = Hear;
    }

    /// <summary>A client gives up a server that doesn't answer its pings, and sends each answer back once more.</summary>
    void Hear(byte[] body)
    {
        var message = Messages.Unpack(body)!;
        if (message is Msg.Ready) _client.Send(Common.PackMsg(new Msg.Begin
        {
            Ok = true, Team1Kill = 3,
            Players = { BattleInfo.Ins.Players.Select(player => new Msg.PVPPlayer { Id = player.Id, TeamID = player.TeamID, PosIdx = player.PosIdx, ShipCfgId = player.ShipCfgId, ShipLv = 1, CaptainCfgId = 1, CaptainLv = 1 }) },
        }));
        if (message is not Msg.Ping ping) Heard.Add(message);
        else if (ping.Time1 != _lastPing)
        {
            _lastPing = ping.Time1;
            _client.Send(body);
        }
    }

    protected static ControlUI Controls => BattleUI.Ins!.ControlUI;

    /// <summary>One of the round controls, by its name.</summary>
    protected static Component Control(string name) => Controls.RightBottom.Get(name).Get<Button>();

    /// <summary>Presses a control with the right thumb.</summary>
    protected void Tap(Component control, float seconds = 0.05f)
    {
        World.Input.Press(RightThumb, At(control));
        Wait(seconds);
        World.Input.Release(RightThumb, At(control));
        Wait(0.05f);
    }

    /// <summary>Its middle on the screen.</summary>
    protected static Vector2 At(Component control)
    {
        var node = control.Node;
        var middle = node.Middle;
        return new(middle.X, middle.Y);
    }

    protected static void Place(int id, float x, float z, float heading = 0) => Ship(id).InitPos(new(x, 0, z), Angles.Turned(heading));

    /// <summary>An enemy lies ahead, within range of the guns, and the other one far off.</summary>
    protected void Meet()
    {
        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        Place(4, 400, 400);
        Wait(1);
        Reports();
    }

    /// <summary>Goes by frames, so that a slow machine changes nothing.</summary>
    sealed class FrameClock(Clock time) : TimeProvider
    {
        readonly DateTimeOffset _start = DateTimeOffset.UtcNow;

        public override DateTimeOffset GetUtcNow() => _start.AddSeconds(time.Real);
    }
}
