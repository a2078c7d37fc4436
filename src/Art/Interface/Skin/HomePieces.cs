using SkiaSharp;

namespace Art;

/// <summary>The pieces of the home screen, and the light behind what is won.</summary>
static class HomePieces
{
    const int Beams = 12;

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Medallion"] = new("behind a way that leads elsewhere: it keeps quiet", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.DeepInk, 0.5f)) { Size = new(90, 90), Margin = 0 },
        ["MedallionWarm"] = new("the same for what is here for a while only", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.EnemySail.Darker(0.45f), 0.8f)) { Size = new(90, 90), Margin = 0 },
        ["ChestPlace"] = new("where a chest may stand", (canvas, area) => canvas.Well(area, 16, 0.4f)) { Size = new(144, 192) },
        ["Pennant"] = new("hangs from what the best player won", Pennant) { Size = new(42, 56) },

        ["Halo"] = new("soft light behind what was won; clear blue outside, or gold light would turn the sea green", (canvas, area) =>
        {
            float radius = Math.Min(area.Width, area.Height) / 2;
            canvas.Glow(area.Middle(), radius, Palette.Own.Mix(Palette.OwnSail, 0.4f), 0.95f);
            canvas.Glow(area.Middle(), radius * 0.5f, Palette.Parchment, 0.95f);
        }) { Size = new(512, 512), Margin = 0, Ground = Ground.Clear },
        ["Rays"] = new("beams that turn before it", Rays) { Size = new(512, 512), Margin = 0, Ground = Ground.Clear },

        ["SpeechBelow"] = new("a bubble about the thing below its middle", (canvas, area) => canvas.Speech(area, new(area.MidX, area.Bottom + 20))) { Ground = Ground.Paper },
        ["SpeechRight"] = new("somebody speaks; the tail points down right", (canvas, area) => canvas.Speech(area, new(area.Left + area.Width * 0.95f, area.Bottom + 32))) { Margin = 44, Ground = Ground.Paper },
    };

    static void Pennant(SKCanvas canvas, SKRect area)
    {
        var cloth = Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.MidX, area.Bottom - area.Height * 0.2f), new(area.Left, area.Bottom));
        canvas.Shadow(cloth, 3, 4);
        canvas.Fill(cloth, Palette.DeepInk, grown: 7);
        canvas.Fade(cloth, Palette.EnemySail.Lighter(0.12f), Palette.EnemySail.Darker(0.15f));
        Icons.Draw(canvas, "crown", Areas.Around(new(area.MidX, area.Top + area.Height * 0.38f), area.Width * 0.43f));
    }

    static void Rays(SKCanvas canvas, SKRect area)
    {
        var middle = area.Middle();
        float radius = Math.Min(area.Width, area.Height) / 2;
        using var fade = SKShader.CreateRadialGradient(middle, radius, [Palette.Parchment.ToSkia(0.55f), Palette.Foam.ToSkia(0)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = fade };
        for (int i = 0; i < Beams; i++) canvas.DrawPath(Contour.Slice(middle, radius, i * 360f / Beams + 4, 14), paint);
    }
}
