using System.Numerics;

namespace Art;

/// <summary>A fat mast with iron bands and, if asked, a top to look out from. Its foot is the origin.</summary>
public static class Mast
{
    public static Shape Pole(float height, float radius, float? top = null)
    {
        var pole = Shape.Tube([Vector3.Zero, new(0, height * 0.5f, 0), new(0, height, 0)], t => radius * (1 - 0.42f * t), 8)
            .Paint(Palette.Wood.Darker(0.1f), Palette.WoodLight);
        var bands = Enumerable.Range(1, 2).Select(i => Ring(radius * (1.12f - 0.085f * i), 0.5f, Palette.Iron).Move(0, height * (i * 0.3f - 0.12f), 0));
        var cap = Shape.Ball(radius * 0.85f, 6).Move(0, height, 0).Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join([pole, cap, .. bands, .. top is { } at ? [Lookout(radius).Move(0, at, 0)] : Array.Empty<Shape>()]);
    }

    /// <summary>Thick in the middle, as it carries the most there.</summary>
    public static Shape Yard(float width, float radius)
    {
        Vector3[] path = Curve.Smooth(4, new(-width / 2, 0, 0), new(0, 0.25f, 0), new(width / 2, 0, 0));
        var tips = Shape.Ball(radius * 0.8f, 5).Paint(Palette.Brass).Finish(Finish.Metal).Move(width / 2, 0, 0).WithMirror();
        return Shape.Tube(path, t => radius * (0.6f + 1.6f * t * (1 - t)), 7).Paint(Palette.WoodDark.Lighter(0.12f)) + tips;
    }

    static Shape Lookout(float mast)
    {
        float r = mast * 2.5f;
        var basket = Shape.Lathe(12, new(mast * 0.7f, -1.3f), new(r * 0.8f, 0), new(r, 1.7f), new(r * 0.88f, 1.7f), new(r * 0.72f, 0.25f), new(0, 0.25f));
        return basket.Paint(Palette.Wood, Palette.WoodLight) + Ring(r * 1.03f, 0.5f, Palette.Brass).Finish(Finish.Metal).Move(0, 1.6f, 0);
    }

    static Shape Ring(float radius, float height, Color colour) =>
        Shape.Lathe(8, new(radius * 0.85f, -height / 2), new(radius, -height / 2), new(radius, height / 2), new(radius * 0.85f, height / 2)).Paint(colour);
}
