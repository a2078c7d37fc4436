using SkiaSharp;

namespace Art;

public sealed partial class ScreenPass
{
    sealed record Level(string Free, string FreeNumber, int FreeQuality, string Paid, string PaidNumber, int PaidQuality);

    const int First = 8, Now = 11;

    static readonly Level[] _levels =
    [
        new("crew-token", "12", 1, "gems", "20", 1), new("chest-2", "1", 2, "skin-token", "5", 2), new("chest-3", "1", 3, "", "Snow Falcon", 4), new("gold", "420", 1, "gold", "940", 1),
        new("experience", "3", 1, "gems", "20", 1), new("crew-token", "14", 1, "ship-pieces", "16", 2), new("chest-2", "1", 2, "experience", "2", 2),
    ];

    static void DrawSeason(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.QualityCard(Areas.At(area.Left + 30, area.Top + 36, 360, 408), 4);
        new Cutout(new Actor(Coats.Painted(new Falcon(), Coats.Snow)) { Floats = false }, heading: 222).Draw(canvas, Areas.At(area.Left + 48, area.Top + 54, 324, 318));
        canvas.Write("Snow Falcon", Areas.At(area.Left + 42, area.Top + 378, 336, 54), Lettering.Title.At(38), 0.5f);
        Icons.Draw(canvas, "pass-energy", Areas.At(area.Left + 30, area.Top + 474, 84, 84));
        canvas.Write("Level 11", Areas.At(area.Left + 132, area.Top + 470, 250, 48), Lettering.Title.At(40));
        canvas.Count(Areas.At(area.Left + 134, area.Top + 522, 250, 34), 86, 128, Palette.Quality[2]);
        string[] gains = ["A second reward on every level", "Chests wait in a queue", "Finish levels for gems"];
        for (int i = 0; i < gains.Length; i++)
        {
            Icons.Draw(canvas, "check", Areas.At(area.Left + 34, area.Top + 604 + i * 48, 36, 36));
            canvas.Write(gains[i], Areas.At(area.Left + 84, area.Top + 604 + i * 48, 306, 36), Lettering.Small.In(Palette.Parchment));
        }
        canvas.PriceButton(Areas.At(area.Left + 30, area.Bottom - 138, 360, 108), ButtonLook.Confirm, "Get VIP pass", "ticket", "$4.99");
    }

    static void DrawLevels(SKCanvas canvas, SKRect area)
    {
        const float step = 216, high = 330;
        float line = area.Top + 444;
        canvas.Write("Free", Areas.At(area.Left, area.Top, 200, 40), Lettering.Title.At(30));
        canvas.Write("VIP", Areas.At(area.Left, line + high + 72, 200, 40), Lettering.Title.At(30).In(Palette.Gold));
        canvas.Bar(new(area.Left - 12, line - 15, area.Right + 40, line + 15), (step * (Now - First + 0.5f) + 12 + 70) / (area.Width + 52), Palette.Quality[2]);
        for (int i = 0; i < _levels.Length; i++)
        {
            int number = First + i;
            var (free, freeNumber, freeQuality, paid, paidNumber, paidQuality) = _levels[i];
            var above = Areas.At(area.Left + i * step, line - 66 - high, 186, high);
            var below = Areas.At(above.Left, line + 66, 186, high);
            if (number == Now) above.Bottom -= 60;
            canvas.Prize(above, freeQuality, free, freeNumber, taken: number < Now, chosen: number == Now);
            canvas.Prize(below, paidQuality, place =>
            {
                if (paid.Length > 0) Icons.Draw(canvas, paid, place);
                else new Cutout(new Actor(Coats.Painted(new Falcon(), Coats.Snow)) { Floats = false }, heading: 222).Draw(canvas, place);
            }, paidNumber);
            Icons.Draw(canvas, "lock", Areas.At(below.Right - 48, below.Top + 8, 42, 42));
            canvas.LevelShield(Areas.At(above.MidX - 39, line - 46, 78, 90), number, number <= Now ? Palette.Quality[2].Mix(Palette.OwnSail, 0.3f) : Palette.Iron);
            if (number == Now) canvas.Button(Areas.At(above.Left - 6, above.Bottom + 6, 198, 72), ButtonLook.Action, "Take", size: 40);
        }
    }
}
