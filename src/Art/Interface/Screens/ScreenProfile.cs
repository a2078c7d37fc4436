using SkiaSharp;

namespace Art;

/// <summary>Who one is: the captain and the flagship in person, and beside them what they have done together.</summary>
public sealed partial class ScreenProfile : IPicture
{
    const float Bay = -250;

    public Scene Compose() => new()
    {
        View = new(new(1.5f, 2.5f, Bay - 7), new(1.5f, 2.15f, Bay), Angle: 32),
        Weather = HarbourLight.Day with { Sight = 900 },
        ShadowReach = 120,
        Actors =
        [
            Cast.At(new Podium(), -0.9f, 0, Bay, 0), Cast.At(new Stoker { Fine = true }, -0.9f, Podium.Height, Bay, 196),
            Cast.Ship(new Falcon(), -22, Bay + 122, 214, speed: 0), Cast.At(new Harbour(), 40, 0, 60, 0),
        ],
        Overlay = Draw,
    };

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Juniper");
        canvas.Fill(Contour.Round(Areas.At(396, 58, 66, 44), 4), Palette.DeepInk, grown: 7);
        NationalFlags.Draw(canvas, Mate.Own.Country, Areas.At(396, 58, 66, 44));
        canvas.RoundButton(new(522, 78), 33, ButtonLook.Plain, "pencil");
        DrawChoice(canvas, Areas.At(36, 864, 864, 180));
        DrawDeeds(canvas, Areas.At(948, 36, 936, 816));
        canvas.Glow(new(1560, 960), 330, Palette.Action, 0.45f);
        canvas.Button(Areas.At(948, 888, 300, 156), ButtonLook.Plain, "Settings", "settings", size: 36);
        canvas.Button(Areas.At(1272, 888, 612, 156), ButtonLook.Action, "See the leagues", "league-5", size: 52);
    }
}
