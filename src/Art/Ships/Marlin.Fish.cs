using System.Numerics;

namespace Art;

partial class Marlin
{
    /// <summary>The figurehead, whose sword is the bowsprit.</summary>
    Shape Head()
    {
        var skull = new Clay { Soft = 1 }
            .Add(Lump.Ellipsoid(3.3f, 3.5f, 6).Turn(x: -10).Move(0, 9.4f, 19.8f).Paint(Back))
            .Add(Lump.Ellipsoid(2.5f, 1.7f, 4.6f).Turn(x: -16).Move(0, 7.8f, 23).Paint(_silver), 0.12f)
            .AddPair(Lump.Ellipsoid(0.8f, 2.9f, 1.5f).Turn(x: -14).Move(3, 8.6f, 17.2f).Paint(Back.Lighter(0.2f)), 0.06f);
        var sword = Shape.Tube([new(0, 10.4f, 23), new(0, 11.8f, 28), new(0, 15.6f, 41)], t => 1.5f - 1.3f * t, 8)
            .Paint(v => Palette.Brass.Lighter(0.5f * Math.Clamp((v.Position.Z - 26) / 13, 0, 1))).Finish(Finish.Metal);
        return skull.Mold(0.74f) + sword + Figurehead.Eye(1.3f, Palette.Gold).Turn(x: -8, y: 66).Move(2.55f, 10.6f, 22.8f).WithMirror();
    }

    /// <summary>Long sickles that cut the spray.</summary>
    Shape Fins() => Sickle(11.5f, 1.9f).Aim(along: new(0.75f, 0.28f, -0.62f), face: new(0.2f, 1, 0.35f)).Move(2.6f, 7, 16.6f).WithMirror().Paint(Back.Lighter(0.12f));

    /// <summary>Her tail, flung up over the water, with the lamps between its horns.</summary>
    Shape Stern()
    {
        var tail = Sickle(13.5f, 2.3f).Aim(along: new(0.62f, 0.8f, -0.3f), face: new(0.1f, 0.3f, -1)).Move(0.9f, 10.6f, -22.4f).Paint(Back).WithMirror();
        var gilding = Shape.Join(Shape.Ball(1.7f, 8).Scale(1, 1, 0.7f).Move(0, 11.8f, -22.4f), _hull.SternPosts(0.5f), Shape.Box(9.4f, 0.7f, 1, 0.2f).Move(0, 8.2f, -21.3f))
            .Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join(tail, gilding, Lantern.Big(1.15f).Move(0, 13, -22.4f), _hull.SternWindows(2, 9.9f, 2.2f, 1.8f), _hull.SternWindows(2, 6, 2.6f, 2.4f));
    }

    /// <summary>Stands at the origin and bends to -x.</summary>
    static Shape Sickle(float length, float half) => Shape.Plate([new(half, 0), new(half * 1.05f, length * 0.3f), new(half * 0.55f, length * 0.68f), new(-half * 0.6f, length),
        new(-half * 0.35f, length * 0.66f), new(-half * 0.45f, length * 0.32f), new(-half, 0)], 0.7f, 0.2f);

    /// <summary>The fin along her back: cloth on gilded spines, swung out a little so that it shows from behind.</summary>
    Model Fin()
    {
        const int spines = 4;
        var cloth = new Cloth
        {
            LowerRight = Vector3.Zero, LowerLeft = new(0, 1.5f, -14), UpperRight = new(0, 21.5f, -3), UpperLeft = new(0, 31, -9),
            Belly = new(2, 0, 0), Rows = spines * 2, Panels = 2,
            // Full in the middle, and cut in between the spines.
            Cut = (u, v) => new(0, 0, (1 - u) * ((1 - MathF.Abs(MathF.Cos(v * spines * MathF.PI))) * 2.4f - 4.5f * MathF.Sin(v * MathF.PI))),
        };
        var ribs = Enumerable.Range(0, spines + 1).Select(i =>
            Shape.Tube(Enumerable.Range(0, 5).Select(k => cloth.At(k / 4f, i / (float)spines)).ToArray(), t => 0.2f + 0.2f * t, 5));
        return new Model("fin", new SailCloth(cloth) { Team = Team, Border = p => p.X > 0.82f }.Sew() + Shape.Join(ribs).Paint(Palette.Brass).Finish(Finish.Metal))
            .Placed(new(0, 17, -9.2f), heading: -14);
    }
}
