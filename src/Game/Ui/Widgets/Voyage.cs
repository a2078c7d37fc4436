namespace Korvane;

/// <summary>How far something long has come: a ship on her way to the flag.</summary>
public sealed class Voyage : Component
{
    public required Image Bar { get; init; }
    public required Node Ship { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float Part
    {
        get => Bar.Fill;
        set
        {
            Bar.Fill = value;
            Ship.AnchoredX = Bar.Node.Width * value;
        }
    }

    protected override void OnLateFrame() => Part = Part;    // the bar may have become wider
}
