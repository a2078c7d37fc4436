using SkiaSharp;

namespace Art;

/// <summary>The log that members of a clan sign each day.</summary>
static class LogPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["LogBook"] = new("an open book; its pages begin 90 from its sides and 108 from its top, and end 66 from the fold and 72 from its foot", LogBook) { Size = new(1536, 846), Ground = Ground.Paper },
        ["Quill"] = new("its tip rests at the lower left corner", Quill) { Size = new(320, 240), Margin = 40 },
        ["Signature1"] = Signature(1), ["Signature2"] = Signature(2), ["Signature3"] = Signature(3),
        ["Signature4"] = Signature(4), ["Signature5"] = Signature(5), ["Signature6"] = Signature(6),
    };

    static void LogBook(SKCanvas canvas, SKRect area)
    {
        var cover = Contour.Round(area, 30);
        canvas.Shadow(cover, 18, 24, 0.7f);
        canvas.Fill(cover, Palette.DeepInk, grown: 12);
        canvas.Fade(cover, Palette.Wood, Palette.WoodDark);
        foreach (var corner in area.Inset(24).Corners()) canvas.Pin(corner, 15, Palette.Brass);
        var sheets = area.Inset(36, 30);
        for (int i = 2; i >= 0; i--)
        {
            var sheet = Contour.Round(sheets.Inset(-i * 5, 0).Move(0, i * 5), 12);
            canvas.Fill(sheet, Palette.WoodDark, grown: 4);
            canvas.Fill(sheet, i == 0 ? Palette.Parchment : Palette.ParchmentShade);
        }
        // The pages sink into the fold.
        foreach (int side in (int[])[-1, 1])
        {
            using var fold = SKShader.CreateLinearGradient(new(sheets.MidX, 0), new(sheets.MidX + side * 150, 0), [Palette.Wood.ToSkia(0.55f), Palette.Wood.ToSkia(0)], null, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = fold };
            canvas.DrawRect(side < 0 ? new(sheets.MidX - 150, sheets.Top, sheets.MidX, sheets.Bottom) : new(sheets.MidX, sheets.Top, sheets.MidX + 150, sheets.Bottom), paint);
        }
        canvas.Fill(Contour.Box(Areas.At(sheets.MidX - 2, sheets.Top, 4, sheets.Height)), Palette.WoodDark, 0.6f);
    }

    static void Quill(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Bottom);
        canvas.Scale(area.Width / 320);
        SKPoint P(float along, float aside) => new(along * 0.86f + aside * 0.5f, -along * 0.5f + aside * 0.86f);
        var feather = Contour.Built(b =>
        {
            b.MoveTo(P(66, 0));
            b.CubicTo(P(84, -45), P(180, -69), P(258, -54));
            b.CubicTo(P(306, -45), P(339, -30), P(369, -33));
            b.CubicTo(P(351, 9), P(309, 33), P(261, 36));
            b.LineTo(P(237, 15));
            b.LineTo(P(234, 42));
            b.CubicTo(P(207, 48), P(186, 48), P(165, 45));
            b.LineTo(P(150, 21));
            b.LineTo(P(141, 42));
            b.CubicTo(P(108, 36), P(81, 24), P(66, 0));
            b.Close();
        });
        canvas.Shadow(feather, 15, 9, 0.4f);
        canvas.Fill(feather, Palette.DeepInk, grown: 10);
        canvas.Fade(feather, Palette.Foam, Palette.Own.Lighter(0.25f));
        canvas.Within(feather, () =>
        {
            for (int i = 0; i < 12; i++)
                foreach (int side in (int[])[-1, 1]) canvas.Line(Contour.Polygon(P(60 + i * 25, -3), P(102 + i * 25, side * 60), P(60 + i * 25, -3)), Palette.Own, 3, 0.4f);
        });
        var shaft = Contour.Built(b => { b.MoveTo(0, 0); b.QuadTo(P(180, 6), P(330, -21)); });
        canvas.Line(shaft, Palette.DeepInk, 12);
        canvas.Line(shaft, Palette.Brass, 5);
        canvas.Restore();
    }

    /// <summary>Each hand has its own: steep or flat, rising or falling.</summary>
    static FlatThing Signature(int hand) => new("nobody's name in particular", (canvas, area) =>
    {
        float length = area.Width * (0.5f + 0.25f * Noise.At(hand, 4)), size = area.Height / 60;
        canvas.Save();
        canvas.Translate(area.Left, area.Bottom - 12 * size);
        canvas.RotateDegrees(4 - 9 * Noise.At(hand, 2));
        canvas.Line(Contour.Built(b =>
        {
            b.MoveTo(0, -12 * size);
            b.CubicTo(9 * size, -62 * size, 39 * size, -50 * size, 21 * size, 0);
            for (float x = 36 * size; x < length; x += 21 * size)
            {
                float high = (12 + 30 * Noise.At((int)x, hand)) * size;
                b.CubicTo(x, 3 * size, x + 3 * size, -high, x + 12 * size, -high * 0.7f);
                b.QuadTo(x + 9 * size, 0, x + 21 * size, -6 * size);
            }
            b.QuadTo(length + 30 * size, 9 * size, length + 50 * size, -12 * size);
        }), Palette.OwnSail.Mix(Palette.Ink, 0.6f), 4.2f);
        canvas.Restore();
    }) { Size = new(190, 60) };
}
