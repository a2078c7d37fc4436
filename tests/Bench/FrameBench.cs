using Desktop;

namespace Korvane.Benches;

/// <summary>A battle as it is seen: ten ships, sixty shells in the air, the sea and all controls, against the same pictures by bare drawing calls.</summary>
static class FrameBench
{
    const int Width = 1280, Height = 720;
    const int Shells = 60, Warm = 20, Rounds = 30;
    const float Frame = 1 / 60f;

    /// <summary>Seconds into the battle. One moment alone may be full of fire, or of nothing but sea.</summary>
    static readonly int[] _moments = [24, 32, 40, 48, 56];

    public static void Run()
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 1, BattleMode = Modes.KillRace };
        var world = new World { Painter = new Art.Painter() };
        Startup.Begin(world);
        using var window = new Window(world, "Bench", Width, Height, hidden: true);
        using var painter = new WorldPainter(world);
        var battle = new Sparring(Settings.Run);
        world.Root.Add(new Node("Sparring") { battle });

        var (high, low) = (new List<Figures>(), new List<Figures>());
        float time = 0;
        foreach (int moment in _moments)
        {
            GameData.QualityLevel = Screen.BestQuality;
            world.Draw = null;
            for (; time < moment; time += Frame) world.Run(Frame);

            // The same picture again and again, without the servers' share.
            (world.Time.Scale, battle.Enabled) = (0, false);
            var shells = Fill(world);
            high.Add(Compare(world, painter));
            GameData.QualityLevel = Screen.LowQuality;
            low.Add(Compare(world, painter));
            shells.Destroy();
            (world.Time.Scale, battle.Enabled) = (1, true);
        }
        Measure.Print("frame.fps_high", 1000 / high.Average(at => at.Time), "frames a second");
        Measure.Print("frame.fps_low", 1000 / low.Average(at => at.Time), "frames a second");
        Measure.Print("frame.ratio", high.Concat(low).Max(at => at.Time / at.Bare), "to bare calls");
        Measure.Print("frame.bytes", high.Concat(low).Max(at => at.Bytes), "bytes");
        Startup.End(world);
    }

    /// <summary>By turns, so that a busy machine slows both alike.</summary>
    static Figures Compare(World world, WorldPainter painter)
    {
        var target = Target.Window;
        world.Draw = () => painter.Draw(target);
        for (int i = 0; i < Warm; i++) world.Run(Frame);
        var tape = painter.Record(target);
        var (ours, bare, bytes) = (new List<double>(), new List<double>(), new List<double>());
        for (int i = 0; i < Rounds; i++)
        {
            ours.Add(Milliseconds(() => world.Run(Frame)));
            bare.Add(Milliseconds(tape.Play));
            long before = GC.GetAllocatedBytesForCurrentThread();
            world.Run(Frame);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        // What else the machine does only ever adds time: the quick ones tell what a frame takes.
        return new(At(ours, 0.2), At(bare, 0.2), At(bytes, 0.5));
    }

    /// <summary>Until the card has drawn it.</summary>
    static double Milliseconds(Action draw) => Measure.Milliseconds(() =>
    {
        draw();
        WorldPainter.Finish();
    });

    static double At(List<double> values, double share) => values.Order().ElementAt((int)(values.Count * share));

    /// <returns>The shells.</returns>
    static Node Fill(World world)
    {
        var shells = new Node("Shells");
        world.Root.Add(shells);
        var ships = world.Seen.Bodies.Where(body => body.Wake != null).Select(body => body.Node.Position).ToArray();
        for (int i = 0; i < Shells; i++)
        {
            var shell = new Node("Shell") { new Body("Cannons/Shell") };
            shells.Add(shell);
            shell.Position = Vector3.Lerp(ships[i % ships.Length], ships[(i * 7 + 3) % ships.Length], 0.1f + i % 9 * 0.1f) + new Vector3(i % 5 * 3, 14 + i % 7 * 4, i % 3 * 4);
            shell.Heading = i * 47;
        }
        return shells;
    }

    /// <param name="Time">Of our frame, in milliseconds.</param>
    /// <param name="Bare">Of the bare drawing calls.</param>
    /// <param name="Bytes">Allocated in a frame.</param>
    readonly record struct Figures(double Time, double Bare, double Bytes);
}
