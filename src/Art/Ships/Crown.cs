using System.Numerics;

namespace Art;

/// <summary>A king who stands on the sea: his crown on the mast, the ermine mantle for a sail, a sceptre for a bowsprit.</summary>
public sealed partial class Crown : Toy
{
    static readonly Color _ivory = Palette.Parchment.Mix(Palette.ParchmentShade, 0.35f), _gold = Palette.Brass.Mix(Palette.Gold, 0.5f);

    readonly Hull _hull = new()
    {
        Length = 46, Beam = 20, Planks = 6,
        Sheer = new((0, 20), (0.14f, 17.6f), (0.3f, 12.4f), (0.5f, 8.8f), (0.7f, 9), (0.86f, 11), (1, 13.4f)),
        Transom = new((-4, -3), (1, 0), (20, 4.4f)),
    };

    Vector3 Staff => _hull.Side(0.04f, 1);

    Color Velvet => Palette.Sail(Team);
    Color Royal => Velvet.Darker(0.4f);

    public override Model Make() => new Model("crown", Body())
    {
        Mantle("main.course", new(0, 33.4f, -4.4f), 13, 36, 19),
        Mantle("fore.course", new(0, 27, 10.4f), 9, 25, 13.5f),
        new Model("main.crown", Regalia(8)).Placed(new(0, 34, -6)),
        Flag.Stream("fore.flag", new(0, 31, 9), 7, 2.6f, Team),
        new Model(Fitted.Ensign) { At = Staff + new Vector3(0, 5, 0) },
        Gun.Turret("fore.gun", new(0, 12, 15.6f), Royal, 1.15f),
        Gun.Turret("port.gun", new(-4.8f, 14.4f, -13.4f), Royal, 1.05f),
        Gun.Turret("starboard.gun", new(4.8f, 14.4f, -13.4f), Royal, 1.05f),
        Crossbow.Mount("crossbow", new(0, 6.6f, 2), Velvet, 1.1f),
    }.Shaded();

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch { 0 => Royal, 1 => _gold, 2 or 3 => _ivory, _ => _ivory.Mix(Palette.WoodLight, 0.7f) }).Shade(-1, 5),
        Shape.Join(_hull.StemPost(1, _gold), _hull.Rail(0, 0.95f, _gold), _hull.Taffrail(_gold, 1.6f), _hull.Wale(0, 0.97f, 0.67f, 0.8f, _gold), Garland()).Finish(Finish.Metal),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.3f, 13.2f), (0.7f, 6.6f), (0.98f, 8.6f)),
        Barbette.Under(new(0, 12, 15.6f), _ivory, 1.15f, 3.6f), Barbette.Under(new(4.8f, 14.4f, -13.4f), _ivory, 1.05f).WithMirror(),
        Mast.Pole(32, 1.5f).Move(0, 5, -6), Mast.Pole(26, 1.3f).Move(0, 5, 9),
        Mast.Pole(10, 0.4f).Paint(_gold).Move(Staff), Sceptre(), Lion(), Stern());

    /// <summary>A sail cut as a cloak: narrow at the neck, wide and parted at the feet, with a border of ermine.</summary>
    Model Mantle(string name, Vector3 at, float neck, float feet, float drop)
    {
        var cloth = new Cloth
        {
            UpperLeft = new(-neck / 2, 0, 0.4f), UpperRight = new(neck / 2, 0, 0.4f), LowerLeft = new(-feet / 2, -drop, 1), LowerRight = new(feet / 2, -drop, 1),
            Belly = new(0, 0, drop * 0.36f), Arch = drop * 0.3f, Panels = 4,
            // The shoulders.
            Cut = (u, v) => new Vector3((u - 0.5f) * feet * 0.5f * MathF.Sin(v * MathF.PI), 0, 0),
        };
        var sail = new SailCloth(cloth) { Team = Team, Emblem = Emblems.Crown, EmblemAt = new(0.5f, 0.65f), EmblemWidth = 0.26f, Border = p => p.Y < 0.3f }.Sew();
        var tails = Enumerable.Range(0, 8).Select(i => cloth.Lay(Emblems.Ermine, new(0.07f + i * 0.123f, i % 2 == 0 ? 0.2f : 0.1f), 0.034f, Palette.DeepInk));
        return new(name, Shape.Join([sail, .. tails, Mast.Yard(neck * 1.2f, 0.6f)])) { At = at };
    }
}
