namespace Korvane;

/// <summary>
/// A scripted player. It uses the real program as a finger would, and asks for a picture at each station of its way.
/// </summary>
sealed class Pilot(Func<Pilot, Routine> way) : Component
{
    /// <summary>Ways by name: a new one is a method and a line here.</summary>
    public static readonly Dictionary<string, Func<Pilot, Routine>> Ways = new()
    {
        ["start"] = StartWay.Go,
    };

    /// <summary>Name of the picture that it waits for.</summary>
    public string? Station { get; set; }

    public bool HasArrived { get; private set; }

    /// <summary>Waits until a scene runs and has been drawn.</summary>
    public async Routine Reach(string scene)
    {
        await Wait.Until(() => World.Scenes.Name == scene);
        await Wait.Drawn;
    }

    public async Routine Picture(string name)
    {
        Station = name;
        await Wait.Until(() => Station == null);
    }

    /// <summary>Taps the middle of a node of the scene, such as "MainCanvas/Home/FightBtn".</summary>
    public async Routine Tap(string path)
    {
        Node? node = null;
        await Wait.Until(() => (node = World.Scenes.Current?.Find(path)) is { IsShown: true });
        var middle = (new Vector2(0.5f) - node!.Place.Pivot) * node.Size;
        var canvas = node.FindAbove<Canvas>()!;
        var world = node.ToWorld(new Vector3(middle, 0));
        var seen = canvas.Kind == CanvasKind.Camera ? canvas.Camera!.ToScreen(world) : world;
        Input.Press(0, new(seen.X, seen.Y));
        await Wait.RealSeconds(0.1f);
        Input.Release(0, new(seen.X, seen.Y));
        await Wait.RealSeconds(0.5f);
    }

    protected override void OnStarted() => Play(Go());

    async Routine Go()
    {
        await way(this);
        HasArrived = true;
    }
}
