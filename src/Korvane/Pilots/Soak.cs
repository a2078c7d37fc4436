namespace Korvane;

/// <summary>
/// Loop after loop from the harbour into a battle and home again, on servers in memory and faster than time, while their answers
/// fail at random.
/// </summary>
sealed class Soak(Settings settings, int seed)
{
    const float FrameTime = 1 / 20f;

    /// <summary>Seconds of play: whoever is not home again by then is lost.</summary>
    const double LongestLoop = 1200;

    /// <summary>So long the player stays away between two battles: every chest unlocks, days change.</summary>
    const double Away = 12 * 3600;

    /// <summary>By then everything has been loaded that is kept on purpose.</summary>
    const int WarmUp = 5;

    readonly SharedClock _wall = new();
    double _inLoop;
    int _seen;
    bool _hasFought;

    public int Loops { get; private set; }
    public int Faults { get; private set; }
    public int Errors { get; private set; }

    /// <summary>Bytes in use after the warm-up, and at the end.</summary>
    public long MemoryBefore { get; private set; }

    /// <inheritdoc cref="MemoryBefore"/>
    public long MemoryAfter { get; private set; }

    /// <summary>Where the player was lost, if he was.</summary>
    public string? LostIn { get; private set; }

    public void Run(int loops, Action? onLoop = null)
    {
        var world = new World { Failed = Fail };
        using var servers = LocalServers.Start(settings, inMemory: true, _wall);
        GameConfig.UseServers("127.0.0.1", servers.Ports);
        var mishaps = new Mishaps(servers.Faults, seed);
        world.Time.Wall = _wall;
        Startup.Begin(world);
        var pilot = new Pilot(EndlessWay.Go);
        world.Root.Add(new Node("Pilot") { pilot });
        world.Scenes.Changed += ComeHome;
        world.Scenes.Load("login");
        try
        {
            while (Loops < loops && LostIn == null)
            {
                Frame(world, servers, mishaps);
                if (pilot.Trouble != null || _inLoop > LongestLoop) LostIn = pilot.Trouble ?? pilot.Place;
                if (_seen == Loops) continue;
                _seen = Loops;
                if (Loops == Math.Min(WarmUp, loops)) MemoryBefore = GC.GetTotalMemory(forceFullCollection: true);
                if (Loops == loops) MemoryAfter = GC.GetTotalMemory(forceFullCollection: true);
                onLoop?.Invoke();
            }
        }
        finally
        {
            Startup.End(world);
        }
    }

    void Frame(World world, LocalServers servers, Mishaps mishaps)
    {
        _wall.Advance(FrameTime);
        mishaps.Advance(FrameTime);
        try
        {
            servers.Advance(FrameTime);
        }
        catch (Exception e)     // as on their own thread: one message is lost, the servers go on
        {
            Fail(e);
        }
        world.Run(FrameTime);
        Faults = servers.Faults.Struck;
        _inLoop += FrameTime;
    }

    void Fail(Exception e)
    {
        Errors++;
        Log.Error(e);
    }

    void ComeHome(string from, string to)
    {
        _hasFought |= to.StartsWith("battle");
        if (to != "menu1" || !_hasFought) return;
        _hasFought = false;
        Loops++;
        _inLoop = 0;
        _wall.Advance(Away);
    }
}
