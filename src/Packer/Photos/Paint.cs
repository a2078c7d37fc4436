namespace Packer;

/// <summary>Paints a part anew as the game's shader does: its dark, middle and light tones change, gold may remain.</summary>
static class Paint
{
    public static Shape Over(Shape shape, Material material)
    {
        var corners = (Vertex[])shape.Vertices.Clone();
        for (int i = 0; i < corners.Length; i++)
        {
            ref var corner = ref corners[i];
            var old = corner.Color;
            float tone = old.R * 0.32f + old.G * 0.5f + old.B * 0.18f;
            bool isGold = material.KeepsGold && old is { R: >= 0.75f, G: >= 0.5f, B: <= 0.42f };
            var fresh = material.Dark.Mix(material.Middle, Math.Min(tone * 2.4f, 1)).Mix(material.Light, Math.Clamp(tone * 2.2f - 1, 0, 1));
            if (!isGold) corner.Color = old.Mix(fresh, material.Cover);
            corner.Finish = corner.Finish with { Gloss = Math.Min(1, corner.Finish.Gloss + material.Gloss) };
        }
        return new(corners, shape.Triangles);
    }
}
