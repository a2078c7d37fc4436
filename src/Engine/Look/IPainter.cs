using System.Numerics;

namespace Engine;

/// <summary>Knows and draws all flat things. The program gives it to the world; a bot has none.</summary>
public interface IPainter
{
    /// <summary>The size that a picture has by itself, in canvas units; nothing for an unknown path.</summary>
    Vector2? SizeOf(string path);
}
