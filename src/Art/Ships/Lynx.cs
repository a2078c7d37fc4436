using System.Numerics;

namespace Art;

/// <summary>The sly one: a black cat that crouches on the water, with only ears and eyes over the waves.</summary>
public sealed partial class Lynx : Toy
{
    static readonly Color _fur = Palette.DeepInk.Mix(Palette.Ink, 0.6f), _amber = Palette.Gold.Mix(Palette.Action, 0.3f);
    static readonly Color _cream = Palette.Parchment.Mix(Palette.ParchmentShade, 0.45f);

    readonly Hull _hull = new()
    {
        Length = 42, Beam = 15, Planks = 5,
        Sheer = new((0, 9.4f), (0.16f, 9), (0.32f, 5.8f), (0.5f, 4.6f), (0.75f, 4.8f), (1, 6.4f)),
        Stem = new((-4, -5), (0, -1), (6, 2)),
        Transom = new((-4, -4), (1, 0), (10, 1.2f)),
    };

    public override Model Make() => new Model("lynx", Body())
    {
        Flag.Stream("main.flag", new(0, 31.2f, -9), 6, 2.2f, Team),
        Face("fore.course", new(0, 18.8f, 4.2f), 17, 9.4f),
        Face("main.course", new(0, 25.4f, -7.4f), 24, 14),
        Gun.Turret("fore.gun", new(0, 5, 13), _fur, 1.1f),
        Gun.Turret("aft.gun", new(0, 9, -15), _fur, 1.1f),
        Torpedo.Launcher("port.torpedo", new(-4, 3.6f, 1.2f), -58),
        Torpedo.Launcher("starboard.torpedo", new(4, 3.6f, 1.2f), 58),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank == 1 ? Palette.Sail(Team).Darker(0.15f) : _fur).Shade(-1, 9, 0.6f),
        _hull.Rail(0, 0.96f, _amber),
        _hull.Floors(Palette.Wood, Palette.WoodDark, (0.28f, 8.4f), (0.98f, 3.6f)),
        Barbette.Under(new(0, 5, 13), Palette.WoodDark, 1.1f, 1.6f), Barbette.Under(new(0, 9, -15), Palette.WoodDark, 1.1f, 0.8f),
        // Raked, as if she already ran.
        Mast.Pole(21, 1.1f).Turn(x: -9).Move(0, 3, 5.2f), Mast.Pole(28, 1.3f).Turn(x: -9).Move(0, 3, -4.6f),
        Head(), Paws(), Haunches());

    /// <summary>A sail with ears.</summary>
    Model Face(string name, Vector3 at, float width, float tall)
    {
        Profile ears = new((0, 0.1f), (0.11f, 1), (0.34f, 0), (0.66f, 0), (0.89f, 1), (1, 0.1f));
        float half = width / 2, ear = width * 0.3f;
        var cloth = new Cloth
        {
            UpperLeft = new(-half * 0.92f, 0, 0.5f), UpperRight = new(half * 0.92f, 0, 0.5f),
            LowerLeft = new(-half, -tall * 0.9f, 1.4f), LowerRight = new(half, -tall * 0.9f, 1.4f),
            Belly = new(0, 0, tall * 0.4f), Arch = -tall * 0.1f,
            Cut = (u, v) => new(0, ear * ears[u] * v * v * v, 0),
        };
        var sail = new SailCloth(cloth) { Team = Team, Emblem = Emblems.Lynx, EmblemWidth = 0.74f, EmblemAt = new(0.5f, 0.52f) }.Sew();
        var tuft = Shape.Lathe(5, new(0, -0.6f), new(0.5f, 0), new(0, 3)).Paint(_fur).Turn(z: 14).Move(cloth.At(0.11f, 1)).WithMirror();
        return new(name, Shape.Join(sail, tuft, Mast.Yard(width * 1.05f, 0.55f))) { At = at, Turn = Shape.Turned(-6, 0, 0) };
    }
}
