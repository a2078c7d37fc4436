namespace Art;

/// <summary>Marks on the adventure's chart, and who speaks there.</summary>
static class ChartPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["MarkDone"] = Mark("behind the tick of an island that is done", Palette.Foam, Palette.Parchment),
        ["MarkShut"] = Mark("behind the lock of one that isn't open", Palette.Iron.Lighter(0.2f), Palette.Iron),
        ["SpeechLeft"] = new("somebody at its left speaks", (canvas, area) => canvas.Speech(area, new(area.Left - 18, area.Bottom + 24))) { Margin = 44, Ground = Ground.Paper },
    };

    static FlatThing Mark(string shows, Color top, Color bottom) => new(shows, (canvas, area) =>
    {
        canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.DeepInk);
        canvas.Fade(Contour.Disc(area.Middle(), area.Height * 0.43f), top, bottom);
    }) { Size = new(84, 84) };
}
