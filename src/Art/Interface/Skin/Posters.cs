using SkiaSharp;

namespace Art;

/// <summary>What the bills show: photographs of ships, set into a painted sea.</summary>
static class Posters
{
    /// <summary>Where the horizon lies, as a part of the height.</summary>
    const float Horizon = 0.44f;

    public static void Battle(SKCanvas canvas, SKRect area)
    {
        Sea(canvas, area, Palette.Sky, Palette.Horizon);
        Ship(canvas, area, "foe-4", 0.62f, 0.56f, 0.3f);
        Ship(canvas, area, "ship-7", 0.17f, 0.58f, 0.32f);
        Smoke(canvas, area, 0.47f, 0.48f, 0.1f);
        Ship(canvas, area, "foe-14", 0.79f, 0.8f, 0.52f);
        Fountain(canvas, area, 0.54f, 0.9f, 0.2f);
        Ship(canvas, area, "ship-5", 0.3f, 0.98f, 0.74f);
    }

    public static void Together(SKCanvas canvas, SKRect area)
    {
        Sea(canvas, area, Palette.Sky, Palette.Horizon);
        Ship(canvas, area, "ship-5", 0.52f, 0.62f, 0.44f);
        Ship(canvas, area, "ship-4", 0.74f, 0.8f, 0.5f);
        Ship(canvas, area, "ship-3", 0.3f, 0.94f, 0.56f);
    }

    public static void Expedition(SKCanvas canvas, SKRect area)
    {
        Sea(canvas, area, Palette.Quality[2].Mix(Palette.Sky, 0.35f).Darker(0.25f), Palette.Action.Mix(Palette.Horizon, 0.4f), Palette.SeaDeep.Mix(Palette.Quality[2], 0.25f));
        float line = area.Top + area.Height * Horizon, peak = area.Top + area.Height * 0.16f;
        float X(float part) => area.Left + area.Width * part;
        var mountain = Contour.Polygon(new(X(0.3f), line + 6), new(X(0.52f), peak), new(X(0.62f), peak + 4), new(X(0.94f), line + 6));
        canvas.Glow(new(X(0.57f), peak), area.Width * 0.36f, Palette.Action, 0.8f);
        canvas.Fade(mountain, Palette.WoodDark.Lighter(0.14f), Palette.WoodDark.Darker(0.2f));
        canvas.Line(Contour.Polygon(new(X(0.58f), peak + 4), new SKPoint(X(0.6f), line - 8)), Palette.Action, area.Width * 0.018f);
        foreach (var (x, y, size) in ((float, float, float)[])[(0.57f, 0.13f, 0.06f), (0.63f, 0.07f, 0.08f), (0.72f, 0.01f, 0.1f)])
            canvas.Fill(Contour.Disc(new(X(x), area.Top + area.Height * y), area.Width * size), Palette.ParchmentShade.Mix(Palette.Quality[2], 0.35f), 0.9f);
        Ship(canvas, area, "ship-6", 0.38f, 0.92f, 0.6f);
    }

    public static void Training(SKCanvas canvas, SKRect area)
    {
        Sea(canvas, area, Palette.Sky, Palette.Horizon);
        Ship(canvas, area, "ship-1", 0.42f, 0.82f, 0.6f);
        foreach (var (x, y, size) in ((float, float, float)[])[(0.8f, 0.6f, 0.07f), (0.84f, 0.86f, 0.12f)]) Target(canvas, new(area.Left + area.Width * x, area.Top + area.Height * y), area.Width * size);
    }

    public static void Events(SKCanvas canvas, SKRect area)
    {
        Sea(canvas, area, Palette.Sky, Palette.Horizon);
        canvas.Glow(new(area.MidX, area.Top + area.Height * 0.5f), area.Height * 0.75f, Palette.Parchment, 0.7f);
    }

