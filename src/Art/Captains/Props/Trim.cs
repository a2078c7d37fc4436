namespace Art;

/// <summary>Small parts of clothes and tools that many captains wear.</summary>
static class Trim
{
    public static Shape Gilded(this Shape part) => part.Paint(Palette.Brass).Finish(Finish.Metal);

    /// <summary>Round, its face to -z.</summary>
    public static Shape Button(float radius) =>
        Shape.Lathe(8, new(radius, 0), new(radius, 0.01f), new(radius * 0.7f, 0.02f), new(0, 0.02f)).Turn(x: -90).Gilded();

    /// <summary>A frame around a pin, its face to -z.</summary>
    public static Shape Buckle(float size) =>
        (Shape.Box(size, size * 0.85f, 0.03f, 0.01f).Paint(Palette.Brass) + Shape.Box(size * 0.52f, size * 0.4f, 0.035f, 0).Paint(Palette.WoodDark))
            .Finish(Finish.Metal);

    /// <summary>A belt with its buckle, between two heights.</summary>
    public static Shape Belt(Build build, float from, float to, float loose, Color leather, float buckle) =>
        build.Wear(from, to, loose, 1).Paint(leather) + Buckle(buckle).On(build, (from + to) / 2, 0, loose + 0.014f);

    /// <summary>A round pole with the hand at the origin.</summary>
    public static Shape Pole(Build build, float down, float up, float radius, Color wood) =>
        Shape.Lathe(build.Sides(7), new(0, -down), new(radius, -down + 0.01f), new(radius, up)).Paint(wood);

    /// <summary>Sets what looks to -z onto the trunk, looking outwards.</summary>
    public static Shape On(this Shape part, Build build, float up, float angle, float loose) => part.Turn(y: 180 - angle).Move(build.On(up, angle, loose));
}
