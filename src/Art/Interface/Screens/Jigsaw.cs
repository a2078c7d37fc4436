using SkiaSharp;

namespace Art;

/// <summary>A picture sawn into four pieces that hold each other. Counted from the upper left, row after row.</summary>
sealed class Jigsaw(SKRect area)
{
    /// <summary>The outline of one piece where it belongs.</summary>
    public SKPath Piece(int number)
    {
        float knob = Math.Min(area.Width, area.Height) * 0.075f;
        SKPath
            right = Knob(new(area.MidX, area.Top + area.Height * 0.25f), 1, 0, knob), left = Knob(new(area.MidX, area.Top + area.Height * 0.75f), -1, 0, knob),
            up = Knob(new(area.Left + area.Width * 0.25f, area.MidY), 0, -1, knob), down = Knob(new(area.Left + area.Width * 0.75f, area.MidY), 0, 1, knob);
        SKRect upper = area.FromTop(area.Height / 2), lower = area.FromBottom(area.Height / 2);
        return number switch
        {
            0 => Joined(upper.FromLeft(area.Width / 2), right, up),
            1 => Joined(upper.FromRight(area.Width / 2), down, right),
            2 => Joined(lower.FromLeft(area.Width / 2), up, left),
            _ => Joined(lower.FromRight(area.Width / 2), left, down),
        };
    }

    static SKPath Joined(SKRect body, SKPath own, SKPath other) => Contour.Box(body).Op(own, SKPathOp.Union).Op(other, SKPathOp.Difference);

    static SKPath Knob(SKPoint seam, int x, int y, float radius) => Contour.Disc(new(seam.X + x * radius * 1.15f, seam.Y + y * radius * 1.15f), radius)
        .Op(Contour.Box(Areas.Around(new(seam.X + x * radius * 0.2f, seam.Y + y * radius * 0.2f), radius * 0.56f)), SKPathOp.Union);
}
