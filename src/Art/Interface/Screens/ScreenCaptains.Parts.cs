using SkiaSharp;

namespace Art;

public sealed partial class ScreenCaptains
{
    static readonly (Figurine Toy, string Name, int Quality, int Level)[] _crew =
    [
        (new Stoker(), "Brenna", 1, 8), (new Knight(), "Sir Bodo", 1, 6), (new Mason(), "Osei", 2, 9), (new Whaler(), "Pipaluk", 2, 4), (new Doctor(), "Doctor Amaro", 1, 7), (new Fisher(), "Umiko", 1, 5),
        (new PowderMonkey(), "Old Jory", 1, 3), (new Drummer(), "Zuri", 2, 4), (new Duchess(), "Duchess Odile", 4, 1), (new Berserker(), "Gorm", 2, 2), (new Engineer(), "Tinka", 2, 2), (new Astronomer(), "Stellan", 4, 1),
    ];

    static void DrawList(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var list = area.Inset(15);
        canvas.Within(Contour.Round(list, 6), () =>
        {
            var cells = Areas.At(list.Left + 15, list.Top + 18, list.Width - 30, 920).Cells(3, 4, 24);
            for (int i = 0; i < cells.Length; i++)
            {
                var (toy, name, quality, level) = _crew[i];
                canvas.QualityCard(cells[i], quality, i == 0);
                new Cutout(toy, heading: 188, pitch: 4, upper: 0.58f).Draw(canvas, new(cells[i].Left + 8, cells[i].Top + 14, cells[i].Right - 8, cells[i].Bottom - 54));
                canvas.Write(name, new(cells[i].Left + 52, cells[i].Bottom - 52, cells[i].Right - 10, cells[i].Bottom - 12), Lettering.Title.At(25), 0.4f);
                canvas.LevelShield(Areas.At(cells[i].Left - 4, cells[i].Bottom - 62, 52, 60), level);
            }
            canvas.ScrollEdges(list, false, true, 72);
        });
    }

    static void DrawCaptain(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.LevelShield(Areas.At(area.Left + 30, area.Top + 28, 78, 90), 8);
        canvas.Write("Brenna", Areas.At(area.Left + 132, area.Top + 26, 360, 56), Lettering.Heading.At(50));
        canvas.Write("Stoker of the Ember Coast", Areas.At(area.Left + 132, area.Top + 84, 366, 34), Lettering.Small.At(24));

        var skill = new SKRect(area.Left + 30, area.Top + 150, area.Right - 30, area.Top + 426);
        canvas.Card(skill);
        Icons.Draw(canvas, "captain-skill-1", Areas.At(skill.Left + 20, skill.Top + 20, 96, 96));
        canvas.Write("Ring of fire", Areas.At(skill.Left + 138, skill.Top + 22, 310, 46), Lettering.Body.At(34) with { Face = Typeface.Display, Roundness = 0.03f });
        canvas.Write("every 18 s", Areas.At(skill.Left + 138, skill.Top + 70, 310, 36), Lettering.Body.At(24).In(Palette.Wood));
        canvas.WriteLines("Opens the furnace doors: all ships around hers burn for 4 seconds.", new(skill.Left + 24, skill.Top + 134, skill.Right - 24, skill.Bottom), Lettering.Body);

        (string Icon, string Name, string Value, string More)[] gifts = [("flame", "Damage", "64", "+6"), ("range", "Radius", "42 m", "+2"), ("armour", "Hull", "+8 %", "")];
        var rows = new SKRect(area.Left + 30, skill.Bottom + 24, area.Right - 30, area.Bottom - 96).Rows(3, 12);
        for (int i = 0; i < 3; i++)
        {
            canvas.Row(rows[i]);
            Icons.Draw(canvas, gifts[i].Icon, rows[i].FromLeft(64).Inset(12, 6));
            canvas.Write(gifts[i].Name, rows[i].Inset(78, 4), Lettering.Body.In(Palette.Parchment));
            canvas.Write(gifts[i].More, new(rows[i].Left + 200, rows[i].Top, rows[i].Right - 120, rows[i].Bottom), Lettering.Title.At(26).In(Palette.Confirm.Lighter(0.25f)), 1);
            canvas.Write(gifts[i].Value, rows[i].Inset(20, 4), Lettering.Number.At(30), 1);
        }
        var pieces = new SKRect(area.Left + 84, area.Bottom - 72, area.Right - 30, area.Bottom - 36);
        canvas.Bar(pieces, 1, Palette.Confirm);
        canvas.Write("50 / 50", pieces, Lettering.Number.At(28), 0.5f);
        Icons.Draw(canvas, "captain-pieces", Areas.At(area.Left + 24, area.Bottom - 86, 64, 64));
    }
}
