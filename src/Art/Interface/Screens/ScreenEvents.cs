using SkiaSharp;

namespace Art;

/// <summary>What is on in the harbour: a list on the left, the chosen event whole on the right.</summary>
public sealed class ScreenEvents : IPicture
{
    static readonly (string Icon, string Name, string Time, bool Waits)[] _events =
    [
        ("gift", "Welcome gifts", "Day 3 of 8", true), ("calendar", "Festival gifts", "Until 2 January", false), ("gems", "Gem rewards", "Until 2 January", false),
        ("trophy", "First steps", "4 d 11 h", true), ("skin-token", "Free skin tokens", "Until 31 December", false), ("chest-3", "Pack your own", "1 d 08 h", false),
    ];

    public Scene Compose() => Backdrops.Home(Draw, 0.4f, 0.65f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Events");
        ScreenHead.Purses(canvas);
        canvas.Choice(Areas.At(36, 144, 516, 66), ["Events", "News"], 0, 1);
        var list = Areas.At(36, 234, 516, 810);
        canvas.Plate(list);
        canvas.List(list.Inset(24, 27), _events.Length, 114, (row, i) =>
        {
            var (icon, name, time, waits) = _events[i];
            canvas.Row(row, i == 0);
            Icons.Draw(canvas, icon, row.FromLeft(108).Inset(18, 21));
            canvas.Write(name, new(row.Left + 112, row.Top + 16, row.Right - 12, row.Top + 64), Lettering.Body.At(30).In(i == 0 ? Palette.Ink : Palette.Parchment));
            canvas.Write(time, new(row.Left + 112, row.Top + 60, row.Right - 12, row.Top + 96), Lettering.Small.In(i == 0 ? Palette.Wood : Palette.ParchmentShade));
            if (waits) canvas.Badge(new(row.Right - 18, row.Top + 16));
        });
        DrawGifts(canvas, Areas.At(588, 144, 1296, 900));
    }

    static void DrawGifts(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area, 18);
        var view = new View(new(-20, 13, -150), new(-22, 22, 40), Angle: 34);
        var picture = new SKRect(area.Left + 24, area.Top + 24, area.Right - 24, area.Top + 324);
        new Vignette(new() { View = view, Weather = HarbourLight.Day, Actors = [Cast.At(new Harbour(), 0, 0, 0, 0), Cast.Ship(new Pike(), 4, -66, 120, speed: 0)] }).Draw(canvas, picture);
        canvas.Within(Contour.Round(picture, 10), () => canvas.Fade(Contour.Box(picture), Palette.DeepInk, Palette.DeepInk, 0, 0.6f));
        canvas.Write("Welcome gifts", Areas.At(picture.Left + 36, picture.Bottom - 126, 800, 78), Lettering.Heading.At(66));
        canvas.Write("Eight days, eight gifts. The last one is a coat of Herring Silver for your Pike.", Areas.At(picture.Left + 38, picture.Bottom - 54, 1100, 36), Lettering.Body.In(Palette.Parchment));

        (int Quality, Action<SKRect> Show, string Amount)[] days =
        [
            (1, place => Icons.Draw(canvas, "gold", place), "300"), (2, place => new Cutout(new Falcon(), 222).Draw(canvas, place), "× 3"), (1, place => Icons.Draw(canvas, "gems", place), "30"),
            (2, place => new Cutout(new Whaler(), 188, 4, 0.58f).Draw(canvas, place), "× 6"), (1, place => Icons.Draw(canvas, "experience", place), "10"), (1, place => Icons.Draw(canvas, "crew-token", place), "40"),
            (2, place => new Cutout(new Marlin(), 222).Draw(canvas, place), "× 5"), (3, place => new Cutout(new Actor(Coats.Painted(new Pike(), Coats.Snow)) { Floats = false }, 222).Draw(canvas, place), "Skin"),
        ];
        var cells = new SKRect(area.Left + 36, area.Top + 396, area.Right - 36, area.Top + 654).Columns(8, 15);
        for (int i = 0; i < days.Length; i++)
        {
            canvas.Write($"Day {i + 1}", Areas.At(cells[i].Left, cells[i].Top - 45, cells[i].Width, 36), Lettering.Small.At(24).In(i == 2 ? Palette.Gold : Palette.ParchmentShade), 0.5f);
            canvas.Prize(cells[i], days[i].Quality, days[i].Show, days[i].Amount, taken: i < 2, chosen: i == 2);
        }
        canvas.Glow(new(area.MidX, area.Bottom - 108), 330, Palette.Action, 0.4f);
        canvas.Button(Areas.At(area.MidX - 240, area.Bottom - 180, 480, 144), ButtonLook.Action, "Take", size: 64);
    }
}
