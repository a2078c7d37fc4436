using SkiaSharp;

namespace Art;

/// <summary>Beside all that the clan says to itself: who it is, the pages, and what one can do from here.</summary>
static class ClanPages
{
    /// <param name="open">0 the talk, 1 the requests, 2 the battle rooms.</param>
    public static void Draw(SKCanvas canvas, SKRect area, int open)
    {
        canvas.Plate(area, 18);
        ClanEmblems.Draw(canvas, KnownClan.Own.Emblem, Areas.At(area.Left + 30, area.Top + 30, 120, 120));
        canvas.Write("Lantern Watch", Areas.At(area.Left + 165, area.Top + 36, 252, 54), Lettering.Title);
        canvas.Write("28 / 40", Areas.At(area.Left + 166, area.Top + 92, 150, 42), Lettering.Body.At(28).In(Palette.ParchmentShade));
        canvas.RoundButton(new(area.Right - 60, area.Top + 120), 30, ButtonLook.Plain, "information");

        (string Icon, string Name, bool Waits)[] pages = [("chat", "Talk", open > 0), ("ship-pieces", "Requests", false), ("battle", "Battle rooms", true)];
        var rows = Areas.At(area.Left + 30, area.Top + 180, area.Width - 60, 324).Rows(3, 15);
        for (int i = 0; i < rows.Length; i++)
        {
            canvas.Row(rows[i], i == open);
            Icons.Draw(canvas, pages[i].Icon, rows[i].FromLeft(96).Inset(15, 12));
            canvas.Write(pages[i].Name, new(rows[i].Left + 105, rows[i].Top, rows[i].Right - 24, rows[i].Bottom), Lettering.Body.At(32).In(i == open ? Palette.Ink : Palette.Parchment));
            if (pages[i].Waits) canvas.Badge(new(rows[i].Right - 12, rows[i].Top + 10));
        }
        canvas.Button(Areas.At(area.Left + 30, area.Bottom - 366, area.Width - 60, 144), ButtonLook.Plain);
        Icons.Draw(canvas, "sunk", Areas.At(area.Left + 54, area.Bottom - 348, 96, 96));
        canvas.Write("Clan boss", Areas.At(area.Left + 168, area.Bottom - 348, 228, 54), Lettering.Title.At(38));
        canvas.Write("Leaves in 11:04:20", Areas.At(area.Left + 169, area.Bottom - 294, 228, 36), Lettering.Small.At(24).In(Palette.Parchment));
        canvas.Button(Areas.At(area.Left + 30, area.Bottom - 186, area.Width - 60, 150), open == 1 ? ButtonLook.Action : ButtonLook.Plain, "Ask for pieces", "pencil", size: 44);
    }
}
