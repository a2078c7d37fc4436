using System.Diagnostics;
using Desktop;

namespace Korvane.Benches;

/// <summary>A battle as it is seen: ten ships, sixty shells in the air, the sea and all controls, against the same picture by bare drawing calls.</summary>
static class FrameBench
{
    const int Width = 1280, Height = 720;
    const int Shells = 60, SecondsOfBattle = 30, Warm = 20, Rounds = 60;
    const float Frame = 1 / 60f;

    public static void Run()
    {
        Settings.Run = new Settings { Data = "", Port = 0, Seed = 1, BattleMode = Modes.Kill };
        var world = new World { Painter = new Art.Painter() };
        Startup.Begin(world);
        using var window = new Window(world, "Bench", Width, Height, hidden: true);

        var battle = new Sparring(Settings.Run);
        world.Root.Add(new Node("Sparring") { battle });
        var draw = world.Draw;
        world.Draw = null;
        for (float at = 0; at < SecondsOfBattle; at += Frame) world.Run(Frame);
        world.Draw = draw;
        Fill(world);

        // The same picture again and again, without the servers' share.
        world.Time.Scale = 0;
        battle.Enabled = false;
        using var painter = new WorldPainter(world);
        double ratio = 0, bytes = 0;
        foreach (var (name, quality) in new[] { ("high", Screen.BestQuality), ("low", Screen.LowQuality) })
        {
            GameData.QualityLevel = quality;
            var (itsRatio, itsBytes) = Compare(world, painter, name);
            (ratio, bytes) = (Math.Max(ratio, itsRatio), Math.Max(bytes, itsBytes));
        }
        Measure.Print("frame.ratio", ratio, "to bare calls");
        Measure.Print("frame.bytes", bytes, "bytes");
        Startup.End(world);
    }

    /// <summary>By turns, so that a busy machine slows both alike. Answers how much longer ours takes, and what it allocates.</summary>
    static (double Ratio, double Bytes) Compare(World world, WorldPainter painter, string name)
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
        Measure.Print($"frame.fps_{name}", 1000 / At(ours, 0.2), "frames a second");
        return (At(ours, 0.2) / At(bare, 0.2), At(bytes, 0.5));
    }

    /// <summary>Until the card has drawn it.</summary>
    static double Milliseconds(Action draw) => Measure.Milliseconds(() =>
    {
        draw();
        WorldPainter.Finish();
    });

    static double At(List<double> values, double share) => values.Order().ElementAt((int)(values.Count * share));

    internal static void Fill(World world)
    {
        var ships = world.Seen.Bodies.Where(body => body.Wake != null).Select(body => body.Node.Position).ToArray();
        for (int i = 0; i < Shells; i++)
        {
            var shell = new Node("Shell") { new Body("Cannons/Shell") };
            world.Root.Add(shell);
            shell.Position = Vector3.Lerp(ships[i % ships.Length], ships[(i * 7 + 3) % ships.Length], 0.1f + i % 9 * 0.1f) + new Vector3(i % 5 * 3, 14 + i % 7 * 4, i % 3 * 4);
            shell.Heading = i * 47;
        }
    }
}
