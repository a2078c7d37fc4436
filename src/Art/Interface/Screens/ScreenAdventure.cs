using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>Ten islands on a living chart. One looks at the island of the current quest, and reads beside it what is to be done there.</summary>
public sealed partial class ScreenAdventure : IPicture
{
    static readonly View _view = View.Around(new(90, 14, 50), heading: 0, pitch: 37, distance: 400, angle: 38);

    public Scene Compose() => new()
    {
        View = _view, Weather = new() { Sun = Vector3.Normalize(new(-0.8f, 0.5f, -0.35f)), Sight = 2600, Swell = 0.5f, Mood = new(1.15f, 1.1f, 1.04f), SunLight = new(1.8f, 1.36f, 0.84f) }, ShadowReach = 260,
        Actors = [.. Archipelago.Land(), Cast.At(new Course(), 0, 0, 0, 0), Cast.Ship(new Falcon(), -104, 6, 104, speed: 7, turning: 0), new(new Plume { Height = 46 }.Make()) { At = new(104, 50, 142), Floats = false }],
        Overlay = Draw,
    };

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 200)), Palette.SeaDeep, Palette.SeaDeep, 0.6f, 0);
        ScreenHead.Title(canvas, "Adventure");
        ScreenHead.Purses(canvas);
        DrawMark(canvas, 0, -30);
        DrawMark(canvas, 1, -34);
        DrawMark(canvas, 3, -62, "Lv. 13");
        DrawMark(canvas, 4, -24, "");
        DrawGuide(canvas);
        DrawQuests(canvas, Areas.At(1344, 168, 540, 708));
        canvas.Glow(new(1614, 972), 330, Palette.Action, 0.5f);
        canvas.Button(Areas.At(1344, 900, 540, 144), ButtonLook.Action, "Let’s go", size: 64);
    }

    /// <param name="shore">How far before the island's middle, in metres.</param>
    /// <param name="opens">When it opens; null for an island that is done.</param>
    static void DrawMark(SKCanvas canvas, int island, float shore, string? opens = null)
    {
        var (_, x, z) = Archipelago.Islands[island];
        var at = _view.OnScreen(new Vector3(x, 0, z + shore));
        canvas.Fill(Contour.Disc(at, 42), Palette.DeepInk);
        canvas.Fade(Contour.Disc(at, 36), opens is null ? Palette.Foam : Palette.Iron.Lighter(0.2f), opens is null ? Palette.Parchment : Palette.Iron);
        Icons.Draw(canvas, opens is null ? "check" : "lock", Areas.Around(at, 25));
        if (opens is { Length: > 0 }) canvas.Write(opens, Areas.At(at.X - 80, at.Y + 42, 160, 44), Lettering.Title.At(34), 0.5f);
    }
}
