namespace Art;

/// <summary>Small parts that ships and houses share.</summary>
public static class Fittings
{
    /// <summary>Looks towards -z: lamplight behind dark bars in a gilded frame.</summary>
    public static Shape Window(float width, float tall)
    {
        var glass = Pane(width, tall, 0.1f).Paint(Palette.Action, Palette.Gold.Lighter(0.55f)).Finish(new Finish(0, 0.9f));
        var bars = (Pane(0.22f, tall, 0.2f) + Pane(width, 0.22f, 0.2f)).Paint(Palette.WoodDark);
        var sides = Shape.Box(0.4f, tall + 0.4f, 0.6f, 0).Move(width / 2, 0, 0).WithMirror();
        var sill = Shape.Box(width + 0.8f, 0.5f, 0.9f, 0).Move(0, -tall / 2 - 0.1f, 0);
        var arch = Shape.Tube(Curve.Smooth(4, new(-width / 2 - 0.2f, tall / 2, 0), new(0, tall / 2 + 0.6f, 0), new(width / 2 + 0.2f, tall / 2, 0)), 0.32f, 4);
        return Shape.Join(glass, bars, Shape.Join(sides, sill, arch).Paint(Palette.Brass).Finish(Finish.Metal));

        static Shape Pane(float width, float tall, float ahead) => Shape.Grid(1, 1, (x, y) => new((x - 0.5f) * width, (y - 0.5f) * tall, -ahead));
    }
}
