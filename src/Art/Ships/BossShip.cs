namespace Art;

/// <summary>The great enemy of a whole clan: an anglerfish as large as three ships, with a lamp before her teeth for whoever is curious.</summary>
public sealed partial class BossShip : Toy
{
    static readonly Color
        _hide = Palette.Ink.Mix(Palette.Quality[2], 0.26f), _belly = _hide.Mix(Palette.Quality[0], 0.42f),
        _bone = Palette.Parchment.Mix(Palette.ParchmentShade, 0.3f), _glow = Palette.Gold.Lighter(0.35f);

    readonly Hull _hull = new()
    {
        Length = 60, Beam = 30, Planks = 6,
        Sheer = new((0, 28), (0.16f, 24), (0.32f, 16), (0.5f, 12.4f), (0.72f, 13), (1, 18)),
        Keel = new((0, -3), (0.15f, -6), (0.8f, -6), (1, -3)),
        Stem = new((-6, -6), (0, -2), (8, 1), (18, 2)),
    };

    public override Model Make() => new Model("boss", Body())
    {
        Sail(40, 46, 22, 13, 0).Rig("main.course", new(0, 51, -4)),
        Sail(27, 36, 15, 8, 0).Rig("main.top", new(0, 68, -4.4f)),
        Sail(31, 37, 18, 10, 0.5f).Rig("fore.course", new(0, 46, 13)),
        Sail(22, 26, 14, 7, 0).Rig("aft.course", new(0, 54, -22)),
        Flag.Stream("main.flag", new(0, 76, -6), 14, 4.6f, Team),
        Gun.Turret("port.gun", new(-8.4f, 15, 3), _hide, 2, heading: -20), Gun.Turret("starboard.gun", new(8.4f, 15, 3), _hide, 2, heading: 20),
        Torpedo.Launcher("port.torpedo", new(-10, 14.6f, -8), -62, 2), Torpedo.Launcher("starboard.torpedo", new(10, 14.6f, -8), 62, 2),
        new Model("lure", Lure()) { At = new(0, 25, 30) },
    }.Shaded();

    /// <summary>Old cloth: its lower hem hangs in tatters.</summary>
    Sail Sail(float top, float bottom, float drop, float belly, float emblem) => new(top, bottom, drop, belly)
    {
        Team = Team, Panels = 3, Emblem = emblem > 0 ? Emblems.Boss : [], EmblemWidth = emblem,
        Cut = (u, v) => new(0, MathF.Pow(1 - v, 5) * (2.6f * MathF.Sin(u * 21) + 2.2f * MathF.Sin(u * 37)), 0),
    };

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch { 0 => _hide, 1 => Palette.Sail(Team).Darker(0.3f), _ => _hide.Mix(_belly, 0.2f * (plank - 1)) }).Shade(-2, 12, 0.4f),
        _hull.Rail(0, 0.93f, Palette.Brass.Darker(0.2f)), _hull.Taffrail(Palette.Brass.Darker(0.2f)),
        _hull.Wale(0, 0.97f, 0.6f, 1.4f, _bone.Mix(Palette.Wood, 0.3f)),
        _hull.Floors(Palette.Wood, Palette.WoodDark, (0.3f, 17.4f), (0.98f, 9.8f)),
        Barbette.Under(new(8.4f, 15, 3), Palette.WoodDark, 2, 5).WithMirror(),
        Mast.Pole(66, 2.2f, top: 42).Move(0, 9, -6), Mast.Pole(40, 1.9f).Move(0, 9, 11), Mast.Pole(42, 1.7f).Move(0, 15, -24),
        Head(), Fins(), Stern());
}
