namespace Art;

/// <summary>Two steps of painted wood for whoever deserves to be looked at: a captain is two metres tall.</summary>
public sealed class Podium : Toy
{
    public const float Height = 0.72f;

    public override Model Make() => new Model("podium", Shape.Join(
        Step(1.75f, 0, 0.38f, Palette.OwnSail.Darker(0.3f)), Step(1.3f, 0.38f, Height, Palette.OwnSail))).Shaded();

    static Shape Step(float radius, float low, float high, Color paint) => Shape.Join(
        Shape.Lathe(32, new(radius, low), new(radius, high - 0.1f)).Paint(paint.Darker(0.25f), paint),
        Shape.Lathe(32, new(radius, high - 0.1f), new(radius + 0.05f, high - 0.08f), new(radius + 0.05f, high - 0.01f), new(radius, high)).Paint(Palette.Brass).Finish(Finish.Metal),
        Shape.Lathe(32, new(radius, high), new(0, high)).Paint(Palette.WoodLight.Lighter(0.1f)));
}
