namespace Art;

public static class Feather
{
    /// <summary>Sawn from a board; it stands on its quill at the origin.</summary>
    public static Shape Sawn(float length, float half) => Shape.Plate(
        Outline.Mirrored(new(0, length), new(half * 0.65f, length - 0.5f), new(half, length - 1.9f), new(half * 0.5f, 0), new(0, 0)), 0.5f, 0.15f);
}
