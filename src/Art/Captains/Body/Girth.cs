using System.Numerics;

namespace Art;

/// <summary>How far a body reaches at one height: half its width, half its depth, and how much it leans ahead.</summary>
readonly record struct Girth(float Wide, float Deep, float Ahead = 0)
{
    public Girth Looser(float by) => new(Wide + by, Deep + by, Ahead);

    /// <summary>A point around the body, in degrees: 0 lies ahead, 90 at the left arm, 180 behind.</summary>
    public Vector3 Point(float angle, float height)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(-sin * Wide, height, cos * Deep + Ahead);
    }

    /// <summary>Runs softly through four girths, between the second and the third.</summary>
    public static Girth Between(Girth a, Girth b, Girth c, Girth d, float t)
    {
        float Soft(Func<Girth, float> of) =>
            0.5f * (2 * of(b) + (of(c) - of(a)) * t + (2 * of(a) - 5 * of(b) + 4 * of(c) - of(d)) * t * t + (3 * of(b) - of(a) - 3 * of(c) + of(d)) * t * t * t);
        return new(Soft(g => g.Wide), Soft(g => g.Deep), Soft(g => g.Ahead));
    }
}
