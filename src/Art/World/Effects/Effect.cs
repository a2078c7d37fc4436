using System.Numerics;

namespace Art;

/// <summary>
/// Something that happens. Its phase runs from 0, nothing yet, over its finest moment to 1, gone. Shapes are costly to make,
/// so a dozen phases are made once, at build, and shown one after the other.
/// </summary>
public abstract class Effect : Toy
{
    /// <summary>Neither light nor dark, so that it takes a colour as it is.</summary>
    protected static readonly Color ForAnyColor = Palette.Foam.Mix(Palette.DeepInk, 0.55f);

    public float Phase { get; init; } = 0.45f;

    /// <summary>0 before the first moment, 1 after the second, soft at both.</summary>
    protected float Over(float from, float to)
    {
        float t = Math.Clamp((Phase - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Comes and goes: 1 in between.</summary>
    protected float Shown(float come, float go) => Over(0, come) * (1 - Over(go, 1));

    /// <summary>Evenly spread over a ball; the first ones look up.</summary>
    protected static Vector3 Direction(int i, int count)
    {
        float y = 1 - 2 * (i + 0.5f) / count, flat = MathF.Sqrt(1 - y * y);
        var (sin, cos) = MathF.SinCos(i * 2.39996f);
        return new(flat * sin, y, flat * cos);
    }
}
