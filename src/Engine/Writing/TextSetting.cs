namespace Engine;

/// <summary>All that decides on the figures of a text and their widths.</summary>
readonly record struct TextSetting(string Content, Font Font, Typeface Face, float Size, float LineSpacing, bool RightToLeft, bool HasMarkup)
{
    /// <summary>Parts of a text's size: of its capitals, and from line to line.</summary>
    public const float CapHeight = 0.69f, Line = 1.3f;

    public float LineHeight => Line * LineSpacing;
}
