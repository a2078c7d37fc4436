using SkiaSharp;

namespace Art;

public sealed partial class ScreenBattleReady
{
    /// <param name="Rating">How strong she is, all in all.</param>
    /// <param name="Stars">Her grade: after the fifth the next band begins.</param>
    /// <param name="Bond">The picture of her fleet bond, where one is reached.</param>
    /// <param name="Task">Today's tasks ask for her.</param>
    sealed record Berth(Toy Ship, int Quality, int Level, int Rating, int Stars, Figurine? Captain, int CaptainQuality = 1, string Bond = "", bool Task = false, int Band = 1);

    /// <summary>Of a grade's bands, the lowest first.</summary>
    static readonly Color[] _bands = [Palette.Wood.Lighter(0.3f), Palette.Quality[0].Lighter(0.4f), Palette.Gold, Palette.Gem];

    static readonly Berth[] _fleet =
    [
        new(new Falcon(), 2, 12, 271, 2, new Stoker(), 1, "bond-skill-1", true), new(new Pike(), 1, 9, 214, 2, new Knight(), 1, "bond-skill-2"),
        new(new Otter(), 1, 8, 198, 1, new Doctor()), new(new Heron(), 1, 7, 186, 1, new Whaler(), 2, Task: true), new(new Marlin(), 2, 3, 152, 1, null),
    ];

    static void DrawFleet(SKCanvas canvas, SKRect area)
    {
        const float height = 171, gap = 24;
        canvas.Plate(area);
        var list = area.Inset(15);
        canvas.Within(Contour.Round(list, 6), () =>
        {
            for (int i = 0; i < _fleet.Length; i++) DrawBerth(canvas, Areas.At(list.Left + 18, list.Top + 18 + i * (height + gap), list.Width - 36, height), _fleet[i], i == 0);
            canvas.ScrollEdges(list, false, true, 72);
        });
    }

    static void DrawBerth(SKCanvas canvas, SKRect cell, Berth berth, bool chosen)
    {
        canvas.QualityCard(cell, berth.Quality, chosen);
        new Cutout(berth.Ship, heading: 222).Draw(canvas, new(cell.Left + 15, cell.Top + 10, cell.Left + 168, cell.Bottom - 38));
        canvas.LevelShield(Areas.At(cell.Left - 4, cell.Bottom - 62, 52, 60), berth.Level);
        canvas.Pin(new(cell.Left + 66, cell.Bottom - 26), 9, _bands[berth.Band - 1]);
        for (int i = 0; i < 5; i++) Icons.Draw(canvas, i < berth.Stars ? "star" : "star-empty", Areas.At(cell.Left + 80 + i * 26, cell.Bottom - 41, 28, 28));

        Icons.Draw(canvas, "battle", Areas.At(cell.Left + 174, cell.Top + 18, 36, 36));
        canvas.Write($"{berth.Rating}", Areas.At(cell.Left + 216, cell.Top + 17, 60, 38), Lettering.Number.At(30));
        if (berth.Bond.Length > 0) Icons.Draw(canvas, berth.Bond, Areas.At(cell.Left + 174, cell.Top + 66, 44, 44));
        if (berth.Task) Icons.Draw(canvas, "tasks", Areas.At(cell.Left + (berth.Bond.Length > 0 ? 226 : 175), cell.Top + 67, 42, 42));

        var place = new SKRect(cell.Right - 108, cell.Top + 18, cell.Right - 18, cell.Bottom - 36);
        if (berth.Captain is null)
        {
            canvas.Well(place, 12, 0.5f);
            Icons.Draw(canvas, "plus", Areas.Around(place.Middle(), 26));
            return;
        }
        canvas.QualityCard(place, berth.CaptainQuality);
        new Cutout(berth.Captain, heading: 188, pitch: 4, upper: 0.5f).Draw(canvas, new(place.Left + 2, place.Top + 4, place.Right - 2, place.Bottom - 9));
    }
}
