using SkiaSharp;

namespace Art;

/// <summary>Seven long roads of five stars each; the eighth medal counts them all.</summary>
public sealed class ScreenAchievements : IPicture
{
    /// <param name="Gems">For the next star.</param>
    sealed record Deed(string Icon, string Text, int Stars, int Have, int Need, int Gems);

    static readonly Deed[] _deeds =
    [
        new("sunk", "Sink ships", 3, 2000, 2000, 40), new("battle", "Win battles", 3, 214, 400, 40), new("crown", "Be the best player", 2, 41, 50, 20), new("league-4", "Reach leagues", 2, 4, 6, 30),
        new("garage", "Build ships", 2, 6, 7, 30), new("gift", "Give pieces to clan mates", 2, 131, 200, 20), new("clan", "Join clans", 1, 1, 2, 5),
    ];

    public Scene Compose() => Backdrops.Home(Draw, 0.45f, 0.7f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Achievements");
        ScreenHead.Purses(canvas);
        var cells = Areas.At(36, 150, 1848, 894).Cells(4, 2, 24);
        for (int i = 0; i < _deeds.Length; i++) DrawDeed(canvas, cells[i], _deeds[i]);
        DrawSum(canvas, cells[^1]);
    }

    static void DrawDeed(SKCanvas canvas, SKRect area, Deed deed)
    {
        bool done = deed.Have >= deed.Need;
        canvas.Plate(area);
        SKPoint middle = new(area.MidX, area.Top + 126);
        canvas.Glow(middle, 150, done ? Palette.Gold : Palette.Own, done ? 0.8f : 0.3f);
        Icons.Draw(canvas, deed.Icon, Areas.Around(middle, 84));
        for (int star = 0; star < 5; star++)
            Icons.Draw(canvas, star < deed.Stars ? "star" : "star-empty", Areas.At(area.MidX - 130 + star * 52, area.Top + 216 - MathF.Abs(star - 2) * 5, 54, 54));
        canvas.Write(deed.Text, Areas.At(area.Left + 24, area.Top + 280, area.Width - 48, 46), Lettering.Title.At(32), 0.5f);
        var foot = new SKRect(area.Left + 36, area.Bottom - 96, area.Right - 36, area.Bottom - 24);
        if (done)
        {
            canvas.Button(foot, ButtonLook.Action, $"{deed.Gems}", "gems", size: 42);
            return;
        }
        canvas.Count(new(foot.Left, foot.MidY - 18, foot.Right - 120, foot.MidY + 18), deed.Have, deed.Need, Palette.Gold);
        Icons.Draw(canvas, "gems", Areas.At(foot.Right - 102, foot.MidY - 24, 48, 48));
        canvas.Write($"{deed.Gems}", new(foot.Right - 48, foot.Top, foot.Right, foot.Bottom), Lettering.Number.At(34), 1);
    }

    static void DrawSum(SKCanvas canvas, SKRect area)
    {
        canvas.QualityCard(area, 2);
        SKPoint middle = new(area.MidX, area.MidY - 30);
        canvas.Ring(middle, 126, 27, 15 / 35f, Palette.Gold);
        canvas.Write("42%", Areas.Around(middle, 96), Lettering.Heading.At(80), 0.5f);
        canvas.Write("15 of 35 stars", area.Inset(24, 24).FromBottom(54), Lettering.Title.At(36), 0.5f);
    }
}
