namespace Korvane.Benches;

/// <summary>A battle of bots in the real client, without a window.</summary>
static class BotFight
{
    const float FrameTime = 1 / 30f;

    /// <param name="Seconds">From the moment when the ships are there.</param>
    public readonly record struct Outcome(Msg.GameOver Result, int Seconds);

    public static Outcome Play(int seed, int mode, int map, IReadOnlyList<Msg.PVPPlayer> players)
    {
        Msg.GameOver? result = null;
        return Play(seed, settings => new Sparring(settings) { Arrange = servers => servers.Arrange(mode, map, players, over => result = over) }, () => result);
    }

    /// <summary>The first battle of a new player, for whom a bot steers that is no better than the others.</summary>
    public static Outcome PlayFirst(int seed) => Play(seed, settings => new Sparring(settings) { HasAccount = true }, () => PVPMgr.Ins.Result);

    static Outcome Play(int seed, Func<Settings, Sparring> battle, Func<Msg.GameOver?> over)
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = seed };
        Msg.GameOver? result = null;
        float time = 0;
        var world = new World();
        Startup.Begin(world);
        world.Root.Add(new Node("Sparring") { battle(Settings.Run) });
        while (result == null)
        {
            world.Run(FrameTime);
            if (!Sparring.HasBegun) continue;
            time += FrameTime;
            BattleBench.RemoveDisplay();
            result = over();
        }
        Startup.End(world);
        return new(result, (int)time);
    }
}
