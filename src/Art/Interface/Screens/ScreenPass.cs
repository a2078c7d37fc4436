using SkiaSharp;

namespace Art;

/// <summary>The season as a line of levels: free rewards above it, those of the pass below.</summary>
public sealed partial class ScreenPass : IPicture
{
    public Scene Compose() => Backdrops.Sea(3, Draw, 0.35f, 0.75f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Battle pass");
        ScreenHead.Purses(canvas);
        canvas.Timer(Areas.At(516, 46, 420, 60), "18 d 06:14", "Time left");
        DrawSeason(canvas, Areas.At(36, 144, 420, 900));
        DrawLevels(canvas, Areas.At(504, 168, 1416, 876));
    }
}
