using System.Numerics;
using SkiaSharp;

namespace Art;

/// <summary>A team gathers: ship comes to lie beside ship, and the gap in the line shows who is still missing.</summary>
public sealed partial class ScreenRoom : IPicture
{
    sealed record Seat(Mate Mate, Figurine Captain, string Power, bool Ready = true);

    static readonly Seat[] _seats =
    [
        new(Mate.Own, new Stoker(), "1,240"), new(Mate.Team[1], new Duchess(), "1,610"), new(Mate.Team[2], new PowderMonkey(), "1,180"), new(Mate.Team[3], new Smuggler(), "1,305", Ready: false),
    ];

    static readonly View _view = new(new(0, 18, -170), new(0, 8.4f, 20), Angle: 30);

    static SKRect[] Places => Areas.At(36, 636, 1392, 168).Columns(5);

    public Scene Compose() => new()
    {
        View = _view, Weather = new LanternReach().Weather, ShadowReach = 90,
        Actors = [.. Land(), .. _seats.Select(Moored), new Actor(new Model("buoy", ScreenFriends.Buoy().Whole().Scale(3.6f))) { At = Berth(4) }, .. Gull.Flock(new(-34, 34, 10), new(-22, 37, 40), new(64, 33, 0))],
        Overlay = Draw,
    };

    /// <summary>By turns nearer and farther, so that no yard touches the next.</summary>
    static Vector3 Berth(int seat) => _view.Under(new(Places[seat].MidX, seat % 2 == 0 ? 615 : 579));

    /// <summary>Each looks at whoever looks at them.</summary>
    static Actor Moored(Seat seat, int i)
    {
        var at = Berth(i);
        return new(seat.Mate.Ship().Make()) { At = at, Heading = float.RadiansToDegrees(MathF.Atan2(_view.Eye.X - at.X, _view.Eye.Z - at.Z)) - 12 };
    }

    /// <summary>The strait lies behind the line.</summary>
    static IEnumerable<Actor> Land() => new LanternReach().Land.Select(land => new Actor(land.Model) { At = land.At + new Vector3(-60, 0, 380), Heading = land.Heading, Floats = false });

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 700, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.7f);
        ScreenHead.Title(canvas, "Your team");
        canvas.Plate(Areas.At(972, 42, 456, 66));
        canvas.Write("Score needed: 250 or more", Areas.At(990, 42, 420, 66), Lettering.Body.In(Palette.Parchment), 0.5f);
        for (int i = 0; i < 5; i++) DrawSeat(canvas, Places[i], i < _seats.Length ? _seats[i] : null);
        DrawTalk(canvas, Areas.At(36, 840, 1392, 204));
        DrawFriends(canvas, Areas.At(1464, 36, 420, 768));
        canvas.Glow(new(1674, 984), 270, Palette.Action, 0.45f);
        canvas.Button(Areas.At(1464, 828, 420, 78), ButtonLook.Plain, "Change ship", "garage", size: 34);
        canvas.Button(Areas.At(1464, 924, 420, 120), ButtonLook.Action, "Set sail", size: 60);
    }
}
