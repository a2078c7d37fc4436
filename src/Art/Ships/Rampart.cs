namespace Art;

/// <summary>An old turtle in no hurry: a shell of bronze plates, and the shields of all who tried to board her.</summary>
public sealed partial class Rampart : Toy
{
    static readonly Color
        _skin = Palette.Confirm.Mix(Palette.SeaMiddle, 0.25f).Mix(Palette.Wood, 0.3f),
        _bronze = Palette.Brass.Mix(Palette.Wood, 0.55f),
        _stone = Palette.ParchmentShade.Mix(Palette.Quality[0], 0.6f).Darker(0.12f);

    readonly Hull _hull = new()
    {
        Length = 35, Beam = 22, Planks = 5,
        Sheer = new((0, 9), (0.25f, 7.6f), (0.5f, 7.2f), (0.75f, 7.6f), (1, 9.4f)),
        Breadth = new((0, 0.66f), (0.2f, 0.92f), (0.5f, 1), (0.75f, 0.92f), (0.9f, 0.66f), (1, 0.2f)),
    };

    public override Model Make() => new Model("rampart", Body())
    {
        new Sail(27, 32, 15, 8) { Team = Team, Emblem = Emblems.Rampart, EmblemWidth = 0.31f, Panels = 4 }.Rig("main.course", new(0, 34.5f, -4)),
        Flag.Stream("main.flag", new(0, 41, -5.4f), 7, 2.6f, Team),
        Gun.Turret("fore.gun", new(0, 9.4f, 13.4f), _stone, 1.05f),
        Gun.Turret("aft.gun", new(0, 9.4f, -14.6f), _stone, 1.05f),
        Gun.Turret("port.gun", new(-8.2f, 10.6f, -1), _stone, 1.05f),
        Gun.Turret("starboard.gun", new(8.2f, 10.6f, -1), _stone, 1.05f),
        Crossbow.Mount("crossbow", new(0, 14.8f, 4), _bronze),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank == 0 ? _stone : Palette.WoodLight.Mix(Palette.Wood, plank * 0.25f)).Shade(-1, 5),
        _hull.StemPost(1, Palette.WoodDark), _hull.Rail(0, 0.97f, Palette.WoodLight), _hull.Taffrail(Palette.WoodLight),
        _hull.Deck(0, 0.98f, 6.4f, Palette.WoodLight),
        Barbette.Under(new(0, 9.4f, 13.4f), _stone, 1.05f, 3), Barbette.Under(new(0, 9.4f, -14.6f), _stone, 1.05f, 3),
        Barbette.Under(new(8.2f, 10.6f, -1), _stone, 1.05f, 4).WithMirror(),
        Mast.Pole(36, 1.5f).Move(0, 5, -5.4f), Battlement().Move(0, 37.4f, -5.4f),
        Shell(), Shields(), Head(), Flippers(), Stern());

    /// <summary>A lookout worth defending.</summary>
    static Shape Battlement()
    {
        var wall = Shape.Lathe(10, new(1.2f, -2), new(3, -0.4f), new(3.1f, 1.6f), new(2.5f, 1.6f), new(2.4f, 0.2f), new(0, 0.2f));
        var teeth = Enumerable.Range(0, 5).Select(i => Shape.Box(1.5f, 1.4f, 0.8f, 0.15f).Move(0, 2.1f, -2.7f).Turn(y: i * 72));
        return Shape.Join([wall, .. teeth]).Paint(_stone);
    }
}
