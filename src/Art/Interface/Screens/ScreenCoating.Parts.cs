using SkiaSharp;

namespace Art;

public sealed partial class ScreenCoating
{
    static readonly (string Name, string Time, bool Runs)[] _coatings = [("Pine tar", "17:42:08", true), ("Beeswax", "24 h", false), ("Copper plates", "72 h", false)];

    static void DrawBench(SKCanvas canvas, SKRect area)
    {
        var front = Contour.Round(new(area.Left - 40, area.Top + 12, area.Right, area.Bottom + 40), 18);
        canvas.Shadow(front, 0, 18, 0.6f);
        canvas.Fill(front, Palette.DeepInk, grown: 9);
        canvas.Fade(front, Palette.Wood.Darker(0.15f), Palette.WoodDark);
        for (int i = 1; i < 6; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + i * area.Width / 6, area.Top + 30, 5, area.Height)), Palette.DeepInk, 0.3f);
        var board = Contour.Round(new(area.Left - 40, area.Top - 12, area.Right + 18, area.Top + 30), 12);
        canvas.Fill(board, Palette.DeepInk, grown: 9);
        canvas.Fade(board, Palette.WoodLight.Lighter(0.2f), Palette.WoodLight.Mix(Palette.Wood, 0.5f));

        var places = new SKRect(36, area.Top + 48, area.Right - 36, 1044).Columns(3, 36);
        for (int i = 0; i < places.Length; i++)
        {
            var (name, time, runs) = _coatings[i];
            bool chosen = i == 2;
            if (chosen) canvas.Glow(new(places[i].MidX, area.Top - 120), 290, Palette.Gold.Lighter(0.3f), 0.95f);
            new Cutout(new CoatingPot { Coating = i + 1 }, heading: 205, pitch: 16).Draw(canvas, Areas.At(places[i].Left + 24, area.Top - 246, places[i].Width - 48, 260));
            canvas.Row(places[i], chosen);
            if (!chosen) canvas.Line(Contour.Round(places[i], 12), Palette.DeepInk, 5);
            canvas.Write(name, places[i].Inset(20, 12).FromTop(54), chosen ? Lettering.Chapter.At(40) : Lettering.Title.At(38), 0.5f);
            canvas.Write(time, places[i].Inset(20, 10).FromBottom(40), Lettering.Body.At(28).In(chosen ? Palette.Wood : runs ? Palette.Confirm.Lighter(0.4f) : Palette.ParchmentShade), 0.5f);
        }
    }

    /// <summary>Pinned up where everybody can read it.</summary>
    static void DrawRecipe(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(1.4f, area.MidX, area.Top);
        canvas.Card(area, 8);
        canvas.Pin(new(area.MidX, area.Top + 24), 12, Palette.EnemySail);
        canvas.Write("Copper plates", Areas.At(area.Left + 36, area.Top + 54, area.Width - 72, 66), Lettering.Chapter.At(50), 0.5f);
        canvas.Fill(Contour.Box(Areas.At(area.Left + 48, area.Top + 132, area.Width - 96, 3)), Palette.WoodLight);
        (string Icon, string Value, string About)[] effects = [("armour", "+4.0%", "Hull and damage"), ("speed", "+0.6 m/s", "Speed"), ("clock", "72 h", "")];
        var rows = Areas.At(area.Left + 48, area.Top + 156, area.Width - 96, 348).Rows(3, 12);
        for (int i = 0; i < 3; i++)
        {
            var (icon, value, about) = effects[i];
            Icons.Draw(canvas, icon, rows[i].FromLeft(90));
            var text = new SKRect(rows[i].Left + 114, rows[i].Top + 8, rows[i].Right, rows[i].Bottom - 8);
            canvas.Write(value, about.Length > 0 ? text.FromTop(54) : text, Lettering.Chapter.At(48));
            if (about.Length > 0) canvas.Write(about, text.FromBottom(38), Lettering.Body.At(28).In(Palette.Wood));
        }
        canvas.Fill(Contour.Box(Areas.At(area.Left + 48, area.Top + 528, area.Width - 96, 3)), Palette.WoodLight);
        canvas.WriteLines("A ship wears one coating. A new one takes the place of the old.", new(area.Left + 48, area.Top + 546, area.Right - 48, area.Bottom), Lettering.Body.At(28));
        canvas.Restore();
    }
}
