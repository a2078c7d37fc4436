namespace Korvane;

/// <summary>Makes its node as high as the text in it, so that it can be scrolled through.</summary>
public sealed class TallText : Component
{
    protected override void OnShown() => Fit();

    protected override void OnLateFrame() => Fit();

    void Fit()
    {
        float height = Get<Text>().PreferredHeight;
        if (Node.Height != height) Node.Height = height;
    }
}
