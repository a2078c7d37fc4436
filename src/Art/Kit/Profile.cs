namespace Art;

/// <summary>A smooth line through given heights, as a shipwright draws it with a batten. It never overshoots its points.</summary>
public sealed class Profile(params (float At, float Value)[] points)
{
    readonly float[] _slopes = Slopes(points);

    public float this[float at]
    {
        get
        {
            if (at <= points[0].At) return points[0].Value;
            int i = 1;
            while (i < points.Length && points[i].At < at) i++;
            if (i == points.Length) return points[^1].Value;

            var (from, to) = (points[i - 1], points[i]);
            float width = to.At - from.At, t = (at - from.At) / width, u = 1 - t;
            return from.Value * (1 + 2 * t) * u * u + to.Value * (3 - 2 * t) * t * t
                + width * t * u * (_slopes[i - 1] * u - _slopes[i] * t);
        }
    }

    static float[] Slopes((float At, float Value)[] points)
    {
        float Rise(int i) => (points[i + 1].Value - points[i].Value) / (points[i + 1].At - points[i].At);
        var slopes = new float[points.Length];
        for (int i = 0; i < slopes.Length; i++)
        {
            float before = Rise(Math.Max(0, i - 1)), after = Rise(Math.Min(i, points.Length - 2));
            slopes[i] = before * after <= 0 ? 0 : 2 * before * after / (before + after);
        }
        return slopes;
    }
}
