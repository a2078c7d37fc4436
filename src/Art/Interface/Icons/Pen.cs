using SkiaSharp;

namespace Art;

/// <summary>The one hand that all icons are drawn by: solid parts, lit from the upper left, in ink lines of even weight.</summary>
sealed class Pen
{
    const float Contour = 5f, InnerLine = 3f, ShadeWidth = 5.5f, EdgeWidth = 2.2f;

    readonly SKCanvas _canvas;
    readonly float _scale;
    readonly Color? _cast;
    readonly SKPathBuilder? _silhouette;
    Color _ground;

    Pen(SKCanvas canvas, float scale, Color? cast = null, SKPathBuilder? silhouette = null) =>
        (_canvas, _scale, _cast, _silhouette) = (canvas, scale, cast, silhouette);

    /// <summary>Draws into the square of 100 around the origin: the bold contour first, then all parts with finer lines between them.</summary>
    public static void Draw(SKCanvas canvas, Action<Pen> drawing)
    {
        using var silhouette = Silhouette(drawing);
        var bounds = silhouette.TightBounds;
        float fit = Math.Min(1, (100 - 2 * Contour) / Math.Max(bounds.Width, bounds.Height));
        canvas.Save();
        canvas.Scale(fit);
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        var pen = new Pen(canvas, fit);
        pen.Ink(silhouette, Contour);
        drawing(pen);
        canvas.Restore();
    }

    /// <summary>A part with its ink line, shade and light edge.</summary>
    public Pen Solid(Form form, Color colour)
    {
        if (_silhouette is not null)
        {
            _silhouette.AddPath(form.With(_canvas.TotalMatrix).Path);
            return this;
        }
        Ink(form.Path, InnerLine);
        _ground = colour;
        colour = _cast ?? colour;
        var bounds = form.Path.TightBounds;
        float relief = Math.Min(1, Math.Min(bounds.Width, bounds.Height) * _scale / 28) / _scale;
        using var blend = SKShader.CreateLinearGradient(new(bounds.Left, bounds.Top), new(bounds.Left + bounds.Width * 0.3f, bounds.Bottom),
            [colour.Lighter(0.14f).ToSkia(), colour.ToSkia()], null, SKShaderTileMode.Clamp);
        using var body = new SKPaint { IsAntialias = true, Shader = blend };
        _canvas.DrawPath(form.Path, body);
        Rim(form, -ShadeWidth * relief, Shadow(colour));
        Rim(form, EdgeWidth * relief, colour.Lighter(0.55f));
        return this;
    }

    /// <summary>A detail on a part: one colour, no line around it.</summary>
    public Pen Flat(Form form, Color colour, float opacity = 1)
    {
        if (_silhouette is not null) return this;
        using var paint = new SKPaint { IsAntialias = true, Color = Cast(colour).ToSkia(opacity) };
        _canvas.DrawPath(form.Path, paint);
        return this;
    }

    /// <summary>The highlight of an icon: a short bright stroke. One is enough.</summary>
    public Pen Glint(float x, float y, float length = 12, float turn = -45) =>
        Flat(Form.Box(length, 5.5f, 2.75f).Turn(turn).Move(x, y), Palette.Foam, 0.92f);

    /// <summary>Draws a shared part smaller, turned or elsewhere; its lines keep the weight of all others.</summary>
    /// <param name="cast">Makes the part of one metal, whatever colours it has.</param>
    public Pen Place(Action<Pen> part, float x = 0, float y = 0, float size = 1, float turn = 0, bool mirrored = false, Color? cast = null)
    {
        _canvas.Save();
        _canvas.Translate(x, y);
        _canvas.RotateDegrees(turn);
        _canvas.Scale(mirrored ? -size : size, size);
        part(new(_canvas, _scale * size, cast ?? _cast, _silhouette));
        _canvas.Restore();
        return this;
    }

    static SKPath Silhouette(Action<Pen> drawing)
    {
        using var nowhere = new SKNoDrawCanvas(100, 100);
        using var all = new SKPathBuilder();
        drawing(new(nowhere, 1, silhouette: all));
        return all.Detach();
    }

    void Ink(SKPath path, float weight)
    {
        using var ink = new SKPaint
        {
            IsAntialias = true, Color = Palette.DeepInk.ToSkia(), Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = weight * 2 / _scale,
        };
        _canvas.DrawPath(path, ink);
    }

    /// <summary>Paints what of the form its own copy, moved along the light, leaves free.</summary>
    void Rim(Form form, float move, Color colour)
    {
        _canvas.Save();
        _canvas.ClipPath(form.Path, antialias: true);
        _canvas.ClipPath(form.Move(move, move).Path, SKClipOperation.Difference, antialias: true);
        _canvas.DrawColor(colour.ToSkia());
        _canvas.Restore();
    }

    /// <summary>On one metal a detail shows as dark as it differs from the part that it lies on; highlights stay.</summary>
    Color Cast(Color colour) => _cast is not { } metal || colour == Palette.Foam ? colour
        : metal.Mix(Palette.DeepInk, Math.Min(0.9f, MathF.Abs(Lightness(colour) - Lightness(_ground)) * 1.2f));

    static float Lightness(Color colour) => 0.3f * colour.R + 0.6f * colour.G + 0.1f * colour.B;

    /// <summary>Deeper and fuller, never grey: gold turns amber, sky turns sea.</summary>
    static Color Shadow(Color lit)
    {
        static float Deepen(float part) => MathF.Pow(part, 1.6f) * 0.8f;
        return new Color(Deepen(lit.R), Deepen(lit.G), Deepen(lit.B)).Mix(Palette.Ink, 0.08f);
    }
}