    static void Sea(SKCanvas canvas, SKRect area, Color sky, Color light, Color? deep = null)
    {
        float line = area.Top + area.Height * Horizon;
        canvas.Fade(Contour.Box(new(area.Left, area.Top, area.Right, line + 1)), sky, light);
        foreach (var (x, y, size) in ((float, float, float)[])[(0.08f, 0.16f, 0.07f), (0.16f, 0.13f, 0.1f), (0.25f, 0.17f, 0.07f), (0.83f, 0.24f, 0.05f), (0.9f, 0.21f, 0.08f), (0.98f, 0.25f, 0.06f)])
            canvas.Fill(Contour.Disc(new(area.Left + area.Width * x, area.Top + area.Height * y), area.Width * size), Palette.Foam, 0.5f);
        canvas.Fade(Contour.Box(new(area.Left, line, area.Right, area.Bottom)), (deep ?? Palette.SeaMiddle).Mix(light, 0.2f), deep ?? Palette.SeaBright);
        for (int i = 0; i < 46; i++)
        {
            float near = MathF.Pow(Noise.At(i, 1), 1.4f), y = line + 4 + near * (area.Bottom - line), width = area.Width * (0.012f + 0.06f * near);
            float x = area.Left + area.Width * Noise.At(i, 2);
            canvas.Fill(Contour.Round(new(x, y, x + width, y + 1.5f + 3 * near), 2), Palette.Foam, 0.3f);
        }
    }

    /// <param name="at">Where her keel is; parts of the area, like her size.</param>
    static void Ship(SKCanvas canvas, SKRect area, string photo, float at, float keel, float size)
    {
        float side = area.Height * size, x = area.Left + area.Width * at, y = area.Top + area.Height * keel;
        canvas.Fill(Oval(new(x - side * 0.5f, y - side * 0.09f, x + side * 0.5f, y + side * 0.05f)), Palette.Foam, 0.75f);
        Photos.Draw(canvas, photo, new(x - side / 2, y - side, x + side / 2, y));
        canvas.Fill(Oval(new(x - side * 0.4f, y - side * 0.035f, x + side * 0.42f, y + side * 0.045f)), Palette.Foam, 0.85f);
    }

    static SKPath Oval(SKRect area) => Contour.Built(path => path.AddOval(area));

    static void Smoke(SKCanvas canvas, SKRect area, float x, float y, float size)
    {
        SKPoint middle = new(area.Left + area.Width * x, area.Top + area.Height * y);
        float radius = area.Height * size;
        canvas.Glow(middle, radius * 2.2f, Palette.Gold, 0.8f);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            canvas.Fill(Contour.Disc(new(middle.X + cos * radius * 0.55f, middle.Y + sin * radius * 0.5f), radius * (0.42f + 0.2f * Noise.At(i, 3))), i % 2 == 0 ? Palette.Gold : Palette.Action);
        }
        canvas.Fill(Contour.Disc(middle, radius * 0.5f), Palette.Horizon);
    }

    static void Fountain(SKCanvas canvas, SKRect area, float x, float y, float height)
    {
        SKPoint foot = new(area.Left + area.Width * x, area.Top + area.Height * y);
        float full = area.Height * height;
        for (int i = 0; i < 9; i++)
        {
            float up = i / 8f, radius = full * (0.16f - 0.1f * up);
            canvas.Fill(Contour.Disc(new(foot.X + full * 0.12f * (Noise.At(i, 7) - 0.5f), foot.Y - full * up), radius), Palette.Foam, 0.95f);
        }
        canvas.Fill(Oval(new(foot.X - full * 0.42f, foot.Y - full * 0.08f, foot.X + full * 0.42f, foot.Y + full * 0.12f)), Palette.Foam, 0.8f);
    }

    static void Target(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Fill(Oval(new(middle.X - radius * 1.2f, middle.Y + radius * 0.7f, middle.X + radius * 1.2f, middle.Y + radius * 1.2f)), Palette.Foam, 0.8f);
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, grown: 5);
        for (int ring = 0; ring < 4; ring++) canvas.Fill(Contour.Disc(middle, radius * (1 - ring * 0.26f)), ring % 2 == 0 ? Palette.EnemySail : Palette.Parchment);
    }
}
