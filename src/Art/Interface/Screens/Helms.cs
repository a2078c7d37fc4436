using SkiaSharp;

namespace Art;

/// <summary>Under the left thumb: the ship is steered by a tiller or, for those who choose it, by a wheel.</summary>
static class Helms
{
    /// <summary>Full rudder, in degrees from straight ahead.</summary>
    const float Full = 50;

    /// <summary>Its pivot lies on the screen's lower edge; the arrow tells which way she turns.</summary>
    public static void Tiller(SKCanvas canvas, float x, float turned, bool frozen = false)
    {
        SKPoint pivot = new(x, 1092);
        const float reach = 216;
        canvas.Line(Contour.Arc(pivot, reach, -Full, 2 * Full), Palette.DeepInk, 66, 0.42f);
        for (int mark = -2; mark <= 2; mark++)
        {
            if (mark == 2 * MathF.Sign(turned) && mark != 0) continue;
            canvas.Fill(Contour.Disc(OnArc(pivot, reach, mark * Full / 2), mark == 0 ? 7 : 5), Palette.Parchment, 0.7f);
        }
        if (turned != 0) Arrow(canvas, OnArc(pivot, reach, MathF.Sign(turned) * (Full - 4)), MathF.Sign(turned) * (Full + 70));

        canvas.Save();
        canvas.Translate(pivot);
        canvas.RotateDegrees(turned);
        var arm = Contour.Polygon(new(-23, 0), new(-15, -178), new(15, -178), new(23, 0));
        canvas.Shadow(arm, 6, 8);
        canvas.Fill(arm, Palette.DeepInk, grown: 10);
        canvas.Fill(arm, Palette.Wood);
        canvas.Fill(Contour.Polygon(new(-17, 0), new(-10, -176), new(0, -176), new(-2, 0)), Palette.WoodLight);
        canvas.Fill(Contour.Round(Areas.At(-22, -186, 44, 22), 8), Palette.DeepInk, grown: 8);
        canvas.Fill(Contour.Round(Areas.At(-22, -186, 44, 22), 8), Palette.Brass);
        canvas.Pin(new(0, -216), 40, Palette.WoodLight);
        canvas.Fill(Contour.Disc(new(-12, -229), 10), Palette.Foam, 0.6f);
        canvas.Restore();
        canvas.Pin(new(x, 1086), 54, Palette.Brass);
        if (!frozen) return;
        canvas.Line(Contour.Arc(pivot, reach, -Full, 2 * Full), Palette.Own.Mix(Palette.Foam, 0.5f), 66, 0.45f);
        BattleButtons.Frost(canvas, OnArc(pivot, reach, turned), 42);
    }

    /// <summary>The wheel spins while she turns; the ring around it points to the finger.</summary>
    public static void Wheel(SKCanvas canvas, SKPoint middle, float radius, float turned, float finger)
    {
        canvas.Fill(Contour.Disc(middle, radius + 12), Palette.DeepInk, 0.35f);
        canvas.Line(Contour.Disc(middle, radius + 26), Palette.DeepInk, 18, 0.42f);
        Arrow(canvas, OnArc(middle, radius + 26, finger), finger);
        canvas.Save();
        canvas.Translate(middle);
        canvas.RotateDegrees(turned);
        Spokes(canvas, radius);
        canvas.Restore();
    }

    static SKPoint OnArc(SKPoint pivot, float reach, float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(pivot.X + sin * reach, pivot.Y - cos * reach);
    }

    static void Arrow(SKCanvas canvas, SKPoint at, float degrees)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(degrees);
        var head = Contour.Polygon(new(0, -36), new(28, -2), new(11, -2), new(11, 24), new(-11, 24), new(-11, -2), new(-28, -2));
        canvas.Fill(head, Palette.DeepInk, grown: 12);
        canvas.Fill(head, Palette.Own, grown: 3);
        canvas.Restore();
    }

    static void Spokes(SKCanvas canvas, float radius)
    {
        var spokes = Contour.Built(b =>
        {
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                b.MoveTo(0, 0);
                b.LineTo(sin * radius * 0.94f, -cos * radius * 0.94f);
            }
        });
        var rim = Contour.Disc(default, radius * 0.66f);
        canvas.Line(spokes, Palette.DeepInk, radius * 0.17f + 9);
        canvas.Line(rim, Palette.DeepInk, radius * 0.2f + 9);
        canvas.Line(spokes, Palette.Wood, radius * 0.17f);
        canvas.Line(spokes, Palette.WoodLight, radius * 0.07f, 0.8f);
        canvas.Line(rim, Palette.Wood, radius * 0.2f);
        canvas.Line(Contour.Disc(default, radius * 0.69f), Palette.WoodLight, radius * 0.1f);
        canvas.Line(rim, Palette.Brass, radius * 0.035f);
        canvas.Pin(default, radius * 0.2f, Palette.Brass);
        canvas.Fill(Contour.Disc(new(0, -radius * 0.9f), radius * 0.085f), Palette.Warn);
    }
}
