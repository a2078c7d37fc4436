using SkiaSharp;

namespace Art;

public sealed partial class ScreenProfile
{
    static void DrawChoice(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        (int Level, string Name, string About)[] chosen = [(12, "Falcon", "Grade 3 · power 1,240"), (8, "Brenna", "Ring of Fire")];
        var halves = area.Inset(30, 24).Columns(2, 24);
        for (int i = 0; i < 2; i++)
        {
            canvas.LevelShield(Areas.At(halves[i].Left, halves[i].Top + 10, 96, 110), chosen[i].Level);
            canvas.Write(chosen[i].Name, Areas.At(halves[i].Left + 120, halves[i].Top + 14, 270, 60), Lettering.Heading.At(48));
            canvas.Write(chosen[i].About, Areas.At(halves[i].Left + 121, halves[i].Top + 76, 270, 36), Lettering.Small.At(24));
        }
    }

    static void DrawDeeds(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        var inside = area.Inset(42, 36);
        Icons.Draw(canvas, "league-4", Areas.At(inside.Left - 6, inside.Top, 216, 216));
        canvas.Write("Coral Reef", Areas.At(inside.Left + 234, inside.Top + 6, 480, 72), Lettering.Heading.At(60));
        Icons.Draw(canvas, "trophy", Areas.At(inside.Left + 234, inside.Top + 88, 48, 48));
        canvas.Write("486", Areas.At(inside.Left + 292, inside.Top + 88, 120, 48), Lettering.Number.At(42));
        canvas.Write("Narrows from 750", Areas.At(inside.Left + 400, inside.Top + 88, 452, 48), Lettering.Small, 1);
        canvas.Bar(Areas.At(inside.Left + 238, inside.Top + 156, inside.Width - 240, 36), 0.12f, Palette.Gold, 3);

        (string Icon, string Name, string Value)[] deeds =
            [("battle", "Battles won", "214"), ("sunk", "Ships sunk", "655"), ("crown", "Best player", "41"), ("score-cup", "Best score", "512")];
        var cells = Areas.At(inside.Left, inside.Top + 252, inside.Width, 252).Cells(2, 2, 18);
        for (int i = 0; i < deeds.Length; i++)
        {
            canvas.Row(cells[i]);
            Icons.Draw(canvas, deeds[i].Icon, cells[i].FromLeft(108).Inset(18, 18));
            canvas.Write(deeds[i].Value, Areas.At(cells[i].Left + 114, cells[i].Top + 14, 280, 54), Lettering.Number.At(48));
            canvas.Write(deeds[i].Name, Areas.At(cells[i].Left + 116, cells[i].Top + 70, 280, 34), Lettering.Small);
        }

        var clan = new SKRect(inside.Left, inside.Top + 528, inside.Right, inside.Top + 636);
        canvas.Card(clan);
        ClanEmblems.Draw(canvas, 12, clan.FromLeft(132).Inset(10));
        canvas.Write("Lantern Watch", Areas.At(clan.Left + 144, clan.Top + 12, 400, 48), Lettering.Chapter.At(38));
        canvas.Write("Elder", Areas.At(clan.Left + 145, clan.Top + 58, 400, 36), Lettering.Body.At(24).In(Palette.Wood));
        Icons.Draw(canvas, "arrow-right", clan.FromRight(96).Inset(24));

        canvas.LevelShield(Areas.At(inside.Left, inside.Bottom - 84, 72, 84), 12);
        canvas.Count(Areas.At(inside.Left + 90, inside.Bottom - 60, inside.Width - 330, 36), 96, 150, Palette.Gold);
        canvas.Write("No. 4F-2K9-71", new(inside.Right - 220, inside.Bottom - 60, inside.Right, inside.Bottom - 24), Lettering.Small, 1);
    }
}
