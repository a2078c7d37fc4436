namespace Korvane;

/// <summary>So many stars of all there are.</summary>
public sealed class StarRow : Component
{
    public required IReadOnlyList<Image> Stars { get; init; }

    public void Show(int count)
    {
        for (int i = 0; i < Stars.Count; i++) Stars[i].Sprite = i < count ? "Icon/star" : "Icon/star-empty";
    }
}
