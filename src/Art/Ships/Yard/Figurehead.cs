namespace Art;

public static class Figurehead
{
    /// <summary>A painted wooden eye that looks to +z. The spark of light in it is what makes a figurehead alive.</summary>
    public static Shape Eye(float radius, Color iris)
    {
        var white = Shape.Lathe(10, new(1, -0.5f), new(1, 0), new(0.78f, 0.28f)).Paint(Palette.Foam);
        var ring = Shape.Lathe(10, new(0.8f, 0.2f), new(0.74f, 0.34f), new(0.5f, 0.5f)).Paint(iris);
        var pupil = Shape.Lathe(8, new(0.52f, 0.46f), new(0.3f, 0.6f), new(0, 0.64f)).Paint(Palette.DeepInk);
        var spark = Shape.Ball(0.19f, 6).Move(-0.24f, 0.56f, -0.26f).Paint(Palette.Foam);
        return Shape.Join(white, ring, pupil, spark).Turn(x: 90).Scale(radius).Finish(Finish.Lacquer);
    }
}
