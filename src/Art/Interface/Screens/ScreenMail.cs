using SkiaSharp;

namespace Art;

/// <summary>Letters on the left, the open one as a sheet with its seal and what was in the envelope.</summary>
public sealed class ScreenMail : IPicture
{
    static readonly (string Icon, string Title, string Time, bool New)[] _letters =
    [
        ("gift", "Welcome to the harbour", "2 h ago", true), ("gift", "The league is over", "Yesterday", true), ("mail", "The harbour was closed", "2 days ago", false),
        ("mail", "New battles: Escort", "5 days ago", false), ("mail", "Season 1 has begun", "12 days ago", false),
    ];

    public Scene Compose() => Backdrops.Home(Draw, 0.4f, 0.65f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Mail");
        ScreenHead.Purses(canvas);
        canvas.Choice(Areas.At(36, 144, 660, 66), ["Harbour", "Friends"], 0, 1);
        var list = Areas.At(36, 234, 660, 690);
        canvas.Plate(list);
        canvas.List(list.Inset(24, 27), _letters.Length, 114, (row, i) =>
        {
            var (icon, title, time, isNew) = _letters[i];
            canvas.Row(row, i == 0);
            Icons.Draw(canvas, icon, row.FromLeft(108).Inset(18, 21));
            canvas.Write(title, new(row.Left + 114, row.Top + 16, row.Right - 36, row.Top + 64), Lettering.Body.At(30).In(i == 0 ? Palette.Ink : Palette.Parchment));
            canvas.Write(time, new(row.Left + 114, row.Top + 60, row.Right - 36, row.Top + 96), Lettering.Small.In(i == 0 ? Palette.Wood : Palette.ParchmentShade));
            if (isNew) canvas.Badge(new(row.Right - 18, row.Top + 16));
        });
        canvas.Button(Areas.At(36, 948, 660, 96), ButtonLook.Confirm, "Take everything", size: 38);
        DrawLetter(canvas, Areas.At(756, 156, 1104, 888));
    }

    static void DrawLetter(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(-1.6f, area.MidX, area.MidY);
        canvas.Card(area.Inset(12, 12), 6);
        canvas.Restore();
        canvas.Card(area, 6);
        canvas.Write("Welcome to the harbour", Areas.At(area.Left + 84, area.Top + 66, 840, 72), Lettering.Chapter.At(56));
        canvas.Fill(Contour.Box(Areas.At(area.Left + 84, area.Top + 150, area.Width - 168, 3)), Palette.WoodLight);
        canvas.WriteLines("A berth is free, the kettle is on, and somebody has already asked about your ship. Here is a little something to begin with.",
            new(area.Left + 84, area.Top + 186, area.Right - 84, area.Bottom), Lettering.Body.At(36));
        canvas.Write("Fair winds.", Areas.At(area.Left + 84, area.Top + 384, 600, 54), Lettering.Body.At(36));
        Seal(canvas, new(area.Right - 168, area.Top + 432));

        (string Icon, string Amount, int Quality)[] gifts = [("gold", "500", 1), ("gems", "50", 2), ("ship-pieces", "× 10", 1)];
        var cells = Areas.At(area.Left + 84, area.Bottom - 324, 516, 192).Columns(3, 18);
        for (int i = 0; i < 3; i++) canvas.Prize(cells[i], gifts[i].Quality, gifts[i].Icon, gifts[i].Amount);
        canvas.RoundButton(new(area.Left + 126, area.Bottom - 66), 42, ButtonLook.Plain, "bin");
        canvas.Button(Areas.At(area.Right - 468, area.Bottom - 180, 396, 132), ButtonLook.Action, "Take", size: 60);
    }

    static void Seal(SKCanvas canvas, SKPoint middle)
    {
        var wax = Contour.Built(b => b.AddPoly([.. Enumerable.Range(0, 48).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 48);
            float radius = 72 + 7 * MathF.Sin(i * 1.31f) + 4 * MathF.Sin(i * 2.3f);
            return new SKPoint(middle.X + sin * radius, middle.Y + cos * radius);
        })], true));
        canvas.Shadow(wax, 5, 6);
        canvas.Fade(wax, Palette.EnemySail.Lighter(0.1f), Palette.EnemySail.Darker(0.25f));
        canvas.Fade(Contour.Disc(middle, 54), Palette.EnemySail.Darker(0.3f), Palette.EnemySail);
        Icons.Draw(canvas, "anchor", Areas.Around(middle, 40));
    }
}
