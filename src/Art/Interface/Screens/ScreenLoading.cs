using SkiaSharp;

namespace Art;

/// <summary>Between menu and battle: where it goes, what it is about, and something worth knowing.</summary>
public sealed class ScreenLoading : IPicture
{
    public Scene Compose() => Backdrops.Over(new KettleBayView(), canvas =>
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 420)), Palette.DeepInk, Palette.DeepInk, 0.75f, 0);
        canvas.Fade(Contour.Box(new(0, 660, 1920, 1080)), Palette.DeepInk, Palette.DeepInk, 0, 0.85f);
        Icons.Draw(canvas, "flag", Areas.At(84, 72, 168, 168));
        canvas.Write("Stronghold", Areas.At(282, 60, 900, 120), Lettering.Heading.At(108));
        canvas.Write("Take the ring in the middle and hold it until your team has 100%.", Areas.At(288, 186, 1000, 44), Lettering.Title.At(34));

        var place = Areas.At(1464, 72, 420, 84);
        canvas.Plate(place);
        canvas.Write("Kettle Bay", place.Inset(24, 8), Lettering.Title.At(40), 0.5f);

        canvas.Voyage(Areas.At(84, 1002, 1752, 36), 0.42f);
        Icons.Draw(canvas, "information", Areas.At(84, 846, 60, 60));
        canvas.Write("Islands stop shells. Hide behind one while your guns reload.", Areas.At(168, 846, 1600, 60), Lettering.Title.At(38));
    });
}
