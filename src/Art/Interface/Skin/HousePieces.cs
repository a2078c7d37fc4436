using SkiaSharp;

namespace Art;

/// <summary>A house of the harbour with a gift behind each window.</summary>
static class HousePieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["House"] = new("its front, with two floors and a door's height below; the roof stands above it", House) { Size = new(1152, 780), Margin = 250 },
        ["HouseWindow"] = new("a window in the dark", (canvas, area) => Window(canvas, area, Palette.Ink, Palette.DeepInk)) { Size = new(159, 201), Margin = 30 },
        ["HouseWindowLit"] = new("the same with light in it", (canvas, area) =>
        {
            canvas.Fill(Contour.Round(area.Inset(-12), 8), Palette.Foam, grown: 18);
            Window(canvas, area, Palette.Gold.Lighter(0.55f), Palette.Action.Lighter(0.2f));
        }) { Size = new(159, 201), Margin = 40 },
        ["Shutter1"] = Shutter(1), ["Shutter2"] = Shutter(2), ["Shutter3"] = Shutter(3), ["Shutter4"] = Shutter(4),
    };

    static void House(SKCanvas canvas, SKRect wall)
    {
        var front = Contour.Box(wall);
        canvas.Shadow(front, 14, 24, 0.7f);
        canvas.Fill(front, Palette.DeepInk, grown: 10);
        canvas.Fade(front, Palette.Parchment.Mix(Palette.Horizon, 0.4f), Palette.ParchmentShade.Mix(Palette.Wood, 0.25f));
        foreach (float y in (float[])[wall.Top + 6, wall.Top + 300, wall.Top + 588]) Beam(canvas, Areas.At(wall.Left - 12, y, wall.Width + 24, 27));
        foreach (float x in (float[])[wall.Left, wall.Right - 27]) Beam(canvas, new(x, wall.Top, x + 27, wall.Bottom));
        Roof(canvas, wall);
    }

    static void Beam(SKCanvas canvas, SKRect area)
    {
        var beam = Contour.Round(area, 5);
        canvas.Fill(beam, Palette.DeepInk, grown: 6);
        canvas.Fade(beam, Palette.Wood.Lighter(0.1f), Palette.Wood.Darker(0.2f));
    }

    /// <summary>Rows of round tiles, the lower ones under the upper.</summary>
    static void Roof(SKCanvas canvas, SKRect wall)
    {
        const float height = 234;
        float eaves = wall.Top + 24;
        var roof = Contour.Polygon(new(wall.Left + 120, eaves - height), new(wall.Right - 120, eaves - height), new(wall.Right + 60, eaves), new(wall.Left - 60, eaves));
        canvas.Shadow(roof, 10, 10, 0.6f);
        canvas.Fill(roof, Palette.DeepInk, grown: 10);
        canvas.Fill(roof, Palette.OwnSail.Darker(0.3f));
        canvas.Within(roof, () =>
        {
            for (int row = 5; row >= 0; row--)
                for (int i = -1; i < 26; i++)
                {
                    var tile = Contour.Round(Areas.At(wall.Left - 60 + (i + row % 2 * 0.5f) * 60, eaves - height + row * 42 - 40, 60, 80), 28);
                    canvas.Fill(tile, Palette.DeepInk, 0.55f, grown: 5);
                    canvas.Fade(tile, Palette.OwnSail.Darker(0.25f), Palette.OwnSail.Lighter(0.1f + 0.14f * Noise.At(i, row)));
                }
        });
    }

    static void Window(SKCanvas canvas, SKRect frame, Color top, Color bottom)
    {
        Beam(canvas, frame.Inset(-12));
        canvas.Fill(Contour.Box(frame), Palette.DeepInk, grown: 5);
        canvas.Fade(Contour.Box(frame), top, bottom);
    }

    static FlatThing Shutter(int quality) => new("a leaf before a window, for a gift of that quality", (canvas, area) =>
    {
        var (leaf, colour) = (Contour.Round(area, 5), Palette.Quality[quality - 1]);
        canvas.Fill(leaf, Palette.DeepInk, grown: 7);
        canvas.Fade(leaf, colour.Lighter(0.25f), colour.Mix(Palette.Ink, 0.3f));
        canvas.Within(leaf, () =>
        {
            for (float y = area.Top + 24; y < area.Bottom; y += 24) canvas.Line(Contour.Polygon(new(area.Left, y), new SKPoint(area.Right, y)), Palette.DeepInk, 3, 0.22f);
        });
    }) { Size = new(75, 201) };
}
