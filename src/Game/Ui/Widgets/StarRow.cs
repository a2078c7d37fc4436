namespace Korvane;

/// <summary>So many stars of all there are.</summary>
public sealed class StarRow(int most) : Component
{
    public IReadOnlyList<Image> Stars { get; } = [.. Enumerable.Range(0, most).Select(_ => new Image())];

    /// <summary>Shows none that is still to be earned.</summary>
    public bool HidesEmpty { get; init; }

    /// <summary>The stars side by side, to be put into its node.</summary>
    public Node[] Row(float size, float step) =>
        [.. Stars.Select((star, i) => new Node($"Star{i + 1}", Place.Box(size, size).On(Place.Left).At(i * step, 0)) { star })];

    public void Show(int count)
    {
        for (int i = 0; i < Stars.Count; i++)
            (Stars[i].Sprite, Stars[i].Node.Active) = (i < count ? "Icon/star" : "Icon/star-empty", i < count || !HidesEmpty);
    }
}
