using System.Numerics;
using System.Runtime.CompilerServices;

namespace Art;

/// <summary>What one sees of many triangles from one place, looking towards another. Marks them, so that the rest can be left out.</summary>
public sealed class Onlooker
{
    const int Wide = 1800, Tall = 760;

    /// <summary>Half of the picture's width, one metre ahead.</summary>
    const float Reach = 0.78f;

    readonly float[] _near = new float[Wide * Tall];
    readonly int[] _owner = new int[Wide * Tall];
    readonly Vector3 _eye, _ahead, _right, _up;

    public Onlooker(Vector3 eye, Vector3 target)
    {
        _eye = eye;
        _ahead = Vector3.Normalize(target - eye);
        _right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, _ahead));
        _up = Vector3.Cross(_ahead, _right);
        Array.Fill(_owner, -1);
    }

    /// <param name="corners">Three for each triangle.</param>
    public void Mark(Vector3[] corners, bool[] seen)
    {
        var points = Array.ConvertAll(corners, OnPicture);
        for (int i = 0; i < points.Length; i += 3) Draw(points[i], points[i + 1], points[i + 2], i / 3);
        foreach (int owner in _owner)
            if (owner >= 0) seen[owner] = true;

        // A sliver may lie between all points of the picture and still close a gap.
        for (int i = 0; i < points.Length; i += 3)
        {
            var middle = (points[i] + points[i + 1] + points[i + 2]) / 3;
            int x = (int)middle.X, y = (int)middle.Y;
            if (x >= 0 && y >= 0 && x < Wide && y < Tall && Area(points[i], points[i + 1], points[i + 2]) is > 0.02f and < 1 && middle.Z > _near[y * Wide + x] * 0.9995f) seen[i / 3] = true;
        }
    }

    /// <summary>The third is the nearness: it runs evenly over a triangle.</summary>
    Vector3 OnPicture(Vector3 point)
    {
        var way = point - _eye;
        float nearness = 1 / Math.Max(1, Vector3.Dot(way, _ahead)), size = nearness / Reach * Wide / 2;
        return new(Wide / 2 + Vector3.Dot(way, _right) * size, Tall / 2 + Vector3.Dot(way, _up) * size, nearness);
    }

    static float Area(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Draw(Vector3 a, Vector3 b, Vector3 c, int owner)
    {
        float area = Area(a, b, c);
        if (area < 0.02f) return;       // its back, or a line
        int left = (int)Math.Max(0, Math.Min(a.X, Math.Min(b.X, c.X))), right = (int)Math.Min(Wide - 1, Math.Max(a.X, Math.Max(b.X, c.X)));
        int low = (int)Math.Max(0, Math.Min(a.Y, Math.Min(b.Y, c.Y))), high = (int)Math.Min(Tall - 1, Math.Max(a.Y, Math.Max(b.Y, c.Y)));
        for (int y = low; y <= high; y++)
            for (int x = left; x <= right; x++)
            {
                var at = new Vector3(x + 0.5f, y + 0.5f, 0);
                float u = Area(at, b, c) / area, v = Area(a, at, c) / area;
                if (u < 0 || v < 0 || u + v > 1) continue;
                float nearness = u * a.Z + v * b.Z + (1 - u - v) * c.Z;
                int place = y * Wide + x;
                if (nearness <= _near[place]) continue;
                _near[place] = nearness;
                _owner[place] = owner;
            }
    }
}
