using SkiaSharp;

namespace Art;

/// <summary>A flat figure for icons, never changed, always answered as a changed copy. It lives in a square of 100 around the origin, y runs down.</summary>
sealed class Form(SKPath path)
{
    public SKPath Path { get; } = path;

    /// <summary>From SVG path data.</summary>
    public static Form Of(string data) => new(SKPath.ParseSvgPathData(data));

    /// <summary>From the right half of the figure; the middle line is x = 0.</summary>
    public static Form Half(string data) => Of(data).WithMirror();

    public static Form Disc(float radius) => Oval(radius, radius);

    public static Form Oval(float radiusX, float radiusY) =>
        Built(b => b.AddOval(new(-radiusX, -radiusY, radiusX, radiusY)));

    public static Form Ring(float radius, float width) => Disc(radius) - Disc(radius - width);

    /// <summary>A bent band with round ends; 0 degrees is to the right, and it runs clockwise.</summary>
    public static Form Arc(float radius, float from, float sweep, float width) =>
        Built(b => b.AddArc(new(-radius, -radius, radius, radius), from, sweep)).Stroked(width);

    public static Form Box(float width, float height, float round = 3) =>
        Built(b => b.AddRoundRect(new SKRect(-width / 2, -height / 2, width / 2, height / 2), round, round));

    /// <summary>A star, or with equal radii a regular polygon; the first corner points up.</summary>
    public static Form Star(int points, float outer, float inner) => Built(b => b.AddPoly(Enumerable.Range(0, points * 2)
        .Select(i => (Angle: i * MathF.PI / points, Radius: i % 2 == 0 ? outer : inner))
        .Select(c => new SKPoint(MathF.Sin(c.Angle) * c.Radius, -MathF.Cos(c.Angle) * c.Radius)).ToArray()));

    /// <summary>A line as thick as asked, with round ends.</summary>
    public static Form Line(string data, float width) => Of(data).Stroked(width);

    public Form Stroked(float width)
    {
        using var brush = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        return new(brush.GetFillPath(Path).Simplify());
    }

    /// <summary>Rounds all corners.</summary>
    public Form Soft(float radius)
    {
        using var effect = SKPathEffect.CreateCorner(radius);
        using var brush = new SKPaint { Style = SKPaintStyle.Fill, PathEffect = effect };
        return new(brush.GetFillPath(Path));
    }

    public Form Move(float x, float y) => With(SKMatrix.CreateTranslation(x, y));
    public Form Turn(float degrees) => With(SKMatrix.CreateRotationDegrees(degrees));
    public Form Scale(float x, float? y = null) => With(SKMatrix.CreateScale(x, y ?? x));
    public Form Skew(float x) => With(SKMatrix.CreateSkew(x, 0));
    public Form Mirror() => Scale(-1, 1);
    public Form WithMirror() => this + Mirror();

    /// <summary>Copies around the origin.</summary>
    public Form Around(int count) => Enumerable.Range(1, count - 1).Aggregate(this, (all, i) => all + Turn(i * 360f / count));

    public static Form operator +(Form a, Form b) => new(a.Path.Op(b.Path, SKPathOp.Union));
    public static Form operator -(Form a, Form b) => new(a.Path.Op(b.Path, SKPathOp.Difference));
    public static Form operator &(Form a, Form b) => new(a.Path.Op(b.Path, SKPathOp.Intersect));

    static Form Built(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return new(builder.Detach());
    }

    public Form With(SKMatrix matrix)
    {
        var moved = new SKPath();
        Path.Transform(in matrix, moved);
        return new(moved);
    }
}
