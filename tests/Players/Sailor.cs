[assembly: CollectionBehavior(DisableTestParallelization = true)]    // the game's managers are static

namespace Korvane.Tests;

/// <summary>A whole client without a window, on servers in memory and on one clock with them.</summary>
sealed class Sailor : IDisposable
{
    const float FrameTime = 1 / 20f;

    readonly SharedClock _wall = new(new(2026, 5, 6, 10, 0, 0, TimeSpan.Zero));
    readonly List<Mate> _mates = [];

    public Sailor(Action<Settings>? set = null)
    {
        var settings = Settings.Run = new Settings { Port = 0, Seed = 7, Lesson = 0 };
        set?.Invoke(settings);
        Servers = LocalServers.Start(settings, inMemory: true, _wall);
        GameConfig.UseServers("127.0.0.1", Servers.Ports);
        World.Time.Wall = _wall;
        App.Open = _ => { };        // no test opens a browser
        Startup.Begin(World);
    }

    public World World { get; } = new();
    public LocalServers Servers { get; private set; }
    public SharedClock Wall => _wall;

    public void Dispose()
    {
        foreach (var mate in _mates) mate.Dispose();
        Startup.End(World);
        Servers.Dispose();
    }

    /// <summary>They end, and others go on with what these have kept.</summary>
    public void RestartServers()
    {
        Servers.Dispose();
        Servers = LocalServers.Start(Settings.Run, inMemory: true, _wall);
        GameConfig.UseServers("127.0.0.1", Servers.Ports);
    }

    public void Run(double seconds)
    {
        for (; seconds > 0; seconds -= FrameTime) Frame();
    }

    /// <summary>Hours go by while he sits there.</summary>
    public void Idle(TimeSpan time)
    {
        _wall.Advance(time.TotalSeconds);
        Frame();
    }

    /// <summary>Plays on until it is so, or fails after this many seconds.</summary>
    public void Until(Func<bool> isSo, double seconds = 60, string? otherwise = null)
    {
        for (; !isSo(); seconds -= FrameTime)
        {
            Assert.True(seconds > 0, otherwise ?? $"Still waiting in {World.Scenes.Name}.");
            Frame();
        }
    }

    /// <summary>Starts something that a screen would.</summary>
    public void Do(Routine routine) => Hand.Do(World, routine);

    /// <summary>Presses the button that says this, as soon as it can be pressed.</summary>
    public void Press(string key) => Press(() => Hand.Press(World, key), key);

    /// <summary>The same with a button of a screen, or of the first of several parts that has one.</summary>
    public void Press<T>(Func<T, Node?> button) where T : Component =>
        Press(() => World.Root.All<T>().Any(screen => button(screen) is { } node && Hand.Press(World, node)), typeof(T).Name);

    /// <inheritdoc cref="Press{T}(Func{T, Node?})"/>
    public void Press<T>(Func<T, Component?> button) where T : Component => Press<T>(screen => button(screen)?.Node);

    void Press(Func<bool> press, string what)
    {
        Frame();        // nobody presses what he hasn't seen
        for (double seconds = 30; !press(); seconds -= FrameTime)
        {
            Assert.True(seconds > 0, $"There is no {what} to press, but {Hand.Choices(World)}");
            Frame();
        }
    }

    /// <summary>Goes through the login as a player would, who accepts the terms.</summary>
    public void Login()
    {
        World.Scenes.Load("login");
        Until(() => Find<ProtocolMgr>() != null || World.Scenes.Name == "menu1");
        Find<ProtocolMgr>()?.Continue();
        Until(() => World.Scenes.Name == "menu1");
    }

    /// <summary>The same, until all that greets him at home is closed.</summary>
    public void Arrive()
    {
        Login();
        Run(3);
        Hand.DismissGreetings();
        Run(1);
    }

    /// <summary>Gives the player a clan before he comes.</summary>
    public void JoinClan() => Before(new Msg.QuickJoinClanR());

    /// <summary>Puts the player into a battle before he comes.</summary>
    public void JoinBattle() => Before(new Msg.JoinMatchR { Mode = 1 });

    /// <summary>The player was there before, and has asked for this.</summary>
    public void Before(params Google.Protobuf.IMessage[] requests)
    {
        using var stranger = new Stranger(Servers.Ports.Main);
        stranger.SignIn(Device.Id);
        foreach (var request in requests) stranger.Send(request);
        for (int i = 0; i < 200; i++) Servers.Advance(FrameTime);
    }

    /// <summary>From the menu to where a battle loads.</summary>
    public void GoToBattle()
    {
        Do(MainClient.Ins!.JoinMatch(1));
        Until(() => GameData.RoomID != 0);
        World.Scenes.Load("loading");
    }

    /// <summary>Sails a battle, looks at his ship there, and comes home.</summary>
    public T InBattle<T>(Func<ShipControl, T> look)
    {
        GoToBattle();
        Until(() => PVPMgr.OwnShip != null);
        var seen = look(PVPMgr.Ins.MyShipControl);
        Until(IsHome, 400);
        Run(5);
        Hand.DismissGreetings();
        return seen;
    }

    /// <summary>Opens the menu anew, and closes all that greets him there.</summary>
    public void ComeHome()
    {
        World.Scenes.Load("to_menu");
        Run(1);
        Until(() => World.Scenes.Name == "menu1");
        Run(3);
        Hand.DismissGreetings();
    }

    /// <summary>Whether he is back from a battle, which he no longer fights to its end.</summary>
    public bool IsHome()
    {
        if (PVPMgr.Ins.Exists()) PVPMgr.Ins.HasNoPlayer = true;
        if (Find<ResultPage>() is { IsUIAnimationing: false } result) result.Continue();
        return World.Scenes.Name == "menu1" && !MenuMgr.Ins!.Loading.Node.Active && MainClient.Ins!.Connected;
    }

    /// <summary>What the login screen says that holds the player up.</summary>
    public string? Obstacle => Find<LoginMgr>() is not { } login ? null
        : new[] { login.UpgradePanel, login.MaintainingText, login.NetWorkTipsPanel }.FirstOrDefault(panel => panel.IsShown)?.Name
            ?? Find<PromptDialogMgr>()?.ContentText.Value;

    /// <summary>Reads what a message box says, and presses its button.</summary>
    public void AnswerPrompt()
    {
        if (Find<PromptDialogMgr>() is { Animationing: false } prompt) Tap(prompt.Btn1);
    }

    /// <summary>In the middle of it.</summary>
    public void Tap(Component on)
    {
        Hand.Tap(World, on.Node);
        Frame();
    }

    public T? Find<T>() where T : Component => World.Scenes.Current?.All<T>().FirstOrDefault(one => one.Node.IsShown);

    /// <summary>Another player comes to the same servers. His time passes with this one's.</summary>
    public Mate Meet()
    {
        var mate = new Mate(Servers.Ports, _wall);
        _mates.Add(mate);
        return mate;
    }

    void Frame()
    {
        _wall.Advance(FrameTime);
        Servers.Advance(FrameTime);
        World.Run(FrameTime);
        foreach (var mate in _mates) mate.Frame(FrameTime);
    }
}
