using SkiaSharp;

namespace Art;

/// <summary>The game's name on an arc, with a helm for the o.</summary>
public static class Logo
{
    const string Letters = "Korvane";
    const int Helm = 1;

    /// <param name="width">From the first letter to the last.</param>
    public static void Draw(SKCanvas canvas, SKPoint middle, float width)
    {
        var (letters, helm) = Name();
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.Scale(width / letters.Bounds.Width);
        canvas.Translate(-letters.Bounds.MidX, -letters.Bounds.MidY);
        canvas.Gild(letters);
        Icons.Draw(canvas, "helm", helm);
        canvas.Restore();
    }

    /// <summary>All letters but the helm, 1 high; the first is the largest.</summary>
    static (SKPath Letters, SKRect Helm) Name()
    {
        using var builder = new SKPathBuilder();
        var helm = default(SKRect);
        float x = 0, whole = Letters.Sum(c => TextLine.Of($"{c}", Typeface.Display).Width);
        for (int i = 0; i < Letters.Length; i++)
        {
            var letter = TextLine.Of($"{Letters[i]}", Typeface.Display);
            float size = i == 0 ? 1.25f : 1, half = letter.Width * size / 2, from = (x + half) / whole - 0.5f, drop = from * from * 0.5f;
            if (i == Helm) helm = Areas.Around(new(x + half, drop - 0.27f), 0.4f);
            else
            {
                var place = SKMatrix.CreateTranslation(-letter.Width / 2, 0).PostConcat(SKMatrix.CreateScale(size, size))
                    .PostConcat(SKMatrix.CreateRotationDegrees(from * 14)).PostConcat(SKMatrix.CreateTranslation(x + half, drop));
                using var placed = new SKPath();
                letter.Figure.Transform(in place, placed);
                builder.AddPath(placed);
            }
            x += half * 2 + 0.085f;
        }
        return (builder.Detach(), helm);
    }
}
