namespace Engine;

/// <summary>
/// Writing, with <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;size=n&gt;</c> in it. Measured whenever it is asked.
/// Its style gives face and outline; size and colour start as the style has them.
/// </summary>
public sealed class Text : Graphic
{
    public Text(Lettering? style = null)
    {
        Style = style ?? Lettering.Body;
        FontSize = Style.Size;
        Color = Style.Color;
    }

    public string Content { get; set; } = "";
    public Lettering Style { get; set; }
    public Font Font { get; set; } = Font.Default;
    public float FontSize { get; set; }
    public Align Align { get; set; } = Align.Middle;

    /// <summary>Width of the text on one line, right after any change.</summary>
    public float PreferredWidth => Font.Measure(Content, FontSize, float.PositiveInfinity).X;

    /// <summary>Height of the text, broken into lines of the node's width.</summary>
    public float PreferredHeight => Font.Measure(Content, FontSize, Node.Width).Y;
}
