using System.Numerics;

namespace Art;

/// <summary>Boards and a rope that lead up a rock, from corner to corner of a path.</summary>
public static class Stair
{
    public static Shape Up(params Vector3[] path)
    {
        var up = new Vector3(0, 3, 0);
        return Shape.Join(path.Zip(path.Skip(1)).SelectMany(leg => Leg(leg.First, leg.Second)));

        IEnumerable<Shape> Leg(Vector3 from, Vector3 to)
        {
            int steps = (int)(Vector3.Distance(from, to) / 2.2f);
            for (int i = 0; i < steps; i++)
                yield return Shape.Box(2.3f, 0.8f, 6, 0).Move(Vector3.Lerp(from, to, (i + 0.5f) / steps)).Paint(Palette.WoodLight.Lighter(0.2f * (i % 2)));
            Vector3 aside = new(0, 0, -2.8f);
            yield return Shape.Tube([from + up + aside, to + up + aside], 0.32f, 4).Paint(Palette.WoodDark);
            yield return Shape.Tube([to - up + aside, to + up * 1.2f + aside], 0.5f, 4).Paint(Palette.WoodDark);
        }
    }
}
