namespace Art;

/// <summary>A boardwalk on posts. It begins at the origin, 2.6 m over the water, and runs to -z.</summary>
public static class Pier
{
    public const float Height = 2.6f;

    public static Shape Build(float length, float width = 5, bool lamp = true)
    {
        int boards = Math.Max(2, (int)(length / 2.1f)), bays = Math.Max(1, (int)(length / 9));
        var deck = Enumerable.Range(0, boards).Select(i => Shape.Box(width + 0.9f * Noise.At(i, 3), 0.55f, length / boards - 0.16f, 0.12f)
            .Turn(y: 3 * Noise.At(i, 4) - 1.5f).Move(0, Height, -(i + 0.5f) * length / boards)
            .Paint(Palette.WoodLight.Mix(Palette.Wood, 0.7f * Noise.At(i, 5)).Lighter(0.12f)));
        var posts = Enumerable.Range(0, bays + 1).Select(i => Shape.Tube([new(width / 2, -4, 0), new(width / 2, Height + 1.3f, 0)], 0.5f, 6)
            .WithMirror().Move(0, 0, -0.8f - i * (length - 1.6f) / bays).Paint(Palette.WoodDark, Palette.Wood));
        return Shape.Join([.. deck, .. posts, .. lamp ? [Lamp.Post(7).Move(-width / 2, Height, 1.6f - length)] : Array.Empty<Shape>()]);
    }
}
