using SkiaSharp;

namespace Art;

/// <summary>Divides a screen of 1920×1080 on a grid of 12.</summary>
public static class Areas
{
    /// <summary>Between neighbours. Towards the screen's edge it is 36.</summary>
    public const float Gap = 12;

    public static SKRect At(float x, float y, float width, float height) => SKRect.Create(x, y, width, height);
    public static SKRect Around(SKPoint middle, float radius) => new(middle.X - radius, middle.Y - radius, middle.X + radius, middle.Y + radius);
    public static SKPoint Middle(this SKRect area) => new(area.MidX, area.MidY);
    public static SKPoint[] Corners(this SKRect area) => [new(area.Left, area.Top), new(area.Right, area.Top), new(area.Left, area.Bottom), new(area.Right, area.Bottom)];

    public static SKRect Inset(this SKRect area, float x, float? y = null) => new(area.Left + x, area.Top + (y ?? x), area.Right - x, area.Bottom - (y ?? x));
    public static SKRect Move(this SKRect area, float x, float y) => new(area.Left + x, area.Top + y, area.Right + x, area.Bottom + y);

    public static SKRect FromLeft(this SKRect area, float width) => new(area.Left, area.Top, area.Left + width, area.Bottom);
    public static SKRect FromTop(this SKRect area, float height) => new(area.Left, area.Top, area.Right, area.Top + height);
    public static SKRect FromBottom(this SKRect area, float height) => new(area.Left, area.Bottom - height, area.Right, area.Bottom);

    public static SKRect[] Columns(this SKRect area, int count, float gap = Gap)
    {
        float width = (area.Width - gap * (count - 1)) / count;
        return [.. Enumerable.Range(0, count).Select(i => At(area.Left + i * (width + gap), area.Top, width, area.Height))];
    }

    public static SKRect[] Rows(this SKRect area, int count, float gap = Gap)
    {
        float height = (area.Height - gap * (count - 1)) / count;
        return [.. Enumerable.Range(0, count).Select(i => At(area.Left, area.Top + i * (height + gap), area.Width, height))];
    }
}
