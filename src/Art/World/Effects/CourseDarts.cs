using System.Numerics;

namespace Art;

/// <summary>Long darts that lie on the water one after the other: where a ship is going, or where her torpedoes will run.</summary>
/// <param name="path">Seen from above: x to starboard, y ahead.</param>
sealed class CourseDarts(Vector2[] path, float length, float width, Color colour) : Toy
{
    public CourseDarts() : this(Turn(30, 0), 9, 3, Palette.Foam) { }

    /// <summary>A quarter of a circle to starboard; a negative radius turns to port.</summary>
    public static Vector2[] Turn(float radius, float from, int count = 4) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var (sin, cos) = MathF.SinCos((i + 0.3f) * 0.9f * MathF.PI / 2 / count);
        return new Vector2(radius - radius * cos, from + MathF.Abs(radius) * sin);
    })];

    public override Model Make() => new("sea-marks", Shape.Join(path.Select((at, i) =>
    {
        var way = path[Math.Min(i + 1, path.Length - 1)] - path[Math.Max(i - 1, 0)];
        float half = length / 2, side = width / 2;
        return Shape.Plate([new(-side, -half), new(side, -half), new(side, half - side), new(0, half), new(-side, half - side)], 0.3f, 0)
            .Turn(x: 90).Turn(y: float.RadiansToDegrees(MathF.Atan2(way.X, way.Y))).Move(at.X, 1.7f, at.Y);
    })).Paint(colour).Finish(new Finish(Glow: 0.7f)));
}
