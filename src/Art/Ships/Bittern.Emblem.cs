using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>A bow, drawn: a half moon, what its string spans, and the arrow.</summary>
    public static readonly Vector2[][] Bittern =
    [
        HalfMoon(0.5f, -0.1f), HalfMoon(0.36f, -0.03f),
        Outline.Mirrored(new(0, 0.62f), new(0.13f, 0.4f), new(0.045f, 0.42f), new(0.045f, -0.3f), new(0.13f, -0.38f), new(0.13f, -0.5f), new(0, -0.42f)),
    ];

    static Vector2[] HalfMoon(float radius, float foot) => [.. Enumerable.Range(0, 11).Select(i => MathF.SinCos(i * MathF.PI / 10)).Select(a => new Vector2(a.Cos, a.Sin * 0.8f) * radius + new Vector2(0, foot))];
}
