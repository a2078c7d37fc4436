using Desktop;

namespace Korvane.Benches;

/// <summary>The home screen with the sea behind it, as long as nobody touches anything.</summary>
static class MenuBench
{
    const int Width = 1280, Height = 720, Warm = 30, Rounds = 60;
    const float Frame = 1 / 60f;

    public static void Run()
    {
        var world = new World { Painter = new Art.Painter() };
        Startup.Begin(world);
        using var window = new Window(world, "Bench", Width, Height, hidden: true);
        using var painter = new WorldPainter(world);
        world.Scenes.Load("Stages/Home");
        world.Draw = () => painter.Draw(Target.Window);
        foreach (var (name, quality) in ((string, int)[])[("high", Screen.BestQuality), ("low", Screen.LowQuality)])
        {
            GameData.QualityLevel = quality;
            for (int i = 0; i < Warm; i++) world.Run(Frame);
            var times = Enumerable.Range(0, Rounds).Select(_ => Measure.Milliseconds(() =>
            {
                world.Run(Frame);
                WorldPainter.Finish();
            })).Order().ToList();
            // What else the machine does only ever adds time.
            Measure.Print($"menu.fps_{name}", 1000 / times[Rounds / 5], "frames a second");
        }
        Startup.End(world);
    }
}
