namespace Art;

/// <summary>Few large facets, each a little lighter or darker, so that it sparkles without any light.</summary>
public sealed class Gem : Toy
{
    public override Model Make() => new Model("gem", Cut(1, Palette.Gem)).Shaded();

    /// <summary>Stands on its point; the table looks up.</summary>
    public static Shape Cut(float radius, Color colour)
    {
        var stone = Shape.Lathe(8, new(0, -0.95f), new(1, 0.12f), new(0.94f, 0.26f), new(0.58f, 0.62f), new(0, 0.62f)).Flat();
        return stone.Scale(radius).Paint(v => colour.Mix(v.Normal.X + v.Normal.Y * 0.7f - v.Normal.Z * 0.4f > 0.35f
            ? Palette.Foam : Palette.DeepInk, MathF.Abs(MathF.Sin(v.Normal.X * 7 + v.Normal.Z * 4)) * 0.42f))
            .Finish(new Finish(Gloss: 0.4f, Glow: 0.3f));
    }
}
