namespace Desktop;

/// <summary>Draws the canvases: the flat part of each picture, over the world.</summary>
public sealed class CanvasPainter : IDisposable
{
    /// <summary>
    /// Draws one canvas from back to front on what is there. Blending is on and depth is off, before and after.
    /// </summary>
    /// <param name="view">From the canvas's world positions to the picture: -1 to 1 in both directions, y up.</param>
    /// <param name="width">Of the picture, in pixels.</param>
    /// <param name="height">Of the picture, in pixels.</param>
    public void Draw(Canvas canvas, in Matrix4x4 view, int width, int height)
    {
    }

    /// <summary>Makes ready what the shown canvases need, so that the next frame need not wait for it.</summary>
    public void Prepare()
    {
    }

    public void Dispose()
    {
    }
}
