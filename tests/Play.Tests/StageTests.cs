namespace Korvane.Tests;

/// <summary>Opens every stage once, so that a broken template is found at once. Any fault in a frame fails the test.</summary>
public class StageTests
{
    const float FrameTime = 1 / 30f;
    const int Frames = 45;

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

    [Theory]
    [MemberData(nameof(Stages))]
    public void A_stage_opens(string stage)
    {
        Settings.Run = new Settings { Seed = 1, Port = 0 };
        var world = new World();
        Startup.Begin(world);
        world.Templates.AddFrom(typeof(StageTests).Assembly);
        world.Scenes.Load(stage);
        for (int i = 0; i < Frames; i++) world.Run(FrameTime);
        Assert.NotEmpty(world.Seen.Canvases.Cast<Component>().Concat(world.Seen.Bodies));
        Startup.End(world);
    }
}
