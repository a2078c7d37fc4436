using SkiaSharp;

namespace Art;

public sealed partial class ScreenClanRequests
{
    /// <summary>Cork in a frame of wood.</summary>
    static void DrawBoard(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area, 14);
        canvas.Shadow(frame, 14, 18, 0.6f);
        canvas.Fill(frame, Palette.DeepInk, grown: 9);
        canvas.Fade(frame, Palette.WoodLight.Lighter(0.1f), Palette.Wood);
        var cork = Contour.Round(area.Inset(27), 6);
        canvas.Fill(cork, Palette.DeepInk, grown: 7);
        canvas.Fade(cork, Palette.WoodLight.Mix(Palette.WoodDark, 0.35f), Palette.WoodLight.Mix(Palette.WoodDark, 0.55f));
        canvas.Within(cork, () =>
        {
            for (int i = 0; i < 260; i++)
                canvas.Fill(Contour.Disc(new(area.Left + Noise.At(i, 1) * area.Width, area.Top + Noise.At(i, 2) * area.Height), 3 + 5 * Noise.At(i, 3)), i % 2 == 0 ? Palette.WoodDark : Palette.WoodLight, 0.22f);
            canvas.Line(cork, Palette.DeepInk, 24, 0.2f);
        });
        foreach (var corner in (SKPoint[])[new(area.Left + 14, area.Top + 14), new(area.Right - 14, area.Top + 14), new(area.Left + 14, area.Bottom - 14), new(area.Right - 14, area.Bottom - 14)])
            canvas.Pin(corner, 8, Palette.Brass);
    }

    static void DrawNote(SKCanvas canvas, SKRect area, Note note, int i)
    {
        bool own = note.Name == Mate.Own.Name;
        canvas.Save();
        canvas.RotateDegrees(new[] { -1.3f, 0.8f, -0.5f, 1.1f, -0.9f, 0.6f }[i], area.MidX, area.Top);
        canvas.Card(area, 5);
        canvas.Write(own ? "You ask for" : $"{note.Name} asks for", Areas.At(area.Left + 24, area.Top + 24, area.Width - 48, 42), Lettering.Chapter.At(30), 0.5f);

        var thing = Areas.At(area.Left + 24, area.Top + 84, area.Width - 48, 138);
        canvas.QualityCard(thing, note.Quality);
        new Cutout(note.Ship, 222).Draw(canvas, Areas.At(thing.Left + 21, thing.Top + 12, 150, 114));
        Icons.Draw(canvas, note.Part, Areas.At(thing.Right - 153, thing.Top + 15, 108, 108));
        canvas.Count(Areas.At(area.Left + 27, area.Top + 237, area.Width - 54, 36), note.Got, note.Need, Palette.Gold);

        var foot = new SKRect(area.Left + 24, area.Bottom - 81, area.Right - 24, area.Bottom - 18);
        if (own) canvas.Write("Still open for 9:41:07", foot, Lettering.Body.In(Palette.Wood), 0.5f);
        else
        {
            canvas.Write($"You have {note.Mine}", foot, Lettering.Body.In(note.Mine > 0 ? Palette.Ink : Palette.Wood));
            canvas.Button(foot.FromRight(165), note.Mine > 0 ? ButtonLook.Confirm : ButtonLook.Disabled, "Give", size: 32);
        }
        canvas.Restore();
        canvas.Pin(new(area.MidX, area.Top + 9), 13, i % 2 == 0 ? Palette.EnemySail : Palette.OwnSail);
    }
}
