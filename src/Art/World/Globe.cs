using System.Numerics;

namespace Art;

/// <summary>The known world as a toy: lands on a painted sea, in a ring of brass, on a rope. Its part "world" turns around its own slanting axis.</summary>
public sealed class Globe : Toy
{
    public const float Radius = 30;

    const float Slant = -18, Coast = 0.035f;

    /// <summary>Where lands lie, and how far they reach, in radians.</summary>
    static readonly (Vector3 At, float Reach)[] _lands = [.. Enumerable.Range(0, 17).Select(i => (Spread(i + 0.5f * Noise.At(i, 6), 17), 0.17f + 0.2f * Noise.At(i, 3)))];

    public override Model Make() => new Model("globe", Frame())
    {
        new Model("world", Shape.Join([Sea(), .. Lands(), .. Growth()])) { Turn = Shape.Turned(0, 0, Slant) },
    }.Shaded();

    /// <summary>Stands a thing on the globe, with its face towards a direction.</summary>
    public static Shape Stand(Shape thing, Vector3 at, Vector3 up, Vector3 towards, float over) => thing.Aim(up, towards).Move(at * (Radius + over));

    static Shape Sea() => Shape.Ball(Radius, 44).Paint(v => Palette.SeaMiddle.Mix(Palette.SeaShallow, Math.Clamp(1 + 6 * Height(v.Position), 0, 0.85f))).Finish(Finish.Lacquer);

    /// <summary>Sand, turf on it, and ice around the poles. Each rises from the sea, so that no gap shows at the world's edge.</summary>
    static IEnumerable<Shape> Lands()
    {
        static float Ice(Vector3 p) => MathF.Abs(p.Y) / Radius - 0.94f - 0.02f * MathF.Sin(5 * MathF.Atan2(p.X, p.Z));
        static Shape Layer(float rise, Func<Vector3, float> height) => Shape.Ball(Radius, 72).Divide(v => height(v.Position), 0.45f).Above
            .Bend(p => p * (1 + (rise * Math.Clamp(height(p) / Coast, 0, 1) - 0.04f) / Radius)).Smooth();
        yield return Layer(0.8f, Height).Paint(Palette.ParchmentShade);
        yield return Layer(1.7f, p => Height(p) - Coast).Paint(v => Soil.Meadow.Turf.Mix(Palette.Gold, 0.25f * Noise.Soft(v.Position.X * 0.2f + 90, v.Position.Z * 0.2f + 90)));
        yield return Layer(1.5f, Ice).Paint(Palette.Foam);
    }

    /// <summary>Woods along the coasts, mountains inland.</summary>
    static IEnumerable<Shape> Growth()
    {
        const int places = 460;
        for (int i = 0; i < places; i++)
        {
            var up = Spread(i, places);
            float height = Height(up * Radius);
            if (height < 0.08f || MathF.Abs(up.Y) > 0.9f || Noise.At(i, 9) < 0.2f) continue;
            bool peak = height > 0.19f;
            float size = 2.4f + 2.4f * Noise.At(i, 4);
            var thing = peak ? Shape.Lathe(6, new(size * 0.8f, -1), new(size * 0.34f, size * 0.6f), new(0, size * 1.2f)).Flat().Paint(Soil.Meadow.Rock)
                .PaintWhere(v => v.Position.Y - size * 0.62f, Palette.Foam) : Pine.Tree(i).Scale(0.34f);
            yield return Stand(thing, up, up, Vector3.UnitY, 1.3f);
        }
    }

    /// <summary>Over zero there is land.</summary>
    static float Height(Vector3 place)
    {
        var up = Vector3.Normalize(place);
        float wobble = 0.03f * (MathF.Sin(up.X * 13 + up.Y * 7) + MathF.Sin(up.Z * 11 - up.Y * 9) + MathF.Sin(up.Y * 17 + up.X * 5));
        return _lands.Max(land => land.Reach - MathF.Acos(Math.Clamp(Vector3.Dot(up, land.At), -1, 1))) + wobble;
    }

    /// <summary>Evenly over a ball, from north to south.</summary>
    static Vector3 Spread(float i, int count)
    {
        float y = 1 - 2 * (i + 0.5f) / count, flat = MathF.Sqrt(Math.Max(0, 1 - y * y));
        var (sin, cos) = MathF.SinCos(i * 2.39996f);
        return new(flat * sin, y, flat * cos);
    }

    static Shape Frame()
    {
        const float ring = Radius + 5.4f;
        var circle = Enumerable.Range(0, 65).Select(i => MathF.SinCos(i * MathF.Tau / 64)).Select(a => new Vector3(a.Sin * ring, a.Cos * ring, 0)).ToArray();
        var pin = Shape.Lathe(10, new(0.9f, Radius - 1), new(0.9f, ring), new(2, ring + 0.4f), new(1.4f, ring + 2.4f), new(0, ring + 2.8f)).Turn(z: Slant);
        var eye = Shape.Lathe(10, new(1.6f, ring), new(1.9f, ring + 1.6f), new(0.8f, ring + 3));
        return (Shape.Tube(circle, 1.3f, 8) + pin + pin.Turn(z: 180) + eye).Paint(Palette.Brass).Finish(Finish.Metal)
            + Shape.Tube([new(0, ring + 2, 0), new(0, ring + 60, 0)], 0.75f, 6).Paint(Palette.Rope);
    }
}
