using SkiaSharp;

namespace Art;

public sealed partial class ScreenResult
{
    /// <summary>Her experience has just run over the end of the bar: a new level, and the rest starts the next one.</summary>
    static void DrawShip(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        SKPoint shield = new(area.Left + 114, area.MidY - 18);
        canvas.Glow(shield, 170, Palette.Own.Lighter(0.4f), 0.6f);
        canvas.LevelShield(Areas.At(shield.X - 78, shield.Y - 96, 156, 180), 13);
        Icons.Draw(canvas, "upgrade", Areas.At(shield.X + 36, shield.Y - 108, 72, 72));

        var text = new SKRect(area.Left + 228, area.Top + 24, area.Right - 228, area.Bottom - 24);
        canvas.Write("Falcon", text.FromTop(60), Lettering.Heading.At(48));
        canvas.Write("+60", text.FromTop(60), Lettering.Title.At(40).In(Palette.Own.Lighter(0.35f)), 1);
        canvas.Bar(Areas.At(text.Left + 3, text.Top + 84, text.Width - 6, 42), 0.38f, Palette.Own);

        var pack = Areas.At(area.Right - 192, area.Top + 30, 156, area.Height - 60);
        canvas.Prize(pack, 1, "experience", "+2");
    }

    /// <summary>Picked up from the water; a day brings only so many.</summary>
    static void DrawGems(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        Icons.Draw(canvas, "gems", Areas.At(area.Left + 24, area.MidY - 45, 90, 90));
        canvas.Write("+1", Areas.At(area.Left + 126, area.Top + 12, 120, 60), Lettering.Heading.At(48));
        canvas.Count(Areas.At(area.Left + 129, area.Top + 78, area.Width - 159, 30), 6, 10, Palette.Gem.Darker(0.2f));
        Icons.Draw(canvas, "help", Areas.At(area.Right - 78, area.Top + 18, 48, 48));
    }
}
