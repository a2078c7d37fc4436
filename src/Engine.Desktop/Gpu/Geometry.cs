using Raylib_cs;

namespace Desktop;

/// <summary>Triangles on the graphics card.</summary>
public sealed unsafe class Geometry : IDisposable
{
    internal const int Float = 0x1406, Byte = 0x1401, SignedByte = 0x1400;

    readonly uint _array, _corners, _triangles;
    readonly int _count;

    Geometry(void* corners, int bytes, ReadOnlySpan<ushort> triangles, Action layout)
    {
        _count = triangles.Length;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _corners = Rlgl.LoadVertexBuffer(corners, bytes, false);
        layout();
        fixed (ushort* first = triangles)
            _triangles = Rlgl.LoadVertexBufferElement(first, triangles.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    public static Geometry Of(ReadOnlySpan<Vector2> points, ReadOnlySpan<ushort> triangles)
    {
        fixed (Vector2* first = points)
            return new(first, points.Length * sizeof(Vector2), triangles, static () => Attribute(0, 2, Float, false, sizeof(Vector2), 0));
    }

    public static Geometry Of(ReadOnlySpan<Vector3> points, ReadOnlySpan<ushort> triangles)
    {
        fixed (Vector3* first = points)
            return new(first, points.Length * sizeof(Vector3), triangles, static () => Attribute(0, 3, Float, false, sizeof(Vector3), 0));
    }

    public static Geometry Of(Mesh mesh)
    {
        fixed (Corner* first = mesh.Corners)
            return new(first, mesh.Corners.Length * sizeof(Corner), mesh.Triangles, static () =>
            {
                Attribute(0, 3, Float, false, sizeof(Corner), 0);
                Attribute(1, 4, SignedByte, true, sizeof(Corner), 12);
                Attribute(2, 4, Byte, true, sizeof(Corner), 16);
                Attribute(3, 4, Byte, true, sizeof(Corner), 20);
            });
    }

    public void Draw()
    {
        Gl.EnableVertexArray(_array);
        Gl.DrawVertexArrayElements(0, _count);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_corners);
        Rlgl.UnloadVertexBuffer(_triangles);
    }

    internal static void Attribute(uint place, int size, int type, bool normalized, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(place, size, type, normalized, stride, offset);
        Rlgl.EnableVertexAttribute(place);
    }
}
