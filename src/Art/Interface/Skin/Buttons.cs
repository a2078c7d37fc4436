using SkiaSharp;

namespace Art;

/// <summary>Chunky things to press: each has a lip on which it stands, and sinks onto it.</summary>
public static class Buttons
{
    const float Lip = 6;

    public static void Button(this SKCanvas canvas, SKRect area, ButtonLook look, string? text = null, string? icon = null, bool pressed = false, float? size = null)
    {
        float radius = Math.Min(20, area.Height * 0.28f);
        var top = canvas.Knob(area, radius, look, pressed);
        var style = (Lettering.Button with { Ink = Face(look).Mix(Palette.DeepInk, 0.8f) }).At(size ?? Math.Min(40, area.Height * 0.42f));
        if (look == ButtonLook.Disabled) style = style with { Color = Palette.ParchmentShade.Darker(0.25f) };
        var inside = top.Inset(Math.Min(24, area.Width * 0.08f), 6);
        if (icon is not null)
        {
            float side = Math.Min(inside.Height, style.Size * 1.5f), width = text is null ? side : side + 12 + Math.Min(inside.Width - side - 12, TextLine.Of(text, style.Face).Width * style.Size);
            float left = inside.MidX - width / 2;
            Icons.Draw(canvas, icon, Areas.At(left, inside.MidY - side / 2, side, side));
            inside = new(left + side + 12, inside.Top, left + width + 1, inside.Bottom);
        }
        if (text is not null) canvas.Write(text, inside, style, 0.5f);
    }

    public static void RoundButton(this SKCanvas canvas, SKPoint middle, float radius, ButtonLook look, string? icon = null, bool pressed = false)
    {
        var top = canvas.Knob(Areas.Around(middle, radius), radius, look, pressed);
        if (icon is not null) Icons.Draw(canvas, icon, top.Inset(radius * 0.32f));
    }

    public static Color Face(ButtonLook look) => look switch
    {
        ButtonLook.Action => Palette.Action,
        ButtonLook.Confirm => Palette.Confirm,
        ButtonLook.Plain => Palette.OwnSail.Mix(Palette.SeaMiddle, 0.45f),
        ButtonLook.Warn => Palette.Warn,
        _ => Palette.Iron.Mix(Palette.Quality[0], 0.3f),
    };

    /// <summary>The body of every button. Answers the place of its upper side.</summary>
    static SKRect Knob(this SKCanvas canvas, SKRect area, float radius, ButtonLook look, bool pressed)
    {
        Color face = Face(look), lip = look == ButtonLook.Action ? Palette.ActionLip : face.Mix(Palette.DeepInk, 0.42f);
        float sunk = pressed ? Lip - 1 : 0;
        var top = new SKRect(area.Left, area.Top + sunk, area.Right, area.Bottom - Lip + sunk);
        SKPath upper = Contour.Round(top, radius), whole = upper.Op(Contour.Round(top.Move(0, Lip - sunk), radius), SKPathOp.Union);
        canvas.Shadow(whole, 5, 6);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fill(whole, lip);
        canvas.Fill(upper, face.Lighter(0.6f));
        canvas.Within(upper, () => canvas.Fade(Contour.Round(top.Move(0, 3), radius), face.Lighter(pressed ? 0 : 0.22f), pressed ? face.Darker(0.12f) : face));
        return top;
    }
}
