namespace Art;

public static class Snow
{
    /// <summary>A thick layer on all that looks up: lifted, so that it softens the silhouette too.</summary>
    public static Shape Lie(Shape thing, float depth = 0.45f)
    {
        var (above, below) = thing.Divide(v => v.Normal.Y - 0.45f);
        return below + above.Move(0, depth, 0).Paint(Palette.Foam) + above.Paint(Palette.Foam);
    }
}
