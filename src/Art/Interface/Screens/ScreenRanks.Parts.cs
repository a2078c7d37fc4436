using SkiaSharp;

namespace Art;

public sealed partial class ScreenRanks
{
    /// <param name="area">The step on which the pole stands.</param>
    static void DrawWinner(SKCanvas canvas, SKRect area, Place place)
    {
        float width = place.Rank == 1 ? 252 : 222, flagTop = area.Top - 432 + place.Rank * 12, pole = area.MidX - width / 2;
        FlyingFlag.Pole(canvas, pole, flagTop - 24, area.Top + 12);
        FlyingFlag.Draw(canvas, Areas.At(pole + 8, flagTop, width, width * 2 / 3), place.Mate.Country, place.Rank * 2);
        var banner = Areas.At(pole + 18, flagTop + width * 2 / 3 + 36, 102, 126);
        ClanCloth.Draw(canvas, banner, place.Clan.Emblem, 2);
        ClanEmblems.Draw(canvas, place.Clan.Emblem, Areas.Around(new(banner.MidX, banner.MidY - 8), 40));

        var step = Contour.Round(area, 12);
        canvas.Shadow(step, 8, 10);
        canvas.Fill(step, Palette.DeepInk, grown: 10);
        canvas.Fade(step, Palette.WoodLight, Palette.Wood);
        canvas.Within(step, () =>
        {
            for (float y = area.Top + 66; y < area.Bottom; y += 66) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, 5)), Palette.WoodDark, 0.4f);
            canvas.Fill(Contour.Box(area.FromTop(12)), Palette.Brass);
        });
        MateLine.Medal(canvas, new(area.MidX, area.Top + 6), place.Rank, 42);
        float text = area.MidY - 24;
        canvas.Write(place.Name, Areas.At(area.Left + 12, text, area.Width - 24, 51), Lettering.Title.At(40), 0.5f);
        Icons.Draw(canvas, "trophy", Areas.At(area.MidX - 66, text + 54, 48, 48));
        canvas.Write($"{place.Score}", Areas.At(area.MidX - 9, text + 54, 100, 48), Lettering.Number.At(40));
    }

    static void DrawRow(SKCanvas canvas, SKRect row, Place place)
    {
        bool own = place.Mate == Mate.Own;
        MateLine.Draw(canvas, row, place.Mate, place.Rank, own, below: place.ClanName);
        ClanEmblems.Draw(canvas, place.Clan.Emblem, Areas.At(row.Left + 480, row.MidY - 33, 66, 66));
        if (place.Change != 0)
        {
            Icons.Draw(canvas, place.Change > 0 ? "arrow-up" : "arrow-down", Areas.At(row.Left + 600, row.MidY - 18, 36, 36));
            canvas.Write($"{Math.Abs(place.Change)}", Areas.At(row.Left + 642, row.Top, 60, row.Height), Lettering.Body.At(28).In(own ? Palette.Ink : Palette.ParchmentShade));
        }
        Icons.Draw(canvas, "trophy", Areas.At(row.Right - 180, row.MidY - 24, 48, 48));
        canvas.Write($"{place.Score}", new(row.Right - 120, row.Top, row.Right - 24, row.Bottom), Lettering.Number.At(38), 1);
    }

    /// <summary>What the week's best are paid.</summary>
    static void DrawPrizes(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        (string Places, int Gems)[] bands = [("1 to 10", 150), ("11 to 50", 80), ("51 to 200", 40)];
        var cells = area.Inset(24, 24).Columns(3);
        for (int i = 0; i < 3; i++)
        {
            canvas.Row(cells[i]);
            canvas.Write(bands[i].Places, Areas.At(cells[i].Left, cells[i].Top + 9, cells[i].Width, 36), Lettering.Body.In(Palette.Parchment), 0.5f);
            Icons.Draw(canvas, "gems", Areas.At(cells[i].MidX - 72, cells[i].Top + 48, 60, 60));
            canvas.Write($"{bands[i].Gems}", Areas.At(cells[i].MidX, cells[i].Top + 48, 100, 60), Lettering.Number.At(44));
        }
    }
}
