using System.Globalization;
using SkiaSharp;

namespace Art;

/// <summary>
/// A thing among others of its kind, by several traits: its corners reach as far from the middle as it is good at something. The path names
/// them in per cent, from the top clockwise: "Compared/51-63-67-37-48".
/// </summary>
static class Comparison
{
    public static FlatThing? Of(string traits)
    {
        var parts = traits.Split('-');
        var reached = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            if (!int.TryParse(parts[i], NumberStyles.None, CultureInfo.InvariantCulture, out int per)) return null;
            reached[i] = per / 100f;
        }
        return parts.Length < 3 ? null : new("how good a thing is at several things", (canvas, area) => Draw(canvas, area, reached)) { Size = new(300, 300) };
    }

    static void Draw(SKCanvas canvas, SKRect area, float[] reached)
    {
        var middle = area.Middle();
        float radius = Math.Min(area.Width, area.Height) / 2;
        SKPoint Corner(int i, float part)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / reached.Length);
            return new(middle.X + sin * radius * part, middle.Y - cos * radius * part);
        }
        SKPath Web(Func<int, float> part) => Contour.Polygon([.. Enumerable.Range(0, reached.Length).Select(i => Corner(i, part(i)))]);

        canvas.Fill(Web(_ => 1), Palette.DeepInk, 0.6f, grown: 8);
        for (int ring = 1; ring <= 4; ring++) canvas.Line(Web(_ => ring / 4f), Palette.Own, 2, 0.3f);
        for (int i = 0; i < reached.Length; i++) canvas.Line(Contour.Polygon(middle, Corner(i, 1)), Palette.Own, 2, 0.3f);
        var thing = Web(i => reached[i]);
        canvas.Fade(thing, Palette.Own, Palette.OwnSail, 0.9f, 0.9f);
        canvas.Line(thing, Palette.Foam, 4);
    }
}
