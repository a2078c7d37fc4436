using System.Numerics;

namespace Art;

/// <summary>A dragon who was a ship all along: wings for sails, and a fire in her throat.</summary>
public sealed partial class Basilisk : Toy
{
    static readonly Color
        _green = Palette.Confirm.Mix(Palette.SeaMiddle, 0.62f),
        _belly = Palette.Gold.Mix(Palette.ParchmentShade, 0.45f),
        _comb = Palette.Warn.Mix(Palette.Quality[2], 0.25f);

    readonly Hull _hull = new()
    {
        Length = 38, Beam = 15, Planks = 6,
        Sheer = new((0, 13), (0.18f, 10.4f), (0.4f, 6.8f), (0.65f, 6.6f), (0.85f, 8.8f), (1, 11.6f)),
    };

    public override Model Make() => new Model("basilisk", Body())
    {
        Wings("main.course", new(0, 33, -5.4f), 38, 18),
        Wings("fore.course", new(0, 25.6f, 4.6f), 25, 12),
        new Model(Fitted.Ensign) { At = new(0, 35, -6.8f) },
        Gun.Turret("fore.gun", new(0, 8.4f, 10.2f), _green, 1.02f),
        Gun.Turret("aft.gun", new(0, 10.6f, -12.5f), _green, 1.1f),
        new Model("flame") { new Model("flame.barrel", Head()) }.Placed(new(0, 19, 23)),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch { 0 => Palette.Sail(Team), < 4 => _green.Mix(Palette.Confirm, 0.35f).Darker(0.12f * (3 - plank)), _ => _belly }).Shade(-1, 6, 0.45f),
        _hull.Rail(0, 0.95f, _belly), _hull.Taffrail(_belly),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.3f, 9.4f), (0.7f, 5), (0.98f, 6.4f)),
        Barbette.Under(new(0, 8.4f, 10.2f), Palette.Wood, 1.02f), Barbette.Under(new(0, 10.6f, -12.5f), Palette.Wood, 1.1f),
        Mast.Pole(36, 1.3f).Move(0, 4, -6.8f), Mast.Pole(26, 1.1f).Move(0, 4, 3.2f),
        Neck(), Lash(), Stern());

    /// <summary>A sail like a bat's wings: up from the mast to the wrists, out to the tips, and scalloped below.</summary>
    Model Wings(string name, Vector3 at, float width, float drop)
    {
        const int fingers = 4;
        Profile top = new((0, 0), (0.5f, 0.36f), (1, 0.02f)), bottom = new((0, -1), (0.5f, -0.92f), (1, -0.5f));
        Vector3 port = new(-width / 2, 0, 0.5f), starboard = new(width / 2, 0, 0.5f);
        var cloth = new Cloth
        {
            UpperLeft = port, LowerLeft = port, UpperRight = starboard, LowerRight = starboard, Belly = new(0, 0, drop * 0.36f), Panels = fingers,
            Cut = (u, v) =>
            {
                float away = MathF.Abs(2 * u - 1), scallop = 0.24f * MathF.Pow(MathF.Abs(MathF.Sin(u * fingers * MathF.PI)), 0.8f) * (1 - v);
                return new(0, drop * float.Lerp(bottom[away] + scallop, top[away], v), 0);
            },
        };
        var sail = new SailCloth(cloth) { Team = Team, Emblem = Emblems.Basilisk, EmblemWidth = 0.25f, EmblemAt = new(0.5f, 0.6f) }.Sew();
        var arms = Shape.Tube(Enumerable.Range(0, 13).Select(i => cloth.At(i / 12f, 1)).ToArray(), t => 0.4f + 1.5f * t * (1 - t), 6);
        var ribs = Shape.Tube(Enumerable.Range(0, cloth.Rows + 1).Select(i => cloth.At(0.75f, i / (float)cloth.Rows)).ToArray(), 0.36f, 5).WithMirror();
        var claws = Shape.Lathe(5, new(0.8f, -0.6f), new(0.7f, 0.6f), new(0, 3.6f)).Turn(z: -12).Paint(_belly).Move(cloth.At(0.75f, 1)).WithMirror();
        return new(name, Shape.Join(sail, claws, (arms + ribs).Paint(_green.Darker(0.35f)))) { At = at };
    }
}
