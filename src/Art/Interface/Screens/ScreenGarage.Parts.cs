using SkiaSharp;

namespace Art;

public sealed partial class ScreenGarage
{
    static readonly (Toy Ship, int Quality, int Level)[] _fleet =
        [(new Falcon(), 2, 12), (new Pike(), 1, 9), (new Heron(), 1, 7), (new Otter(), 1, 8), (new Lynx(), 2, 5), (new Kestrel(), 3, 4), (new Marlin(), 2, 3), (new Thunderhead(), 4, 1)];

    static void DrawFleet(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var list = area.Inset(15);
        canvas.Within(Contour.Round(list, 6), () =>
        {
            var cells = Areas.At(list.Left + 15, list.Top + 18, list.Width - 30, 920).Cells(2, 4, 24);
            for (int i = 0; i < cells.Length; i++) DrawCard(canvas, cells[i], _fleet[i].Ship, _fleet[i].Quality, _fleet[i].Level, i == 0);
            canvas.ScrollEdges(list, false, true, 72);
        });
    }

    static void DrawCard(SKCanvas canvas, SKRect area, Toy ship, int quality, int level, bool chosen)
    {
        canvas.QualityCard(area, quality, chosen);
        new Cutout(ship, heading: 222).Draw(canvas, new(area.Left + 16, area.Top + 18, area.Right - 16, area.Bottom - 50));
        canvas.Write(ship.GetType().Name, new(area.Left + 54, area.Bottom - 52, area.Right - 12, area.Bottom - 12), Lettering.Title.At(26), 0.4f);
        canvas.LevelShield(Areas.At(area.Left - 4, area.Bottom - 62, 52, 60), level);
    }

    static void DrawShip(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.LevelShield(Areas.At(area.Left + 30, area.Top + 28, 78, 90), 12);
        canvas.Write("Falcon", Areas.At(area.Left + 132, area.Top + 26, 300, 56), Lettering.Heading.At(50));
        canvas.Write("Two guns, one torpedo", Areas.At(area.Left + 132, area.Top + 84, 312, 34), Lettering.Small.At(24));
        (string Icon, string Name, string Value, string More, float Part, float After)[] traits =
        [
            ("armour", "Hull", "6,200", "+310", 0.62f, 0.7f), ("main-gun", "Guns", "428", "+22", 0.54f, 0.61f), ("reload", "Reload", "3.2 s", "", 0.7f, 0),
            ("speed", "Speed", "11", "", 0.66f, 0), ("turning", "Turning", "24", "+1", 0.48f, 0.53f),
        ];
        var rows = new SKRect(area.Left + 30, area.Top + 150, area.Right - 30, area.Bottom - 30).Rows(traits.Length, 18);
        for (int i = 0; i < traits.Length; i++)
        {
            var (icon, name, value, more, part, after) = traits[i];
            Icons.Draw(canvas, icon, rows[i].FromLeft(64).Inset(0, 12));
            var right = new SKRect(rows[i].Left + 84, rows[i].Top + 8, rows[i].Right, rows[i].Bottom - 8);
            canvas.Write(name, right.FromTop(40), Lettering.Body.In(Palette.ParchmentShade));
            canvas.Write(more, new(right.Left + 110, right.Top, right.Right - 106, right.Top + 40), Lettering.Title.At(26).In(Palette.Confirm.Lighter(0.25f)), 1);
            canvas.Write(value, right.FromTop(40), Lettering.Number.At(32), 1);
            canvas.Bar(right.FromBottom(20), part, Palette.Own, 10, after);
        }
    }

    static void DrawModules(SKCanvas canvas, SKRect area)
    {
        (string Icon, string Name, int Quality)[] modules = [("main-gun", "Guns", 2), ("torpedo", "Torpedo", 3), ("armour", "Hull", 1), ("boost", "Sails", 2), ("", "Level 15", 0)];
        var cells = area.Columns(modules.Length, 24);
        for (int i = 0; i < modules.Length; i++)
        {
            var (icon, name, quality) = modules[i];
            if (quality == 0)
            {
                canvas.Well(cells[i], 16, 0.6f);
                Icons.Draw(canvas, "lock", cells[i].Inset(44, 30).Move(0, -16));
            }
            else
            {
                canvas.QualityCard(cells[i], quality);
                Icons.Draw(canvas, icon, cells[i].Inset(24, 24).Move(0, -16));
            }
            canvas.Write(name, cells[i].Inset(10, 8).FromBottom(42), Lettering.Title.At(26), 0.5f);
        }
    }
}
