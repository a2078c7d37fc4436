using SkiaSharp;

namespace Art;

/// <summary>One giant against a whole clan: her hull over everything, who has hurt her most on the left, what she is worth on a poster.</summary>
public sealed partial class ScreenClanBoss : IPicture
{
    public Scene Compose()
    {
        Actor Mate(Toy ship, float x, float z, float heading) => new(ship.Make()) { At = new(x, 0, z), Heading = heading, Speed = 10, Turning = 3, Heel = 4 };
        return new()
        {
            View = new(new(0, 17, -112), new(0, 27, 30), Angle: 46), ShadowReach = 130,
            Weather = new BrokenTeeth().Weather with { Sight = 1100, Swell = 1.1f, SunLight = new(2.3f, 1.7f, 1), Sun = System.Numerics.Vector3.Normalize(new(-0.55f, 0.5f, -0.7f)) },
            Actors =
            [
                new(new BossShip { Team = Team.Enemy }.Make()) { At = new(-2, 0, 46), Heading = 203, Speed = 6, Heel = -3 },
                Mate(new Heron(), 43, 24, 322), Mate(new Otter(), -41, 14, 40),
                Cast.At(new Explosion { Phase = 0.28f }, 20, 27, 34, 0), Cast.At(new Splash { Team = Team.Enemy }, -22, 0, 2, 0), Cast.At(new Splash { Team = Team.Enemy }, 30, 0, -8, 0),
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 260)), Palette.DeepInk, Palette.DeepInk, 0.6f, 0);
        ScreenHead.Title(canvas, "Clan Boss");
        canvas.RoundButton(new(504, 74), 34, ButtonLook.Plain, "help");
        DrawHull(canvas, Areas.At(594, 36, 840, 96));
        DrawRanks(canvas, Areas.At(36, 168, 480, 876));
        DrawPoster(canvas, Areas.At(1452, 168, 432, 612));
        canvas.Glow(new(960, 960), 420, Palette.Action, 0.55f);
        canvas.Button(Areas.At(636, 876, 648, 168), ButtonLook.Action, "Attack (2/3)", "battle", size: 68);
        DrawPay(canvas, Areas.At(1452, 900, 432, 144));
    }
}
