using SkiaSharp;

namespace Art;

/// <summary>The pieces of the way into a battle: the wall with its bills, and the glass through which others are looked for.</summary>
static class EntryPieces
{
    /// <summary>Of a grade's bands, the lowest first.</summary>
    static readonly Color[] _bands = [Palette.Wood.Lighter(0.3f), Palette.Quality[0].Lighter(0.4f), Palette.Gold, Palette.Gem];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Planks"] = new("the wall that bills are posted on", Planks) { Margin = 80 },
        ["Pins"] = new("two nails that hold a bill", (canvas, area) =>
        {
            foreach (float x in (float[])[area.Left + 16, area.Right - 16]) canvas.Pin(new(x, area.Top + 15), 10, Palette.Brass);
        }) { Ground = Ground.Clear },
        ["PosterBattle"] = Poster("everybody against the others", "bill-battle"),
        ["PosterTeam"] = Poster("friends side by side", "bill-team"),
        ["PosterExpedition"] = Poster("an island ahead", "bill-expedition"),
        ["PosterTraining"] = Poster("alone with a few targets", "bill-training"),
        ["PosterEvents"] = Poster("open sea, for whatever is on", "bill-events"),

        ["Grade1"] = Grade(1), ["Grade2"] = Grade(2), ["Grade3"] = Grade(3), ["Grade4"] = Grade(4),

        ["Glass"] = new("the sea around, as seen from above", Glass) { Size = new(524, 524) },
        ["GlassBeam"] = new("sweeps the glass; its edge points up", (canvas, area) => canvas.Sweep(area.Middle(), area.Height / 2, 0, 80, Palette.Foam)) { Size = new(480, 480), Margin = 0 },
        ["GlassShip"] = new("somebody out there", (canvas, area) =>
        {
            canvas.Glow(area.Middle(), area.Height / 2, Palette.Warn, 0.7f);
            canvas.Fill(Contour.Disc(area.Middle(), area.Height * 0.1f), Palette.Enemy.Lighter(0.2f));
        }) { Size = new(110, 110), Margin = 0 },
    };

    static FlatThing Poster(string shows, string photo) => new(shows, (canvas, area) =>
    {
        canvas.Fill(Contour.Round(area, 6), Palette.WoodDark, grown: 5);
        canvas.Within(Contour.Round(area, 6), () => Photos.Cover(canvas, photo, area));
    }) { Size = new(480, 360), Margin = 6 };

    /// <summary>A ship's wheel of wood, silver, gold or gem.</summary>
    static FlatThing Grade(int band) => new($"a ship's grade, band {band}", (canvas, area) =>
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Height / 100);
        Pen.Draw(canvas, pen => pen.Place(CourseIcons.Helm, cast: _bands[band - 1]));
        canvas.Restore();
    }) { Size = new(48, 48), Margin = 4 };

    static void Glass(SKCanvas canvas, SKRect area)
    {
        var middle = area.Middle();
        float radius = area.Height / 2 - 10;
        canvas.Shadow(Contour.Disc(middle, radius), 10, 16);
        canvas.Fill(Contour.Disc(middle, radius + 10), Palette.DeepInk, grown: 10);
        canvas.Fade(Contour.Disc(middle, radius + 10), Palette.Brass.Lighter(0.4f), Palette.Brass.Mix(Palette.ActionLip, 0.6f));
        canvas.Fill(Contour.Disc(middle, radius - 10), Palette.DeepInk, grown: 8);
        canvas.Fade(Contour.Disc(middle, radius - 10), Palette.SeaBright, Palette.SeaDeep);
        for (int ring = 1; ring < 4; ring++) canvas.Line(Contour.Disc(middle, radius * ring / 3.6f), Palette.Foam, 2.5f, 0.35f);
    }

    /// <summary>Boards between two posts on the quay.</summary>
    static void Planks(SKCanvas canvas, SKRect area)
    {
        const int planks = 7;
        foreach (float x in (float[])[area.MidX - 276, area.MidX + 240])
        {
            var post = Contour.Round(new(x, area.Top - 30, x + 36, area.Bottom + 60), 8);
            canvas.Fill(post, Palette.DeepInk, grown: 10);
            canvas.Fade(post, Palette.Wood, Palette.WoodDark);
        }
        var whole = Contour.Round(area, 10);
        canvas.Shadow(whole, 12, 18);
        canvas.Fill(whole, Palette.DeepInk, grown: 12);
        canvas.Within(whole, () =>
        {
            var rows = area.Rows(planks, 0);
            for (int i = 0; i < planks; i++)
            {
                var wood = Palette.Wood.Mix(Palette.WoodLight, 0.25f + 0.4f * Noise.At(i, 5));
                canvas.Fade(Contour.Box(rows[i]), wood.Lighter(0.06f), wood.Darker(0.12f));
                canvas.Fill(Contour.Box(rows[i].FromTop(4)), Palette.WoodLight.Lighter(0.2f), 0.7f);
                canvas.Fill(Contour.Box(rows[i].FromBottom(5)), Palette.WoodDark, 0.75f);
            }
        });
    }
}
