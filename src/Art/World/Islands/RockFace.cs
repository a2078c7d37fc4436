using System.Numerics;

namespace Art;

static class RockFace
{
    /// <summary>Where a rock, looked at from -z, first reaches a height: for what leans or hangs on it.</summary>
    public static Vector3 Face(this Island land, float x, float y, float from = -60)
    {
        float z = from;
        while (z < from + 200 && land.Ground(x, z) < y) z += 0.5f;
        return new(x, y, z);
    }
}
