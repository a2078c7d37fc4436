using SkiaSharp;

namespace Art;

/// <summary>On the ship that the guns follow. It tightens and widens all the time; a salvo at its tightest hits best.</summary>
static class TargetMark
{
    /// <param name="open">0 tight, 1 wide.</param>
    /// <param name="reload">What the guns still have to wait, as a share; there is no ring when they are ready.</param>
    /// <param name="bolts">Ships with a crossbow: how far its bolts scatter, from 0 to 1.</param>
    public static void Draw(SKCanvas canvas, SKPoint at, float open, int metres, float reload = 0, float? bolts = null)
    {
        float half = 56 + 34 * open, rim = reload > 0 || bolts is not null ? half * 1.42f + 18 : half;
        var colour = Palette.Gold.Mix(Palette.Parchment, open);
        if (reload > 0) canvas.Ring(at, rim, 8, reload, Palette.Parchment);
        for (int corner = 0; corner < 4; corner++)
        {
            float x = corner % 2 == 0 ? -half : half, y = corner < 2 ? -half : half, arm = 30;
            var hook = Contour.Built(b =>
            {
                b.MoveTo(at.X + x, at.Y + y - MathF.CopySign(arm, y));
                b.LineTo(at.X + x, at.Y + y);
                b.LineTo(at.X + x - MathF.CopySign(arm, x), at.Y + y);
            });
            canvas.Line(hook, Palette.DeepInk, 17, 0.85f);
            canvas.Line(hook, colour, 9);
            Inwards(canvas, at, half, corner * 90, colour);
        }
        if (bolts is { } spread) Crosshair(canvas, at, rim + 16 + 50 * spread);
        canvas.Write($"{metres}m", Areas.At(at.X - 80, at.Y + rim + 18, 160, 36), Lettering.Title.At(28), 0.5f);
    }

    /// <summary>Near enough for the fullest damage: four arrows more.</summary>
    static void Inwards(SKCanvas canvas, SKPoint at, float half, float turn, Color colour)
    {
        canvas.Save();
        canvas.RotateDegrees(turn, at.X, at.Y);
        var arrow = Contour.Polygon(new(at.X - 12, at.Y - half - 8), new(at.X + 12, at.Y - half - 8), new(at.X, at.Y - half + 10));
        canvas.Fill(arrow, Palette.DeepInk, 0.85f, grown: 9);
        canvas.Fill(arrow, colour, grown: 2);
        canvas.Restore();
    }

    /// <summary>Two barbs that close in from the sides.</summary>
    static void Crosshair(SKCanvas canvas, SKPoint at, float spread)
    {
        canvas.Fill(Contour.Disc(at, 7), Palette.DeepInk, grown: 7);
        canvas.Fill(Contour.Disc(at, 7), Palette.Warn);
        foreach (float side in (float[])[-1, 1])
        {
            var barb = Contour.Polygon(new(at.X + side * spread, at.Y), new(at.X + side * (spread + 44), at.Y - 20), new(at.X + side * (spread + 32), at.Y), new(at.X + side * (spread + 44), at.Y + 20));
            canvas.Fill(barb, Palette.DeepInk, grown: 10);
            canvas.Fill(barb, Palette.Warn, grown: 2);
        }
    }

    /// <summary>Over whoever was hit. A critical hit bursts.</summary>
    public static void Hit(SKCanvas canvas, SKPoint at, int damage, bool critical)
    {
        float size = critical ? 56 : 40;
        if (critical)
        {
            var burst = Contour.Polygon([.. Enumerable.Range(0, 24).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24 + 0.1f);
                float reach = i % 2 == 0 ? 1 : 0.74f;
                return new SKPoint(at.X + sin * reach * 98, at.Y - cos * reach * 58);
            })]);
            canvas.Fill(burst, Palette.DeepInk, grown: 9);
            canvas.Fade(burst, Palette.Warn, Palette.EnemySail);
        }
        canvas.Write($"{damage}", Areas.At(at.X - 90, at.Y - size / 2, 180, size), critical ? Lettering.Damage.At(size) : Lettering.Damage.At(size).In(Palette.Parchment), 0.5f);
    }
}
