namespace Packer;

/// <summary>For each point of a picture the nearest triangle. Y runs down.</summary>
sealed class DepthFilm(int width, int height)
{
    readonly float[] _depth = Filled(new float[width * height], float.MaxValue);
    readonly int[] _triangle = Filled(new int[width * height], -1);

    public int Width => width;
    public int Height => height;

    public int this[int x, int y] => _triangle[y * width + x];

    public float Depth(int x, int y) => x >= 0 && y >= 0 && x < width && y < height ? _depth[y * width + x] : float.MaxValue;

    /// <param name="points">Where each corner lies on the film, and how far away.</param>
    /// <param name="onlyFronts">Leaves out triangles that are seen from behind.</param>
    public void Expose(Vector3[] points, int[] triangles, bool onlyFronts)
    {
        for (int i = 0; i < triangles.Length; i += 3)
        {
            Vector3 a = points[triangles[i]], b = points[triangles[i + 1]], c = points[triangles[i + 2]];
            float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (area == 0 || onlyFronts && area > 0) continue;
            int left = Math.Max(0, (int)MathF.Ceiling(MathF.Min(a.X, MathF.Min(b.X, c.X)) - 0.5f)), right = Math.Min(width - 1, (int)MathF.Floor(MathF.Max(a.X, MathF.Max(b.X, c.X)) - 0.5f));
            int top = Math.Max(0, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - 0.5f)), bottom = Math.Min(height - 1, (int)MathF.Floor(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - 0.5f));
            for (int y = top; y <= bottom; y++)
                for (int x = left; x <= right; x++)
                {
                    var shares = Shares(a, b, c, x + 0.5f, y + 0.5f);
                    if (shares.X < 0 || shares.Y < 0 || shares.Z < 0) continue;
                    float depth = shares.X * a.Z + shares.Y * b.Z + shares.Z * c.Z;
                    ref float nearest = ref _depth[y * width + x];
                    if (depth >= nearest) continue;
                    nearest = depth;
                    _triangle[y * width + x] = i;
                }
        }
    }

    /// <summary>How much each corner has of a point.</summary>
    public static Vector3 Shares(Vector3 a, Vector3 b, Vector3 c, float x, float y)
    {
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        float ofB = ((x - a.X) * (c.Y - a.Y) - (y - a.Y) * (c.X - a.X)) / area, ofC = ((b.X - a.X) * (y - a.Y) - (b.Y - a.Y) * (x - a.X)) / area;
        return new(1 - ofB - ofC, ofB, ofC);
    }

    static T[] Filled<T>(T[] array, T value)
    {
        Array.Fill(array, value);
        return array;
    }
}
