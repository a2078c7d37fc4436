using SkiaSharp;

namespace Art;

/// <summary>A flag's cloth, 60 wide and 40 high with the mast at its left, on which stripes, crosses, discs and figures are laid one over the other.</summary>
sealed class FlagCloth(SKCanvas canvas)
{
    const float Width = 60, Height = 40;

    /// <summary>Equal stripes from top to bottom; name a colour twice for a double stripe.</summary>
    public FlagCloth Rows(params Color[] colours) => Stripes(colours, 0, Height / colours.Length);

    /// <summary>Equal stripes from the mast outwards.</summary>
    public FlagCloth Columns(params Color[] colours) => Stripes(colours, Width / colours.Length, 0);

    /// <summary>Cut along the line that rises from the mast's foot.</summary>
    public FlagCloth Halves(Color upper, Color lower) => Rows(upper).Lay(Form.Of("M60 0 L60 40 L0 40 Z"), lower);

    public FlagCloth Row(Color colour, float y, float height) => Box(colour, 0, y, Width, height);

    public FlagCloth Column(Color colour, float x, float width) => Box(colour, x, 0, width, Height);

    public FlagCloth Box(Color colour, float x, float y, float width, float height) =>
        Lay(Form.Box(width, height, 0).Move(x + width / 2, y + height / 2), colour);

    /// <summary>A cross from edge to edge; the northern ones stand nearer to the mast.</summary>
    public FlagCloth Cross(Color colour, float width, float x = Width / 2) => Column(colour, x - width / 2, width).Row(colour, (Height - width) / 2, width);

    /// <summary>A band from the mast's foot to the upper corner.</summary>
    public FlagCloth Rising(Color colour, float width) => Lay(Form.Line("M-15 50 L75 -10", width), colour);

    /// <summary>A band from the masthead to the lower corner.</summary>
    public FlagCloth Falling(Color colour, float width) => Lay(Form.Line("M-15 -10 L75 50", width), colour);

    /// <summary>A wedge from the mast.</summary>
    public FlagCloth Wedge(Color colour, float reach) => Lay(Form.Of("M0 0 L1 20 L0 40 Z").Scale(reach, 1), colour);

    /// <summary>A whole flag in the quarter at the masthead.</summary>
    public FlagCloth Canton(Action<FlagCloth> flag)
    {
        canvas.Save();
        canvas.Scale(0.5f);
        canvas.ClipRect(new(0, 0, Width, Height));
        flag(this);
        canvas.Restore();
        return this;
    }

    public FlagCloth Disc(Color colour, float radius, float x = Width / 2, float y = Height / 2) => Put(Form.Disc(radius), colour, x, y);

    public FlagCloth Star(Color colour, float radius, float x = Width / 2, float y = Height / 2, float turn = 0) =>
        Put(Form.Star(5, radius, radius * 0.382f).Turn(turn), colour, x, y);

    public FlagCloth Stars(Color colour, float radius, params (float X, float Y)[] places) =>
        places.Aggregate(this, (cloth, place) => cloth.Star(colour, radius, place.X, place.Y));

    /// <summary>Stars on a circle, clockwise from the top or another angle; without a step they go all around.</summary>
    public FlagCloth StarRing(Color colour, float radius, int count, float ring, float x = Width / 2, float y = Height / 2, float from = 0, float? step = null) =>
        Stars(colour, radius, [.. Enumerable.Range(0, count).Select(i => float.DegreesToRadians(from + i * (step ?? 360f / count)))
            .Select(angle => (x + ring * MathF.Sin(angle), y - ring * MathF.Cos(angle)))]);

    /// <summary>Open away from the mast unless turned.</summary>
    public FlagCloth Crescent(Color colour, float radius, float x, float y = Height / 2, float turn = 0) =>
        Put((Form.Disc(radius) - Form.Disc(radius * 0.8f).Move(radius * 0.28f, 0)).Turn(turn), colour, x, y);

    /// <summary>A figure that is drawn around its own middle.</summary>
    public FlagCloth Put(Form figure, Color colour, float x = Width / 2, float y = Height / 2, float size = 1) => Lay(figure.Scale(size).Move(x, y), colour);

    /// <summary>A figure that is drawn in its place on the cloth.</summary>
    public FlagCloth Lay(Form figure, Color colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour.ToSkia() };
        canvas.DrawPath(figure.Path, paint);
        return this;
    }

    /// <summary>Each stripe runs on under the next ones, so that no seam shows.</summary>
    FlagCloth Stripes(Color[] colours, float x, float y)
    {
        for (int i = 0; i < colours.Length; i++) Box(colours[i], i * x, i * y, Width - i * x, Height - i * y);
        return this;
    }
}
