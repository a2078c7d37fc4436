using SkiaSharp;

namespace Art;

/// <summary>A regatta in lanes: all start where the league begins, and whoever reaches its end sails on in the next water.</summary>
public sealed partial class ScreenLeague : IPicture
{
    const int From = 450, To = 750;

    sealed record Racer(string Name, string Country, string Clan, int Score, int Wins);

    static readonly Racer[] _racers =
    [
        new("Marguerite", "FR", "Nine Lives", 731, 41), new("Jonah", "CA", "Pinch and Co.", 688, 37), new("Kaito", "JP", "Late Tide", 652, 33), new("Ilse", "DE", "Lucky Anchor", 604, 29),
        new("Old Tom", "IE", "Lantern Watch", 548, 22), new("Rosalind", "IS", "Polite Sharks", 517, 21), new("Juniper", "GB", "Lantern Watch", 486, 18), new("Wren", "NL", "Lantern Watch", 471, 16),
    ];

    public Scene Compose() => Backdrops.Sea(3, Draw, 0.1f, 0.5f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "League");
        canvas.Choice(Areas.At(540, 42, 732, 66), ["Players", "Clans"], 0);
        ScreenHead.Purses(canvas);
        DrawCourse(canvas, Areas.At(36, 144, 1308, 900));
        DrawLeague(canvas, Areas.At(1380, 144, 504, 900));
    }
}
