using SkiaSharp;

namespace Art;

public sealed partial class ScreenLeagueChart
{
    static readonly Color _line = Palette.Wood.Mix(Palette.ParchmentShade, 0.35f);

    static void DrawPaper(SKCanvas canvas, SKRect area)
    {
        canvas.Card(area, 10);
        canvas.Within(Contour.Round(area.Inset(15), 4), () =>
        {
            for (float x = area.Left + 120; x < area.Right; x += 168) canvas.Fill(Contour.Box(Areas.At(x, area.Top, 3, area.Height)), _line, 0.25f);
            for (float y = area.Top + 120; y < area.Bottom; y += 168) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, 3)), _line, 0.25f);
            // Land at two corners, with the shallows drawn around it.
            foreach (var (middle, size) in ((SKPoint, float)[])[(new(30, 1080), 330), (new(1010, 130), 210), (new(1320, 1080), 150)])
                for (int shore = 3; shore >= 0; shore--)
                    canvas.Fill(Coast(middle, size + shore * 27), shore == 0 ? Palette.WoodLight.Mix(Palette.Parchment, 0.45f) : Palette.SeaShallow.Mix(Palette.Parchment, 0.3f), shore == 0 ? 1 : 0.2f);
            canvas.Line(Contour.Box(area.Inset(15)), _line, 6, 0.7f);
        });
        DrawRose(canvas, new(1716, 636), 102);
    }

    static SKPath Coast(SKPoint middle, float radius) => Contour.Polygon([.. Enumerable.Range(0, 180).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / 180);
        float reach = radius * (1 + 0.09f * MathF.Sin(i * 0.175f + 1) + 0.05f * MathF.Sin(i * 0.42f));
        return new SKPoint(middle.X + sin * reach, middle.Y + cos * reach);
    })]);

    static void DrawRose(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Line(Contour.Disc(middle, radius * 0.72f), _line, 4);
        for (int i = 0; i < 8; i++)
        {
            float reach = i % 2 == 0 ? radius : radius * 0.62f;
            canvas.Save();
            canvas.RotateDegrees(i * 45, middle.X, middle.Y);
            canvas.Fill(Contour.Polygon(new(middle.X, middle.Y - reach), new(middle.X + reach * 0.17f, middle.Y - reach * 0.17f), middle), Palette.EnemySail.Mix(_line, i % 2 == 0 ? 0.1f : 0.6f));
            canvas.Fill(Contour.Polygon(new(middle.X, middle.Y - reach), new(middle.X - reach * 0.17f, middle.Y - reach * 0.17f), middle), _line);
            canvas.Restore();
        }
    }

    /// <summary>Red ink as far as one has sailed, dots beyond.</summary>
    static void DrawRoute(SKCanvas canvas)
    {
        var way = Curve.Smooth(200, [.. _places.Select(place => new System.Numerics.Vector3(place.X, place.Y, 0))]);
        for (int i = 2; i < way.Length; i += 3)
        {
            bool sailed = i < (Own - 1) * way.Length / (_places.Length - 1f);
            canvas.Fill(Contour.Disc(new(way[i].X, way[i].Y), sailed ? 10 : 7), sailed ? Palette.EnemySail : _line);
        }
    }

    /// <summary>A pale edge, where the route runs under a name.</summary>
    static Lettering OnPaper(Lettering style) => style with { Outline = 0.16f, Ink = Palette.Parchment };

    static void DrawWater(SKCanvas canvas, SKPoint place, string name, int score, int league)
    {
        bool own = league == Own;
        float size = own ? 96 : 66;
        if (own) canvas.Glow(place, 190, Palette.Gold, 0.9f);
        Icons.Draw(canvas, $"league-{league}", Areas.Around(place, size));
        canvas.Write(name, Areas.At(place.X - 120, place.Y + size - 3, 240, own ? 54 : 42), own ? Lettering.Title.At(44) : OnPaper(Lettering.Chapter.At(30)), 0.5f);
        if (league > 1) canvas.Write($"{score:N0}+", Areas.At(place.X - 120, place.Y + size + (own ? 48 : 36), 240, 36), OnPaper(Lettering.Body.In(Palette.Wood)), 0.5f);
    }
}
