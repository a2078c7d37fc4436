using SkiaSharp;

namespace Art;

/// <summary>The largest words: thick gold letters with a blue edge. For the name of the game and for great moments.</summary>
public static class Gilding
{
    /// <param name="letters">About 1 high.</param>
    public static void Gild(this SKCanvas canvas, SKPath letters)
    {
        canvas.Shadow(letters, 0.14f, 0.07f, 0.55f);
        canvas.Fill(letters, Palette.DeepInk, grown: 0.3f);
        canvas.Fill(letters, Palette.OwnSail, grown: 0.22f);
        canvas.Fill(letters, Palette.DeepInk, grown: 0.12f);
        for (float depth = 0.06f; depth > 0; depth -= 0.012f)
        {
            canvas.Save();
            canvas.Translate(0, depth);
            canvas.Fill(letters, Palette.ActionLip.Mix(Palette.WoodDark, 0.3f), grown: 0.035f);
            canvas.Restore();
        }
        canvas.Fill(letters, Palette.Parchment, grown: 0.04f);
        canvas.Fade(letters, Palette.Parchment, Palette.Action);
    }
}
