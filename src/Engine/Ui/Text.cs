namespace Engine;

/// <summary>
/// Writing, with <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;size=n&gt;</c> in it. It breaks into lines of its node's
/// width, and grows smaller where it would leave the node. Its style gives face and outline; size and colours start
/// as the style has them.
/// </summary>
public sealed class Text : Graphic
{
    public Text(Lettering? style = null)
    {
        Style = style ?? Lettering.Body;
        FontSize = Style.Size;
        Color = Style.Color;
        OutlineColor = Style.Ink;
    }

    public string Content { get; set; } = "";
    public Lettering Style { get; }
    public Font Font { get; set; } = Font.Default;
    public float FontSize { get; set; }
    public Align Align { get; set; } = Align.Middle;

    /// <summary>From line to line, as a part of what the style has.</summary>
    public float LineSpacing { get; set; } = 1;

    /// <summary>The language runs to the left: words in other scripts, figures and signs take their places accordingly.</summary>
    public bool RightToLeft { get; set; }

    /// <summary>Off, it keeps its size and may leave its node.</summary>
    public bool Shrinks { get; set; } = true;

    /// <summary>Shown where the style has an outline.</summary>
    public Color OutlineColor { get; set; }

    public float OutlineAlpha
    {
        get => OutlineColor.A;
        set => OutlineColor = OutlineColor with { A = value };
    }

    /// <summary>Width of the text on one line, right after any change.</summary>
    public float PreferredWidth => Font.Measure(Content, FontSize, float.PositiveInfinity).X;

    /// <summary>Height of the text, broken into lines of the node's width.</summary>
    public float PreferredHeight => Font.Measure(Content, FontSize, Node.Width).Y;

    /// <summary>How far from the left the next letter would come if it were typed after so many letters.</summary>
    public float CaretAt(int letters) => Font.Measure(Content[..letters], FontSize, float.PositiveInfinity).X;
}
