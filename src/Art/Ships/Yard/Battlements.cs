using System.Numerics;

namespace Art;

/// <summary>Masonry for ships that would rather be castles.</summary>
public static class Battlements
{
    /// <summary>Merlons along a wall's crest, each turned as the wall runs.</summary>
    public static Shape Along(Vector3[] crest, float size, Color stone)
    {
        var merlon = Merlon(size, stone);
        return Shape.Join(crest.Select((at, i) => merlon.Turn(y: Heading(Curve.Direction(crest, i))).Move(at)));
    }

    /// <summary>A round tower with a gilded crown. Its foot is the origin; a gun may stand on its roof.</summary>
    public static Shape Tower(float radius, float height, Color stone)
    {
        const int merlons = 7;
        float crown = radius * 1.22f;
        var wall = Shape.Lathe(12, new(radius * 1.08f, 0), new(radius, height * 0.3f), new(radius * 0.94f, height - 2.2f)).Paint(stone.Darker(0.2f), stone);
        var corbel = Shape.Lathe(12, new(radius * 0.94f, height - 2.2f), new(crown, height - 1.1f), new(crown, height - 0.5f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var roof = Shape.Lathe(12, new(crown, height - 0.5f), new(crown, height), new(0, height)).Paint(stone);
        var merlon = Merlon(1.55f, stone.Lighter(0.15f)).Move(0, height, crown * 0.86f);
        return Shape.Join([wall, corbel, roof, .. Enumerable.Range(0, merlons).Select(i => merlon.Turn(y: i * 360f / merlons))]);
    }

    /// <summary>Four sides and a worn top: there are many of them, so they must be cheap.</summary>
    static Shape Merlon(float size, Color stone) =>
        Shape.Lathe(4, new(0.68f, -0.2f), new(0.68f, 0.72f), new(0.52f, 0.88f), new(0, 0.88f)).Flat().Turn(y: 45).Scale(size * 0.8f, size, size)
            .Paint(v => v.Position.Y > size * 0.75f ? stone.Lighter(0.3f) : stone);

    static float Heading(Vector3 ahead) => float.RadiansToDegrees(MathF.Atan2(ahead.X, ahead.Z));
}
