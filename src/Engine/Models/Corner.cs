using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of a mesh as the graphics card takes it.</summary>
/// <param name="Normal">Three signed bytes, and the number of its zone.</param>
/// <param name="Color">Red, green, blue, and how much of the sky it sees.</param>
/// <param name="Finish">Gloss, glow, flutter, sheer.</param>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Corner(Vector3 Position, uint Normal, uint Color, uint Finish);
