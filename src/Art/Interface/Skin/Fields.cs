using SkiaSharp;

namespace Art;

/// <summary>Places for text and numbers that change.</summary>
public static class Fields
{
    /// <summary>What is typed; the empty field says what belongs there.</summary>
    public static void TextField(this SKCanvas canvas, SKRect area, string text, string hint = "", bool typing = false)
    {
        canvas.Field(area, typing);
        float end = canvas.Write(text.Length > 0 ? text : hint, area.Inset(20, 6), text.Length > 0 ? Lettering.Body : Lettering.Body.In(Palette.Wood));
        if (typing) canvas.Fill(Contour.Round(Areas.At(area.Left + 24 + (text.Length > 0 ? end : 0), area.MidY - 16, 3, 32), 1), Palette.Ink);
    }

    public static void Field(this SKCanvas canvas, SKRect area, bool typing)
    {
        canvas.Fill(Contour.Round(area, 12), typing ? Palette.Action : Palette.WoodDark, grown: typing ? 8 : 5);
        canvas.Fade(Contour.Round(area, 12), Palette.ParchmentShade, Palette.Parchment);
    }

    /// <summary>How much one has of something; the plus leads to more.</summary>
    public static void Purse(this SKCanvas canvas, SKRect area, string icon, string amount, bool more = true)
    {
        var hollow = new SKRect(area.Left + area.Height * 0.5f, area.Top + 6, area.Right - (more ? area.Height * 0.4f : 0), area.Bottom - 6);
        canvas.Hollow(hollow);
        canvas.Write(amount, new(hollow.Left + area.Height * 0.55f, hollow.Top, hollow.Right - area.Height * 0.45f, hollow.Bottom), Lettering.Number.At(32), 0.9f);
        Icons.Draw(canvas, icon, Areas.At(area.Left, area.Top - 2, area.Height + 4, area.Height + 4));
        if (more) canvas.RoundButton(new(area.Right - area.Height * 0.4f, area.MidY + 2), area.Height * 0.36f, ButtonLook.Confirm, "plus");
    }

    public static void Hollow(this SKCanvas canvas, SKRect area)
    {
        canvas.Shadow(Contour.Round(area, 12), 4, 5);
        canvas.Fill(Contour.Round(area, 12), Palette.Brass.Darker(0.1f), grown: 5);
        canvas.Fade(Contour.Round(area, 12), Palette.DeepInk, Palette.Ink);
    }
}
