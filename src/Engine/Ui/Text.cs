using System.Numerics;

namespace Engine;

/// <summary>
/// Writing, with <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;size=n&gt;</c> in it. It breaks into lines of its node's
/// width, and grows smaller where it would leave the node. Its style gives face and outline; size and colours start
/// as the style has them. Where it lies on parchment it does without an outline, and its cream is ink.
/// </summary>
public sealed class Text : Graphic
{
    /// <summary>Smaller than this part of its size it is no longer readable.</summary>
    const float Smallest = 0.55f;

    /// <summary>So much smaller a heading rather is than that it breaks, and any text than that its phrases do.</summary>
    const float Smaller = 0.75f;

    const float Step = 0.95f;

    TextLayout? _layout;
    (TextSetting, Vector2, Align, bool) _laidOut;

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

    /// <summary>Color and outline where it lies on parchment: plain ink in place of cream, and any other colour deep enough to do without an outline.</summary>
    public (Color Color, Color Outline) ColorsOnPaper
    {
        get
        {
            var opaque = Color with { A = 1 };
            var ink = opaque == Palette.Parchment ? Palette.Ink : opaque == Palette.ParchmentShade ? Palette.Wood : Style.Outline > 0 && OutlineColor.A > 0 ? opaque.Darker(0.35f) : opaque;
            return (ink with { A = Alpha }, OutlineColor with { A = 0 });
        }
    }

    /// <summary>Off, what looks like a tag is shown as it stands: for what players write.</summary>
    public bool HasMarkup { get; set; } = true;

    /// <summary>Width of the text on one line, right after any change.</summary>
    public float PreferredWidth => Typesetter.For(Setting).Measure(float.PositiveInfinity).X * FontSize;

    /// <summary>Height of the text, broken into lines of the node's width.</summary>
    public float PreferredHeight => Typesetter.For(Setting).Measure(Room(Node.Width) / FontSize).Y * FontSize;

    /// <summary>How far from the left the next letter would come if it were typed after so many letters.</summary>
    public float CaretAt(int letters) => Typesetter.For(Setting).CaretAt(letters) * FontSize;

    /// <summary>The text as it stands in its node now.</summary>
    public TextLayout Layout
    {
        get
        {
            var now = (Setting, Node.Size, Align, Shrinks);
            if (_layout != null && _laidOut == now) return _layout;
            _laidOut = now;
            return _layout = LayOut(new(Room(Node.Width), Room(Node.Height)));
        }
    }

    TextSetting Setting => new(Content ?? "", Font, Style.Face, FontSize, LineSpacing, RightToLeft, HasMarkup);

    /// <summary>A node without a size puts no limit.</summary>
    static float Room(float length) => length > 0 ? length : float.PositiveInfinity;

    TextLayout LayOut(Vector2 room)
    {
        var setter = Typesetter.For(Setting);
        float at = Align is Align.TopLeft or Align.Left or Align.BottomLeft ? setter.RunsLeftwards ? 1 : 0 : Align is Align.Top or Align.Middle or Align.Bottom ? 0.5f : 1;
        bool fits = Fits(setter, room, 1, true);
        if (!Shrinks || fits && setter.Lines == 1) return setter.LayOut(FontSize, room.X, true, 1, fits, at);
        float scale = Style.Face == Typeface.Display ? room.X / (setter.Measure(float.PositiveInfinity).X * FontSize) : 0;
        if (scale >= Smaller && setter.Lines == 1) return setter.LayOut(FontSize, room.X, true, scale, true, at);
        for (scale = 1; scale >= Smaller; scale *= Step)
            if (Fits(setter, room, scale, true)) return setter.LayOut(FontSize, room.X, true, scale, true, at);
        for (scale = setter.HasPhrases ? 1 : scale; scale >= Smallest; scale *= Step)
            if (Fits(setter, room, scale, false)) return setter.LayOut(FontSize, room.X, false, scale, true, at);
        return setter.LayOut(FontSize, room.X, false, scale, false, at);
    }

    bool Fits(Typesetter setter, Vector2 room, float scale, bool keepsPhrases)
    {
        float height = setter.Measure(room.X / (FontSize * scale), keepsPhrases).Y * FontSize * scale;
        // One endless word of a player's must not make all that he wrote small.
        bool isWhole = keepsPhrases ? !setter.SplitsPhrases : !setter.CutsWords;
        return (isWhole || !HasMarkup && setter.Lines > 2) && (setter.Lines == 1 || height <= room.Y);
    }
}
