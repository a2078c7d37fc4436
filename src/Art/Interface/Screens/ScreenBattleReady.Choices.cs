using SkiaSharp;

namespace Art;

partial class ScreenBattleReady
{
    static readonly (Figurine Toy, string Name, int Quality, int Level)[] _captains =
    [
        (new Stoker(), "Brenna", 1, 8), (new Knight(), "Sir Bodo", 1, 6), (new Doctor(), "Doctor Amaro", 1, 7), (new Whaler(), "Pipaluk", 2, 1),
        (new Fisher(), "Umiko", 1, 5), (new PowderMonkey(), "Old Jory", 1, 3), (new Mason(), "Osei", 2, 2), (new Drummer(), "Zuri", 2, 1),
    ];

    /// <summary>Who else could take her out: the captains come where the fleet was.</summary>
    internal static Scene WithCaptains() => Seen(canvas =>
    {
        var plate = Areas.At(36, 144, 468, 900);
        canvas.Plate(plate);
        var list = plate.Inset(15);
        canvas.Within(Contour.Round(list, 6), () =>
        {
            var cells = Areas.At(list.Left + 18, list.Top + 18, list.Width - 36, 936).Cells(2, 4, 24);
            for (int i = 0; i < cells.Length; i++) Cards.Captain(canvas, cells[i], _captains[i].Toy, _captains[i].Name, _captains[i].Quality, _captains[i].Level, i == 3);
            canvas.ScrollEdges(list, false, true, 72);
        });
        var about = Areas.At(1404, 144, 480, 720);
        canvas.Plate(about);
        canvas.Within(Contour.Notched(about.Inset(12), 12), () => new Cutout(new Whaler { Fine = true }, heading: 190, pitch: 4, upper: 0.56f).Draw(canvas, new(about.Left + 60, about.Top + 24, about.Right - 60, about.Top + 372)));
        canvas.Ribbon(Areas.At(about.Left + 24, about.Top + 348, about.Width - 48, 84), "Pipaluk", Palette.OwnSail);
        Icons.Draw(canvas, "captain-skill-4", Areas.At(about.Left + 30, about.Top + 480, 102, 102));
        canvas.Write("Ice Shell", Areas.At(about.Left + 150, about.Top + 474, 300, 48), Lettering.Title);
        canvas.WriteLines("Freezes the target for 3.7 s. She can neither steer nor fire, and loses 6% of her full hull.", new(about.Left + 150, about.Top + 528, about.Right - 30, about.Bottom), Lettering.Body.At(25).In(Palette.Parchment));
        DrawStart(canvas, "Take along", "check", 60);
    });

    /// <summary>The crews, opened above their button.</summary>
    static void DrawCrews(SKCanvas canvas)
    {
        var plate = Areas.At(966, 612, 402, 294);
        canvas.Plate(plate);
        canvas.List(plate.Inset(24, 27), 3, 72, (row, i) =>
        {
            canvas.Row(row, i == 0);
            canvas.Write(i == 1 ? "Storm watch" : $"Crew {i + 1}", row.Inset(24, 6), Lettering.Body.At(30).In(i == 0 ? Palette.Ink : Palette.Parchment));
            if (i == 0) Icons.Draw(canvas, "check", Areas.Around(new(row.Right - 42, row.MidY), 22));
        });
    }
}
