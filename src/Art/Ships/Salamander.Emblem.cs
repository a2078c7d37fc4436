using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>Her tail, rolled up.</summary>
    public static readonly Vector2[][] Salamander = [Curl()];

    static Vector2[] Curl()
    {
        const int steps = 26;
        // From the broad root below, once and a half around, to the tip in the middle.
        Vector2 Edge(int i, float side)
        {
            float t = i / (float)steps, width = 0.115f * (1.06f - t);
            var (sin, cos) = MathF.SinCos(-2.2f + t * 10);
            return new Vector2(cos, sin) * (0.4f * (1 - 0.74f * t) + side * width);
        }
        return [.. Enumerable.Range(0, steps + 1).Select(i => Edge(i, 1)), .. Enumerable.Range(0, steps + 1).Reverse().Select(i => Edge(i, -1))];
    }
}
