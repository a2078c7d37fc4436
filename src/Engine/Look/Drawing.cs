namespace Engine;

/// <summary>A flat thing as it was drawn, with one empty pixel around it.</summary>
/// <param name="Left">From the left edge of what was asked for to the drawing's, in pixels; below 0 where a shadow leaves it.</param>
/// <param name="Top">The same from the upper edge, downwards.</param>
/// <param name="Data">Four bytes a pixel, the highest row first, colours multiplied by their opacity.</param>
public sealed record Drawing(int Left, int Top, int Width, int Height, byte[] Data)
{
    public static readonly Drawing Empty = new(0, 0, 0, 0, []);
}
