using SkiaSharp;

namespace Art;

/// <summary>The outlines that the skin is cut from.</summary>
public static class Contour
{
    public static SKPath Box(SKRect area) => Built(b => b.AddRect(area));

    public static SKPath Round(SKRect area, float radius) => Built(b => b.AddRoundRect(area, radius, radius));

    public static SKPath Disc(SKPoint middle, float radius) => Built(b => b.AddCircle(middle.X, middle.Y, radius));

    /// <summary>A name plate as on old ships: a quarter circle is cut out of each corner.</summary>
    public static SKPath Notched(SKRect area, float notch) => Built(b =>
    {
        var (l, t, r, d) = (area.Left, area.Top, area.Right, area.Bottom);
        b.MoveTo(l + notch, t);
        b.LineTo(r - notch, t);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, r, t + notch);
        b.LineTo(r, d - notch);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, r - notch, d);
        b.LineTo(l + notch, d);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, l, d - notch);
        b.LineTo(l, t + notch);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, l + notch, t);
        b.Close();
    });

    public static SKPath Polygon(params SKPoint[] corners) => Built(b => b.AddPoly(corners, true));

    /// <summary>A heater shield that fills the area.</summary>
    public static SKPath Shield(SKRect area) => Built(b =>
    {
        float waist = area.Top + area.Height * 0.5f, round = area.Width * 0.14f;
        b.MoveTo(area.MidX, area.Top);
        b.LineTo(area.Right - round, area.Top + area.Height * 0.06f);
        b.QuadTo(area.Right, area.Top + area.Height * 0.08f, area.Right, area.Top + area.Height * 0.2f);
        b.LineTo(area.Right, waist);
        b.CubicTo(area.Right, area.Bottom - area.Height * 0.2f, area.MidX + round, area.Bottom - area.Height * 0.05f, area.MidX, area.Bottom);
        b.CubicTo(area.MidX - round, area.Bottom - area.Height * 0.05f, area.Left, area.Bottom - area.Height * 0.2f, area.Left, waist);
        b.LineTo(area.Left, area.Top + area.Height * 0.2f);
        b.QuadTo(area.Left, area.Top + area.Height * 0.08f, area.Left + round, area.Top + area.Height * 0.06f);
        b.Close();
    });

    /// <summary>Part of a ring, in degrees from the top, clockwise.</summary>
    public static SKPath Arc(SKPoint middle, float radius, float from, float sweep) =>
        Built(b => b.AddArc(Areas.Around(middle, radius), from - 90, sweep));

    /// <summary>A slice of a disc, in degrees from the top, clockwise.</summary>
    public static SKPath Slice(SKPoint middle, float radius, float from, float sweep) => Built(b =>
    {
        b.MoveTo(middle);
        b.ArcTo(Areas.Around(middle, radius), from - 90, Math.Min(sweep, 359.9f), false);
        b.Close();
    });

    public static SKPath Built(Action<SKPathBuilder> draw)
    {
        using var builder = new SKPathBuilder();
        draw(builder);
        return builder.Detach();
    }
}
