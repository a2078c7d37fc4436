using SkiaSharp;

namespace Art;

/// <summary>What is seen while one waits, and how long it takes.</summary>
public static class Waiting
{
    /// <summary>How far something long has come: a ship on her way to the flag.</summary>
    public static void Voyage(this SKCanvas canvas, SKRect area, float part)
    {
        canvas.Shadow(Contour.Round(area, area.Height * 0.3f), 5, 8);
        canvas.Bar(area, part, Palette.Own);
        float ship = area.Height * 2.7f, x = area.Left + area.Width * part;
        Icons.Draw(canvas, "flag", Areas.At(area.Right - ship * 0.42f, area.Top - ship * 0.62f, ship * 0.7f, ship * 0.7f));
        Icons.Draw(canvas, "garage", Areas.At(x - ship / 2, area.MidY - ship * 0.82f, ship, ship));
    }

    /// <summary>The helm turns until the answer is there.</summary>
    public static void Spinner(this SKCanvas canvas, SKPoint middle, float radius, float turned)
    {
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, 0.6f);
        canvas.Line(Contour.Arc(middle, radius, turned * 2, 110), Palette.Own, radius * 0.1f);
        canvas.Save();
        canvas.RotateDegrees(turned, middle.X, middle.Y);
        Icons.Draw(canvas, "helm", Areas.Around(middle, radius * 0.74f));
        canvas.Restore();
    }

    /// <summary>Time that runs down, with its clock.</summary>
    /// <param name="about">What happens then.</param>
    public static void Timer(this SKCanvas canvas, SKRect area, string time, string about = "")
    {
        canvas.Well(area, area.Height * 0.36f, 1);
        Icons.Draw(canvas, "clock", area.FromLeft(area.Height).Inset(area.Height * 0.12f));
        var text = new SKRect(area.Left + area.Height * 1.08f, area.Top, area.Right - area.Height * 0.36f, area.Bottom);
        if (about.Length > 0) canvas.Write(about, text.FromLeft(text.Width * 0.52f), Lettering.Small);
        canvas.Write(time, about.Length > 0 ? text.FromRight(text.Width * 0.46f) : text, Lettering.Number.At(area.Height * 0.56f), about.Length > 0 ? 1 : 0.5f);
    }
}
