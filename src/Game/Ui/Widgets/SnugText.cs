namespace Korvane;

/// <summary>Makes its node as wide as the text in it, so that others can follow right behind.</summary>
public sealed class SnugText : Component
{
    public float Widest { get; init; } = float.PositiveInfinity;

    protected override void OnShown() => Fit();

    protected override void OnLateFrame() => Fit();

    void Fit()
    {
        float width = Math.Min(Get<Text>().PreferredWidth + 1, Widest);
        if (Node.Width != width) Node.Width = width;
    }
}
