using System.Numerics;

namespace Art;

/// <summary>A furnace that went to sea: paddle wheels, a crooked chimney, and a stove door for a face.</summary>
public sealed partial class Ember : Toy
{
    static readonly Color
        _iron = Palette.Iron.Mix(Palette.WoodDark, 0.3f),
        _brick = Palette.Warn.Mix(Palette.WoodDark, 0.5f),
        _glow = Palette.Action.Mix(Palette.Gold, 0.35f);

    readonly Hull _hull = new()
    {
        Length = 34, Beam = 15.5f, Planks = 5,
        Sheer = new((0, 11.6f), (0.18f, 10), (0.36f, 7.8f), (0.7f, 7.6f), (1, 9.6f)),
        Breadth = new((0, 0.74f), (0.2f, 0.93f), (0.45f, 1), (0.72f, 0.94f), (0.9f, 0.68f), (1, 0.3f)),
        Stem = new((-4, -4), (0, -1), (5, 0.4f), (11, 0.8f)),
    };

    public override Model Make() => new Model("ember", Body())
    {
        new Sail(17.5f, 22.5f, 15, 7.5f) { Team = Team, Cut = Tongues, Emblem = Emblems.Ember, EmblemWidth = 0.46f }.Rig("fore.course", new(0, 29.5f, 7.2f)),
        new Sail(12, 16, 8.5f, 5) { Team = Team, Cut = Tongues }.Rig("fore.top", new(0, 39.5f, 7)),
        Flag.Stream("fore.flag", new(0, 43.4f, 5.8f), 7, 2.4f, Team),
        Gun.Turret("fore.gun", new(0, 9.4f, 11.6f), _brick),
        Gun.Turret("aft.gun", new(0, 11.4f, -13), _brick),
        Mortar.Mount("mortar", new(0, 12.6f, 0.4f), _brick, 0.95f),
        Wheel("port.wheel", -1), Wheel("starboard.wheel", 1),
        new Model("smoke", Smoke()) { At = new(-0.9f, 28, -7.4f) },
    }.Shaded();

    /// <summary>The hems of her sails have burnt to flames, longest in the middle. Only the lowest row of cloth is cut, so the emblem lies flat.</summary>
    static Vector3 Tongues(float u, float v) => new(0, -3.4f * Math.Max(0, 1 - 6 * v) * MathF.Sin(MathF.PI * u) * MathF.Abs(MathF.Sin(u * 4.5f * MathF.PI)), 0);

    Shape Body() => Shape.Join(
        _hull.Planking(plank => plank switch
        {
            0 => Palette.Sail(Team),
            1 => _iron.Lighter(0.06f),
            2 => _brick,
            _ => _iron.Darker(0.1f * (plank - 3)),
        }),
        _hull.StemPost(1, _iron), _hull.Rail(0, 0.95f, Palette.WoodLight), _hull.Taffrail(Palette.Brass).Finish(Finish.Metal),
        _hull.Wale(0, 0.98f, 0.8f, 0.7f, Palette.Brass).Finish(Finish.Metal),
        _hull.Floors(Palette.WoodLight, Palette.Wood, (0.24f, 9), (0.7f, 5.6f), (0.98f, 6.8f)),
        Barbette.Under(new(0, 9.4f, 11.6f), _iron), Barbette.Under(new(0, 11.4f, -13), _iron),
        Mast.Pole(38.5f, 1.2f, top: 25).Move(0, 5, 5.8f),
        Rigging.Shrouds(new(0, 29, 5.8f), _hull.Side(0.6f, 1), _hull.Side(0.66f, 1), _hull.Side(0.72f, 1)),
        Furnace(), Chimney(), Face(), Stern(), PaddleBoxes());
}
