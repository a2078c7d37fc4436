namespace Korvane;

/// <summary>Rings that spread on water: each grows and fades, the outer ones longer.</summary>
public sealed class TouchEffect : Component
{
    const float Step = 0.4f;

    public required Image[] Images { get; init; }

    protected override void OnShown()
    {
        for (int i = 0; i < Images.Length; i++)
        {
            var ring = Images[i];
            ring.Node.StopTweens();
            (ring.Color, ring.Node.Scale) = (Color.White, 1);
            ring.FadeTo(0, Step * (i + 1));
            ring.Node.ScaleTo(2, Step * (i + 1));
        }
    }
}
