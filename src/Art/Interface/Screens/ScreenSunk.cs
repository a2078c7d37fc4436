using SkiaSharp;

namespace Art;

/// <summary>Sunk, but not for long: the wreck goes down in a pale world, and a life-buoy holds the seconds until the return.</summary>
public sealed class ScreenSunk : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(6, 30, -84), new(22, 6, 12), Angle: 40);
        return new()
        {
            View = view, Weather = Weather.Behind(view) with { Mood = new(0.72f, 0.8f, 0.86f), SunLight = new(0.95f, 0.95f, 0.92f) },
            Actors = [Cast.At(new SinkingWreck { Phase = 0.3f }, -4, 0, 6, 70)],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(Areas.Screen), Palette.Quality[0].Mix(Palette.SeaDeep, 0.5f), Palette.DeepInk, 0.6f, 0.66f);
        ScorePlates.Kills(canvas);
        BattleNews.Corner(canvas);
        BattleNews.Said(canvas, "Old Tom", "Watch out");
        BattleNews.Feed(canvas, 48, ("Saltbeard", "torpedo", "Juniper", Team.Enemy));

        SKPoint middle = new(1320, 594);
        Buoy(canvas, middle, 264);
        canvas.Write("8", Areas.Around(middle, 150).Move(0, -10), Lettering.Heading.At(240), 0.5f);
    }

    static void Buoy(SKCanvas canvas, SKPoint middle, float radius)
    {
        float width = radius * 0.36f, ring = radius - width / 2;
        canvas.Shadow(Contour.Disc(middle, radius), 14, 22);
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, 0.5f);
        canvas.Line(Contour.Disc(middle, ring), Palette.DeepInk, width + 14);
        canvas.Line(Contour.Disc(middle, ring), Palette.Parchment.Mix(Palette.ParchmentShade, 0.4f), width);
        for (int band = 0; band < 4; band++) canvas.Line(Contour.Arc(middle, ring, band * 90 + 27, 36), Palette.EnemySail, width, blunt: true);
        canvas.Line(Contour.Disc(middle, ring + width * 0.18f), Palette.Foam, width * 0.2f, 0.28f);
        canvas.Line(Contour.Disc(middle, ring - width * 0.4f), Palette.DeepInk, width * 0.2f, 0.18f);
    }
}
