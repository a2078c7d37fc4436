namespace Art;

/// <summary>A basket on a post from which the captain looks over her stern, to be seen by friend and foe. Its floor is the origin.</summary>
public static class Pulpit
{
    public static Shape Build(float height)
    {
        var post = Shape.Lathe(8, new(0.75f, -height), new(0.6f, -0.6f), new(1.3f, 0)).Paint(Palette.Wood.Darker(0.1f), Palette.WoodLight);
        var basket = Shape.Lathe(12, new(1.2f, -0.4f), new(2, 0.1f), new(2.35f, 1.9f), new(2.05f, 1.9f), new(1.75f, 0.2f), new(0, 0.05f)).Paint(Palette.Wood, Palette.WoodLight);
        var rim = Shape.Lathe(12, new(2, 1.7f), new(2.5f, 1.75f), new(2.5f, 2.2f), new(2, 2.25f)).Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join(post, basket, rim);
    }
}
