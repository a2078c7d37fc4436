using SkiaSharp;

namespace Art;

public sealed partial class ScreenExpedition
{
    static void DrawChart(SKCanvas canvas, SKRect area)
    {
        var paper = Contour.Built(b =>
        {
            b.MoveTo(area.Left - 20, area.Top);
            for (int i = 0; i <= 24; i++) b.LineTo(i * 80, area.Top + 12 * Noise.At(i, 1));
            b.LineTo(area.Right + 20, area.Bottom);
            for (int i = 24; i >= 0; i--) b.LineTo(i * 80, area.Bottom - 14 * Noise.At(i, 2));
            b.Close();
        });
        canvas.Shadow(paper, 16, 22, 0.6f);
        canvas.Fill(paper, Palette.WoodDark, grown: 8);
        canvas.Fade(paper, Palette.Parchment, Palette.ParchmentShade.Mix(Palette.Parchment, 0.3f));
        canvas.Within(paper, () =>
        {
            // Squares and old waves: ink that has faded.
            for (int x = 0; x < 12; x++) canvas.Fill(Contour.Box(Areas.At(x * 192 - 60, area.Top, 3, area.Height)), Palette.WoodLight, 0.3f);
            for (int y = 0; y < 4; y++) canvas.Fill(Contour.Box(Areas.At(0, area.Top + 84 + y * 174, 1920, 3)), Palette.WoodLight, 0.3f);
            foreach (var at in Enumerable.Range(0, 48).Select(i => new SKPoint(1920 * Noise.At(i, 4), area.Top + 40 + (area.Height - 80) * Noise.At(i, 5))))
                if (!_chapters.Any(c => Math.Abs(c.At.X - at.X) < 210 && at.Y > c.At.Y)) DrawWave(canvas, at);
            DrawRose(canvas, new(210, 720), 78);
            DrawRose(canvas, new(1716, 748), 56);
            canvas.Line(paper, Palette.WoodLight, 26, 0.35f);
        });
    }

    static void DrawRose(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Line(Contour.Disc(middle, radius * 0.72f), Palette.WoodLight, 5, 0.7f);
        for (int i = 0; i < 8; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 45, middle.X, middle.Y);
            float length = i % 2 == 0 ? radius : radius * 0.6f;
            canvas.Fill(Contour.Polygon(middle, new(middle.X - radius * 0.14f, middle.Y - radius * 0.2f), new(middle.X, middle.Y - length)), Palette.Wood, 0.65f);
            canvas.Fill(Contour.Polygon(middle, new(middle.X + radius * 0.14f, middle.Y - radius * 0.2f), new(middle.X, middle.Y - length)), Palette.WoodLight, 0.65f);
            canvas.Restore();
        }
    }

    static void DrawWave(SKCanvas canvas, SKPoint at) => canvas.Line(Contour.Built(b =>
    {
        b.MoveTo(at.X - 30, at.Y);
        b.QuadTo(at.X - 15, at.Y - 14, at.X, at.Y);
        b.QuadTo(at.X + 15, at.Y - 14, at.X + 30, at.Y);
    }), Palette.SeaMiddle, 4, 0.28f);

    /// <summary>The rest of the chart is wound on two rods.</summary>
    static void DrawRollers(SKCanvas canvas, SKRect area)
    {
        foreach (float x in (float[])[0, 1920])
        {
            var rod = Contour.Round(Areas.At(x - 34, area.Top - 24, 68, area.Height + 48), 26);
            canvas.Shadow(rod, 0, 18, 0.7f);
            canvas.Fill(rod, Palette.DeepInk, grown: 9);
            canvas.Fade(rod, Palette.Parchment, Palette.ParchmentShade);
            canvas.Fill(Contour.Box(Areas.At(x < 900 ? x + 10 : x - 34, area.Top - 10, 24, area.Height + 20)), Palette.Wood, 0.35f);
            foreach (float y in (float[])[area.Top - 36, area.Bottom + 12])
            {
                var knob = Contour.Round(Areas.At(x - 42, y, 84, 30), 12);
                canvas.Fill(knob, Palette.DeepInk, grown: 8);
                canvas.Fade(knob, Palette.Brass.Lighter(0.3f), Palette.Brass.Darker(0.15f));
            }
        }
    }
}
