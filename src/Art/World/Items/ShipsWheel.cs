using System.Numerics;

namespace Art;

/// <summary>A steering wheel with eight spokes, upright, its face to -z. The hub is left plain for whatever is shown on it.</summary>
public sealed class ShipsWheel : Toy
{
    public override Model Make() => new Model("ships-wheel", Shape.Join([Rim(), Hub(), .. Enumerable.Range(0, 8).Select(i => Spoke(i == 0).Turn(z: i * 45))])).Shaded();

    static Shape Rim() => Shape.Join(
        Ring(7.6f, 10, 1.1f).Paint(Palette.Wood.Lighter(0.12f)),
        Ring(8.4f, 9.2f, 1.35f).Paint(Palette.Brass).Finish(Finish.Metal));

    static Shape Hub() => Shape.Join(
        Shape.Lathe(32, new(0, -1.6f), new(4, -1.6f), new(4.3f, -1.3f), new(4.3f, 1.3f), new(0, 1.3f)).Turn(x: 90).Paint(Palette.WoodDark.Lighter(0.1f)),
        Ring(3.7f, 4.5f, 1.8f).Paint(Palette.Brass).Finish(Finish.Metal));

    static Shape Ring(float inner, float outer, float half)
    {
        const float worn = 0.18f;
        return Shape.Lathe(64, new(inner, -half + worn), new(inner + worn, -half), new(outer - worn, -half), new(outer, -half + worn),
            new(outer, half - worn), new(outer - worn, half), new(inner + worn, half), new(inner, half - worn), new(inner, -half + worn)).Turn(x: 90);
    }

    /// <summary>The king's spoke is ringed, so that a hand finds it in the dark.</summary>
    static Shape Spoke(bool king)
    {
        Vector2[] turned =
        [
            new(0.75f, 3.8f), new(0.75f, 4.6f), new(0.5f, 5), new(0.85f, 6), new(0.5f, 7), new(0.7f, 7.8f),
            new(0.7f, 10), new(0.55f, 10.5f), new(0.95f, 12.2f), new(0.9f, 13.6f), new(0.4f, 14.2f), new(0, 14.3f),
        ];
        var spoke = Shape.Lathe(14, turned).Paint(Palette.WoodLight);
        return king ? spoke + Shape.Lathe(14, new(0.9f, 10.6f), new(1, 10.8f), new(1, 11.3f), new(0.9f, 11.5f)).Paint(Palette.EnemySail) : spoke;
    }
}
