using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>Triangles on the graphics card.</summary>
public sealed unsafe class Geometry
{
    const int Float = 0x1406, Byte = 0x1401, SignedByte = 0x1400;

    readonly uint _array;
    readonly int _count;

    Geometry(void* vertices, int bytes, int[] triangles, Action layout)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(triangles.DefaultIfEmpty().Max(), ushort.MaxValue);
        _count = triangles.Length;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        Rlgl.LoadVertexBuffer(vertices, bytes, false);
        layout();
        fixed (ushort* first = triangles.Select(i => (ushort)i).ToArray())
            Rlgl.LoadVertexBufferElement(first, triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <summary>Indices have 16 bits, so a very large shape comes in several pieces.</summary>
    public static Geometry[] Of(Shape shape) => shape.Triangles.Chunk(ushort.MaxValue / 3 * 3).Select(corners => Piece(shape, corners)).ToArray();

    public static Geometry Of(Vector2[] points, int[] triangles)
    {
        fixed (Vector2* first = points)
            return new(first, points.Length * sizeof(Vector2), triangles, () => Attribute(0, 2, Float, false, sizeof(Vector2), 0));
    }

    public static Geometry Of(Vector3[] points, int[] triangles)
    {
        fixed (Vector3* first = points)
            return new(first, points.Length * sizeof(Vector3), triangles, () => Attribute(0, 3, Float, false, sizeof(Vector3), 0));
    }

    public void Draw()
    {
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayElements(0, _count, null);
    }

    /// <summary>Corners that look alike are one vertex here, whatever shapes they came from: vertices are what costs time.</summary>
    static Geometry Piece(Shape shape, int[] corners)
    {
        var known = new Dictionary<Packed, int>(corners.Length);
        var triangles = corners.Select(c =>
        {
            var packed = new Packed(shape.Vertices[c]);
            return known.TryGetValue(packed, out int index) ? index : known[packed] = known.Count;
        }).ToArray();
        fixed (Packed* first = known.Keys.ToArray())
            return new(first, known.Count * sizeof(Packed), triangles, () =>
            {
                Attribute(0, 3, Float, false, sizeof(Packed), 0);
                Attribute(1, 4, SignedByte, true, sizeof(Packed), 12);
                Attribute(2, 4, Byte, true, sizeof(Packed), 16);
                Attribute(3, 4, Byte, true, sizeof(Packed), 20);
            });
    }

    static void Attribute(uint place, int size, int type, bool normalized, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, type, normalized, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }

    readonly record struct Packed(Vector3 Position, uint Normal, uint Color, uint Finish)
    {
        public Packed(Vertex v) : this(v.Position,
            Signed(v.Normal.X) | Signed(v.Normal.Y) << 8 | Signed(v.Normal.Z) << 16,
            Unsigned(v.Color.R) | Unsigned(v.Color.G) << 8 | Unsigned(v.Color.B) << 16 | Unsigned(v.Open) << 24,
            Unsigned(v.Finish.Gloss) | Unsigned(v.Finish.Glow) << 8 | Unsigned(v.Finish.Flutter) << 16 | Unsigned(v.Finish.Sheer) << 24) { }

        static uint Unsigned(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
        static uint Signed(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
    }
}
