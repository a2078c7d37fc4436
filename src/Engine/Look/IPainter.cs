using System.Numerics;

namespace Engine;

/// <summary>Knows and draws all flat things, on any thread. The program gives it to the world; a bot has none.</summary>
public interface IPainter
{
    /// <summary>The size that a picture has by itself, in canvas units; nothing for an unknown path.</summary>
    Vector2? SizeOf(string path);

    Ground GroundOf(string path);

    /// <summary>Nothing for an unknown path.</summary>
    /// <param name="width">In pixels, as the height.</param>
    /// <param name="scale">Pixels to a canvas unit: edges and corners keep their size whatever the picture's.</param>
    Drawing? Draw(string path, string? material, int width, int height, float scale);

    /// <param name="color">Of letters without one of their own.</param>
    Drawing Write(TextLayout text, Lettering style, Color color, Color outline, float scale);
}
