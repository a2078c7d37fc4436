using SkiaSharp;

namespace Art;

/// <summary>The crew's heads: all on the left, the chosen one in person, and what he or she is good for.</summary>
public sealed partial class ScreenCaptains : IPicture
{
    /// <summary>The podium stands in the home bay, far before the town.</summary>
    const float Bay = -250;

    public Scene Compose() => new()
    {
        View = new(new(0, 2.7f, Bay - 6.6f), new(0, 1.78f, Bay), Angle: 31),
        Weather = HarbourLight.Day with { Sight = 700 },
        ShadowReach = 5,
        Actors = [Cast.At(new Podium(), 0, 0, Bay, 0), Cast.At(new Stoker { Fine = true }, 0, Podium.Height, Bay, 188), Cast.At(new Harbour(), 0, 0, 0, 0)],
        Overlay = Draw,
    };

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Captains");
        ScreenHead.Purses(canvas);
        canvas.Glow(new(1644, 968), 300, Palette.Action, 0.5f);
        DrawList(canvas, Areas.At(36, 144, 576, 900));
        DrawCaptain(canvas, Areas.At(1356, 144, 528, 732));
        canvas.Button(Areas.At(1356, 900, 528, 144), ButtonLook.Action, "Promote", size: 56);
    }
}
