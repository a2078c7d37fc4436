using System.Numerics;
using System.Runtime.CompilerServices;

namespace Art;

/// <summary>
/// How much of the sky each point of a model sees. It looks at the model from many sides and keeps for each a small map
/// of depths; a point that lies behind something in a map does not see that side.
/// </summary>
public sealed class Occlusion
{
    const int Sides = 48, Size = 144;

    readonly View[] _views;
    readonly float _reach;

    public Occlusion(IEnumerable<(Shape Shape, Matrix4x4 Place)> parts)
    {
        var corners = parts.SelectMany(p => p.Shape.Triangles.Select(t => Vector3.Transform(p.Shape.Vertices[t].Position, p.Place))).ToArray();
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in corners) (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        Vector3 middle = (low + high) / 2;
        float radius = Math.Max(0.001f, Vector3.Distance(low, high) / 2);

        _reach = Math.Min(radius * 0.28f, 16);        // what stands farther away does not darken
        _views = new View[Sides];
        Parallel.For(0, Sides, i => _views[i] = new View(Direction(i), middle, radius, corners));
    }

    public Shape Shade(Shape shape, Matrix4x4 place) => shape.Change((ref Vertex vertex) =>
    {
        var point = Vector3.Transform(vertex.Position, place);
        var normal = Vector3.TransformNormal(vertex.Normal, place);
        float seen = 0, all = 0.0001f;
        foreach (var view in _views)
        {
            float facing = Vector3.Dot(normal, view.Towards);
            if (facing <= 0.05f) continue;
            all += facing;
            seen += facing * view.Clear(point + normal * (view.Pixel * 0.7f), _reach);
        }
        float open = seen / all;
        vertex.Open *= vertex.Finish.Sheer > 0 ? 0.5f + 0.5f * open : open;     // light comes through cloth
    });

    /// <summary>Evenly spread over the ball, more from above than from below, as light comes.</summary>
    static Vector3 Direction(int i)
    {
        float y = 1 - 1.7f * (i + 0.5f) / Sides, flat = MathF.Sqrt(1 - y * y);
        var (sin, cos) = MathF.SinCos(i * 2.39996f);
        return new(flat * sin, y, flat * cos);
    }

    sealed class View
    {
        readonly float[] _depths = new float[Size * Size];
        readonly Vector3 _right, _up, _middle;

        public View(Vector3 towards, Vector3 middle, float radius, Vector3[] corners)
        {
            (Towards, _middle, Pixel) = (towards, middle, 2 * radius / (Size - 2));
            _right = Vector3.Normalize(Vector3.Cross(MathF.Abs(towards.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY, towards));
            _up = Vector3.Cross(towards, _right);
            Array.Fill(_depths, float.MinValue);
            for (int i = 0; i < corners.Length; i += 3) Draw(Project(corners[i]), Project(corners[i + 1]), Project(corners[i + 2]));
        }

        public Vector3 Towards { get; }
        public float Pixel { get; }

        /// <summary>1 if nothing stands near in front of the point, 0 if something touches it.</summary>
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public float Clear(Vector3 point, float reach)
        {
            var p = Project(point);
            int x = Math.Clamp((int)(p.X - 0.5f), 0, Size - 2), y = Math.Clamp((int)(p.Y - 0.5f), 0, Size - 2), at = y * Size + x;
            float slack = Pixel * 1.2f;
            float Part(float depth) => depth - p.Z < slack ? 1 : Math.Min(1, (depth - p.Z) / reach);
            return (Part(_depths[at]) + Part(_depths[at + 1]) + Part(_depths[at + Size]) + Part(_depths[at + Size + 1])) / 4;
        }

        Vector3 Project(Vector3 point)
        {
            var from = point - _middle;
            return new(Vector3.Dot(from, _right) / Pixel + Size / 2f, Vector3.Dot(from, _up) / Pixel + Size / 2f, Vector3.Dot(from, Towards));
        }

        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        void Draw(Vector3 a, Vector3 b, Vector3 c)
        {
            float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
            if (MathF.Abs(area) < 0.01f) return;
            int left = (int)Math.Max(0, Math.Min(a.X, Math.Min(b.X, c.X))), right = (int)Math.Min(Size - 1, Math.Max(a.X, Math.Max(b.X, c.X)));
            int low = (int)Math.Max(0, Math.Min(a.Y, Math.Min(b.Y, c.Y))), high = (int)Math.Min(Size - 1, Math.Max(a.Y, Math.Max(b.Y, c.Y)));
            for (int y = low; y <= high; y++)
                for (int x = left; x <= right; x++)
                {
                    float px = x + 0.5f, py = y + 0.5f;
                    float u = ((b.X - px) * (c.Y - py) - (b.Y - py) * (c.X - px)) / area, v = ((c.X - px) * (a.Y - py) - (c.Y - py) * (a.X - px)) / area;
                    if (u < 0 || v < 0 || u + v > 1) continue;
                    ref float depth = ref _depths[y * Size + x];
                    depth = Math.Max(depth, u * a.Z + v * b.Z + (1 - u - v) * c.Z);
                }
        }
    }
}
