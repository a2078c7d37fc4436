namespace Art;

public static class Lantern
{
    /// <summary>A big stern lantern on its bracket; the foot is the origin.</summary>
    public static Shape Big(float size = 1)
    {
        var glass = Shape.Lathe(6, new(0.55f, 0.9f), new(1.05f, 2.5f), new(0.9f, 2.7f)).Flat().Paint(Palette.Gold.Lighter(0.25f)).Finish(Finish.Lamp);
        var metal = Shape.Lathe(6, new(0, 0), new(0.28f, 0), new(0.2f, 0.5f), new(0.75f, 0.75f), new(0.62f, 1), new(0, 1))
            + Shape.Lathe(6, new(0.85f, 2.45f), new(1.3f, 2.5f), new(1.15f, 2.8f), new(0.5f, 3.5f), new(0.22f, 3.7f), new(0.3f, 4), new(0, 4.3f));
        var bars = Enumerable.Range(0, 6).Select(i => Shape.Tube([new(0.6f, 0.9f, 0), new(1.1f, 2.55f, 0)], 0.09f, 3).Turn(y: i * 60 + 30));
        return (glass + Shape.Join([metal, .. bars]).Paint(Palette.Brass).Finish(Finish.Metal)).Scale(size);
    }
}
