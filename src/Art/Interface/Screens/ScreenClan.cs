using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>The clan's hall: under the banner sit those who belong to it, left is what they own, right where one goes from here.</summary>
public sealed partial class ScreenClan : IPicture
{
    public const float Floor = 30;

    /// <param name="hall">Otherwise furnished.</param>
    /// <param name="inside">Who and what is in it.</param>
    /// <param name="lift">How much higher the eye is: the table sinks, and there is room above it.</param>
    public static Scene Hall(Action<SKCanvas> draw, ClanHall? hall = null, IEnumerable<Actor>? inside = null, float lift = 0)
    {
        var view = new View(new(0, Floor + 12.4f + lift, -66), new(0, Floor + 11.4f + lift, 0), Angle: 26);
        return new()
        {
            View = view, ShadowReach = 45,
            Weather = new() { Sun = Vector3.Normalize(new(-0.3f, 0.42f, -1)), SunLight = new(0.78f, 0.56f, 0.36f), SkyLight = new(0.36f, 0.36f, 0.56f), Bounce = new(0.22f, 0.15f, 0.1f) },
            Actors = [new Actor(Lamplight.Lit((hall ?? new()).Make())) { At = new(0, Floor, 0), Floats = false }, .. inside ?? Members()],
            Overlay = canvas =>
            {
                foreach (float x in (float[])[-27, -10.5f, 10.5f, 27]) canvas.Glow(view.OnScreen(new(x, Floor + 20, 8)), 300, Palette.Action, 0.5f);
                draw(canvas);
            },
        };
    }

    /// <summary>On a bench, so that one sees them behind the table.</summary>
    static IEnumerable<Actor> Members()
    {
        (Figurine Captain, float X, float Heading)[] members = [(new Fisher(), -9.8f, 162), (new Engineer(), -4.9f, 174), (new Duchess(), 0, 182), (new Mason(), 5.1f, 188), (new Whaler(), 10, 200)];
        foreach (var (captain, x, heading) in members)
            yield return new(new Model("member", captain.Make().Whole().Scale(ClanHall.Size * 1.1f))) { At = new(x, Floor + 1, 2), Heading = heading, Floats = false };
    }

    public Scene Compose() => Hall(Draw);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Clan");
        ScreenHead.Purses(canvas);
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Chat", "Our clan", "Search", "Battles"], 1, 0);
        DrawBanner(canvas, Areas.At(720, 144, 480, 474));
        DrawTreasury(canvas, Areas.At(36, 144, 468, 900));
        DrawDoors(canvas, Areas.At(1416, 144, 468, 900));
        canvas.Glow(new(960, 972), 380, Palette.Action, 0.5f);
        canvas.Button(Areas.At(672, 900, 576, 144), ButtonLook.Action, "Sign in", "anchor", size: 68);
    }
}
