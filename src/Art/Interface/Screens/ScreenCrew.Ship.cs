using SkiaSharp;

namespace Art;

public sealed partial class ScreenCrew
{
    /// <summary>The crew's name is sewn onto the sail.</summary>
    static void DrawSail(SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Round(Areas.At(area.MidX - 16, area.Top - 24, 32, 320), 8), Palette.DeepInk, grown: 8);
        canvas.Fade(Contour.Round(Areas.At(area.MidX - 16, area.Top - 24, 32, 320), 8), Palette.WoodLight, Palette.Wood);
        var cloth = Contour.Built(b =>
        {
            b.MoveTo(area.Left + 24, area.Top + 12);
            b.LineTo(area.Right - 24, area.Top + 12);
            b.QuadTo(area.Right + 30, area.MidY, area.Right, area.Bottom - 6);
            b.QuadTo(area.MidX, area.Bottom - 54, area.Left, area.Bottom - 6);
            b.QuadTo(area.Left - 30, area.MidY, area.Left + 24, area.Top + 12);
            b.Close();
        });
        canvas.Shadow(cloth, 8, 10);
        canvas.Fill(cloth, Palette.DeepInk, grown: 9);
        canvas.Fade(cloth, Palette.OwnSail.Lighter(0.16f), Palette.OwnSail.Darker(0.1f));
        canvas.Within(cloth, () => canvas.Line(Contour.Built(b => { b.MoveTo(area.Left - 20, area.Bottom - 12); b.QuadTo(area.MidX, area.Bottom - 62, area.Right + 20, area.Bottom - 12); }), Palette.Parchment, 44, blunt: true));
        var yard = Contour.Round(Areas.At(area.Left - 18, area.Top, area.Width + 36, 22), 11);
        canvas.Fill(yard, Palette.DeepInk, grown: 8);
        canvas.Fade(yard, Palette.WoodLight, Palette.Wood);
        canvas.Write("Crew 1", Areas.At(area.Left + 90, area.Top + 36, area.Width - 180, 72), Lettering.Heading.At(60), 0.5f);
        canvas.Write("Levels together: 42", Areas.At(area.Left + 90, area.Top + 104, area.Width - 180, 36), Lettering.Title.At(26), 0.5f);
        canvas.RoundButton(new(area.Left - 54, area.Top + 90), 40, ButtonLook.Plain, "arrow-left");
        canvas.RoundButton(new(area.Right + 54, area.Top + 90), 40, ButtonLook.Plain, "arrow-right");
    }

    static void DrawHull(SKCanvas canvas, SKRect area)
    {
        float t = area.Top + 36;
        var hull = Contour.Built(b =>
        {
            b.MoveTo(area.Left + 6, area.Top - 30);
            b.LineTo(area.Left + 84, area.Top - 30);
            b.LineTo(area.Left + 96, t);
            b.LineTo(area.Right - 168, t);
            b.QuadTo(area.Right - 60, t - 6, area.Right, area.Top - 48);
            b.CubicTo(area.Right - 12, area.MidY + 60, area.Right - 96, area.Bottom, area.Right - 240, area.Bottom);
            b.LineTo(area.Left + 150, area.Bottom);
            b.CubicTo(area.Left + 60, area.Bottom, area.Left + 18, area.MidY + 90, area.Left + 6, area.Top - 30);
            b.Close();
        });
        canvas.Shadow(hull, 12, 18);
        canvas.Fill(hull, Palette.DeepInk, grown: 14);
        canvas.Fade(hull, Palette.WoodLight, Palette.Wood);
        canvas.Within(hull, () =>
        {
            for (int plank = 0; plank < 9; plank++)
                canvas.Fill(Contour.Box(Areas.At(area.Left, area.Top - 48 + plank * 82, area.Width, 5)), Palette.WoodDark, 0.4f);
            canvas.Line(Contour.Polygon(new(area.Left, t + 2), new SKPoint(area.Right - 160, t + 2), new(area.Right + 20, area.Top - 44), new(area.Right - 160, t + 2)), Palette.Brass, 16);
        });
    }

    /// <summary>Three decks of ten places; a place opens with the player's level or for gems.</summary>
    static void DrawDecks(SKCanvas canvas, SKRect area)
    {
        Sailor[][] crews = [[_carpenter, _boatswain, _topman, _cook, _carpenter], [_gunner, _loader, _lookout, _gunner], [_diver, _archer, _diver]];
        (string Name, string Next)[] decks = [("Deck", "Lv. 16"), ("Guns", "40"), ("Special weapon", "30")];
        var rows = area.Rows(3, 24);
        for (int deck = 0; deck < 3; deck++)
        {
            var room = rows[deck].Inset(-12, 0);
            canvas.Fill(Contour.Round(room, 12), Palette.WoodDark.Mix(Palette.DeepInk, 0.55f), 0.92f);
            canvas.Write(decks[deck].Name, Areas.At(room.Left + 18, room.Top + 4, 400, 34), Lettering.Small.In(Sailor.ColourOf(deck + 1).Lighter(0.55f)));
            var places = new SKRect(rows[deck].Left, room.Top + 42, rows[deck].Right, room.Bottom - 12).Columns(10, 9);
            for (int i = 0; i < places.Length; i++)
            {
                if (i < crews[deck].Length) crews[deck][i].Draw(canvas, places[i], chosen: deck == 0 && i == 2);
                else DrawFree(canvas, places[i], deck, i - crews[deck].Length, decks[deck].Next);
            }
        }
    }

    static void DrawFree(SKCanvas canvas, SKRect area, int deck, int ahead, string next)
    {
        canvas.Fill(Contour.Round(area, 12), Sailor.ColourOf(deck + 1), ahead == 0 ? 0.4f : 0.14f);
        canvas.Line(Contour.Round(area.Inset(2), 11), Sailor.ColourOf(deck + 1).Lighter(0.3f), 3, ahead < 2 ? 0.9f : 0.25f);
        if (ahead == 0) Icons.Draw(canvas, "plus", area.Inset(24));
        else if (ahead > 1) return;
        else if (deck == 0) canvas.Write(next, area.Inset(6), Lettering.Title.At(26), 0.5f);
        else
        {
            Icons.Draw(canvas, "gems", Areas.At(area.MidX - 20, area.Top + 14, 40, 40));
            canvas.Write(next, area.FromBottom(48), Lettering.Title.At(26), 0.5f);
        }
    }
}
