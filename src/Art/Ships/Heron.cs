namespace Art;

/// <summary>Long-legged and light: a slip of a hull that wades between two floats, with a neck to look over every wave.</summary>
public sealed partial class Heron : Toy
{
    static readonly Color
        _slate = Palette.Quality[0].Mix(Palette.Ink, 0.28f),
        _white = Palette.Parchment.Mix(Palette.Foam, 0.5f),
        _shank = Palette.Gold.Mix(Palette.Action, 0.35f);

    readonly Hull _hull = new()
    {
        Length = 28, Beam = 9.6f, Planks = 5,
        Sheer = new((0, 9.8f), (0.2f, 7.8f), (0.45f, 6.2f), (0.75f, 6.4f), (1, 8.6f)),
        Keel = new((0, -0.8f), (0.2f, -1.8f), (0.8f, -1.8f), (1, -0.6f)),
    };

    public override Model Make() => new Model("heron", Body())
    {
        new Sail(11.5f, 15.5f, 19, 5) { Team = Team, Emblem = Emblems.Heron, EmblemWidth = 0.7f, Panels = 2 }.Rig("main.course", new(0, 32, 3.6f)),
        new Sail(8.5f, 11, 7.5f, 3.4f) { Team = Team, Panels = 2 }.Rig("main.top", new(0, 41, 3.4f)),
        Flag.Stream("main.flag", new(0, 45, 2.2f), 7, 2, Team),
        Gun.Turret("fore.gun", new(0, 7.4f, -3.4f), _slate, 0.78f),
        Gun.Turret("aft.gun", new(0, 9.2f, -9.8f), _slate, 0.78f),
        Crossbow.Mount("crossbow", new(0, 5.8f, 8), _white, 0.78f),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            1 => _white,
            2 => _slate,
            _ => _slate.Mix(Palette.Wood, 0.35f * (plank - 2)),
        }),
        _hull.StemPost(0.7f, Palette.WoodDark), _hull.Rail(0, 0.97f, Palette.WoodLight), _hull.Taffrail(Palette.WoodLight),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.24f, 7), (0.5f, 5.2f), (0.98f, 5.2f)),
        Barbette.Under(new(0, 7.4f, -3.4f), Palette.Wood, 0.78f), Barbette.Under(new(0, 9.2f, -9.8f), Palette.Wood, 0.78f),
        Mast.Pole(41, 0.95f).Move(0, 4, 2.2f),
        Rigging.Shrouds(new(0, 30, 2.2f), _hull.Side(0.47f, 1), _hull.Side(0.55f, 1)),
        Neck(), Legs(), Stern());
}
