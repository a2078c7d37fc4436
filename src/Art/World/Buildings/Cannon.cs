namespace Art;

/// <summary>A short fat gun for walls and rafts; it looks to +z and turns around its origin.</summary>
public static class Cannon
{
    public static Shape Barrel(float length)
    {
        float r = length * 0.22f;
        var tube = Shape.Lathe(10, new(0, -r), new(r * 0.8f, -r * 0.7f), new(r, 0), new(r * 0.76f, length * 0.82f),
            new(r * 1.06f, length * 0.87f), new(r * 1.06f, length), new(r * 0.66f, length), new(r * 0.6f, length * 0.7f), new(0, length * 0.7f))
            .Paint(Palette.Iron.Lighter(0.06f)).Finish(Finish.Iron);
        var hoop = Shape.Lathe(10, new(r * 0.9f, length * 0.36f), new(r * 0.98f, length * 0.37f), new(r * 0.96f, length * 0.48f), new(r * 0.85f, length * 0.49f))
            .Paint(Palette.Brass).Finish(Finish.Metal);
        return (tube + hoop).Turn(x: 90);
    }
}
