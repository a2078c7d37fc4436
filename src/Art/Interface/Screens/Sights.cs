using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Where things of the scene stand on the screen, and the other way round: for labels and marks.</summary>
public static class Sights
{
    /// <summary>On a canvas of 1920×1080.</summary>
    public static SKPoint OnScreen(this View view, Vector3 point)
    {
        var (ahead, right, up) = Axes(view);
        var way = point - view.Eye;
        float size = Size(view) / Vector3.Dot(way, ahead);
        return new(960 + Vector3.Dot(way, right) * size, 540 - Vector3.Dot(way, up) * size);
    }

    /// <summary>What lies under a point of the screen, at the given height.</summary>
    public static Vector3 Under(this View view, SKPoint point, float height = 0)
    {
        var (ahead, right, up) = Axes(view);
        var way = ahead + right * ((point.X - 960) / Size(view)) + up * ((540 - point.Y) / Size(view));
        return view.Eye + way * ((height - view.Eye.Y) / way.Y);
    }

    static float Size(View view) => 540 / MathF.Tan(float.DegreesToRadians(view.Angle) / 2);

    static (Vector3 Ahead, Vector3 Right, Vector3 Up) Axes(View view)
    {
        var ahead = Vector3.Normalize(view.Target - view.Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        return (ahead, right, Vector3.Cross(ahead, right));
    }
}
