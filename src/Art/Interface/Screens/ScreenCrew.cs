using SkiaSharp;

namespace Art;

/// <summary>A cut through the ship shows who serves where; on the right, whether somebody else would do it better.</summary>
public sealed partial class ScreenCrew : IPicture
{
    static readonly Sailor
        _carpenter = new("Carpenter", 1, 3, 1, "armour"), _boatswain = new("Boatswain", 1, 4, 9, "boost"), _topman = new("Topman", 1, 2, 2, "speed"), _cook = new("Cook", 1, 3, 7, "repair"),
        _gunner = new("Gunner", 2, 3, 5, "critical"), _loader = new("Powder hand", 2, 4, 8, "reload"), _lookout = new("Lookout", 2, 2, 6, "range"),
        _diver = new("Diver", 3, 3, 10, "torpedo"), _archer = new("Archer", 3, 2, 2, "crossbow");

    public Scene Compose() => Backdrops.Sea(6, Draw, 0.15f, 0.45f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Crew");
        ScreenHead.Purses(canvas);
        canvas.Choice(Areas.At(420, 42, 780, 66), ["On duty", "Recruit", "Dismiss"], 0, 1);
        DrawSail(canvas, Areas.At(396, 138, 576, 228));
        DrawHull(canvas, Areas.At(36, 384, 1236, 654));
        DrawDecks(canvas, Areas.At(132, 438, 978, 540));
        DrawComparison(canvas, Areas.At(1308, 144, 576, 732));
        canvas.Glow(new(1596, 972), 300, Palette.Action, 0.45f);
        canvas.Button(Areas.At(1308, 900, 576, 144), ButtonLook.Action, "Replace", size: 60);
    }
}
