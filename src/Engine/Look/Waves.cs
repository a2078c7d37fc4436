using System.Numerics;

namespace Engine;

/// <summary>
/// The swell. The sea's shader adds up the very same waves, so whatever asks here floats on what is seen.
/// Crests are sharper than troughs: each wave is a squared sine.
/// </summary>
public static class Waves
{
    /// <summary>For each wave: the wave number along x and z, its height, and its speed as radians a second.</summary>
    public static readonly Vector4[] Table =
    [
        Wave(length: 74, heading: 24, height: 1.9f), Wave(length: 47, heading: -22, height: 1.35f), Wave(length: 29, heading: 58, height: 0.85f),
        Wave(length: 18, heading: 4, height: 0.5f), Wave(length: 11.5f, heading: -48, height: 0.3f),
    ];

    public static float Height(float x, float z, float time, float calm = 1)
    {
        float height = 0;
        foreach (var wave in Table)
        {
            float crest = 0.5f + 0.5f * MathF.Sin(wave.X * x + wave.Y * z - wave.W * time);
            height += wave.Z * (crest * crest - 0.375f);
        }
        return height * calm;
    }

    static Vector4 Wave(float length, float heading, float height)
    {
        float number = MathF.Tau / length;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        return new(number * sin, number * cos, height, MathF.Sqrt(9.8f * number));
    }
}
