using SkiaSharp;

namespace Art;

/// <summary>A market stall: today's offer in front, everything else on its shelves.</summary>
public sealed partial class ScreenShop : IPicture
{
    public Scene Compose() => Backdrops.Home(Draw, 0.35f, 0.6f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Shop");
        ScreenHead.Purses(canvas);
        DrawOffer(canvas, Areas.At(36, 168, 552, 876));

        var stall = Areas.At(636, 168, 1248, 912);
        canvas.Plate(stall);
        var shelves = Areas.At(stall.Left + 36, stall.Top + 78, stall.Width - 72, 960).Rows(3, 12);
        canvas.Within(Contour.Box(stall.Inset(12)), () =>
        {
            DrawShelf(canvas, shelves[0], "Ship pieces", "New goods in 6:12:40", Pieces);
            DrawShelf(canvas, shelves[1], "Chests", "", Chests);
            DrawShelf(canvas, shelves[2], "Gems", "", Gems);
            canvas.ScrollEdges(stall.Inset(12), false, true, 110);
        });
        DrawAwning(canvas, new(stall.Left - 24, stall.Top - 30, stall.Right + 12, stall.Top + 54));
    }
}
