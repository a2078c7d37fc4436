using SkiaSharp;

namespace Art;

/// <summary>What takes newcomers by the hand.</summary>
static class LessonPieces
{
    const float Corner = 26, Seam = 10;

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Hint"] = new("a few words about one thing; its tail is a piece of its own", (canvas, area) => canvas.Hint(area)) { Ground = Ground.Paper },
        ["HintTail"] = new("points down at that thing. It begins 10 inside the bubble", Tail) { Size = new(40, 60) },
        ["LitRound"] = new("around a round control that is to be pressed", (canvas, area) => Shine(canvas, Contour.Disc(area.Middle(), area.Height / 2))) { Margin = 40 },
        ["Lit"] = new("the one thing that can be pressed, in golden light; its corners are as dark as the rest", Lit) { Margin = 40 },
    };

    /// <summary>How dark it is around what is lit.</summary>
    static readonly Color _night = Palette.DeepInk.Mix(Palette.OwnSail, 0.2f);

    static void Hint(this SKCanvas canvas, SKRect area)
    {
        var bubble = Contour.Round(area, area.Height * 0.42f);
        canvas.Shadow(bubble, 4, 6, 0.35f);
        canvas.Fill(bubble, Palette.DeepInk, grown: 8);
        canvas.Fade(bubble, Palette.Foam, Palette.Parchment);
    }

    static void Tail(SKCanvas canvas, SKRect area)
    {
        var tail = Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.MidX, area.Bottom));
        canvas.Save();
        canvas.ClipRect(new(area.Left - 20, area.Top + Seam, area.Right + 20, area.Bottom + 20));
        canvas.Fill(tail, Palette.DeepInk, grown: 8);
        canvas.Restore();
        canvas.Fill(tail, Palette.Parchment);
    }

    static void Lit(SKCanvas canvas, SKRect area)
    {
        var thing = Contour.Round(area, Corner);
        canvas.Fill(Contour.Box(area).Op(thing, SKPathOp.Difference), _night, 0.72f);
        Shine(canvas, thing);
    }

    static void Shine(SKCanvas canvas, SKPath rim)
    {
        canvas.Line(rim, Palette.Gold, 34, 0.22f);
        canvas.Line(rim, Palette.DeepInk, 14, 0.6f);
        canvas.Line(rim, Palette.Gold, 7);
    }
}
