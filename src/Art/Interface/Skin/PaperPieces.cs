using SkiaSharp;

namespace Art;

/// <summary>Things of paper: what is read, and what is unwrapped.</summary>
static class PaperPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Scroll"] = new("rules are read from it: rolled up at both ends, its paper 48 narrower on each side", Scroll) { Size = new(1104, 930), Ground = Ground.Paper },
        ["Blueprint"] = new("a shipwright's plan", Blueprint) { Size = new(900, 700) },
        ["Pointer"] = new("leads from what is said about a thing to its place, which is at its right end", Pointer) { Size = new(200, 30) },

        ["Parcel1"] = Parcel(Palette.Confirm.Mix(Palette.SeaMiddle, 0.35f), Palette.Parchment),
        ["Parcel2"] = Parcel(Palette.OwnSail, Palette.Gold),
        ["Parcel3"] = Parcel(Palette.Quality[2].Mix(Palette.OwnSail, 0.35f), Palette.Action),
    };

    static void Scroll(SKCanvas canvas, SKRect area)
    {
        var paper = Contour.Box(new(area.Left + 48, area.Top + 30, area.Right - 48, area.Bottom - 30));
        var inside = paper.Bounds;
        canvas.Shadow(paper, 18, 24, 0.7f);
        canvas.Fill(paper, Palette.DeepInk, grown: 10);
        canvas.Fade(paper, Palette.Parchment, Palette.Parchment.Mix(Palette.ParchmentShade, 0.6f));
        // Shade where the paper leaves the roll.
        canvas.Fade(Contour.Box(inside.FromTop(78)), Palette.Wood, Palette.Wood, 0.65f, 0);
        canvas.Fade(Contour.Box(inside.FromBottom(78)), Palette.Wood, Palette.Wood, 0, 0.5f);
        foreach (var end in (SKRect[])[area.FromTop(66), area.FromBottom(66)])
        {
            var rod = Contour.Round(new(end.Left - 12, end.MidY - 15, end.Right + 12, end.MidY + 15), 12);
            canvas.Fill(rod, Palette.DeepInk, grown: 11);
            canvas.Fade(rod, Palette.Brass.Lighter(0.3f), Palette.Brass.Mix(Palette.ActionLip, 0.5f));
            var roll = Contour.Round(end.Inset(27, 0), 27);
            canvas.Shadow(roll, 9, 9, 0.5f);
            canvas.Fill(roll, Palette.DeepInk, grown: 11);
            canvas.Fade(roll, Palette.Parchment.Lighter(0.4f), Palette.ParchmentShade.Mix(Palette.Wood, 0.45f));
        }
    }

    static void Blueprint(SKCanvas canvas, SKRect area)
    {
        const float grid = 36;
        var sheet = Contour.Round(area, 8);
        canvas.Fill(sheet, Palette.DeepInk, grown: 6);
        canvas.Fade(sheet, Palette.OwnSail.Mix(Palette.SeaDeep, 0.45f), Palette.OwnSail.Mix(Palette.SeaDeep, 0.72f));
        canvas.Within(sheet, () =>
        {
            canvas.Glow(area.Middle(), area.Width * 0.4f, Palette.Own, 0.35f);
            for (int i = 1; i * grid < area.Width; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + i * grid, area.Top, 2, area.Height)), Palette.Own, i % 4 == 0 ? 0.22f : 0.09f);
            for (int i = 1; i * grid < area.Height; i++) canvas.Fill(Contour.Box(Areas.At(area.Left, area.Top + i * grid, area.Width, 2)), Palette.Own, i % 4 == 0 ? 0.22f : 0.09f);
        });
    }

    static void Pointer(SKCanvas canvas, SKRect area)
    {
        var end = new SKPoint(area.Right - 15, area.MidY);
        var line = Contour.Polygon(new(area.Left, area.MidY), end);
        canvas.Line(line, Palette.DeepInk, 12);
        canvas.Line(line, Palette.Gold.Lighter(0.3f), 5);
        canvas.Fill(Contour.Disc(end, 15), Palette.DeepInk);
        canvas.Fill(Contour.Disc(end, 11), Palette.Gold.Lighter(0.3f));
        canvas.Fill(Contour.Disc(end, 5), Palette.DeepInk);
    }

    /// <summary>Tied with a ribbon. The bow stands above the area; the card with what is in it is tucked under, a tenth narrower on each side.</summary>
    static FlatThing Parcel(Color paper, Color ribbon) => new("a present in paper", (canvas, area) =>
    {
        float size = area.Width, lid = size * 0.2f;
        SKRect body = new(area.Left + size * 0.03f, area.Top + lid * 0.6f, area.Right - size * 0.03f, area.Bottom), top = area.FromTop(lid);
        var box = Contour.Round(body, size * 0.04f);
        canvas.Shadow(box, 18, 18, 0.6f);
        canvas.Fill(box, Palette.DeepInk, grown: 12);
        canvas.Fade(box, paper, paper.Mix(Palette.Ink, 0.4f));
        canvas.Within(box, () =>
        {
            for (int i = 0; i < 60; i++)
                canvas.Fill(Contour.Disc(new(body.Left + (i % 6 + i / 6 % 2 * 0.5f + 0.25f) * size * 0.165f, body.Top + (i / 6 + 0.7f) * size * 0.15f), size * 0.017f), Palette.Foam, 0.28f);
            canvas.Fade(Contour.Box(new(body.Left, top.Bottom, body.Right, top.Bottom + 24)), Palette.DeepInk, Palette.DeepInk, 0.5f, 0);
            Ribbon(canvas, new(area.MidX - size * 0.09f, body.Top, area.MidX + size * 0.09f, body.Bottom), ribbon);
        });
        var cover = Contour.Round(top, size * 0.04f);
        canvas.Fill(cover, Palette.DeepInk, grown: 12);
        canvas.Fade(cover, paper.Lighter(0.3f), paper.Lighter(0.05f));
        canvas.Within(cover, () => Ribbon(canvas, new(area.MidX - size * 0.09f, top.Top, area.MidX + size * 0.09f, top.Bottom), ribbon.Lighter(0.1f)));
        Bow(canvas, new(area.MidX, area.Top + 3), size * 0.2f, ribbon);
    }) { Size = new(400, 558), Margin = 110 };

    static void Ribbon(SKCanvas canvas, SKRect area, Color colour)
    {
        canvas.Fill(Contour.Box(area.Inset(-5, 0)), Palette.DeepInk, 0.8f);
        canvas.Fade(Contour.Box(area), colour.Lighter(0.1f), colour.Darker(0.15f));
        canvas.Fill(Contour.Box(area.FromLeft(area.Width * 0.2f)), Palette.Foam, 0.35f);
    }

    static void Bow(SKCanvas canvas, SKPoint knot, float size, Color colour)
    {
        foreach (int side in (int[])[-1, 1])
        {
            SKPoint P(float x, float y) => new(knot.X + side * x * size, knot.Y + y * size);
            var loop = Contour.Built(b =>
            {
                b.MoveTo(P(0, 0.1f));
                b.CubicTo(P(0.5f, -0.95f), P(1.55f, -1.05f), P(1.5f, -0.35f));
                b.CubicTo(P(1.45f, 0.3f), P(0.6f, 0.4f), P(0, 0.1f));
                b.Close();
            });
            canvas.Fill(loop, Palette.DeepInk, grown: 12);
            canvas.Fade(loop, colour.Lighter(0.25f), colour.Darker(0.1f));
            canvas.Fill(Contour.Built(b =>
            {
                b.MoveTo(P(0.35f, -0.08f));
                b.CubicTo(P(0.7f, -0.6f), P(1.2f, -0.66f), P(1.18f, -0.32f));
                b.CubicTo(P(1.15f, -0.02f), P(0.7f, 0.08f), P(0.35f, -0.08f));
                b.Close();
            }), colour.Mix(Palette.WoodDark, 0.5f));
        }
        var middle = Contour.Round(new(knot.X - size * 0.27f, knot.Y - size * 0.26f, knot.X + size * 0.27f, knot.Y + size * 0.3f), size * 0.13f);
        canvas.Fill(middle, Palette.DeepInk, grown: 11);
        canvas.Fade(middle, colour.Lighter(0.35f), colour);
    }
}
