using System.Numerics;

namespace Art;

partial class BossShip
{
    /// <summary>Half of the bow is mouth.</summary>
    Shape Head()
    {
        var skull = new Clay { Soft = 1.6f }
            .Add(Lump.Ellipsoid(13, 9, 12).Move(0, 18, 27).Paint(_hide.Lighter(0.08f)))
            .Add(Lump.Ellipsoid(13.5f, 6, 13).Move(0, 3, 29).Paint(_belly))
            .Add(Lump.Ellipsoid(13, 9, 7).Move(0, 10, 21).Paint(_hide))
            .AddPair(Lump.Ellipsoid(4.4f, 4.2f, 4.4f).Move(8, 22.4f, 34).Paint(_hide.Lighter(0.14f)), 0.8f)
            .Mold(2.45f);
        var throat = Shape.Ball(1, 10).Scale(11.4f, 7, 6).Move(0, 10.4f, 26.6f).Paint(Palette.EnemySail.Darker(0.55f));
        var eye = Figurehead.Eye(3.5f, _glow).Turn(x: -6, y: 30).Move(9.4f, 23, 37.2f).WithMirror();
        // She has never liked anybody.
        var brow = Shape.Box(8.4f, 2.2f, 5, 0.9f).Turn(z: 24).Turn(y: 26).Move(8.4f, 26, 37.4f).Paint(_hide.Darker(0.2f)).WithMirror();
        return Shape.Join(skull, throat, eye, brow, Teeth(8, 12.6f, 27, 11.4f, 12.6f, down: true), Teeth(7, 7.4f, 28.4f, 11.8f, 12.6f, down: false));
    }

    /// <summary>Along a jaw, the longest in front; none is quite like its neighbour.</summary>
    static Shape Teeth(int count, float height, float z, float wide, float far, bool down) => Shape.Join(Enumerable.Range(0, count).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((i - (count - 1) / 2f) * 2.5f / count);
        float length = 3.6f + 2.4f * cos + 1.2f * Noise.At(i, count);
        var tooth = Shape.Lathe(6, new(1.25f, -1), new(1.05f, length * 0.4f), new(0, length)).Paint(_bone).Finish(Finish.Lacquer);
        return tooth.Turn(x: down ? 172 : 8).Turn(y: (i - (count - 1) / 2f) * 143f / count).Move(sin * wide, height, z + cos * far);
    }));

    /// <summary>It sways when she moves. Its origin is the forehead.</summary>
    static Shape Lure()
    {
        var rod = Shape.Tube(Curve.Smooth(10, new(0, -2, 0), new(0, 10, 3), new(0, 14, 13), new(0, 9, 22), new(0, 5, 23)), t => 1.2f - 0.75f * t, 8).Paint(_hide, _belly);
        return rod + Shape.Ball(3.2f, 14).Move(0, 2.4f, 23).Paint(_glow).Finish(Finish.Lamp) + Shape.Lathe(8, new(1.6f, 4.6f), new(0.7f, 6.2f)).Move(0, 0, 23).Paint(Palette.Brass).Finish(Finish.Metal);
    }

    /// <summary>Webs between thorns, on both sides and along the stern.</summary>
    Shape Fins()
    {
        var fin = Fan(15).Aim(along: new(0.86f, 0.26f, -0.44f), face: new(0.1f, 0.5f, 1)).Move(12.6f, 9, 13).WithMirror();
        return fin + Fan(17).Aim(along: new(0.3f, 0.85f, -0.5f), face: new(1, 0, 0.4f)).Move(6, 24, -29).WithMirror();
    }

    static Shape Fan(float length)
    {
        const int thorns = 4;
        var ends = Enumerable.Range(0, thorns).Select(i => Vector2.Transform(new(0, length * (1 - 0.09f * i)), Matrix3x2.CreateRotation(0.5f - i * 0.42f))).ToArray();
        var web = new List<Vector2> { Vector2.Zero };
        for (int i = thorns - 1; i >= 0; i--)
        {
            web.Add(ends[i] * 0.9f);
            if (i > 0) web.Add((ends[i] + ends[i - 1]) * 0.36f);
        }
        var spines = ends.Select(e => Shape.Tube([Vector3.Zero, new(e.X, e.Y, 0)], t => 0.75f - 0.6f * t, 6).Paint(_bone));
        return Shape.Join([Shape.Plate([.. web], 0.6f, 0.1f).Paint(Palette.EnemySail.Darker(0.25f), Palette.EnemySail.Mix(Palette.Action, 0.35f)), .. spines]);
    }

    Shape Stern() => Shape.Join(_hull.SternWindows(4, 17, 3, 4), _hull.SternWindows(4, 10, 3, 4), Lantern.Big(2.2f).Move(9.4f, 29, -29).WithMirror());
}
