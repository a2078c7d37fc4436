using SkiaSharp;

namespace Art;

/// <summary>What holidays bring to shop and harbour.</summary>
static class Festive
{
    static readonly Color _violet = Palette.Quality[2].Mix(Palette.OwnSail, 0.4f);

    /// <summary>Beams around the middle of the upper half, where the offer stands.</summary>
    public static void Rays(SKCanvas canvas, SKRect area)
    {
        var whole = Contour.Round(area, 16);
        canvas.Shadow(whole, 5, 6);
        canvas.Fill(whole, Palette.DeepInk, grown: 7);
        canvas.Fade(whole, Palette.Quality[2].Lighter(0.4f), Palette.Quality[2]);
        var inner = area.Inset(9);
        var middle = new SKPoint(area.MidX, area.Top + area.Height * 0.36f);
        canvas.Within(Contour.Round(inner, 9), () =>
        {
            canvas.Fade(Contour.Box(inner), _violet.Lighter(0.15f), _violet.Darker(0.35f));
            for (int i = 0; i < 12; i++) canvas.Fill(Contour.Slice(middle, area.Width + area.Height, i * 30, 15), Palette.Foam, 0.16f);
            canvas.Glow(middle, area.Width * 0.55f, Palette.Foam, 0.55f);
        });
    }

    /// <summary>A plate with a garland of pennants.</summary>
    public static void Board(SKCanvas canvas, SKRect area)
    {
        canvas.QualityCard(area, 3);
        Color[] cloth = [Palette.Gold, Palette.OwnSail, Palette.EnemySail, Palette.Confirm];
        float side = area.Width / 12;
        for (int i = 0; i < 11; i++)
        {
            float left = area.Left + side * (i + 0.55f), sag = area.Top + 8 + MathF.Sin((i + 0.5f) / 11 * MathF.PI) * area.Height * 0.08f;
            var pennant = Contour.Polygon(new(left, sag), new(left + side * 0.9f, sag), new(left + side * 0.45f, sag + side * 1.1f));
            canvas.Fill(pennant, Palette.DeepInk, grown: 4);
            canvas.Fill(pennant, cloth[i % cloth.Length]);
        }
    }

    /// <summary>A star-shaped seal with a per cent sign.</summary>
    public static void Seal(SKCanvas canvas, SKRect area)
    {
        var middle = area.Middle();
        float radius = Math.Min(area.Width, area.Height) / 2 - 4;
        var star = Contour.Polygon([.. Enumerable.Range(0, 32).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 32);
            float far = i % 2 == 0 ? radius : radius * 0.86f;
            return new SKPoint(middle.X + sin * far, middle.Y - cos * far);
        })]);
        canvas.Shadow(star, 4, 5);
        canvas.Fill(star, Palette.DeepInk, grown: 8);
        canvas.Fade(star, Palette.Warn.Lighter(0.2f), Palette.Warn);
        var sign = Contour.Built(b =>
        {
            b.AddCircle(middle.X - radius * 0.32f, middle.Y - radius * 0.28f, radius * 0.17f);
            b.AddCircle(middle.X + radius * 0.32f, middle.Y + radius * 0.28f, radius * 0.17f);
            b.MoveTo(middle.X + radius * 0.3f, middle.Y - radius * 0.45f);
            b.LineTo(middle.X - radius * 0.3f, middle.Y + radius * 0.45f);
        });
        canvas.Line(sign, Palette.DeepInk, radius * 0.3f);
        canvas.Line(sign, Palette.Foam, radius * 0.15f);
    }
}
