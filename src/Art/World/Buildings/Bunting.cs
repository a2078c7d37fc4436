using System.Numerics;

namespace Art;

/// <summary>Little flags on a rope: a place that has them is glad to see you.</summary>
public static class Bunting
{
    public static Shape Between(Vector3 from, Vector3 to, int flags, float sag = 2, float size = 1.7f)
    {
        var rope = Curve.Rope(from, to, sag, flags);
        Color[] colours = [Palette.EnemySail, Palette.Parchment, Palette.OwnSail, Palette.Gold];
        var cloths = Enumerable.Range(0, flags).Select(i =>
        {
            Vector3 a = Vector3.Lerp(rope[i], rope[i + 1], 0.12f), b = Vector3.Lerp(rope[i], rope[i + 1], 0.88f), tip = (a + b) / 2 - new Vector3(0, size, 0);
            return Shape.Grid(1, 1, (column, row) => row == 0 ? tip : column == 0 ? a : b).Paint(colours[i % 4])
                .Finish(v => Finish.Cloth with { Flutter = v.Position.Y < a.Y - 0.5f ? 0.12f : 0 }).TwoSided();
        });
        return Shape.Join([Shape.Tube(rope, 0.1f, 3).Paint(Palette.Rope), .. cloths]);
    }
}
