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
        ["chests"] = ChestWay.Go,
        ["first"] = FirstWay.Go,
        ["again"] = AgainWay.Go,
        ["endless"] = EndlessWay.Go,
        ["lesson"] = LessonWay.Go,
        ["clumsy"] = LessonWay.Stumble,
        ["curious"] = CuriousWay.Start,
        ["evening"] = CuriousWay.SpendEvening,
    };

    static readonly Key[] _weapons = [Key.Space, Key.F, Key.LeftShift, Key.E];

    int _shots;
    string _pressed = "nothing";

    /// <summary>When he last found something to press, in seconds since the start.</summary>
    public double PressedAt { get; private set; }

    /// <summary>Name of the picture that it waits for.</summary>
    public string? Station { get; set; }

    public bool HasArrived { get; private set; }

    /// <summary>Why he goes no further.</summary>
    public string? Trouble { get; private set; }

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

    /// <summary>Waits for a screen by its manager, and taps something in it, such as "Bg/Ok".</summary>
    public Routine Tap<T>(string path) where T : Component => Tap(() => Find<T>()?.Node.Find(path));

    /// <summary>Waits for something to be on the screen, and taps it.</summary>
    public async Routine Tap(Func<Node?> find)
    {
        Node? node = null;
        await Wait.Until(() => (node = find()) is { IsShown: true });
        await Wait.RealSeconds(0.5f);
        // A dialog takes no touch while it pops up, which lasts longer on a busy machine.
        await Wait.Until(() => !node!.Exists() || node.FindAbove<BaseDialog>() is not { Animationing: true });
        await Press(node!);
        await Wait.RealSeconds(0.5f);
    }

    public async Routine Press(Node node)
    {
        var point = PointOf(node);
        _pressed = $"{node}";
        PressedAt = Time.Real;
        Input.Press(0, point);
        await Wait.RealSeconds(0.1f);
        Input.Release(0, point);
    }

    /// <summary>One weapon after the other.</summary>
    public async Routine Shoot()
    {
        var weapon = _weapons[_shots++ % _weapons.Length];
        Input.Keys.Press(weapon);
        await Wait.RealSeconds(0.1f);
        Input.Keys.Release(weapon);
    }

    /// <summary>The scene, what is open there and what he pressed last, for who has to find out why he went no further.</summary>
    public string Place => $"{string.Join(" > ", Open().Prepend(World.Scenes.Name))}, last at {_pressed}";

    /// <summary>A manager that is on the screen.</summary>
    public T? Find<T>() where T : Component => World.Scenes.Current?.All<T>().FirstOrDefault(manager => manager.Node.IsShown);

    protected override void OnStarted() => Play(Go());

    async Routine Go()
    {
        try
        {
            await way(this);
            HasArrived = true;
        }
        catch (InvalidOperationException e)
        {
            Trouble = e.Message;
        }
    }

    static IEnumerable<string> Open() => MenuMgr.Ins is not { } menu ? []
        : menu.OtherLayer.Children.Concat(menu.DialogPanel.Children).Append(menu.Loading.Node).Where(node => node.Active).Select(node => node.Name);

    public static Vector2 PointOf(Node node)
    {
        var middle = node.Middle;
        var canvas = node.FindAbove<Canvas>()!;
        if (canvas.Kind == CanvasKind.Camera) middle = canvas.Camera!.ToScreen(middle);
        return new(middle.X, middle.Y);
    }
}
