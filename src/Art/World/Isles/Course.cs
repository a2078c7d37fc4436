using System.Numerics;

namespace Art;

/// <summary>Dashes on the water from island to island, as on a chart.</summary>
public sealed class Course : Toy
{
    const float Shore = 70, Step = 14;

    /// <summary>So many legs have been sailed; one more is shown faintly.</summary>
    public int Sailed { get; init; } = 2;

    public override Model Make() => new("course", Shape.Join(Enumerable.Range(0, Math.Min(Sailed + 1, Archipelago.Islands.Length - 1)).SelectMany(Leg)));

    IEnumerable<Shape> Leg(int number)
    {
        var (from, to) = (Place(number), Place(number + 1));
        var way = to - from;
        float length = way.Length(), heading = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
        var colour = number < Sailed ? Palette.Parchment : Palette.SeaShallow;
        for (float at = Shore; at < length - Shore + 1; at += Step)
            yield return Shape.Box(4, 0.6f, 8.6f, 0.3f).Turn(y: heading).Move(from + way * (at / length) + new Vector3(0, 1.6f, 0)).Paint(colour).Finish(new Finish(Glow: 0.35f));
    }

    static Vector3 Place(int number) => new(Archipelago.Islands[number].X, 0, Archipelago.Islands[number].Z);
}
