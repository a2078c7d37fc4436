using System.Numerics;

namespace Art;

/// <summary>
/// A floating crate to sail over. What is in it stands above it as a large sign, the part "sign", which the game turns:
/// colour and figure are read from 100 m.
/// </summary>
public abstract class PickUp(Color colour, Func<Shape> sign) : Toy
{
    const float Size = 4.6f;

    public override Model Make()
    {
        var box = Shape.Box(Size * 0.9f, Size * 0.9f, Size * 0.9f, 0.1f).Paint(colour.Darker(0.1f), colour.Lighter(0.12f)).Finish(new Finish(Glow: 0.25f));
        var frame = Cargo.Frame(Size).Paint(Palette.WoodLight.Darker(0.15f), Palette.WoodLight.Lighter(0.2f));
        var studs = Shape.Join(new[] { -1, 1 }.SelectMany(x => new[] { -1, 1 }.Select(z => Shape.Ball(0.5f, 6).Move(x * Size / 2, Size / 2, z * Size / 2))))
            .Paint(Palette.Brass).Finish(Finish.Metal);
        var floats = Shape.Lathe(9, new(0, -2.2f), new(0.7f, -2.2f), new(0.95f, 0), new(0.7f, 2.2f), new(0, 2.2f))
            .Turn(x: 90).Move(Size / 2 + 0.7f, 0.2f, 0).WithMirror().Paint(Palette.Wood);
        return new Model("pick-up", Shape.Join((box + frame + studs).Move(0, Size * 0.36f, 0), floats))
        {
            new Model("sign", sign().Scale(4.4f)) { At = new(0, 7.4f, 0) },
        }.Shaded();
    }

    /// <summary>Cut from one board in cream with a coloured back, so that it stands out from sea and sky alike.</summary>
    protected static Shape Board(Color colour, params Vector2[][] figures) => Shape.Join(figures.Select(figure =>
        Shape.Plate(figure, 0.3f, 0.05f).Paint(Palette.Parchment) + Shape.Plate(figure.Select(p => p * 1.001f).ToArray(), 0.12f, 0)
            .Scale(1.16f, 1.16f, 1).Paint(colour.Darker(0.3f)))).Finish(new Finish(Glow: 0.25f));
}
