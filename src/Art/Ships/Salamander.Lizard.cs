using System.Numerics;

namespace Art;

partial class Salamander
{
    /// <summary>A broad grin just over the water, and eyes that look up to the mortar.</summary>
    Shape Head()
    {
        var clay = new Clay { Soft = 1 }
            .Add(Lump.Ellipsoid(6.6f, 3.7f, 6.4f).Move(0, 4.2f, 13.6f).Paint(_red))
            .Add(Lump.Ellipsoid(5.2f, 2.8f, 4).Move(0, 3.6f, 18).Paint(_red), 1.6f)
            .AddPair(Lump.Ball(2).Move(4.6f, 7.2f, 16.2f).Paint(_red), 0.8f)
            // forefeet
            .AddPair(Lump.Limb(new(6.4f, 4, 9), new(9.2f, 1.4f, 11.4f), 1.5f, 1.1f).Paint(_red), 0.6f);
        for (int toe = 0; toe < 3; toe++) clay.AddPair(Lump.Limb(new(9.2f, 1.2f, 11.4f), new(9.4f + toe * 0.9f, 0.8f, 14.4f - toe * 1.3f), 0.6f, 0.75f).Paint(_spot), 0.3f);
        var grin = Shape.Tube(Curve.Smooth(8, new(6.3f, 4.6f, 15.4f), new(5.2f, 2.8f, 19.4f), new(0, 2.2f, 22.1f), new(-5.2f, 2.8f, 19.4f), new(-6.3f, 4.6f, 15.4f)), 0.34f, 5).Paint(_black);
        return clay.Mold(1) + grin + Shape.Join([Figurehead.Eye(1.6f, _spot).Turn(x: -8, y: 40).Move(5.5f, 7.9f, 17.5f), .. Spots()]).WithMirror();
    }

    /// <summary>Buttons of yellow lacquer: who wears them is not good to eat.</summary>
    static IEnumerable<Shape> Spots()
    {
        (Vector3 At, Vector3 Out, float Size)[] spots =
        [
            (new(2.1f, 6.3f, 19.2f), new(0.25f, 1, 0.5f), 1.15f), (new(4, 4.9f, 20.2f), new(0.7f, 0.6f, 0.9f), 0.7f), (new(6.3f, 5.2f, 13), new(1, 0.35f, 0.1f), 1.2f),
        ];
        return spots.Select(s => Shape.Ball(s.Size, 8).Scale(1, 0.3f, 1).Aim(along: s.Out, face: Vector3.UnitZ).Move(s.At).Paint(_spot).Finish(Finish.Lacquer));
    }

    /// <summary>Rolled up over the stern.</summary>
    static Shape Curl()
    {
        var path = Enumerable.Range(0, 28).Select(i =>
        {
            float t = i / 27f, angle = -1.5f + t * 8, radius = 5.8f * (1 - 0.9f * t);
            return new Vector3(0, 11.4f + radius * MathF.Sin(angle), -18.4f - radius * MathF.Cos(angle));
        });
        return Tail.Ringed([new(0, 6.6f, -13), new(0, 6, -15), new(0, 5.8f, -17), .. path], t => 2.1f - 1.6f * t, _red, _spot.Mix(_red, 0.55f), ring: 3);
    }

    Shape Stern() => Shape.Join(_hull.SternWindows(1, 5.6f, 2.1f, 2).Move(3.2f, 0, 0).WithMirror(), Lantern.Big(1.05f).Move(4.2f, 9.6f, -15.4f).WithMirror());
}
