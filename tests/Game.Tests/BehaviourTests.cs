namespace Korvane.Tests;

public sealed class BehaviourTests : IDisposable
{
    readonly World _world = new();

    public BehaviourTests() => Startup.Begin(_world);

    public void Dispose() => Startup.End(_world);

    [Fact]
    public void One_ripple_follows_the_finger_and_is_gone_two_seconds_after_it()
    {
        var sea = new Node("Touches", Place.Fill) { new TouchEffectMgr() };
        _world.Root.Add(new Node("Canvas") { new Canvas(), sea });
        Touch(new(300, 200));
        Pass(1);
        Touch(new(900, 500));
        Pass(1.5f);
        var ripple = Assert.Single(sea.Children.ToArray());
        Assert.True(ripple.Active);
        Assert.Equal(new(900, 500), new Vector2(ripple.Position.X, ripple.Position.Y));
        Pass(0.6f);
        Assert.False(ripple.Active);
    }

    [Fact]
    public void Some_things_live_on_into_chosen_scenes_alone()
    {
        foreach (string scene in (string[])["harbour1", "harbour2", "sea"]) _world.Templates.Add(scene, () => new Node(scene));
        _world.Scenes.Load("harbour1");
        var keeper = new Node("Keeper") { new ActiveController { ActiveScenes = ["harbour"] } };
        _world.Root.Add(keeper);
        Pass(0.2f);
        _world.Scenes.Load("harbour2");
        Pass(0.2f);
        Assert.True(keeper.Exists());
        _world.Scenes.Load("sea");
        Pass(0.2f);
        Assert.False(keeper.Exists());
    }

    void Touch(Vector2 at)
    {
        _world.Input.Press(0, at);
        _world.Input.Release(0, at);
        _world.Run(0.05f);
    }

    void Pass(float seconds)
    {
        for (float at = 0; at < seconds; at += 0.05f) _world.Run(0.05f);
    }
}
