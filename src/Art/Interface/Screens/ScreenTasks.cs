using SkiaSharp;

namespace Art;

/// <summary>What to do today. Each task brings points, points open the day's rewards, and all days together the week's.</summary>
public sealed partial class ScreenTasks : IPicture
{
    public Scene Compose() => Backdrops.Home(Draw, 0.45f, 0.7f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Tasks");
        canvas.Timer(Areas.At(1500, 46, 384, 60), "6:12:40", "New tasks");
        DrawDay(canvas, Areas.At(36, 144, 1404, 282));
        DrawWeek(canvas, Areas.At(1476, 144, 408, 900));
        var rows = Areas.At(36, 456, 1404, 588).Cells(2, 4, 18);
        for (int i = 0; i < rows.Length; i++) DrawTask(canvas, rows[i], _tasks[i]);
    }
}
