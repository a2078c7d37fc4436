namespace Art;

/// <summary>Chance that is the same on every machine and every day.</summary>
public static class Noise
{
    /// <summary>0 to 1 for a whole-numbered place.</summary>
    public static float At(int x, int y, int seed = 0)
    {
        uint h = (uint)x * 0x9E3779B1u ^ (uint)y * 0x85EBCA77u ^ (uint)seed * 0xC2B2AE3Du;
        h = (h ^ h >> 15) * 0x2C1B3C6Du;
        h = (h ^ h >> 12) * 0x297A2D39u;
        return (h ^ h >> 15) / (float)uint.MaxValue;
    }

    /// <summary>Soft hills from 0 to 1, one for each unit; repeats after the period.</summary>
    public static float Soft(float x, float y, int period = 1 << 20, int seed = 0)
    {
        int ix = (int)MathF.Floor(x), iy = (int)MathF.Floor(y);
        float fx = x - ix, fy = y - iy;
        fx = fx * fx * (3 - 2 * fx);
        fy = fy * fy * (3 - 2 * fy);
        float Corner(int dx, int dy) => At(Wrap(ix + dx, period), Wrap(iy + dy, period), seed);
        return float.Lerp(float.Lerp(Corner(0, 0), Corner(1, 0), fx), float.Lerp(Corner(0, 1), Corner(1, 1), fx), fy);
    }

    internal static int Wrap(int value, int period) => (value % period + period) % period;
}
