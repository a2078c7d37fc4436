using System.Numerics;

namespace Art;

/// <summary>A castle that got tired of waiting for its enemies: four towers, each with a gun for a roof, and a gate for a bow.</summary>
public sealed partial class Bastion : Toy
{
    static readonly Color _stone = Palette.ParchmentShade.Mix(Palette.Quality[0], 0.2f), _pale = Palette.Parchment.Mix(Palette.ParchmentShade, 0.4f);

    readonly Hull _hull = new()
    {
        Length = 44, Beam = 22, Planks = 5,
        Sheer = new((0, 12), (0.18f, 11), (0.34f, 9), (0.7f, 9), (1, 11)),
        Breadth = new((0, 0.8f), (0.2f, 0.95f), (0.45f, 1), (0.74f, 0.96f), (0.92f, 0.74f), (1, 0.44f)),
        Stem = new((-4, -4), (0, -1), (5, 0), (12, 0.4f)), Transom = new((-4, -3), (1, 0), (15, 1.4f)),
    };

    Color Roof => Palette.Sail(Team).Mix(Palette.Ink, 0.22f);

    public override Model Make() => new Model("bastion", Body())
    {
        new Sail(22, 27, 14, 8) { Team = Team, Cut = Banner, Emblem = Emblems.Bastion, EmblemWidth = 0.38f }.Rig("fore.course", new(0, 33, 9)),
        new Sail(25, 30, 16, 9) { Team = Team, Cut = Banner, Panels = 2 }.Rig("main.course", new(0, 38.5f, -5.4f)),
        new Sail(17, 22, 10.5f, 6) { Team = Team, Cut = Banner, Emblem = Emblems.Bastion, EmblemWidth = 0.38f }.Rig("main.top", new(0, 50.5f, -5.6f)),
        Flag.Stream("main.flag", new(0, 55, -7), 10, 3.6f, Team),
        Flag.Stream("fore.flag", new(0, 37, 7.6f), 7, 2.6f, Team),
        Gun.Turret("port.fore.gun", new(-7.4f, 15, 14.6f), Roof, 0.98f), Gun.Turret("starboard.fore.gun", new(7.4f, 15, 14.6f), Roof, 0.98f),
        Gun.Turret("port.aft.gun", new(-8, 18, -16.4f), Roof, 0.98f), Gun.Turret("starboard.aft.gun", new(8, 18, -16.4f), Roof, 0.98f),
        Torpedo.Launcher("port.torpedo", new(-6.6f, 7.4f, -1), -72, tubes: 2),
        Torpedo.Launcher("starboard.torpedo", new(6.6f, 7.4f, -1), 72, tubes: 2),
        Torches(0, Palette.Action, Palette.Gold), Torches(1, Palette.Gem.Darker(0.1f), Palette.Foam),
    }.Shaded();

    /// <summary>Her sails hang like the banners of a tournament, in three tongues.</summary>
    static Vector3 Banner(float u, float v) => new(0, -2.9f * Math.Max(0, 1 - 6 * v) * MathF.Abs(MathF.Sin(u * 3 * MathF.PI)), 0);

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => _pale,
            1 => _stone,
            2 => Palette.Sail(Team),
            _ => Palette.Wood.Darker(0.1f * (plank - 3)),
        }),
        _hull.Rail(0, 0.98f, _pale),
        _hull.Wale(0, 1, 0.84f, 0.9f, Palette.Brass).Finish(Finish.Metal), _hull.Wale(0, 1, 0.52f, 0.9f, Palette.Brass).Finish(Finish.Metal),
        _hull.Floors(Palette.WoodLight, _stone, (0.2f, 9.4f), (0.76f, 6.8f), (0.98f, 9)),
        Walls(), Gatehouse(), Keep(),
        Mast.Pole(50, 1.6f, top: 32).Move(0, 6, -7), Mast.Pole(32, 1.4f).Move(0, 6, 7.6f),
        Rigging.Shrouds(new(0, 36, -7), _hull.Side(0.3f, 1), _hull.Side(0.39f, 1)));
}
