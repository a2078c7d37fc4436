using SkiaSharp;

namespace Art;

/// <summary>The last look before she sails: the fleet on the left, on the right what she can do, and below her who comes along.</summary>
public sealed partial class ScreenBattleReady : IPicture
{
    public Scene Compose() => Whole(crews: false);

    /// <param name="crews">The crews are open to choose from.</param>
    internal static Scene Whole(bool crews) => Seen(canvas =>
    {
        DrawFleet(canvas, Areas.At(36, 144, 468, 900));
        DrawShip(canvas, Areas.At(1404, 144, 480, 720));
        DrawStart(canvas, "Fight!", "main-gun");
        canvas.NewTag(new(1458, 890), 40);
        if (crews) DrawCrews(canvas);
    }, !crews);

    /// <summary>The ship at sea, whoever goes on board, and how long there is time to choose.</summary>
    static Scene Seen(Action<SKCanvas> draw, bool sailors = true)
    {
        var view = new View(new(0, 17, -143), new(0, 17.5f, 0), Angle: 36);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view) with { Clouds = 4, Swell = 0.4f },
            Actors =
            [
                Cast.Ship(new Falcon(), -3, 0, 132, speed: 0), Cast.At(new Lighthouse(), 96, 0, 360, 20),
                Cast.At(new Gull(), 22, 40, -10, 70), Cast.At(new Gull(), 30, 33, 10, 130),
            ],
            Overlay = canvas =>
            {
                canvas.Fade(Contour.Box(new(0, 780, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.5f);
                ScreenHead.Title(canvas, "Ready to sail");
                canvas.Timer(Areas.At(1404, 42, 480, 66), "05:12:40", "Time left");
                DrawCompany(canvas, Areas.At(540, 912, 828, 132), sailors);
                draw(canvas);
            },
        };
    }

    static void DrawStart(SKCanvas canvas, string text, string icon, float size = 72)
    {
        canvas.Glow(new(1644, 966), 300, Palette.Action, 0.5f);
        canvas.Button(Areas.At(1404, 888, 480, 156), ButtonLook.Action, text, icon, size: size);
    }

    /// <summary>They stand on their names, ready to go on board.</summary>
    static void DrawCompany(SKCanvas canvas, SKRect area, bool sailors)
    {
        var places = area.Columns(2, 24);
        new Cutout(new Stoker { Fine = true }, heading: 196, pitch: 4).Draw(canvas, new(places[0].Left + 6, area.Top - 306, places[0].Left + 210, area.Top - 3));
        for (int i = 0; i < 5 && sailors; i++) Icons.Draw(canvas, $"face-{i + 1}", Areas.At(places[1].Left + 24 + i * 72, area.Top - 70 + i % 2 * 8, 78, 78));
        DrawPerson(canvas, places[0], "Captain", "Brenna", "refresh");
        DrawPerson(canvas, places[1], "Crew", "Crew 1", sailors ? "arrow-up" : "arrow-down");
    }

    static void DrawPerson(SKCanvas canvas, SKRect area, string kind, string name, string change)
    {
        canvas.Button(area, ButtonLook.Plain);
        canvas.Write(kind, Areas.At(area.Left + 30, area.Top + 18, 240, 34), Lettering.Small.At(24).In(Palette.Parchment));
        canvas.Write(name, Areas.At(area.Left + 28, area.Top + 52, area.Width - 130, 56), Lettering.Title.At(48));
        Icons.Draw(canvas, change, Areas.Around(new(area.Right - 60, area.MidY - 3), 32));
    }
}
