using System.Runtime.CompilerServices;

namespace Korvane.Tests;

/// <summary>What stages are made of; <see cref="LayoutTests"/> opens each of them.</summary>
public class StageTests
{
    const float FrameTime = 1 / 30f;

    static readonly Art.Painter _painter = new();

    public static TheoryData<string> Stages
    {
        get
        {
            var templates = new Templates();
            templates.AddFrom(typeof(Startup).Assembly);
            templates.AddFrom(typeof(StageTests).Assembly);
            return [.. templates.Paths.Where(path => path.StartsWith("Stages/")).Order()];
        }
    }

    /// <summary>Something is seen, and nothing is missing in it.</summary>
    internal static void CheckPictures(World world)
    {
        Assert.NotEmpty(world.Seen.Canvases.Cast<Component>().Concat(world.Seen.Bodies));
        Assert.Empty(Holes(world.Root));
    }

    /// <summary>Who stands on a live stage has an account with all that is shown, and a new one each time the code has changed.</summary>
    [Fact]
    public void The_buttons_of_a_live_stage_work()
    {
        Settings.Run = new Settings { Seed = 1, Port = 0 };
        using var home = new StageHome();
        var world = new World();
        Startup.Begin(world);
        home.Join(world);
        for (int load = 0; load < 2; load++)
        {
            world.Scenes.Load("Stages/Mail");
            Until(() => GameData.MyPlayerInfo is { ClanTag: not "", Gold: 12_480 } && Hand.Press(world, "[[receive]]"));
            Until(() => GameData.MyPlayerInfo!.Gold == 12_980);
            double seen = world.Time.Real + 1;
            Until(() => world.Time.Real > seen);        // a faster second press there would be the rest of the first
        }
        Startup.End(world);

        void Until(Func<bool> isSo)
        {
            for (int frames = 0; !isSo(); frames++)
            {
                Assert.True(frames < 600, $"There are {Hand.Choices(world)}");
                world.Run(FrameTime);
            }
        }
    }

    /// <summary>An event or a routine that holds on to a screen keeps it in memory for as long as the game runs.</summary>
    [Fact]
    public void Nothing_of_a_screen_is_left_behind()
    {
        Settings.Run = new Settings { Seed = 1, Port = 0 };
        var world = new World();
        Startup.Begin(world);
        world.Templates.AddFrom(typeof(StageTests).Assembly);
        var tops = ((IEnumerable<string>)Stages).Select(stage => (Stage: stage, Top: Visit(world, stage))).ToList();
        // Servers' news still go to the last battle and the last menu until the next ones want them.
        Visit(world, "Stages/StrongholdEnd");
        Visit(world, "menu1");
        GC.Collect();
        Assert.Empty(tops.Where(one => one.Top.IsAlive).Select(one => one.Stage));
        Startup.End(world);
    }

    /// <summary>Screens too that no stage shows in each of their states.</summary>
    [Fact]
    public void Every_picture_of_a_template_can_be_drawn()
    {
        var world = new World();
        Startup.Begin(world);
        // Stages bring a whole game with them.
        Assert.Empty(world.Templates.Paths.Where(path => !path.StartsWith("Stages/")).SelectMany(path => Holes(world.Templates.Make(path)!)));
        Startup.End(world);
    }

    /// <summary>The top of a scene that has run for a moment.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(World world, string scene)
    {
        var lasting = world.Root.Children;
        world.Scenes.Load(scene);
        for (int frame = 0; frame < 6; frame++) world.Run(FrameTime);
        // A battle brings servers of its own, which outlive its scenes.
        foreach (var other in world.Root.Children) if (other != world.Scenes.Current && !lasting.Contains(other)) other.Destroy();
        return new(world.Scenes.Current);
    }

    /// <summary>A misspelt icon leaves a hole that nobody notices.</summary>
    static IEnumerable<string> Holes(Node root) =>
        [.. root.All<Image>().Where(image => image.Sprite is { } name && _painter.SizeOf(name) == null).Select(image => $"{image.Sprite} at {image.Node}")];
}
