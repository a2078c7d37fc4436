using System.Numerics;

namespace Art;

/// <summary>Small, red and pleased with herself: she sleeps in the fire and carries it on her head.</summary>
public sealed partial class Salamander : Toy
{
    static readonly Color
        _red = Palette.Warn.Mix(Palette.EnemySail, 0.4f).Darker(0.06f),
        _black = Palette.Iron.Mix(Palette.DeepInk, 0.6f),
        _spot = Palette.Gold.Mix(Palette.Action, 0.2f);

    readonly Hull _hull = new()
    {
        Length = 27, Beam = 15, Planks = 5,
        Sheer = new((0, 9.6f), (0.22f, 8), (0.45f, 5.8f), (0.7f, 5.8f), (1, 7)),
        Breadth = new((0, 0.6f), (0.2f, 0.88f), (0.5f, 1), (0.8f, 0.9f), (1, 0.4f)),
    };

    public override Model Make() => new Model("salamander", Body())
    {
        Fan("main.course", new(0, 16.4f, -1)),
        new Model(Fitted.Ensign) { At = new(0, 34, -2.4f) },
        Gun.Turret("aft.gun", new(0, 9.2f, -8.4f), _black, 1.12f),
        Mortar.Mount("mortar", new(0, 8.6f, 12), _black, 1.45f),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch { 0 => Palette.Sail(Team), 1 or 2 => _red, _ => _black }),
        _hull.Rail(0, 0.9f, _spot), _hull.Taffrail(_spot),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.36f, 6.8f), (0.98f, 4.6f)),
        Barbette.Under(new(0, 9.2f, -8.4f), Palette.Wood, 1.12f), Barbette.Under(new(0, 8.6f, 12), _black, 1.2f, 3),
        Mast.Pole(35, 1.2f).Move(0, 4, -2.4f),
        Head(), Curl(), Stern());

    /// <summary>A sail that opens like a fan, or like the frill of an angry lizard.</summary>
    Model Fan(string name, Vector3 at)
    {
        const int panels = 5;
        const float inner = 2, outer = 17;
        var cloth = new Cloth
        {
            LowerLeft = default, LowerRight = default, UpperLeft = default, UpperRight = default, Belly = new(0, 0, 5), Panels = panels, Rows = 5,
            Cut = (u, v) =>
            {
                var (sin, cos) = MathF.SinCos((u - 0.5f) * 2.7f);
                float reach = float.Lerp(inner, outer - 2.4f * (1 - MathF.Abs(MathF.Sin(u * panels * MathF.PI))), v);
                return new(sin * reach, cos * reach, 0.6f);
            },
        };
        var sail = new SailCloth(cloth) { Team = Team, Emblem = Emblems.Salamander, EmblemWidth = 0.44f, EmblemAt = new(0.5f, 0.48f), Border = p => p.Y > 0.8f }.Sew();
        // None in the middle, where they would cross the emblem.
        var ribs = new[] { 0, 1, panels - 1, panels }.Select(rib =>
            Shape.Tube(Enumerable.Range(0, cloth.Rows + 1).Select(row => cloth.At(rib / (float)panels, row / (float)cloth.Rows)).ToArray(), 0.36f, 5));
        var hub = Shape.Lathe(10, new(0, -0.8f), new(2.1f, -0.6f), new(2.1f, 0.6f), new(0, 0.8f)).Turn(x: 90).Paint(Palette.Brass).Finish(Finish.Metal);
        return new(name, Shape.Join([sail, hub, Shape.Join(ribs).Paint(Palette.WoodDark.Lighter(0.12f))])) { At = at };
    }
}
