using SkiaSharp;

namespace Art;

/// <summary>What can be won, bought or taken: a card with its amount at the foot.</summary>
public static class Prizes
{
    public static void Prize(this SKCanvas canvas, SKRect area, int quality, string icon, string amount, bool taken = false, bool chosen = false) =>
        canvas.Prize(area, quality, place => Icons.Draw(canvas, icon, place), amount, taken, chosen);

    /// <param name="show">Draws the thing itself.</param>
    public static void Prize(this SKCanvas canvas, SKRect area, int quality, Action<SKRect> show, string amount, bool taken = false, bool chosen = false)
    {
        canvas.QualityCard(area, quality, chosen);
        float foot = Math.Clamp(area.Height * 0.26f, 32, 58), edge = Math.Min(16, area.Width * 0.1f);
        show(new(area.Left + edge, area.Top + edge, area.Right - edge, area.Bottom - foot - 8));
        canvas.Write(amount, new(area.Left + 10, area.Bottom - foot - 10, area.Right - 10, area.Bottom - 10), Lettering.Number.At(foot * 0.78f), 0.5f);
        if (taken) canvas.Taken(area);
    }

    /// <summary>Nothing to get here any more.</summary>
    public static void Taken(this SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Round(area, 16), Palette.DeepInk, 0.62f);
        Icons.Draw(canvas, "check", Areas.Around(area.Middle(), Math.Min(40, Math.Min(area.Width, area.Height) * 0.32f)));
    }
}
