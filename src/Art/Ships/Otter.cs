using System.Numerics;

namespace Art;

/// <summary>Stubby, round and in the best of tempers: a tub around one gun that is far too big for it.</summary>
public sealed partial class Otter : Toy
{
    static readonly Color
        _fur = Palette.Wood.Mix(Palette.WoodDark, 0.42f),
        _bib = Palette.Parchment.Mix(Palette.WoodLight, 0.28f);

    readonly Hull _hull = new()
    {
        Length = 21, Beam = 18, Planks = 4,
        Sheer = new((0, 9.6f), (0.25f, 7.8f), (0.6f, 7.4f), (1, 8.8f)),
        Breadth = new((0, 0.66f), (0.16f, 0.9f), (0.45f, 1), (0.72f, 0.94f), (0.9f, 0.66f), (1, 0.2f)),
        Stem = new((-4, -5), (0, -1), (5, 0.6f), (11, 0.8f)),
    };

    public override Model Make() => new Model("otter", Body())
    {
        new Sail(13, 14, 12.5f, 7) { Team = Team, Cut = Cheeks, Emblem = Emblems.Otter, EmblemWidth = 0.46f, Patch = new(0.9f, 0.4f) }
            .Rig("main.course", new(0, 28.5f, -5)),
        Flag.Stream("main.flag", new(0, 31.6f, -6.4f), 5, 2.2f, Team),
        Gun.Turret("fore.gun", new(0, 8, 1.2f), Palette.Sail(Team).Mix(Palette.Ink, 0.35f), 1.72f),
        Torpedo.Launcher("port.torpedo", new(-4.4f, 6.3f, -6.4f), -48),
        Torpedo.Launcher("starboard.torpedo", new(4.4f, 6.3f, -6.4f), 48),
    }.Shaded();

    /// <summary>His sail is as round as he is.</summary>
    static Vector3 Cheeks(float u, float v) => new((2 * u - 1) * 3.2f * MathF.Sin(MathF.PI * MathF.Min(1, 0.12f + v * 0.9f)), 0, 0);

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            1 => _bib,
            _ => _fur.Lighter(0.14f - 0.07f * (plank - 2)),
        }),
        _hull.StemPost(1, Palette.WoodDark), _hull.Rail(0, 0.96f, Palette.WoodLight), _hull.Taffrail(Palette.WoodLight),
        // A rope around her waist, for quays that come too fast.
        _hull.Wale(0, 0.99f, 0.52f, 1.1f, Palette.Rope),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.98f, 6)),
        Barbette.Under(new(0, 8, 1.2f), Palette.Wood, 1.72f),
        Mast.Pole(25.5f, 1.3f).Move(0, 5.4f, -6.4f),
        Rigging.Shrouds(new(0, 26, -6.4f), _hull.Side(0.1f, 1), _hull.Side(0.2f, 1)),
        Face(), Paws(), Tail());
}
