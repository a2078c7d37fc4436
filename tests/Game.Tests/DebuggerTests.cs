namespace Korvane.Tests;

public sealed class DebuggerTests : IDisposable
{
    readonly World _world = new();

    public DebuggerTests()
    {
        Settings.Run = new Settings { Debug = true };
        Startup.Begin(_world);
        _world.Run(0.5f);
    }

    public void Dispose()
    {
        Startup.End(_world);
        Settings.Run = new Settings();
    }

    DebuggerComponent Debugger => _world.Root.All<DebuggerComponent>().Single();

    [Fact]
    public void The_frame_rate_shows_the_worst_message_until_it_is_cleared()
    {
        Log.Warn("low");
        Assert.Equal(Palette.Gold, NextColor());
        Log.Error(new InvalidOperationException("broken"));
        Log.Warn("low");
        Assert.Equal(Palette.Enemy, NextColor());
        Press("FPS");
        Press("Clear");
        Assert.Equal(Color.White, NextColor());
    }

    [Fact]
    public void It_keeps_the_newest_messages_and_never_the_device_s_id()
    {
        for (int i = 0; i < 700; i++) Log.Info($"message {i}");
        Press("FPS");
        Assert.StartsWith("Info [700]", Debugger.Content.Content);
        Assert.Equal(500, Debugger.Logs.Count);
        Press("Info");
        Assert.Equal(0, Debugger.Logs.Count);
        Press("System");
        Assert.Contains("System Information", Debugger.Content.Content);
        Assert.DoesNotContain(Device.Id, Debugger.Content.Content);
    }

    Color NextColor()
    {
        _world.Run(0.5f);
        return Debugger.Fps.Color;
    }

    void Press(string button)
    {
        _world.Run(0.1f);
        var node = Debugger.Node.All<Text>().First(text => text.Content.StartsWith(button)).Node;
        var middle = node.Middle;
        _world.Input.Press(0, new(middle.X, middle.Y));
        _world.Input.Release(0, new(middle.X, middle.Y));
        _world.Run(0.1f);
    }
}
