using System.Numerics;

namespace Art;

/// <summary>A bird that stoops on her prey: two slim hulls are her talons, two lateen sails the wings she has thrown up.</summary>
public sealed partial class Kestrel : Toy
{
    const float Apart = 9;

    static readonly Color
        _russet = Palette.Wood.Mix(Palette.Warn, 0.35f).Mix(Palette.Action, 0.18f),
        _slate = Palette.Quality[0].Mix(Palette.Iron, 0.45f),
        _cream = Palette.Parchment.Mix(Palette.ParchmentShade, 0.45f);

    readonly Hull _hull = new()
    {
        Length = 34, Beam = 8.4f, Planks = 4,
        Sheer = new((0, 8.8f), (0.25f, 7), (0.6f, 6.4f), (0.85f, 7), (1, 8.4f)),
        Breadth = new((0, 0.5f), (0.25f, 0.9f), (0.5f, 1), (0.75f, 0.85f), (1, 0.1f)),
        Transom = new((-4, -5), (2, 0), (9, 3)),
    };

    public override Model Make() => new Model("kestrel", Body())
    {
        Wing("port.course", -1), Wing("starboard.course", 1),
        new Model(Fitted.Ensign) { At = new(-10.6f, 31.5f, -3.4f) },
        Gun.Turret("fore.gun", new(0, 7.9f, 6.5f), _slate, 1.1f),
        Gun.Turret("port.gun", new(-Apart, 8.6f, -11), _slate),
        Gun.Turret("starboard.gun", new(Apart, 8.6f, -11), _slate),
        Torpedo.Launcher("port.torpedo", new(-Apart, 7.4f, 4.5f), -52, tubes: 2),
        Torpedo.Launcher("starboard.torpedo", new(Apart, 7.4f, 4.5f), 52, tubes: 2),
    }.Shaded();

    Shape Body() => Shape.Join(OneHull().Move(Apart, 0, 0).WithMirror(), Bridge(), Masts(), Head(), Fan());

    Shape OneHull() => Shape.Join(
        _hull.Planking(plank => plank switch { 0 => Palette.Sail(Team), 1 => _cream, _ => _russet }),
        _hull.Rail(0, 0.94f, Palette.WoodLight), _hull.Deck(0, 0.97f, 5.6f, Palette.WoodLight),
        Barbette.Under(new(0, 8.6f, -11), Palette.Wood, height: 3), Talon());

    /// <summary>Three golden claws around each bow.</summary>
    static Shape Talon()
    {
        Vector3 knuckle = new(0, -0.2f, 5.2f);
        var toe = Shape.Tube(Curve.Smooth(4, new(0, 0, 0), new(0, 1.4f, 2.8f), knuckle), t => 1.5f - 0.3f * t, 7) + Shape.Ball(1.3f, 7).Move(knuckle);
        var claw = Shape.Tube(Curve.Smooth(3, knuckle, new(0, -2, 6.5f), new(0, -4.8f, 6)), t => 1.05f * (1.02f - t), 6);
        var whole = (toe.Paint(Palette.Gold) + claw.Paint(_slate.Darker(0.7f))).Finish(Finish.Lacquer);
        return Shape.Join(whole.Move(0, 7.4f, 15.8f), whole.Turn(y: 20).Move(1.6f, 6, 14).WithMirror());
    }

    /// <summary>The deck that carries guns and masts from hull to hull.</summary>
    static Shape Bridge()
    {
        var outline = Outline.Mirrored(new(0, 13), new(3.4f, 11.5f), new(8, 7.4f), new(8, -12), new(4, -14.5f), new(0, -15));
        var boards = Shape.Plate(outline, 1.1f, 0.25f).Turn(x: 90).Move(0, 6.9f, 0).Paint(Palette.WoodLight);
        var beams = new[] { -11, -2, 6 }.Select(z => Shape.Box(2 * Apart + 5, 1.3f, 1.8f, 0.3f).Move(0, 6, z).Paint(Palette.WoodDark.Lighter(0.1f)));
        return Shape.Join([boards, .. beams, Barbette.Under(new(0, 7.9f, 6.5f), Palette.Wood, 1.1f, 1)]);
    }

    static Shape Masts() => Shape.Join(
        Mast.Pole(31, 1.15f).Turn(z: -9).Move(Apart - 2.4f, 6, -3.4f).WithMirror(),
        Rigging.Stay(new(-10.4f, 30, -3.4f), new(10.4f, 30, -3.4f)));

    /// <summary>A lateen sail whose lengths of cloth end like feathers.</summary>
    Model Wing(string name, int side)
    {
        Vector3 root = new(1.6f, 13.5f, 3), tip = new(26, 34.5f, -7);
        Profile chord = new((0, 3), (0.25f, 9), (0.5f, 11), (0.8f, 8.5f), (1, 0.6f));
        const int feathers = 4;
        var cloth = new Cloth
        {
            UpperLeft = root, LowerLeft = root, UpperRight = tip, LowerRight = tip, Belly = new(0.6f, -0.4f, 4), Panels = feathers,
            Cut = (u, v) =>
            {
                float plume = 4.6f * MathF.Abs(MathF.Sin(u * feathers * MathF.PI)) * MathF.Pow(1 - v, 3) * (1 - 0.4f * u);
                return new Vector3(0.4f, -0.92f, 0) * ((1 - v) * chord[u] + plume) + new Vector3(-2, 5.2f, 0) * 4 * u * (1 - u);
            },
        };
        var sail = new SailCloth(cloth) { Team = Team, Emblem = Emblems.Kestrel, EmblemWidth = 0.3f, EmblemAt = new(0.45f, 0.62f), Border = p => p.Y < 0.3f }.Sew();
        var yard = Shape.Tube(Enumerable.Range(-1, 11).Select(i => cloth.At(i / 8f, 1) + new Vector3(0, 0.3f, -0.3f)).ToArray(), t => 0.4f + 1.4f * t * (1 - t), 7)
            .Paint(Palette.WoodDark.Lighter(0.12f));
        var wing = (sail + yard).Move(-root);
        return new Model(name, side > 0 ? wing : wing.Mirror()).Placed(root with { X = root.X * side });
    }
}
