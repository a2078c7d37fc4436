namespace Korvane;

/// <summary>Starts what lives as long as the program, in the order in which one relies on the other.</summary>
public static class Startup
{
    public static void Begin(World world)
    {
        world.Templates.AddFrom(typeof(Startup).Assembly);
        if (Settings.Run.Seed != 0) GameRandom.Seed(Settings.Run.Seed);
        world.Root.Add(new Node("App") { new App() });
        world.Root.Add(new Node("SoundMgr") { new SoundMgr() });
        world.Scenes.Changed += (_, _) => GameObjectPool.ClearAll();
    }
}
