using SkiaSharp;

namespace Art;

public sealed partial class ScreenResult
{
    const float BoomTop = 48;

    /// <summary>What was won hangs from a boom: the chest first and largest, the rest beside it.</summary>
    static void DrawCargo(SKCanvas canvas, float left)
    {
        var chest = Areas.At(left, 174, 396, 456);
        var others = new SKRect(chest.Right + 48, chest.Top, 1884, chest.Bottom).Cells(2, 2, 36);
        Rope(canvas, chest, BoomTop);
        for (int i = 0; i < 4; i++) Rope(canvas, others[i], i < 2 ? BoomTop : others[i - 2].Bottom - 90);
        Boom(canvas, left - 60);

        canvas.QualityCard(chest, 3);
        new Cutout(new TreasureChest { Quality = 3 }, heading: 22, pitch: 14).Draw(canvas, new(chest.Left + 36, chest.Top + 54, chest.Right - 36, chest.Bottom - 102));
        canvas.Write("Brass chest", Areas.At(chest.Left + 16, chest.Bottom - 92, chest.Width - 32, 72), Lettering.Title.At(52), 0.5f);
        Best(canvas, new(chest.Left + 6, chest.Top + 18));

        canvas.Prize(others[0], 2, "score-cup", "+28");
        canvas.Prize(others[1], 2, "pass-energy", "+30");
        canvas.Prize(others[2], 1, place => canvas.LevelShield(Areas.At(place.MidX - 54, place.Top + 6, 108, 120), 12), "+45");
        canvas.Prize(others[3], 2, "gold", "+320");
        Icons.Draw(canvas, "help", Areas.At(others[1].Right - 66, others[1].Top + 18, 48, 48));

        var film = Areas.At(others[3].Left, others[3].Bottom + 24, others[3].Width, 84);
        canvas.Button(film, ButtonLook.Confirm, "× 2", "advert", size: 42);
    }

    static void Boom(SKCanvas canvas, float left)
    {
        var boom = Contour.Round(Areas.At(left, BoomTop, 2000 - left, 34), 17);
        canvas.Shadow(boom, 8, 10);
        canvas.Fill(boom, Palette.DeepInk, grown: 10);
        canvas.Fade(boom, Palette.WoodLight, Palette.Wood);
        canvas.Pin(new(left + 20, BoomTop + 17), 24, Palette.Brass);
    }

    static void Rope(SKCanvas canvas, SKRect place, float from)
    {
        SKPoint block = new(place.MidX, place.Top - 54);
        var rope = Contour.Built(b =>
        {
            b.MoveTo(block.X, from + 20);
            b.LineTo(block);
            b.LineTo(place.Left + 60, place.Top + 6);
            b.MoveTo(block);
            b.LineTo(place.Right - 60, place.Top + 6);
        });
        canvas.Line(rope, Palette.DeepInk, 13);
        canvas.Line(rope, Palette.Rope, 6);
        if (from == BoomTop) canvas.Pin(block, 10, Palette.Brass);
    }

    /// <summary>The best player's seal: his chest holds more.</summary>
    static void Best(SKCanvas canvas, SKPoint middle)
    {
        canvas.Pin(middle, 44, Palette.EnemySail);
        Icons.Draw(canvas, "crown", Areas.Around(middle, 33));
    }
}
