using SkiaSharp;

namespace Art;

/// <summary>A new clan begins as a banner: what one chooses on the right is at once sewn onto it on the left.</summary>
public sealed class ScreenClanFound : IPicture
{
    const int Chosen = 37;

    public Scene Compose() => Backdrops.Sea(5, Draw, 0.1f, 0.6f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Clans");
        canvas.Choice(Areas.At(684, 42, 552, 66), ["Search", "Found a clan"], 1);
        ScreenHead.Purses(canvas);
        DrawBanner(canvas, Areas.At(60, 162, 492, 720));
        canvas.Glow(new(1554, 978), 330, Palette.Action, 0.45f);
        DrawEmblems(canvas, Areas.At(612, 144, 1272, 612));

        var rules = Areas.At(612, 780, 1272, 108).Columns(3, 24);
        DrawStep(canvas, rules[0], "Who may join", "Anyone");
        DrawStep(canvas, rules[1], "Score needed", "250+");
        DrawStep(canvas, rules[2], "Region", "", "GB");

        canvas.TextField(Areas.At(36, 936, 1152, 84), "We sail at dusk and are home before the kettle boils.");
        canvas.PriceButton(Areas.At(1224, 912, 660, 132), ButtonLook.Action, "Found the clan", "gems", "100");
    }

    static void DrawBanner(SKCanvas canvas, SKRect area)
    {
        ClanCloth.Draw(canvas, area, Chosen, 4);
        ClanCloth.Rod(canvas, Areas.At(area.Left - 24, area.Top - 14, area.Width + 48, 28));
        canvas.Glow(new(area.MidX, area.Top + 264), 270, Palette.Parchment, 0.35f);
        ClanEmblems.Draw(canvas, Chosen, Areas.Around(new(area.MidX, area.Top + 264), 186));
        canvas.TextField(Areas.At(area.Left + 42, area.Top + 510, area.Width - 84, 84), "Sunday Hats", typing: true);
    }

    /// <summary>24 on each of four pages.</summary>
    static void DrawEmblems(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        var cells = new SKRect(area.Left + 117, area.Top + 30, area.Right - 117, area.Bottom - 54).Cells(6, 4, 15);
        for (int i = 0; i < cells.Length; i++)
        {
            int emblem = 25 + i;
            canvas.Row(cells[i], emblem == Chosen);
            ClanEmblems.Draw(canvas, emblem, cells[i].Inset(10, 7));
        }
        canvas.RoundButton(new(area.Left + 63, area.MidY - 12), 36, ButtonLook.Plain, "arrow-left");
        canvas.RoundButton(new(area.Right - 63, area.MidY - 12), 36, ButtonLook.Plain, "arrow-right");
        for (int page = 0; page < 4; page++)
        {
            var dot = Contour.Disc(new(area.MidX + (page - 1.5f) * 36, area.Bottom - 30), page == 1 ? 10 : 7);
            canvas.Fill(dot, Palette.DeepInk, grown: 6);
            canvas.Fill(dot, page == 1 ? Palette.Gold : Palette.SeaMiddle.Lighter(0.3f));
        }
    }

    static void DrawStep(SKCanvas canvas, SKRect area, string name, string value, string country = "")
    {
        canvas.Plate(area);
        canvas.Write(name, Areas.At(area.Left + 84, area.Top + 15, area.Width - 168, 32), Lettering.Small, 0.5f);
        if (country.Length == 0)
        {
            canvas.Write(value, Areas.At(area.Left + 84, area.Top + 46, area.Width - 168, 46), Lettering.Title, 0.5f);
            canvas.RoundButton(new(area.Left + 51, area.MidY), 30, ButtonLook.Plain, "arrow-left");
            canvas.RoundButton(new(area.Right - 51, area.MidY), 30, ButtonLook.Plain, "arrow-right");
            return;
        }
        canvas.Flag(Areas.At(area.MidX - 30, area.Top + 52, 60, 40), country);
        canvas.RoundButton(new(area.Right - 51, area.MidY), 30, ButtonLook.Plain, "pencil");
    }
}
