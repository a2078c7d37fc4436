namespace Art;

/// <summary>Brings home what the fleet has picked up: no guns, a round belly, and treasure heaped as high as she dares.</summary>
public sealed partial class SupplyShip : Toy
{
    static readonly Color
        _white = Palette.Parchment.Mix(Palette.Foam, 0.5f),
        _pouch = Palette.Action.Mix(Palette.Gold, 0.35f);

    readonly Hull _hull = new()
    {
        Length = 24, Beam = 18, Planks = 4,
        Sheer = new((0, 11), (0.2f, 9), (0.45f, 7), (0.75f, 7.2f), (1, 9.4f)),
        Breadth = new((0, 0.7f), (0.16f, 0.92f), (0.45f, 1), (0.72f, 0.92f), (0.9f, 0.6f), (1, 0.16f)),
        Stem = new((-4, -5), (0, -1), (5, 0.6f), (11, 1.4f)),
    };

    /// <summary>How high the treasure is heaped: 0 for an empty deck, up to 3.</summary>
    public int Load { get; init; } = 3;

    public override Model Make() => new Model("supply-ship", Body())
    {
        new Sail(17, 19, 14, 7) { Team = Team, Emblem = Emblems.Cargo, EmblemWidth = 0.46f }.Rig("main.course", new(0, 30, -5.4f)),
        Flag.Stream("main.flag", new(0, 32.8f, -6.8f), 6, 2.4f, Team),
        new Model("load", Heap()),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            1 => _white,
            _ => Palette.WoodLight.Mix(Palette.Wood, (plank - 2) * 0.5f),
        }),
        _hull.StemPost(1, Palette.WoodDark), _hull.Rail(0, 0.96f, Palette.WoodLight), _hull.Taffrail(Palette.WoodLight),
        _hull.Wale(0, 0.99f, 0.5f, 1, Palette.Rope),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.3f, 7.4f), (0.98f, 5)),
        _hull.SternPosts(0.5f).Paint(Palette.WoodLight), _hull.SternWindows(2, 7.2f, 2.3f, 2), Lantern.Big(1).Move(0, 11.4f, -15.4f),
        Mast.Pole(27, 1.3f).Move(0, 5, -6.8f),
        Rigging.Shrouds(new(0, 27.5f, -6.8f), _hull.Side(0.12f, 1), _hull.Side(0.22f, 1)),
        Pelican());

    /// <summary>A few things that one can name from afar, and gold between them.</summary>
    Shape Heap()
    {
        if (Load == 0) return Shape.Join();
        var gold = Treasure.Heap(13, 12, 4).Turn(y: 180).Scale(0.55f + Load * 0.19f).Move(0, 4.6f + Load * 0.5f, 3);
        var cargo = Shape.Join(Cargo.Crate(4.4f).Turn(y: 14).Move(-5, 5, 1.4f), Cargo.Barrel(Palette.EnemySail).Scale(2.2f).Move(5.2f, 5, 0.8f));
        return Shape.Join([gold, .. Load > 1 ? [cargo] : Array.Empty<Shape>(), .. Load > 2 ? [Chest()] : Array.Empty<Shape>()]);
    }

    /// <summary>Large and simple, as it is seen from afar.</summary>
    static Shape Chest()
    {
        var paint = Palette.Quality[2].Mix(Palette.WoodDark, 0.38f);
        Shape Vault(float width, float radius) => Shape.Lathe(14, new(0, -width / 2), new(radius, -width / 2), new(radius, width / 2), new(0, width / 2)).Turn(z: 90).Move(0, 3.6f, 0);
        var body = Shape.Box(8.2f, 3.6f, 5, 0.25f).Move(0, 1.8f, 0).Paint(paint.Darker(0.2f), paint) + Vault(8, 2.45f).Paint(paint, paint.Lighter(0.2f));
        var bands = Shape.Join(new[] { -3.5f, 0, 3.5f }.Select(x => (Shape.Box(1.1f, 3.6f, 5.3f, 0.15f).Move(0, 1.8f, 0) + Vault(1.1f, 2.65f)).Move(x, 0, 0)));
        var rim = Shape.Box(8.6f, 0.7f, 5.5f, 0.15f).Move(0, 3.5f, 0) + Shape.Plate(Outline.Disc(1.1f, 8), 0.5f).Move(0, 3.3f, 2.9f);
        return (body + (bands + rim).Paint(Palette.Gold).Finish(Finish.Metal)).Turn(y: -8).Move(0, 7.6f, 0.4f);
    }
}
