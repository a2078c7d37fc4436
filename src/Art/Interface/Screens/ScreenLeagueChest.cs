using SkiaSharp;

namespace Art;

/// <summary>The league is over, and the tide has left something on the reef.</summary>
public sealed class ScreenLeagueChest : IPicture
{
    public Scene Compose()
    {
        var view = new View(new(0, 17, -78), new(0, 12, 20), Angle: 34);
        return new()
        {
            View = view, Weather = Weather.Behind(view) with { Clouds = 2, Swell = 0.6f }, ShadowReach = 50,
            Actors =
            [
                new Actor(Reef().Make("reef")) { Floats = false }, Chest(), .. Gull.Flock(new(-26, 30, 10), new(24, 34, 20), new(31, 31, 8)),
            ],
            Overlay = Draw,
        };
    }

    static Island Reef() => new Island(Soil.Jungle, seed: 12) { Grain = 1.4f }
        .Beach(70, 36).Stack(15, x: -46, z: 26).Stack(17, x: 54, z: 44)
        .Put(Palm.Tree(3).Scale(1.5f), x: -22, z: 4).Put(Palm.Tree(5).Scale(1.1f), x: -27, z: 0).Put(Palm.Tree(8).Scale(1.35f), x: 20, z: -1).Put(Palm.Tree(9), x: 25, z: -4)
        .Put(Cargo.Barrel(Palette.OwnSail).Turn(x: 70).Scale(1.4f), x: 14, z: -11, heading: 30).Put(Cargo.Crate(2.6f), x: -16, z: -8, heading: 24);

    static Actor Chest() => new(new Model("chest", new TreasureChest { Quality = 3 }.Make().Whole().Scale(4.6f))) { At = new(0, 2.6f, -4), Heading = 12, Floats = false };

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 720, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        ScreenHead.Title(canvas, "League");
        ScreenHead.Purses(canvas);
        Icons.Draw(canvas, "league-4", Areas.At(846, 96, 228, 228));
        canvas.Ribbon(Areas.At(546, 282, 828, 120), "Coral Reef", size: 64);
        canvas.Glow(new(960, 948), 420, Palette.Action, 0.5f);
        canvas.Button(Areas.At(660, 870, 600, 174), ButtonLook.Action, "Open", size: 92);
        canvas.RoundButton(new(1842, 1002), 42, ButtonLook.Plain, "information");
    }
}
