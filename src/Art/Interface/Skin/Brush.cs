using SkiaSharp;

namespace Art;

/// <summary>The few ways in which all parts of the skin are painted.</summary>
public static class Brush
{
    /// <param name="grown">Adds an edge of the same colour with round corners, half of it outside.</param>
    public static void Fill(this SKCanvas canvas, SKPath figure, Color colour, float opacity = 1, float grown = 0)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = colour.ToSkia(opacity), StrokeWidth = grown, StrokeJoin = SKStrokeJoin.Round,
            Style = grown > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
        };
        canvas.DrawPath(figure, paint);
    }

    /// <summary>From the upper to the lower edge.</summary>
    public static void Fade(this SKCanvas canvas, SKPath figure, Color top, Color bottom, float topOpacity = 1, float bottomOpacity = 1)
    {
        var bounds = figure.Bounds;
        var place = canvas.TotalMatrix;
        if (place is { SkewX: 0, SkewY: 0 } && bounds.Width * place.ScaleX * bounds.Height * place.ScaleY > 10_000)
        {
            canvas.Within(figure, () => canvas.Bands(place.MapRect(bounds), top with { A = topOpacity }, bottom with { A = bottomOpacity }));
            return;
        }
        using var blend = SKShader.CreateLinearGradient(new(0, bounds.Top), new(0, bounds.Bottom),
            [top.ToSkia(topOpacity), bottom.ToSkia(bottomOpacity)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = blend, IsDither = true };
        canvas.DrawPath(figure, paint);
    }

    /// <summary>A large fade as the few plain bands that it comes to: a dialog's card would take twenty times as long.</summary>
    /// <param name="area">In pixels.</param>
    static void Bands(this SKCanvas canvas, SKRect area, Color top, Color bottom)
    {
        canvas.ResetMatrix();
        using var paint = new SKPaint();
        SKColor At(int row) => top.Mix(bottom, Math.Clamp((row + 0.5f - area.Top) / area.Height, 0, 1)).ToSkia();
        int end = (int)MathF.Ceiling(area.Bottom);
        for (int from = (int)MathF.Floor(area.Top), to; from < end; from = to)
        {
            paint.Color = At(from);
            for (to = from + 1; to < end && At(to) == paint.Color; to++) { }
            canvas.DrawRect(new(MathF.Floor(area.Left), from, MathF.Ceiling(area.Right), to), paint);
        }
    }

    public static void Line(this SKCanvas canvas, SKPath figure, Color colour, float width, float opacity = 1, bool blunt = false)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = colour.ToSkia(opacity), Style = SKPaintStyle.Stroke,
            StrokeWidth = width, StrokeCap = blunt ? SKStrokeCap.Butt : SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(figure, paint);
    }

    /// <summary>Blue, never grey, and below: the sun stands high.</summary>
    public static void Shadow(this SKCanvas canvas, SKPath figure, float drop = 6, float soft = 8, float opacity = 0.45f)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft);
        using var paint = new SKPaint { IsAntialias = true, Color = Palette.DeepInk.ToSkia(opacity), MaskFilter = blur };
        canvas.Save();
        canvas.Translate(0, drop);
        // A rectangle's shadow is put together from its corners: a dialog's card would take ten times as long.
        if (figure.GetRoundRect() is { } round) canvas.DrawRoundRect(round, paint);
        else canvas.DrawPath(figure, paint);
        canvas.Restore();
    }

    /// <summary>A warm or cool light behind a thing.</summary>
    public static void Glow(this SKCanvas canvas, SKPoint middle, float radius, Color colour, float opacity = 0.8f)
    {
        using var blend = SKShader.CreateRadialGradient(middle, radius, [colour.ToSkia(opacity), colour.ToSkia(opacity * 0.4f), colour.ToSkia(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = blend, IsDither = true };
        canvas.DrawCircle(middle, radius, paint);
    }

    /// <summary>A beam that turns clockwise and leaves a fading trail.</summary>
    /// <param name="to">Where it is now, in degrees from the top.</param>
    public static void Sweep(this SKCanvas canvas, SKPoint middle, float radius, float to, float trail, Color colour)
    {
        using var blend = SKShader.CreateSweepGradient(middle, [colour.ToSkia(0), colour.ToSkia(0.6f)], null, SKShaderTileMode.Clamp, 0, trail, SKMatrix.CreateRotationDegrees(to - trail - 90, middle.X, middle.Y));
        using var paint = new SKPaint { IsAntialias = true, Shader = blend };
        canvas.DrawPath(Contour.Slice(middle, radius, to - trail, trail), paint);
    }

    /// <summary>Draws only within the figure.</summary>
    public static void Within(this SKCanvas canvas, SKPath figure, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(figure, antialias: true);
        draw();
        canvas.Restore();
    }
}
