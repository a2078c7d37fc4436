using System.Numerics;

namespace Art;

/// <summary>Eighteen metres of old iron on a chain, hung up where everybody sees it. The ring is the origin, and it looks to -z.</summary>
public static class Anchor
{
    public static Shape Build()
    {
        var iron = Palette.Iron.Lighter(0.12f);
        var shank = Shape.Tube([new(0, -1.4f, 0), new(0, -17, 0)], t => 0.8f + 0.5f * t, 6);
        var stock = Shape.Box(9, 1.5f, 1.5f, 0.3f).Move(0, -4, 0).Paint(Palette.WoodDark.Lighter(0.1f));
        var arms = Shape.Tube(Curve.Smooth(10, new(-7.4f, -11, 0), new(-5.4f, -15.4f, 0), new(0, -18, 0), new(5.4f, -15.4f, 0), new(7.4f, -11, 0)), 1.1f, 6);
        var fluke = Shape.Plate([new(-2, 0), new(2, 0), new(0, 4.2f)], 1.4f, 0).Turn(z: 24).Move(-7.4f, -11.6f, 0).WithMirror();
        var ring = Shape.Tube([.. Enumerable.Range(0, 11).Select(i => MathF.SinCos(i * MathF.Tau / 10)).Select(a => new Vector3(a.Sin * 1.7f, a.Cos * 1.7f, 0))], 0.45f, 5);
        var chain = Enumerable.Range(0, 4).Select(i => Shape.Box(1.5f, 2.6f, 0.7f, 0.2f).Turn(y: i % 2 * 90).Move(0, 2.6f + i * 2, 0));
        return Shape.Join([shank, arms, fluke, ring, .. chain]).Paint(iron).Finish(Finish.Iron) + stock;
    }
}
