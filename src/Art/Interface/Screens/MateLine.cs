using SkiaSharp;

namespace Art;

/// <summary>How a player stands in every list: place, league, flag, name. What the list is about comes to the right of it.</summary>
static class MateLine
{
    /// <summary>Answers where the name ends at the latest.</summary>
    public static float Draw(SKCanvas canvas, SKRect row, Mate mate, int rank = 0, bool own = false, float name = 240, string below = "", Color? belowIn = null)
    {
        canvas.Row(row, own);
        var ink = own ? Palette.Ink : Palette.Parchment;
        float x = row.Left + 20;
        if (rank > 0)
        {
            if (rank <= 3) Medal(canvas, new(x + 24, row.MidY), rank);
            else canvas.Write($"{rank}", Areas.At(x - 6, row.Top, 60, row.Height), Lettering.Body.At(28).In(own ? Palette.Ink : Palette.ParchmentShade), 0.5f);
            x += 66;
        }
        Icons.Draw(canvas, $"league-{mate.League}", Areas.At(x, row.MidY - 26, 52, 52));
        canvas.Flag(Areas.At(x + 66, row.MidY - 15, 45, 30), mate.Country);
        x += 128;
        var text = Areas.At(x, row.Top, name, row.Height);
        if (below.Length == 0) canvas.Write(mate.Name, text, Lettering.Body.In(ink));
        else
        {
            canvas.Write(mate.Name, text.Move(0, -14), Lettering.Body.In(ink));
            canvas.Write(below, text.Move(0, 17), Lettering.Small.In(belowIn ?? (own ? Palette.Wood : Palette.ParchmentShade)));
        }
        return x + name;
    }

    /// <summary>For the first three.</summary>
    public static void Medal(SKCanvas canvas, SKPoint middle, int rank, float radius = 23)
    {
        var metal = rank == 1 ? Palette.Gold : rank == 2 ? Palette.Quality[0].Lighter(0.4f) : Palette.WoodLight;
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, grown: radius * 0.26f);
        canvas.Fade(Contour.Disc(middle, radius), metal.Lighter(0.4f), metal.Darker(0.12f));
        canvas.Write($"{rank}", Areas.Around(middle, radius * 0.87f), Lettering.Number.At(radius * 1.3f), 0.5f);
    }
}
