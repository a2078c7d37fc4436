using SkiaSharp;

namespace Art;

/// <summary>One of the crew, as a card in the colour of the place where he serves.</summary>
/// <param name="Place">1 the deck, 2 the guns, 3 the special weapon.</param>
/// <param name="Level">1 to 6.</param>
/// <param name="Face">Number of the face icon.</param>
/// <param name="Icon">What he makes better.</param>
sealed record Sailor(string Name, int Place, int Level, int Face, string Icon)
{
    public static Color ColourOf(int place) => place switch { 1 => Palette.OwnSail, 2 => Palette.Confirm.Mix(Palette.SeaBright, 0.25f), _ => Palette.Quality[2].Mix(Palette.OwnSail, 0.3f) };

    public void Draw(SKCanvas canvas, SKRect area, bool chosen = false)
    {
        float size = area.Width;
        var colour = ColourOf(Place);
        var whole = Contour.Round(area, size * 0.13f);
        canvas.Shadow(whole, 4, 5);
        canvas.Fill(whole, Palette.DeepInk, grown: 6);
        if (chosen) canvas.Line(Contour.Round(area.Inset(-6), size * 0.16f), Palette.Gold.Lighter(0.3f), 6);
        canvas.Fade(whole, colour.Lighter(0.5f), colour.Darker(0.15f));
        canvas.Fade(Contour.Round(area.Inset(size * 0.055f), size * 0.09f), colour.Lighter(0.2f), colour.Darker(0.45f));
        Icons.Draw(canvas, $"face-{Face}", Areas.At(area.Left + size * 0.13f, area.Top + size * 0.1f, size * 0.74f, size * 0.74f));
        Icons.Draw(canvas, Icon, Areas.At(area.Right - size * 0.46f, area.Bottom - size * 0.44f, size * 0.4f, size * 0.4f));
        canvas.Write($"{Level}", Areas.At(area.Left + size * 0.08f, area.Bottom - size * 0.42f, size * 0.36f, size * 0.36f), Lettering.Number.At(size * 0.32f), 0.5f);
    }
}
