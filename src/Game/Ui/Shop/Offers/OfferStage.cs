namespace Korvane;

/// <summary>
/// A window on the harbour, where an offer has just arrived. It is one picture, taken when it opens: a live one costs as much as the whole
/// menu, and is for films.
/// </summary>
sealed class OfferStage : Component
{
    /// <summary>Far from all that the menu shows.</summary>
    static readonly Vector3 _away = new(9000, 0, 0);

    const float Before = -62, RaftDeck = 2.4f, OpenLid = 105;

    /// <summary>Seconds until all models are in memory and have been seen.</summary>
    const float Exposure = 0.6f;

    Node? _stage;
    RenderTexture? _film;

    /// <summary>Shows the picture.</summary>
    public required Image Picture { get; init; }

    /// <param name="place">Puts things onto the stage.</param>
    /// <param name="isFilm">It goes on until <see cref="Clear"/>.</param>
    public void Show(Action<Node> place, bool isFilm = false)
    {
        Clear();
        var size = Node.Size * Node.FindAbove<Canvas>()!.Factor;
        _film = new RenderTexture(Math.Max(1, (int)size.X), Math.Max(1, (int)size.Y));
        var eye = new Node("Camera") { new Camera { FieldOfView = 30, Target = _film, Weather = Weather.Of("HarbourDay") } };
        _stage = new Node("OfferStage") { eye };
        _stage.Position = _away;
        eye.LocalPosition = new(-4, 24, -180);
        Picture.Texture = _film;
        place(_stage);
        MenuMgr.Ins!.Node.Add(_stage);
        if (!isFilm) Run(Take());
    }

    public void Clear()
    {
        if (_stage.Exists()) _stage.Destroy();
        _stage = null;
        Picture.Texture = null;
        _film?.Drawn?.Dispose();
        _film = null;
    }

    public static void Ship(Node stage, int id)
    {
        Harbour(stage);
        stage.Add(new Node("Ship") { new Body(ShipResources.ShipPath(id)) }.Moored(new(-4, 0, Before), 146));
    }

    public static void Raft(Node stage, int quality, bool isForCaptains, bool isOpen = false)
    {
        Harbour(stage);
        stage.Add(new Node("Raft") { new Body("Scenery/Raft") }.Moored(new(-4, 0, Before + 4), -8));
        var chest = Resources.Load($"RewardItem/{(isForCaptains ? "CaptainBox" : "TreasureBox")}{quality}")!;
        chest.Scale = 6.2f;
        stage.Add(chest.Moored(new(-4, RaftDeck, Before + 4), -26));
        var body = chest.Get<Body>();
        body.Part("Rays")?.Active = isOpen;
        if (!isOpen || body.Part("lid") is not { } lid) return;
        lid.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(OpenLid));
        if (body.Part("treasure") is { } heap) heap.LocalRotation = Quaternion.Identity;
    }

    /// <summary>By night, lit by fireworks.</summary>
    public static void Festival(Node stage)
    {
        stage.Get("Camera").Get<Camera>().Weather = Weather.Of("HarbourNight");
        stage.Get("Camera").LocalPosition = new(-4, 15, -176);
        stage.Add(new Node("Harbour") { new Body("Scenery/HarbourNight") });
        stage.Add(new Node("Raft") { new Body("Scenery/Raft") }.Moored(new(-4, 0, -78), 0));
        foreach (var (look, size, at) in ((string, float, Vector3)[])[("", 0.95f, new(-58, 56, 60)), ("Red", 0.56f, new(-92, 38, 70)), ("Blue", 0.67f, new(44, 62, 60)), ("Violet", 1, new(80, 50, 70))])
        {
            var rocket = new Node("Firework") { new Body("Scenery/Firework" + look) }.Moored(at, 0);
            rocket.Scale = size;
            stage.Add(rocket);
        }
    }

    public static void Boat(Node stage)
    {
        Harbour(stage);
        stage.Add(new Node("Boat") { new Body("Scenery/GemBoat") }.Moored(new(-4, 0, -74), 122));
    }

    /// <summary>He, or she, comes on an own floe.</summary>
    public static void Captain(Node stage, int id)
    {
        var eye = stage.Get("Camera");
        (eye.LocalPosition, eye.LocalRotation) = (new(0, 17, -62), Quaternion.CreateFromAxisAngle(Vector3.UnitX, 0.064f));
        stage.Add(new Node("Floe") { new Body("Scenery/Floe") });
        var captain = new Node("Captain") { new Body(ShipResources.CaptainPath(id)) };
        captain.Scale = 11;
        stage.Add(captain.Moored(new(0, 2.4f, -2), 172));
    }

    protected override void OnDestroyed() => Clear();

    static void Harbour(Node stage) => stage.Add(new Node("Harbour") { new Body("Scenery/Harbour") });

    async Routine Take()
    {
        await Wait.Until(() => _film?.Drawn != null);
        await Wait.RealSeconds(Exposure);
        _stage!.Destroy();
    }
}
