using SkiaSharp;

namespace Art;

/// <summary>A calendar with a gift behind each day; the keeper of the light hands out today's.</summary>
public sealed class ScreenSignIn : IPicture
{
    const int Days = 28, Today = 11;

    static readonly (string Icon, string Amount, int Quality)[] _gifts =
        [("gold", "220", 1), ("ship-pieces", "6", 1), ("gems", "6", 1), ("gold", "240", 1), ("crew-token", "5", 1), ("captain-pieces", "4", 2), ("ship-pieces", "8", 2)];

    public Scene Compose() => Backdrops.Home(Draw, 0.4f, 0.65f);

    static void Draw(SKCanvas canvas)
    {
        canvas.Speech(Areas.At(72, 132, 420, 96), new(270, 282), "A light for you.");
        new Cutout(new Priestess { Fine = true }, heading: 192, pitch: 4).Draw(canvas, Areas.At(12, 276, 528, 792));
        var inside = canvas.Dialog(Areas.At(570, 96, 1296, 936), "Daily gifts");
        canvas.Write($"Gifts taken: {Today - 1} of {Days}", Areas.At(inside.Left, inside.Top - 12, 500, 36), Lettering.Body.In(Palette.Wood));
        var cells = new SKRect(inside.Left, inside.Top + 42, inside.Right, inside.Bottom - 126).Cells(7, 4, 15);
        for (int i = 0; i < Days; i++)
        {
            var (icon, amount, quality) = _gifts[i % 7];
            int day = i + 1;
            if (day % 7 == 0) (icon, amount, quality) = day == Days ? ("chest-4", "1", 4) : ("chest-3", "1", 3);
            if (day == Today) canvas.Glow(cells[i].Middle(), 130, Palette.Action, 0.9f);
            canvas.Prize(cells[i], quality, icon, amount, taken: day < Today, chosen: day == Today);
            canvas.Write($"{day}", Areas.At(cells[i].Left + 12, cells[i].Top + 8, 40, 28), Lettering.Number.At(22));
        }
        canvas.Write("One gift a day. A missed day costs 20 gems.", Areas.At(inside.Left, inside.Bottom - 84, 640, 72), Lettering.Body.In(Palette.Wood));
        canvas.Button(Areas.At(inside.Right - 420, inside.Bottom - 96, 420, 102), ButtonLook.Action, "Take", size: 52);
    }
}
