using SkiaSharp;

namespace Art;

/// <summary>A banner in the colour of a clan's emblem, with a cream hem and its lower edge cut in.</summary>
static class ClanCloth
{
    public static void Draw(SKCanvas canvas, SKRect area, int emblem, int folds)
    {
        var colour = ClanEmblems.ColourOf(emblem);
        // Yellow turns to mud in ink, so warm cloth darkens to wood.
        var deep = colour.R > colour.B + 0.3f ? Palette.WoodDark : Palette.Ink;
        float cut = area.Width * 0.075f;
        var cloth = Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom - cut * 0.4f), new(area.MidX, area.Bottom - cut * 1.4f), new(area.Left, area.Bottom - cut * 0.4f));
        canvas.Shadow(cloth, 10, 10, 0.55f);
        canvas.Fill(cloth, Palette.DeepInk, grown: 9);
        canvas.Fade(cloth, colour.Mix(deep, 0.18f), colour.Mix(deep, 0.66f));
        float each = area.Width / folds;
        canvas.Within(cloth, () =>
        {
            for (int fold = 0; fold < folds; fold++) canvas.Fill(Contour.Box(Areas.At(area.Left + (fold + 0.5f) * each, area.Top, each / 3, area.Height)), Palette.DeepInk, 0.12f);
            canvas.Line(cloth, Palette.Parchment, 14, 0.9f);
        });
    }

    /// <summary>What a large banner hangs from.</summary>
    public static void Rod(SKCanvas canvas, SKRect area)
    {
        var rod = Contour.Round(area, area.Height / 2);
        canvas.Fill(rod, Palette.DeepInk, grown: 8);
        canvas.Fade(rod, Palette.Brass.Lighter(0.35f), Palette.Brass.Darker(0.15f));
    }
}
