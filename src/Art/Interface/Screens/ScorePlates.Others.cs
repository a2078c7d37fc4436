using SkiaSharp;

namespace Art;

static partial class ScorePlates
{
    /// <summary>The way of the escorted ship: how far she is, who pushes her, and what the half-way mark is worth.</summary>
    /// <param name="escorts">Beside her now; 0 when she stands or drifts back.</param>
    public static void Escort(SKCanvas canvas, float way, int escorts, string time = "02:05", string more = "+70s")
    {
        var bar = Areas.At(660, 84, 600, 36);
        var clock = Areas.At(960 - 84, 18, 168, 66);
        canvas.Plate(clock);
        canvas.Write(time, clock.Inset(16, 4), Lettering.Heading.At(42), 0.5f);
        canvas.Bar(bar, 0.13f + 0.87f * way, Palette.Own);
        float half = bar.Left + bar.Width * 0.565f, end = bar.Left + bar.Width * (0.13f + 0.87f * way);
        canvas.Fill(Contour.Box(Areas.At(half - 3, bar.Top, 6, bar.Height)), Palette.Gold);
        canvas.Write(more, Areas.At(half + 6, bar.Top, 96, bar.Height), Lettering.Number.At(24).In(Palette.Gold), 0.5f);
        Icons.Draw(canvas, "flag", Areas.At(bar.Right - 6, bar.Top - 18, 54, 54));
        for (int i = 0; i < Math.Min(3, escorts); i++)
        {
            float x = end + 38 + i * 20;
            canvas.Line(Contour.Built(b => { b.MoveTo(x, bar.Top + 8); b.LineTo(x + 11, bar.MidY); b.LineTo(x, bar.Bottom - 8); }), Palette.Foam, 7);
        }
        canvas.Pin(new(end, bar.MidY), 29, Palette.OwnSail);
        canvas.Write($"{escorts}", Areas.Around(new(end, bar.MidY), 24), Lettering.Number.At(34), 0.5f);
    }

    /// <summary>Everyone against everyone: the own place and the ships that one has sunk. The board beside it lists all.</summary>
    public static void Alone(SKCanvas canvas, int place, int sunk, string time = "01:12")
    {
        var (left, right) = Sides(canvas, Place);
        canvas.Fade(Contour.Round(right, 16), Palette.OwnSail.Lighter(0.1f), Palette.OwnSail.Darker(0.25f));
        Icons.Draw(canvas, "ranking", Areas.At(left.Left + 14, left.MidY - 26, 52, 52));
        canvas.Write($"{place}", Areas.At(left.Left + 72, left.Top, 56, left.Height), Lettering.Heading.At(52), 0.5f);
        Icons.Draw(canvas, "sunk", Areas.At(right.Right - 66, left.MidY - 26, 52, 52));
        canvas.Write($"{sunk}", Areas.At(right.Right - 128, left.Top, 56, left.Height), Lettering.Heading.At(52), 0.5f);
        var clock = Areas.At(Place.MidX - 96, Place.Top, 192, Place.Height);
        canvas.Plate(clock);
        canvas.Write(time, clock.Inset(18, 6), Lettering.Heading.At(54), 0.5f);
        canvas.RoundButton(new(Place.Right + 54, Place.MidY), 36, ButtonLook.Plain, "ranking");
    }
}
