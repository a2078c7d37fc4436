using SkiaSharp;

namespace Art;

/// <summary>What the pages after a battle are made of.</summary>
static class ResultPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["ResultOwn"] = Row(Palette.OwnSail, "one of the own team"),
        ["ResultEnemy"] = Row(Palette.EnemySail, "one of the enemies"),
        ["ResultSea"] = Row(Palette.SeaMiddle, "one of a free for all"),
        ["ResultOwnBest"] = Row(Palette.OwnSail, "whom the eye should find first", lit: true),
        ["ResultEnemyBest"] = Row(Palette.EnemySail, "the enemies' best", lit: true),
        ["ResultFaceOwn"] = Face(Palette.OwnSail),
        ["ResultFaceEnemy"] = Face(Palette.EnemySail),
        ["ResultFaceSea"] = Face(Palette.SeaMiddle),

        ["Boom"] = new("a spar that prizes hang from; its left end is seen", Boom) { Size = new(1200, 34), Margin = 30 },
        ["Sling"] = new("ropes from the boom's middle to both corners of a card", Sling) { Size = new(200, 118) },
        ["BestSeal"] = new("the best player's seal: his chest holds more", (canvas, area) =>
        {
            canvas.Pin(area.Middle(), area.Height / 2, Palette.EnemySail);
            Icons.Draw(canvas, "crown", Areas.Around(area.Middle(), area.Height * 0.375f));
        }) { Size = new(88, 88) },
    };

    static FlatThing Row(Color colour, string shows, bool lit = false) => new(shows, (canvas, area) =>
    {
        var plate = Contour.Round(area, 16);
        canvas.Shadow(plate, 4, 5);
        canvas.Fill(plate, lit ? Palette.Gold : Palette.DeepInk, grown: lit ? 8 : 5);
        canvas.Fade(plate, colour.Mix(Palette.Ink, lit ? 0.35f : 0.62f), colour.Mix(Palette.DeepInk, lit ? 0.55f : 0.78f));
    }) { Size = new(888, 120) };

    static FlatThing Face(Color colour) => new("behind a captain's face", (canvas, area) =>
    {
        var face = Contour.Disc(area.Middle(), area.Height / 2);
        canvas.Fill(face, Palette.DeepInk, grown: 8);
        canvas.Fade(face, colour.Lighter(0.55f), colour.Lighter(0.1f));
    }) { Size = new(84, 84) };

    static void Boom(SKCanvas canvas, SKRect area)
    {
        var boom = Contour.Round(area, area.Height / 2);
        canvas.Shadow(boom, 8, 10);
        canvas.Fill(boom, Palette.DeepInk, grown: 10);
        canvas.Fade(boom, Palette.WoodLight, Palette.Wood);
        canvas.Pin(new(area.Left + 20, area.MidY), area.Height * 0.7f, Palette.Brass);
    }

    static void Sling(SKCanvas canvas, SKRect area)
    {
        SKPoint block = new(area.MidX, area.Bottom - 62);
        var rope = Contour.Built(b =>
        {
            b.MoveTo(block.X, area.Top);
            b.LineTo(block);
            b.LineTo(area.Left, area.Bottom);
            b.MoveTo(block);
            b.LineTo(area.Right, area.Bottom);
        });
        canvas.Line(rope, Palette.DeepInk, 13);
        canvas.Line(rope, Palette.Rope, 6);
        canvas.Pin(block, 10, Palette.Brass);
    }
}
