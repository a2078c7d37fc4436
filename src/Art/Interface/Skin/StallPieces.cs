using SkiaSharp;

namespace Art;

/// <summary>What a market stall is made of, the film of the video rewards, and the puppet theatre.</summary>
static class StallPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Awning"] = new("striped cloth over a stall, hanging from a brass rod; 84 high", Awning) { Size = new(1284, 84), Margin = 30 },
        ["StallBoard"] = new("the board under goods; 24 high", (canvas, area) =>
        {
            var board = Contour.Round(area, 6);
            canvas.Shadow(board, 10, 8);
            canvas.Fill(board, Palette.DeepInk, grown: 7);
            canvas.Fade(board, Palette.WoodLight, Palette.Wood);
        }) { Size = new(1224, 24) },
        ["Strike"] = new("strikes a price out", (canvas, area) =>
            canvas.Line(Contour.Polygon(new(area.Left, area.MidY + area.Height * 0.3f), new SKPoint(area.Right, area.MidY - area.Height * 0.3f)), Palette.Warn, 9)) { Size = new(180, 48) },
        ["LampRope"] = new("hangs in two bows from one edge to the other; lamps hang on it", (canvas, area) => canvas.Line(Contour.Built(rope =>
        {
            rope.MoveTo(area.Left, area.Top);
            for (int i = 1; i <= 60; i++)
            {
                float bow = i / 30f % 1;
                rope.LineTo(area.Left + area.Width * i / 60f, area.Top + 4 * area.Height * bow * (1 - bow));
            }
        }), Palette.DeepInk, 9)) { Size = new(1920, 120) },
        ["GiftRopes"] = new("a gull's feet hold them above, a chest hangs from them below", (canvas, area) =>
        {
            foreach (float x in (float[])[area.Left, area.Right])
            {
                var rope = Contour.Polygon(new(area.MidX, area.Top), new SKPoint(x, area.Bottom));
                canvas.Line(rope, Palette.DeepInk, 16);
                canvas.Line(rope, Palette.Rope, 8);
            }
        }) { Size = new(330, 170) },
        ["Film"] = new("a strip of film from edge to edge; some 516 high", Film) { Margin = 40 },

        ["Theatre"] = new("the frame of the puppet theatre; the stage begins 36 inside", Theatre) { Size = new(1272, 750), Margin = 40 },
        ["CurtainLeft"] = new("drawn aside, in folds", (canvas, area) => Curtain(canvas, area, -1)) { Size = new(156, 678), Margin = 0 },
        ["CurtainRight"] = new("the other one", (canvas, area) => Curtain(canvas, area, 1)) { Size = new(156, 678), Margin = 0 },
        ["Valance"] = new("hangs over the stage", Valance) { Size = new(1200, 78), Margin = 6 },
    };

    static void Awning(SKCanvas canvas, SKRect area)
    {
        int stripes = Math.Max(4, (int)(area.Width / 72));
        float width = area.Width / stripes;
        canvas.Shadow(Contour.Box(area), 10, 12);
        for (int pass = 0; pass < 2; pass++)
            for (int i = 0; i < stripes; i++)
            {
                var stripe = Contour.Round(Areas.At(area.Left + i * width, area.Top - 40, width, area.Height + 40), width / 2);
                var cloth = i % 2 == 0 ? Palette.EnemySail : Palette.Parchment;
                canvas.Within(Contour.Box(new(area.Left - 12, area.Top, area.Right + 12, area.Bottom + 12)), () =>
                {
                    if (pass == 0) canvas.Fill(stripe, Palette.DeepInk, grown: 9);
                    else canvas.Fade(stripe, cloth.Lighter(0.1f), cloth.Darker(0.16f));
                });
            }
        var rod = Contour.Round(Areas.At(area.Left - 12, area.Top - 8, area.Width + 24, 18), 9);
        canvas.Fill(rod, Palette.DeepInk, grown: 7);
        canvas.Fade(rod, Palette.Brass.Lighter(0.3f), Palette.Brass.Darker(0.1f));
    }

    static void Film(SKCanvas canvas, SKRect area)
    {
        var film = Contour.Box(area);
        canvas.Shadow(film, 14, 20, 0.7f);
        canvas.Fill(film, Palette.DeepInk, grown: 9);
        canvas.Fade(film, Palette.Ink.Mix(Palette.SeaMiddle, 0.2f), Palette.DeepInk);
        foreach (float y in (float[])[area.Top + 18, area.Bottom - 54])
            for (float x = area.Left + 12; x < area.Right; x += 72)
            {
                var hole = Contour.Round(Areas.At(x, y, 42, 36), 9);
                canvas.Fill(hole, Palette.DeepInk, grown: 6);
                canvas.Fade(hole, Palette.ParchmentShade, Palette.Parchment);
            }
    }

    static void Theatre(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area, 30);
        canvas.Shadow(frame, 16, 26, 0.7f);
        canvas.Fill(frame, Palette.DeepInk, grown: 10);
        canvas.Fade(frame, Palette.WoodLight, Palette.Wood);
        canvas.Line(Contour.Round(area.Inset(15), 20), Palette.Brass.Lighter(0.2f), 4);
        canvas.Fill(Contour.Box(area.Inset(36)), Palette.DeepInk, grown: 8);
        const int lights = 9;
        for (int i = 0; i < lights; i++)
        {
            var light = new SKPoint(area.Left + 96 + i * (area.Width - 192) / (lights - 1), area.Bottom - 15);
            canvas.Glow(new(light.X, light.Y - 12), 54, Palette.Gold, 0.8f);
            canvas.Pin(light, 12, Palette.Gold.Lighter(0.3f));
        }
    }

    static void Curtain(SKCanvas canvas, SKRect area, int side)
    {
        const int folds = 4;
        for (int i = folds - 1; i >= 0; i--)
        {
            float outer = side < 0 ? area.Left : area.Right, wide = area.Width / folds;
            float X(float part) => outer - side * part * wide;
            var fold = Contour.Built(line =>
            {
                line.MoveTo(X(i - 0.2f), area.Top);
                line.LineTo(X(i + 1), area.Top);
                // Gathered by a cord at two thirds.
                line.CubicTo(X(i + 1), area.Top + area.Height * 0.4f, X((i + 1) * 0.5f), area.Top + area.Height * 0.5f, X((i + 1) * 0.46f), area.Top + area.Height * 0.64f);
                line.CubicTo(X((i + 1) * 0.56f), area.Top + area.Height * 0.8f, X((i + 1) * 0.7f), area.Bottom - 60, X((i + 1) * 0.72f), area.Bottom);
                line.LineTo(X(-0.2f), area.Bottom);
                line.LineTo(X(-0.2f), area.Top);
                line.Close();
            });
            canvas.Fill(fold, Palette.DeepInk, 0.8f, grown: 8);
            canvas.Fade(fold, Palette.EnemySail.Lighter(0.12f - i * 0.05f), Palette.EnemySail.Darker(0.25f + i % 2 * 0.15f));
        }
        var cord = Contour.Round(Areas.At(side < 0 ? area.Left - 12 : area.Right - 72, area.Top + area.Height * 0.62f, 84, 24), 10);
        canvas.Fill(cord, Palette.DeepInk, grown: 7);
        canvas.Fade(cord, Palette.Gold.Lighter(0.3f), Palette.Brass.Darker(0.1f));
    }

    static void Valance(SKCanvas canvas, SKRect area)
    {
        const int bows = 10;
        float width = area.Width / bows;
        canvas.Within(Contour.Box(new(area.Left - 6, area.Top, area.Right + 6, area.Bottom + 6)), () =>
        {
            for (int i = 0; i < bows; i++) canvas.Fill(Bow(i, 0), Palette.DeepInk, grown: 9);
            for (int i = 0; i < bows; i++)
            {
                canvas.Fade(Bow(i, 0), Palette.EnemySail.Lighter(0.15f), Palette.EnemySail.Darker(0.2f));
                canvas.Line(Bow(i, 9), Palette.Gold, 4);
            }
        });

        SKPath Bow(int i, float inside) =>
            Contour.Round(Areas.At(area.Left + i * width + inside, area.Top - 60, width - 2 * inside, area.Height + 60 - inside * 1.3f), width * 0.48f - inside);
    }
}
