using System.Numerics;

namespace Engine;

/// <summary>A clear rectangle with a soft edge, in canvas units.</summary>
/// <param name="Middle">Seen from the pivot of the image's node.</param>
/// <param name="Half">From its middle to its right and its upper edge.</param>
/// <param name="Soft">How wide its edge is.</param>
public readonly record struct Hole(Vector2 Middle, Vector2 Half, float Soft = 24);
