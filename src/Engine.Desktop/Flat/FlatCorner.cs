using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>A corner of a flat thing as the graphics card takes it.</summary>
/// <param name="At">In pixels of the screen.</param>
/// <param name="Inside">In the texture.</param>
/// <param name="Tint">Four bytes, multiplied by the opacity.</param>
[StructLayout(LayoutKind.Sequential)]
readonly record struct FlatCorner(Vector2 At, Vector2 Inside, uint Tint)
{
    public static unsafe void Describe()
    {
        Rlgl.SetVertexAttribute(0, 2, 0x1406, false, sizeof(FlatCorner), 0);
        Rlgl.EnableVertexAttribute(0);
        Rlgl.SetVertexAttribute(1, 2, 0x1406, false, sizeof(FlatCorner), 8);
        Rlgl.EnableVertexAttribute(1);
        Rlgl.SetVertexAttribute(2, 4, 0x1401, true, sizeof(FlatCorner), 16);
        Rlgl.EnableVertexAttribute(2);
    }
}
