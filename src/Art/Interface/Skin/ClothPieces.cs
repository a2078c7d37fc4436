using SkiaSharp;

namespace Art;

/// <summary>What hangs and flies: flags in the wind, clans' banners, pennants on a line, and what they are fastened to.</summary>
static class ClothPieces
{
    static readonly Color[] _pennants = [Palette.EnemySail, Palette.Parchment, Palette.OwnSail, Palette.Gold];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["FlagPole"] = new("upright, with a gilded knob; flags begin at its middle", FlagPole) { Size = new(16, 400) },
        ["BannerRod"] = new("what a large banner hangs from", (canvas, area) => Rod(canvas, area, Palette.Brass.Lighter(0.35f), Palette.Brass.Darker(0.15f))) { Size = new(400, 28) },
        ["SignalLine"] = new("a rope with pennants from one upper corner to the other; it sags as far as the area is high", SignalLine) { Size = new(960, 72), Margin = 90 },
        ["Rope"] = new("the same without pennants, to dry things on", (canvas, area) =>
        {
            var rope = Contour.Built(b => { b.MoveTo(area.Left, area.Top); b.QuadTo(area.MidX, area.Top + 2 * area.Height, area.Right, area.Top); });
            canvas.Line(rope, Palette.DeepInk, 14);
            canvas.Line(rope, Palette.Rope, 7);
        }) { Size = new(1344, 36) },
        ["Peg"] = new("fastens a thing to a rope", (canvas, area) => Rod(canvas, area, Palette.WoodLight, Palette.Wood)) { Size = new(16, 48) },
    };

    /// <summary>A region's flag in the wind, hoisted on its left side.</summary>
    public static FlatThing Flying(string country) => new("a region's flag in the wind", (canvas, area) =>
    {
        // Cut into upright strips, each as high as the wave there; so narrow that no step shows. Neighbours don't move in step.
        int strips = Math.Max(72, (int)(area.Width / 2));
        float width = area.Width / strips, phase = country.Sum(letter => letter) * 1.7f;
        float Wave(float x)
        {
            float held = Math.Max(0, 1 - 2.5f * x / area.Width);     // by the pole
            return MathF.Sin(phase - x / area.Width * 6.4f) * area.Height * 0.075f * (1 - held * held);
        }
        var upper = Enumerable.Range(0, strips + 1).Select(i => new SKPoint(area.Left + i * width, area.Top + Wave(i * width))).ToArray();
        var cloth = Contour.Polygon([.. upper, .. upper.Reverse().Select(p => new SKPoint(p.X, p.Y + area.Height))]);
        float edge = Math.Clamp(area.Height * 0.1f, 4, 10);
        canvas.Shadow(cloth, edge, edge);
        canvas.Fill(cloth, Palette.DeepInk, grown: edge);
        canvas.Within(cloth, () =>
        {
            for (int i = 0; i < strips; i++)
            {
                float x = i * width, slope = (Wave(x + width) - Wave(x)) / width * 4;
                canvas.Save();
                canvas.ClipPath(Contour.Box(Areas.At(area.Left + x, area.Top - area.Height, width + 1, area.Height * 3)), antialias: false);
                canvas.Translate(0, Wave(x + width / 2));
                NationalFlags.Draw(canvas, country, area.Inset(-1));
                // What rises towards the sun is light, what falls is in shade.
                canvas.Fill(Contour.Box(area.Inset(-9)), slope < 0 ? Palette.Foam : Palette.DeepInk, Math.Min(0.38f, Math.Abs(slope) * (slope < 0 ? 0.35f : 0.3f)));
                canvas.Restore();
            }
        });
    }) { Size = new(240, 160) };

    /// <summary>A banner in the colour of a clan's emblem, with a cream hem and its lower edge cut in. The emblem itself is laid on it.</summary>
    public static FlatThing Banner(int emblem) => new("a clan's banner", (canvas, area) =>
    {
        var colour = ClanEmblems.ColourOf(emblem);
        // Yellow turns to mud in ink, so warm cloth darkens to wood.
        var deep = colour.R > colour.B + 0.3f ? Palette.WoodDark : Palette.Ink;
        float cut = Math.Min(48, area.Width * 0.075f);
        var cloth = Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom - cut * 0.4f), new(area.MidX, area.Bottom - cut * 1.4f), new(area.Left, area.Bottom - cut * 0.4f));
        canvas.Shadow(cloth, 10, 10, 0.55f);
        canvas.Fill(cloth, Palette.DeepInk, grown: 9);
        canvas.Fade(cloth, colour.Mix(deep, 0.18f), colour.Mix(deep, 0.66f));
        int folds = Math.Clamp((int)(area.Width / 110), 2, 8);
        float each = area.Width / folds;
        canvas.Within(cloth, () =>
        {
            for (int fold = 0; fold < folds; fold++) canvas.Fill(Contour.Box(Areas.At(area.Left + (fold + 0.5f) * each, area.Top, each / 3, area.Height)), Palette.DeepInk, 0.12f);
            canvas.Line(cloth, Palette.Parchment, 14, 0.9f);
        });
    }) { Size = new(330, 480) };

    static void FlagPole(SKCanvas canvas, SKRect area)
    {
        Rod(canvas, area, Palette.Parchment, Palette.WoodLight);
        canvas.Pin(new(area.MidX, area.Top), area.Width * 0.88f, Palette.Gold);
    }

    static void Rod(SKCanvas canvas, SKRect area, Color top, Color bottom)
    {
        float width = Math.Min(area.Width, area.Height);
        var rod = Contour.Round(area, width / 2);
        canvas.Fill(rod, Palette.DeepInk, grown: Math.Min(8, width));
        canvas.Fade(rod, top, bottom);
    }

    static void SignalLine(SKCanvas canvas, SKRect area)
    {
        const float step = 72;
        float HeightAt(float x)
        {
            float part = (x - area.Left) / area.Width;
            return area.Top + area.Height * 4 * part * (1 - part);
        }
        for (int i = 0; (i + 1) * step <= area.Width; i++)
        {
            float x = area.Left + (i + 0.5f) * step;
            var flag = Contour.Polygon(new(x - 27, HeightAt(x - 27)), new(x + 27, HeightAt(x + 27)), new(x + 3, HeightAt(x) + 66));
            var cloth = _pennants[i % _pennants.Length];
            canvas.Shadow(flag, 4, 4, 0.3f);
            canvas.Fill(flag, Palette.DeepInk, grown: 7);
            canvas.Fade(flag, cloth.Lighter(0.1f), cloth.Darker(0.15f));
        }
        var rope = Contour.Built(b =>
        {
            b.MoveTo(area.Left, area.Top);
            for (float x = area.Left + 20; x < area.Right; x += 20) b.LineTo(x, HeightAt(x));
            b.LineTo(area.Right, area.Top);
        });
        canvas.Line(rope, Palette.DeepInk, 13);
        canvas.Line(rope, Palette.Rope, 6);
    }
}
