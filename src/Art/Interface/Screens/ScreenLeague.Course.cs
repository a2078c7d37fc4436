using SkiaSharp;

namespace Art;

public sealed partial class ScreenLeague
{
    static void DrawCourse(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        var water = new SKRect(area.Left + 438, area.Top + 72, area.Right - 204, area.Bottom - 24);
        var lanes = new SKRect(area.Left + 24, water.Top, area.Right - 24, water.Bottom).Rows(_racers.Length, 0);
        float own = lanes[^2].Top;
        canvas.Row(Areas.At(area.Left + 24, own + 3, area.Width - 48, lanes[0].Height - 6), true);
        canvas.Within(Contour.Round(water, 12), () =>
        {
            canvas.Fade(Contour.Box(water), Palette.SeaBright, Palette.SeaMiddle);
            canvas.Fade(Contour.Box(Areas.At(water.Left, own, water.Width, lanes[0].Height)), Palette.Own, Palette.SeaShallow, 0.75f, 0.75f);
            for (int i = 0; i < 40; i++)
                canvas.Line(Contour.Built(b => Ripple(b, new(water.Left + Noise.At(i, 1) * water.Width, water.Top + Noise.At(i, 2) * water.Height))), Palette.Foam, 4, 0.25f);
            DrawFinish(canvas, water.FromRight(48));
            for (int i = 1; i < lanes.Length; i++) DrawRope(canvas, water, lanes[i].Top);
        });
        canvas.Line(Contour.Round(water, 12), Palette.DeepInk, 6);
        canvas.Write($"{From}", Areas.At(water.Left + 6, area.Top + 21, 100, 45), Lettering.Number.At(30).In(Palette.ParchmentShade));
        canvas.Write($"Narrows from {To}", new(water.Left + 200, area.Top + 21, water.Right, area.Top + 66), Lettering.Number.At(30).In(Palette.Gold), 1);
        for (int i = 0; i < lanes.Length; i++) DrawRacer(canvas, lanes[i], water, _racers[i], i + 1);
    }

    static void Ripple(SKPathBuilder b, SKPoint at)
    {
        b.MoveTo(at.X - 18, at.Y);
        b.QuadTo(at.X, at.Y - 8, at.X + 18, at.Y);
    }

    /// <summary>Corks on a rope, red and white by turns.</summary>
    static void DrawRope(SKCanvas canvas, SKRect water, float y)
    {
        canvas.Fill(Contour.Box(Areas.At(water.Left, y - 2, water.Width, 4)), Palette.DeepInk, 0.5f);
        for (float x = water.Left + 18; x < water.Right; x += 36)
        {
            var cork = Contour.Round(Areas.At(x - 9, y - 5, 18, 10), 5);
            canvas.Fill(cork, Palette.DeepInk, 0.7f, 4);
            canvas.Fill(cork, (int)(x / 36) % 2 == 0 ? Palette.EnemySail : Palette.Parchment);
        }
    }

    static void DrawFinish(SKCanvas canvas, SKRect area)
    {
        for (int row = 0; row * 16 < area.Height; row++)
            for (int column = 0; column < 3; column++)
                canvas.Fill(Contour.Box(Areas.At(area.Left + column * 16, area.Top + row * 16, 16, 16)), (row + column) % 2 == 0 ? Palette.Foam : Palette.Ink, 0.85f);
    }

    static void DrawRacer(SKCanvas canvas, SKRect lane, SKRect water, Racer racer, int rank)
    {
        bool own = racer.Name == Mate.Own.Name;
        canvas.Write($"{rank}", Areas.At(lane.Left + 6, lane.Top, 60, lane.Height), Lettering.Number.At(44).In(rank == 1 ? Palette.Gold : Palette.Parchment), 0.5f);
        ClanEmblems.Draw(canvas, KnownClan.Named(racer.Clan).Emblem, Areas.At(lane.Left + 75, lane.MidY - 36, 72, 72));
        canvas.Write(racer.Name, Areas.At(lane.Left + 165, lane.MidY - 38, 234, 42), Lettering.Body.At(30).In(own ? Palette.Ink : Palette.Parchment));
        canvas.Write(racer.Clan, Areas.At(lane.Left + 165, lane.MidY + 4, 234, 32), Lettering.Small.In(own ? Palette.Wood : Palette.ParchmentShade));

        float way = (racer.Score - From) / (float)(To - From);
        DrawBoat(canvas, new(water.Left + 60 + way * (water.Width - 156), lane.Bottom - 21), water.Left, racer.Country, rank);

        Icons.Draw(canvas, "score-cup", Areas.At(lane.Right - 168, lane.MidY - 42, 45, 45));
        canvas.Write($"{racer.Score}", new(lane.Right - 114, lane.MidY - 42, lane.Right - 15, lane.MidY + 3), Lettering.Number.At(36));
        Icons.Draw(canvas, "battle", Areas.At(lane.Right - 162, lane.MidY + 7, 33, 33));
        canvas.Write($"{racer.Wins}", new(lane.Right - 114, lane.MidY + 6, lane.Right - 15, lane.MidY + 40), Lettering.Body.In(own ? Palette.Wood : Palette.ParchmentShade));
    }

    /// <summary>A toy boat whose sail is the flag of her home.</summary>
    static void DrawBoat(SKCanvas canvas, SKPoint at, float start, string country, int phase)
    {
        canvas.Fade(Contour.Polygon(new(start, at.Y + 2), new(at.X - 30, at.Y - 5), new(at.X - 30, at.Y + 9)), Palette.Foam, Palette.Foam, 0.7f, 0.5f);
        FlyingFlag.Pole(canvas, at.X - 29, at.Y - 69, at.Y - 6, 7);
        FlyingFlag.Draw(canvas, Areas.At(at.X - 23, at.Y - 67, 66, 44), country, phase * 1.7f);
        var hull = Contour.Built(b =>
        {
            b.MoveTo(at.X - 54, at.Y - 18);
            b.LineTo(at.X + 57, at.Y - 18);
            b.QuadTo(at.X + 45, at.Y + 12, at.X + 18, at.Y + 12);
            b.LineTo(at.X - 33, at.Y + 12);
            b.QuadTo(at.X - 51, at.Y + 9, at.X - 54, at.Y - 18);
            b.Close();
        });
        canvas.Fill(hull, Palette.DeepInk, grown: 8);
        canvas.Fade(hull, Palette.WoodLight.Lighter(0.15f), Palette.Wood);
        canvas.Within(hull, () => canvas.Fill(Contour.Box(Areas.At(at.X - 60, at.Y - 18, 130, 8)), Palette.Parchment));
    }
}
