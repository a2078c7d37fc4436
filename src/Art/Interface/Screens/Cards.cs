using SkiaSharp;

namespace Art;

/// <summary>Ships and captains as cards, wherever they are chosen, compared or won.</summary>
static class Cards
{
    public static void Ship(SKCanvas canvas, SKRect area, Toy ship, int quality, int level, bool chosen = false) =>
        Draw(canvas, area, new Cutout(ship, heading: 222), ship.GetType().Name, quality, level, chosen);

    public static void Captain(SKCanvas canvas, SKRect area, Figurine captain, string name, int quality, int level, bool chosen = false) =>
        Draw(canvas, area, new Cutout(captain, heading: 188, pitch: 4, upper: 0.58f), name, quality, level, chosen);

    static void Draw(SKCanvas canvas, SKRect area, Cutout toy, string name, int quality, int level, bool chosen)
    {
        canvas.QualityCard(area, quality, chosen);
        toy.Draw(canvas, new(area.Left + 10, area.Top + 16, area.Right - 10, area.Bottom - 52));
        canvas.Write(name, new(area.Left + (level > 0 ? 54 : 12), area.Bottom - 52, area.Right - 12, area.Bottom - 12), Lettering.Title.At(Math.Max(26, area.Width * 0.13f)), level > 0 ? 0.4f : 0.5f);
        if (level > 0) canvas.LevelShield(Areas.At(area.Left - 4, area.Bottom - 62, 52, 60), level);
    }
}
