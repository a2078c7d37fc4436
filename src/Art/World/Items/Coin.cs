namespace Art;

/// <summary>Gold with a star on both faces, as large as a plate.</summary>
public sealed class Coin : Toy
{
    public override Model Make() => new Model("coin", Struck(1)).Shaded();

    /// <summary>Its faces look to -z and +z.</summary>
    public static Shape Struck(float radius)
    {
        var disc = Shape.Lathe(20, new(0, -0.09f), new(0.78f, -0.09f), new(0.8f, -0.16f), new(0.96f, -0.16f), new(1, 0),
            new(0.96f, 0.16f), new(0.8f, 0.16f), new(0.78f, 0.09f), new(0, 0.09f)).Turn(x: 90).Paint(Palette.Gold);
        var star = Shape.Plate(Star.Figure(0.56f), 0.34f, 0.05f).Paint(Palette.Gold.Lighter(0.45f));
        return (disc + star).Scale(radius).Finish(Finish.Metal);
    }
}
