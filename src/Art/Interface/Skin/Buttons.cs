using SkiaSharp;

namespace Art;

/// <summary>Chunky things to press: each has a lip on which it stands.</summary>
public static class Buttons
{
    const float Lip = 6;

    public static void Button(this SKCanvas canvas, SKRect area, ButtonLook look) => canvas.Knob(area, Math.Min(20, area.Height * 0.28f), look);

    public static void RoundButton(this SKCanvas canvas, SKPoint middle, float radius, ButtonLook look) => canvas.Knob(Areas.Around(middle, radius), radius, look);

    public static Color Face(ButtonLook look) => look switch
    {
        ButtonLook.Action => Palette.Action,
        ButtonLook.Confirm => Palette.Confirm,
        ButtonLook.Plain => Palette.OwnSail.Mix(Palette.SeaMiddle, 0.45f),
        ButtonLook.Warn => Palette.Warn,
        _ => Palette.Iron.Mix(Palette.Quality[0], 0.3f),
    };

    static void Knob(this SKCanvas canvas, SKRect area, float radius, ButtonLook look)
    {
        Color face = Face(look), lip = look == ButtonLook.Action ? Palette.ActionLip : face.Mix(Palette.DeepInk, 0.42f);
        var top = new SKRect(area.Left, area.Top, area.Right, area.Bottom - Lip);
        SKPath upper = Contour.Round(top, radius), whole = upper.Op(Contour.Round(top.Move(0, Lip), radius), SKPathOp.Union);
        canvas.Shadow(whole, 5, 6);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fill(whole, lip);
        canvas.Fill(upper, face.Lighter(0.6f));
        canvas.Within(upper, () => canvas.Fade(Contour.Round(top.Move(0, 3), radius), face.Lighter(0.22f), face));
    }
}
