namespace Korvane;

/// <summary>Where something stands on the screen, seen from another place there: their canvases may differ.</summary>
static class ScreenArea
{
    /// <returns>Its lower left and upper right corner, from the middle of that place.</returns>
    public static (Vector2 Low, Vector2 High) Of(Node thing, Node from)
    {
        var low = Corner(default);
        var high = Corner(Vector2.One);
        return (Vector2.Min(low, high), Vector2.Max(low, high));

        Vector2 Corner(Vector2 side)
        {
            var at = thing.ToWorld(new Vector3((side - thing.Place.Pivot) * thing.Size, 0));
            if (thing.FindAbove<Canvas>() is { Kind: CanvasKind.Camera, Camera: { } camera }) at = camera.ToScreen(at);
            var here = from.ToLocal(from.FindAbove<Canvas>()!.ToWorld(new(at.X, at.Y)));
            return new Vector2(here.X, here.Y) + (from.Place.Pivot - new Vector2(0.5f)) * from.Size;
        }
    }
}
