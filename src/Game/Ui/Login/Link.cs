namespace Korvane;

/// <summary>Keeps a line under words as long as they are.</summary>
sealed class Link : Component
{
    public required Text Text { get; init; }
    public required Node Line { get; init; }

    protected override void OnLateFrame() => Line.Width = Text.PreferredWidth;
}
