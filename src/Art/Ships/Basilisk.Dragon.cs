using System.Numerics;

namespace Art;

partial class Basilisk
{
    static readonly Vector3[] _neck = Curve.Smooth(9, new(0, 1, 14.4f), new(0, 8, 20.4f), new(0, 13, 21.4f), new(0, 18.4f, 22.6f));

    Shape Neck()
    {
        var throat = Shape.Tube(_neck, t => 3.5f - 1.2f * t, 10).Paint(_green);
        var scales = Enumerable.Range(1, 8).Select(i =>
        {
            var rise = Vector3.Normalize(_neck[i + 1] - _neck[i - 1]);
            var before = _neck[i] + new Vector3(0, -rise.Z, rise.Y) * (3 - 0.12f * i);
            return Shape.Box(4.9f - 0.2f * i, 3, 1, 0.4f).Aim(along: rise - 0.14f * Vector3.UnitZ, face: Vector3.UnitZ).Move(before).Paint(_belly);
        });
        var spines = Enumerable.Range(0, 4).Select(i => Spine(3.2f - i * 0.2f).Turn(x: 20 - i * 8).Move(_neck[3 + i * 2 - i / 3] + new Vector3(0, 0.6f, -2)));
        return Shape.Join([throat, .. scales, .. spines]);
    }

    /// <summary>A tooth of her crest, leaning back.</summary>
    Shape Spine(float height) => Shape.Plate([new(-1.5f, 0), new(1.3f, 0), new(-1.7f, height)], 0.6f, 0.15f).Turn(y: -90).Paint(_comb);

    /// <summary>Her head is the weapon: it turns and nods as a gun does, and the fire never goes out.</summary>
    Shape Head()
    {
        var skull = new Clay { Soft = 0.7f }
            .Add(Lump.Ellipsoid(3.3f, 2.9f, 3.8f).Move(0, 1, 0.4f).Paint(_green))
            .Add(Lump.Box(4, 2, 7, 0.9f).Turn(x: -6).Move(0, 1.6f, 5.4f).Paint(_green), 1.4f)
            .Add(Lump.Box(3.4f, 1.1f, 6.6f, 0.5f).Turn(x: 20).Move(0, -2, 4.6f).Paint(_belly), 0.6f)
            .AddPair(Lump.Ball(0.85f).Move(1.1f, 2.8f, 8.2f).Paint(_green.Lighter(0.15f)), 0.4f)
            .AddPair(Lump.Limb(new(2.8f, 2.8f, 3.4f), new(1, 2.9f, 5.2f), 0.75f, 0.55f).Paint(_green.Darker(0.25f)), 0.2f)
            // horns and cheeks
            .AddPair(Lump.Limb(new(1.9f, 3, -0.8f), new(3, 6, -4), 1, 0.6f).Paint(_belly), 0.3f)
            .AddPair(Lump.Limb(new(3, 6, -4), new(2.6f, 9, -4.6f), 0.6f, 0.1f).Paint(_belly), 0.3f)
            .AddPair(Lump.Limb(new(2.6f, -0.4f, 0), new(4.8f, -0.8f, -3.2f), 1.1f, 0.15f).Paint(_comb), 0.3f);
        var comb = Enumerable.Range(0, 3).Select(i => Spine(3.6f - i * 0.7f).Move(0, 3.4f - i * 0.2f, -1 + i * 2.2f));
        var fire = Flame(1.25f, 1.1f).Paint(Palette.Warn.Mix(Palette.Action, 0.35f)) + Flame(0.8f, 1.5f).Paint(Palette.Gold.Lighter(0.3f));
        var teeth = Enumerable.Range(0, 3).Select(i => Shape.Lathe(4, new(0.42f, 0.3f), new(0, -1.5f)).Paint(Palette.Foam).Move(1.6f, 0.6f + i * 0.1f, 4.4f + i * 1.9f));
        var eye = Figurehead.Eye(1, Palette.Gold).Turn(y: 62).Move(2.2f, 2.2f, 3.3f);
        return (skull.Mold(0.8f) + Shape.Join([fire.Finish(new Finish(Glow: 0.7f)), .. comb]) + Shape.Join([eye, .. teeth]).WithMirror()).Scale(1.2f);
    }

    /// <summary>Sawn from a board, like everything in a toy theatre: it leaves her jaws along +z.</summary>
    static Shape Flame(float size, float thickness) => Shape.Plate(
        [new(-1, 0), new(1, 0), new(1.9f, 2.6f), new(1.5f, 4.4f), new(2.6f, 7), new(0.8f, 6), new(0.2f, 9.6f), new(-0.8f, 6.4f), new(-2.2f, 7.6f), new(-1.6f, 4.6f), new(-1.9f, 2.6f)],
        thickness / size, 0.15f).Scale(size).Aim(along: new(0, -0.06f, 1), face: Vector3.UnitX).Move(0, -0.5f, 2.4f);

    static Shape Lash()
    {
        var path = Curve.Smooth(10, new(0, 6, -18), new(0, 8, -25), new(0, 13.4f, -28.4f), new(0, 19, -25.4f), new(0, 23, -27));
        var blade = Shape.Plate(Outline.Mirrored(new(0, 5), new(2.8f, 1), new(1.2f, 0.6f), new(0.8f, -0.6f), new(0, -0.6f)), 0.8f, 0.25f).Paint(_comb);
        return Shape.Tube(path, t => 1.9f - 1.2f * t, 8).Paint(_green) + blade.Turn(x: -18).Move(path[^1]);
    }

    Shape Stern() => Shape.Join(
        _hull.SternWindows(1, 7.8f, 2.3f, 2.4f).Move(3.3f, 0, 0).WithMirror(), _hull.SternPosts(0.55f).Paint(_belly),
        Lantern.Big(1.1f).Move(4.8f, 13, -21.6f).WithMirror());
}
