using Google.Protobuf;

namespace Korvane.Tests;

/// <summary>A main server that says what it is told to say, and a signed-in client with a little of everything.</summary>
sealed class ScriptedServer : IDisposable
{
    const float FrameTime = 1 / 20f;

    readonly FrameListener _listener = FrameListener.OpenInMemory();
    readonly TCPClientEx _line;
    readonly Queue<IMessage> _answers = [];

    public ScriptedServer()
    {
        Settings.Run = new Settings { Seed = 1 };
        Startup.Begin(World);
        GameConfig.MainServerPort = _listener.Port;
        Fill();
        World.Root.Add(new Node("Opener") { new Caller(Client.Connect()) });
        _line = _listener.Accept()!;
        _line.OnMsgReceived = Answer;
        World.Run(FrameTime);
        Assert.True(Client.Connected);
    }

    public World World { get; } = new();

    /// <summary>What the client has sent, without pings.</summary>
    public List<IMessage> Heard { get; } = [];

    public static MainClient Client => MainClient.Ins!;

    public void Dispose()
    {
        Startup.End(World);
        _listener.Dispose();
        GameConfig.MainServerPort = 0;
    }

    public void Push(IMessage message)
    {
        _line.Send(Common.PackMsg(message));
        World.Run(FrameTime);
    }

    /// <summary>Anything at all; the client hears it with the next frame.</summary>
    public void PushRaw(byte[] body) => _line.Send(body);

    public void Run() => World.Run(FrameTime);

    /// <summary>Lets a request run to its end.</summary>
    /// <param name="answer">Without one the server says nothing but yes, or nothing at all.</param>
    public Routine Ask(Routine request, IMessage? answer = null)
    {
        if (answer != null) _answers.Enqueue(answer);
        World.Root.Add(new Node("Asker") { new Caller(request) });
        for (int i = 0; i < 20 && request.IsRunning; i++)
        {
            _line.Update();
            World.Run(FrameTime);
        }
        return request;
    }

    /// <summary>Who asks is gone before the answer comes.</summary>
    public void AskAndLeave(Routine request, IMessage answer)
    {
        _line.OnMsgReceived = _ => { };
        var asker = new Node("Asker") { new Caller(request) };
        World.Root.Add(asker);
        World.Run(FrameTime);
        asker.Destroy();
        World.Run(FrameTime);
        Assert.True(request.WasStopped);
        Push(answer);
    }

    void Answer(byte[] body)
    {
        if (Common.UnpackMsgType(body) == 0) return;
        var request = Messages.Unpack(body)!;
        Heard.Add(request);
        string name = request.Descriptor.Name;
        var answer = _answers.TryDequeue(out var planned)
            ? planned
            : Msg.MsgReflection.Descriptor.MessageTypes.FirstOrDefault(message => message.Name == name[..^1] + "A")?.Parser.ParseFrom(ByteString.Empty);
        if (answer != null) _line.Send(Common.PackMsg(answer));
    }

    static void Fill()
    {
        GameData.MyPlayerInfo = new MyPlayer { Id = 7, Name = "Juniper", Gold = 1000, Gem = 100, NowShip = 1, ClanTag = "#A", SeasonEndTime = DateTimeOffset.MaxValue };
        GameData.AllShips[1] = new MyShip { CfgId = 1, CaptainId = 1, CannonPices = 5 };
        GameData.AllCaptains[1] = new MyCaptain { CfgId = 1, Pices = 5 };
        GameData.AllShipSkins[1] = new Msg.ShipSkinM { CfgId = 1, IsNew = true };
        GameData.CrewList[1] = new Msg.Crew { Id = 1, OwnNum = 2 };
        GameData.CrewFormList.Add(new Msg.CrewForm { Index = 1 });
        GameData.ExpPackageNums = [3, 0, 0];
        GameData.SaveGuildMessageLooked();
        GameData.TaskRewardStates = [.. new bool[7]];
        GameData.MyTaskList[1] = new Msg.DailyTask { Id = 1 };
        GameData.ActiveMatchList.AddRange([new MyActiveMatchInfo(), new MyActiveMatchInfo { MatchId = 9, SelfRank = 4, SelfPoint = 1 }]);
        GameData.BattleChests[1] = new MyChest { Idx = 1 };
        GameData.TempClan = new Msg.ClanData { Tag = "#A", Members = { new Msg.Player4Clan { Id = 8 } } };
        GameData.MyClan = new Msg.ShortClanData { Tag = "#A", MemberNum = 1 };
        GameData.MyFriends[8] = new MyFriend { Id = 8, Name = "Moss" };
    }

    /// <summary>Runs a routine for a test, as a screen would.</summary>
    sealed class Caller(Routine routine) : Component
    {
        protected override void OnCreated() => Run(routine);
    }
}
