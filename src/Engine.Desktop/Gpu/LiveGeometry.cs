using Raylib_cs;

namespace Desktop;

/// <summary>Triangles that are made anew in each frame, all drawn at one go.</summary>
public sealed unsafe class LiveGeometry<T> : IDisposable where T : unmanaged
{
    readonly T[] _corners;
    readonly ushort[] _triangles;
    readonly uint _array, _cornerBuffer, _triangleBuffer;
    int _cornerCount, _count;

    /// <param name="layout">Says what a corner is made of.</param>
    public LiveGeometry(int corners, int triangles, Action layout)
    {
        _corners = new T[corners];
        _triangles = new ushort[triangles * 3];
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _cornerBuffer = Rlgl.LoadVertexBuffer(null, corners * sizeof(T), true);
        layout();
        _triangleBuffer = Rlgl.LoadVertexBufferElement(null, _triangles.Length * sizeof(ushort), true);
        Rlgl.DisableVertexArray();
    }

    public bool IsEmpty => _count == 0;

    public void Clear() => (_cornerCount, _count) = (0, 0);

    /// <summary>Whether so many more corners and triangles fit. What does not is left out of this frame.</summary>
    public bool Holds(int corners, int triangles) => _cornerCount + corners <= _corners.Length && _count + triangles * 3 <= _triangles.Length;

    /// <summary>Answers the corner's number.</summary>
    public int Add(T corner)
    {
        _corners[_cornerCount] = corner;
        return _cornerCount++;
    }

    public void Triangle(int a, int b, int c)
    {
        (_triangles[_count], _triangles[_count + 1], _triangles[_count + 2]) = ((ushort)a, (ushort)b, (ushort)c);
        _count += 3;
    }

    /// <summary>Four corners around a face.</summary>
    public void Face(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>How many indices there are: what is added next begins here.</summary>
    public int Count => _count;

    public void Draw()
    {
        if (_count == 0) return;
        Send();
        Draw(0, _count);
    }

    /// <summary>Brings all to the graphics card, to be drawn in parts.</summary>
    public void Send()
    {
        Gl.EnableVertexArray(_array);
        fixed (T* corners = _corners) Gl.UpdateVertexBuffer(_cornerBuffer, corners, _cornerCount * sizeof(T));
        fixed (ushort* triangles = _triangles) Gl.UpdateVertexBufferElements(_triangleBuffer, triangles, _count * sizeof(ushort));
    }

    /// <param name="from">See <see cref="Count"/>.</param>
    public void Draw(int from, int to)
    {
        Gl.EnableVertexArray(_array);
        Gl.DrawVertexArrayElements(from, to - from);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_array);
        Rlgl.UnloadVertexBuffer(_cornerBuffer);
        Rlgl.UnloadVertexBuffer(_triangleBuffer);
    }
}
