using System.Numerics;

namespace Art;

public static class Flag
{
    /// <summary>Streams from its upper corner at the origin; swallow-tailed if asked. Heading 0 streams ahead, with the wind.</summary>
    public static Model Stream(string name, Vector3 at, float length, float height, Team team, float heading = 0)
    {
        const int steps = 12;
        var flag = Shape.Grid(steps, 2, (column, row) =>
        {
            float t = column / (float)steps, tail = t > 0.99f && row == 1 ? 0.8f : t;
            float half = height / 2 * (1 - 0.45f * t);
            return new(MathF.Sin(t * 7) * height * 0.16f * t, (row - 1) * half - height * 0.1f * t, tail * length);
        });
        var cloth = flag.Paint(v => v.Position.Z < length * 0.3f ? Palette.Parchment : Palette.Sail(team))
            .Finish(v => Finish.Cloth with { Flutter = 0.5f * v.Position.Z / length }).TwoSided();
        return new Model(name, cloth).Placed(at, heading);
    }
}
