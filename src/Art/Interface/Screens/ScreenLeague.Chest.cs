using SkiaSharp;

namespace Art;

public sealed partial class ScreenLeague
{
    /// <summary>The water one sails in, and what it pays when the league is over. The chest opens its lid as long as it is held.</summary>
    static void DrawLeague(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        Icons.Draw(canvas, "league-4", Areas.At(area.MidX - 96, area.Top + 24, 192, 192));
        canvas.Write("Coral Reef", Areas.At(area.Left + 30, area.Top + 213, area.Width - 60, 66), Lettering.Heading.At(52), 0.5f);
        canvas.Timer(Areas.At(area.Left + 102, area.Top + 288, 300, 54), "5 d 11:48");
        canvas.RoundButton(new(area.Right - 57, area.Top + 57), 33, ButtonLook.Plain, "information");

        canvas.Within(Contour.Box(area.Inset(12)), () => canvas.Glow(new(area.MidX, area.Top + 522), 300, Palette.Gold, 0.6f));
        new Cutout(new TreasureChest { Quality = 3, Open = 0.5f }, heading: 22, pitch: 14).Draw(canvas, Areas.At(area.Left + 96, area.Top + 366, area.Width - 192, 252));
        var gains = Areas.At(area.Left + 30, area.Top + 636, area.Width - 60, 123).Columns(3, 12);
        canvas.Prize(gains[0], 1, "gold", "550");
        canvas.Prize(gains[1], 1, "ship-pieces", "× 61");
        canvas.Prize(gains[2], 2, "ship-pieces", "× 15");
        canvas.Button(Areas.At(area.Left + 30, area.Bottom - 117, area.Width - 60, 93), ButtonLook.Action, "Look inside", "eye", pressed: true, size: 44);
    }
}
