using SkiaSharp;

namespace Art;

/// <summary>Ten waters on one chart, from the pond to the horizon, and the way one has come.</summary>
public sealed partial class ScreenLeagueChart : IPicture
{
    const int Own = 4;

    static readonly (string Name, int Score)[] _waters =
    [
        ("Duck Pond", 0), ("Harbour", 100), ("Lagoon", 250), ("Coral Reef", 450), ("Narrows", 750),
        ("Open Sea", 1150), ("Deep Water", 1700), ("Storm Belt", 2400), ("Maelstrom", 3200), ("Horizon", 4200),
    ];

    /// <summary>Where each water's badge stands.</summary>
    static readonly SKPoint[] _places =
    [
        new(186, 834), new(366, 660), new(222, 450), new(450, 312), new(690, 444), new(834, 690), new(1074, 768), new(1290, 588), new(1410, 354), new(1680, 300),
    ];

    public Scene Compose() => Backdrops.Sea(3, Draw, 0.2f, 0.6f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "League");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Players", "Clans"], 0);
        ScreenHead.Purses(canvas);
        var chart = Areas.At(36, 150, 1848, 894);
        DrawPaper(canvas, chart);
        DrawRoute(canvas);
        for (int i = 0; i < _waters.Length; i++) DrawWater(canvas, _places[i], _waters[i].Name, _waters[i].Score, i + 1);
        canvas.Button(Areas.At(1392, 882, 450, 126), ButtonLook.Action, "Set sail", "garage", size: 58);
    }
}
