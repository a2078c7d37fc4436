using SkiaSharp;

namespace Art;

/// <summary>A letter in a bottle, sealed with a clan's emblem.</summary>
static class MessageBottle
{
    public static void Draw(SKCanvas canvas, SKRect area, int emblem)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Height / 100);
        var glass = Contour.Built(b =>
        {
            b.MoveTo(-6.5f, -40);
            b.LineTo(6.5f, -40);
            b.LineTo(6.5f, -22);
            b.CubicTo(7, -14, 20, -14, 20, -2);
            b.LineTo(20, 42);
            b.QuadTo(20, 50, 12, 50);
            b.LineTo(-12, 50);
            b.QuadTo(-20, 50, -20, 42);
            b.LineTo(-20, -2);
            b.CubicTo(-20, -14, -7, -14, -6.5f, -22);
            b.Close();
        });
        var cork = Contour.Round(new(-5, -50, 5, -36), 1.6f);
        canvas.Fill(cork, Palette.DeepInk, grown: 3);
        canvas.Fade(cork, Palette.WoodLight.Lighter(0.2f), Palette.Wood);
        canvas.Shadow(glass, 2, 2, 0.5f);
        canvas.Fill(glass, Palette.DeepInk, grown: 3.4f);
        canvas.Fade(glass, Palette.SeaShallow.Lighter(0.2f), Palette.SeaBright.Darker(0.1f));
        Letter(canvas, emblem);
        canvas.Within(glass, () =>
        {
            canvas.Fill(Contour.Box(new(11, -60, 30, 60)), Palette.SeaMiddle, 0.3f);
            canvas.Fill(Contour.Round(new(-15, -3, -10, 40), 2.5f), Palette.Foam, 0.75f);
            canvas.Fill(Contour.Box(new(-4, -40, -1.5f, -22)), Palette.Foam, 0.75f);
        });
        var lip = Contour.Round(new(-8.5f, -42, 8.5f, -36), 2.5f);
        canvas.Fill(lip, Palette.DeepInk, grown: 2.6f);
        canvas.Fade(lip, Palette.SeaShallow.Lighter(0.5f), Palette.SeaShallow);
        canvas.Restore();
    }

    /// <summary>Rolled up, and a little green behind the glass.</summary>
    static void Letter(SKCanvas canvas, int emblem)
    {
        canvas.Save();
        canvas.RotateDegrees(8);
        SKPath Oval(float y, float size) => Contour.Built(b => b.AddOval(new(-10 * size, y - 3.6f * size, 10 * size, y + 3.6f * size)));
        var roll = Contour.Box(new(-10, -8, 10, 40)).Op(Oval(-8, 1), SKPathOp.Union).Op(Oval(40, 1), SKPathOp.Union);
        canvas.Fill(roll, Palette.WoodDark, grown: 2);
        canvas.Fade(roll, Palette.Parchment, Palette.ParchmentShade.Mix(Palette.SeaBright, 0.2f));
        canvas.Within(roll, () =>
        {
            canvas.Fill(Contour.Box(new(4, -20, 12, 50)), Palette.Wood, 0.28f);
            canvas.Line(Contour.Built(b => { b.MoveTo(-12, 14); b.QuadTo(0, 20, 12, 14); }), Palette.EnemySail, 4.5f);
        });
        canvas.Fill(Oval(-8, 1), Palette.ParchmentShade.Darker(0.1f));
        foreach (float size in (float[])[0.95f, 0.6f, 0.28f]) canvas.Line(Oval(-8, size), Palette.WoodDark, 0.9f);
        ClanEmblems.Draw(canvas, emblem, new(-8, 8.5f, 8, 24.5f));
        canvas.Restore();
    }
}
