namespace Korvane;

/// <summary>Starts what lives as long as the program, in the order in which one relies on the other.</summary>
public static class Startup
{
    public static void Begin(World world)
    {
        var run = Settings.Run;
        if (run.Seed != 0) GameRandom.Seed(run.Seed);
        if (run.Data == "") PlayerPrefs.Clear();
        else PlayerPrefs.Open(Path.Combine(run.Data, "preferences.json"));
        // A host's tables are for playing there: at home they would rule the servers too.
        if (run.Data != "" && run.Server != "") CfgMgr.Open(Path.Combine(run.Data, "hosts", "of " + Uri.EscapeDataString(run.Server)), App.Version);

        Task.Run(static () => BattleMap.All);       // reading them takes a tenth of a second, which nobody should wait for later
        world.Templates.AddFrom(typeof(Startup).Assembly);
        world.Scenes.Changed += (_, _) => GameObjectPool.ClearAll();
        world.Root.Add(new Node("App") { new App() });
        GameData.Start(world.Time);
        // The main server tells the end of a battle: what the battle server has said before must be heard first.
        world.Root.Add(new Node("Net") { new UpdateClient(), new PVPClient(), new MainClient() });
        IapMediater.Store = new HomeStore(run);
        (GameConfig.SupportInBilling, GameConfig.HideBattleUI) = (run.Purchases, run.Bare);
        ADUtil.Begin(new HomeVideos(world));
        world.Root.Add(new Node("IapMediater") { new IapMediater() });
        world.Root.Add(new Node("SoundMgr") { new SoundMgr() });
        world.Root.Add(new Node("CardResourceMgr") { new CardResourceMgr() });
        world.Root.Add(MachineWatch.Build());
        if (run.Debug) world.Root.Add(Resources.Load("Scenes/Debugger")!);
    }

    /// <summary>Ends all of it, the last first. Each saves what it has to.</summary>
    public static void End(World world)
    {
        // A scene that was about to begin still does so in the last frame.
        while (world.Root.Children.Length > 0)
        {
            foreach (var node in world.Root.Children.Reverse()) node.Destroy();
            world.Run(0);
        }
    }
}
