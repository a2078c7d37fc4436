using SkiaSharp;

namespace Art;

/// <summary>The expedition's chart, unrolled as far as the ship has come: chapter after chapter along her course.</summary>
public sealed partial class ScreenExpedition : IPicture
{
    public Scene Compose() => Backdrops.Sea(4, Draw, 0.1f, 0.5f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Expedition");
        ScreenHead.Purses(canvas);
        canvas.RoundButton(new(522, 74), 34, ButtonLook.Plain, "help");
        var chart = Areas.At(0, 162, 1920, 654);
        DrawChart(canvas, chart);
        DrawCourse(canvas);
        for (int i = 0; i < _chapters.Length; i++) DrawChapter(canvas, _chapters[i]);
        DrawRollers(canvas, chart);

        var about = Areas.At(36, 876, 708, 168);
        canvas.Plate(about);
        Icons.Draw(canvas, "battle", Areas.At(about.Left + 30, about.Top + 36, 96, 96));
        canvas.WriteLines("Sink every ship of a stage, then sail on with the hull that you have left.", new(about.Left + 156, about.Top + 48, about.Right - 30, about.Bottom), Lettering.Body.At(28).In(Palette.Parchment));
        canvas.Glow(new(1540, 960), 420, Palette.Action, 0.5f);
        DrawStart(canvas, Areas.At(780, 876, 408, 168), ButtonLook.Plain, "Set sail", "1 / 10", 52);
        DrawStart(canvas, Areas.At(1224, 876, 660, 168), ButtonLook.Action, "Sail on", "7 / 10", 72);
    }

    /// <param name="stage">Where the run begins, of how many.</param>
    static void DrawStart(SKCanvas canvas, SKRect area, ButtonLook look, string text, string stage, float size)
    {
        canvas.Button(area, look);
        canvas.Write(text, new(area.Left + 24, area.Top + 12, area.Right - 24, area.Top + 102), Lettering.Button.At(size), 0.5f);
        canvas.Write(stage, new(area.Left + 24, area.Bottom - 72, area.Right - 24, area.Bottom - 18), Lettering.Number.At(38), 0.5f);
    }
}
