namespace Korvane;

/// <summary>Keeps an icon and the words after it together in the middle of their node, however long the words are.</summary>
sealed class Caption : Component
{
    const float Gap = 0.3f;

    public required Node Icon { get; init; }
    public required Text Text { get; init; }

    protected override void OnShown() => Arrange();

    protected override void OnLateFrame() => Arrange();

    void Arrange()
    {
        float side = Math.Min(Node.Height, Text.FontSize * 1.5f), gap = Text.FontSize * Gap;
        float words = Math.Min(Text.PreferredWidth + 1, Node.Width - side - gap), left = (Node.Width - side - gap - words) / 2;
        Icon.Size = new(side);
        Icon.AnchoredX = left;
        Text.Node.Width = words;
        Text.Node.AnchoredX = left + side + gap;
    }
}
