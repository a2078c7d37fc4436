using SkiaSharp;

namespace Art;

/// <summary>A ship is a jigsaw puzzle of four parts. What is missing comes for tokens, and from today's market for gold.</summary>
public sealed partial class ScreenPieces : IPicture
{
    public Scene Compose() => Scene.Flat(Draw);

    static void Draw(SKCanvas canvas)
    {
        DrawTable(canvas);
        ScreenHead.Title(canvas, "Ship pieces");
        ScreenHead.Purses(canvas);
        canvas.Purse(Areas.At(1068, 42, 222, 60), "parts-token", "46", more: false);
        DrawShips(canvas, Areas.At(36, 144, 276, 576));
        DrawPuzzle(canvas, Areas.At(372, 162, 780, 528));
        DrawExchange(canvas, Areas.At(1212, 144, 672, 576));
        DrawMarket(canvas, Areas.At(36, 756, 1848, 288));
    }

    static void DrawTable(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(Areas.Screen), Palette.Wood.Mix(Palette.WoodLight, 0.3f), Palette.Wood.Mix(Palette.WoodDark, 0.55f));
        for (int i = 0; i < 6; i++)
        {
            canvas.Fill(Contour.Box(Areas.At(0, i * 186 - 30, 1920, 7)), Palette.WoodDark, 0.75f);
            canvas.Fill(Contour.Box(Areas.At(0, i * 186 - 23, 1920, 4)), Palette.WoodLight, 0.5f);
        }
        canvas.Glow(new(760, 420), 900, Palette.Horizon, 0.6f);
    }
}
