using SkiaSharp;

namespace Art;

/// <summary>A chest that was won: what it may hold, how long its lock takes, and what haste costs.</summary>
public sealed class ScreenChestDialog : IPicture
{
    public Scene Compose() => Backdrops.Home(Draw);

    static void Draw(SKCanvas canvas)
    {
        var inside = canvas.Dialog(Areas.At(306, 126, 1308, 864), "Brass chest");
        var stage = Areas.At(inside.Left - 12, inside.Top - 6, 516, 666);
        canvas.QualityCard(stage, 3);
        canvas.Within(Contour.Round(stage.Inset(8), 10), () => ScreenHead.Rays(canvas, new(stage.MidX, stage.MidY + 12), 420));
        new Cutout(new TreasureChest { Quality = 3 }, heading: 22, pitch: 14).Draw(canvas, new(stage.Left + 36, stage.Top + 72, stage.Right - 36, stage.Bottom - 156));
        canvas.Ribbon(Areas.At(stage.Left + 42, stage.Bottom - 138, stage.Width - 84, 84), "Best player", size: 36);
        canvas.Write("Everything in it counts twice", stage.FromBottom(54).Move(0, -6), Lettering.Small.In(Palette.Parchment), 0.5f);

        var right = new SKRect(stage.Right + 48, inside.Top, inside.Right, inside.Bottom);
        canvas.Write("Inside", right.FromTop(48), Lettering.Chapter);
        canvas.Write("Coral Reef", right.FromTop(48), Lettering.Body.In(Palette.Wood), 1);
        var cells = Areas.At(right.Left, right.Top + 72, right.Width, 204).Columns(4, 18);
        canvas.Prize(cells[0], 1, "gold", "586");
        canvas.Prize(cells[1], 1, "ship-pieces", "× 61");
        canvas.Prize(cells[2], 2, "ship-pieces", "× 23");
        canvas.Prize(cells[3], 3, "ship-pieces", "× 2");
        (string Text, int At)[] chances = [("always", 0), ("always", 1), ("always", 2), ("4%", 3)];
        foreach (var (text, at) in chances) canvas.Write(text, Areas.At(cells[at].Left, cells[at].Bottom + 8, cells[at].Width, 34), Lettering.Small.In(Palette.Wood), 0.5f);

        canvas.Timer(Areas.At(right.Left, right.Top + 366, right.Width, 84), "2:14:08", "Opens in");
        canvas.Button(Areas.At(right.Left, right.Bottom - 132, 246, 132), ButtonLook.Plain);
        Icons.Draw(canvas, "advert", Areas.At(right.Left + 84, right.Bottom - 124, 78, 66));
        canvas.Write("−30 min", Areas.At(right.Left + 12, right.Bottom - 62, 222, 48), Lettering.Button.At(32), 0.5f);
        canvas.PriceButton(new(right.Left + 270, right.Bottom - 132, right.Right, right.Bottom), ButtonLook.Action, "Open now", "gems", "14");
    }
}
