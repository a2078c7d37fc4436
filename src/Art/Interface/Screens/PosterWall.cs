using SkiaSharp;

namespace Art;

/// <summary>A wall of planks on the quay, and the bills that are posted on it: what can be seen at sea today.</summary>
static class PosterWall
{
    public static void Planks(this SKCanvas canvas, SKRect area)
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

    /// <summary>A bill with its picture; the whole of it can be pressed.</summary>
    /// <param name="opens">Where it is still locked: what opens it.</param>
    /// <returns>The strip below the picture.</returns>
    public static SKRect Poster(this SKCanvas canvas, SKRect area, Scene scene, float foot, string opens = "")
    {
        bool locked = opens.Length > 0;
        canvas.Card(area, 8);
        var picture = new SKRect(area.Left + 15, area.Top + 15, area.Right - 15, area.Bottom - foot);
        canvas.Fill(Contour.Round(picture, 6), Palette.WoodDark, grown: 5);
        if (locked) canvas.OutOfReach(picture, () => new Vignette(scene).Draw(canvas, picture, 6));
        else new Vignette(scene).Draw(canvas, picture, 6);
        foreach (float x in (float[])[area.Left + 15, area.Right - 15]) canvas.Pin(new(x, area.Top + 13), 8, locked ? Palette.Iron : Palette.Brass);
        if (locked)
        {
            Icons.Draw(canvas, "lock", Areas.Around(new(picture.MidX, picture.MidY - 24), 42));
            float width = Math.Min(picture.Width - 12, 288);
            var line = Areas.At(picture.MidX - width / 2, picture.MidY + 30, width, 48);
            canvas.Well(line, 14, 0.85f);
            canvas.Write(opens, line.Inset(12, 4), Lettering.Small.In(Palette.Parchment), 0.5f);
        }
        return new(area.Left + 24, area.Bottom - foot + 6, area.Right - 24, area.Bottom - 10);
    }
}
