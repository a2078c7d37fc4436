using SkiaSharp;

namespace Art;

public sealed partial class ScreenBattleReady
{
    static readonly (string Icon, string Name, int Stars, string Word)[] _traits =
        [("speed", "Speed", 2, "Steady"), ("ram", "Ram", 2, ""), ("armour", "Hull", 2, ""), ("main-gun", "Guns", 3, ""), ("torpedo", "Torpedo", 2, "")];

    static void DrawShip(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var bond = Areas.At(area.Left + 27, area.Top + 24, 84, 84);
        Icons.Draw(canvas, "bond-skill-1", bond);
        canvas.LevelShield(Areas.At(bond.Right - 24, bond.Bottom - 34, 36, 42), 1);
        canvas.Write("Falcon", Areas.At(bond.Right + 33, area.Top + 33, 300, 66), Lettering.Heading.At(56).In(Palette.Quality[1].Lighter(0.75f)));
        DrawBond(canvas, Areas.At(area.Left - 426, area.Top, 378, 132), new(bond.Left - 3, bond.MidY));

        var rows = Areas.At(area.Left + 36, area.Top + 132, area.Width - 72, 396).Rows(_traits.Length, 6);
        for (int i = 0; i < _traits.Length; i++)
        {
            var (icon, name, stars, word) = _traits[i];
            Icons.Draw(canvas, icon, rows[i].FromLeft(60).Inset(0, 6));
            canvas.Write(name, new(rows[i].Left + 78, rows[i].Top, rows[i].Left + 200, rows[i].Bottom), Lettering.Body.At(28).In(Palette.Parchment));
            canvas.Write(word, new(rows[i].Left + 168, rows[i].Top, rows[i].Right - 138, rows[i].Bottom), Lettering.Small.At(24), 0.5f);
            for (int star = 0; star < 3; star++) Icons.Draw(canvas, star < stars ? "star" : "star-empty", Areas.At(rows[i].Right - 132 + star * 44, rows[i].MidY - 22, 44, 44));
        }
        var line = area.Bottom - 168;
        canvas.Line(Contour.Polygon(new(area.Left + 36, line), new SKPoint(area.Right - 36, line)), Palette.Brass, 2, 0.4f);
        Icons.Draw(canvas, "ship-skill-5", Areas.At(area.Left + 30, line + 30, 90, 90));
        canvas.WriteLines("When her guns sink a ship, they are reloaded 4 s sooner.", new(area.Left + 138, line + 27, area.Right - 30, area.Bottom), Lettering.Body.At(25).In(Palette.Parchment));
    }

    /// <summary>What the bond of the fleet gives her, while one holds its picture.</summary>
    static void DrawBond(SKCanvas canvas, SKRect area, SKPoint at)
    {
        var whole = Contour.Round(area, 24).Op(Contour.Polygon(new(area.Right - 4, area.MidY - 16), at, new(area.Right - 4, area.MidY + 16)), SKPathOp.Union);
        canvas.Shadow(whole, 4, 6, 0.35f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, Palette.Foam, Palette.Parchment);
        canvas.WriteLines("Critical damage +10%. Critical hits repair her hull by 3% of the damage.", area.Inset(24, 15), Lettering.Body.At(25));
    }
}
