using SkiaSharp;

namespace Art;

/// <summary>Something flat that a node can show, without words on it.</summary>
/// <param name="Shows">What it is for.</param>
/// <param name="Draw">Fills the area; shadow and outline may leave it.</param>
public sealed record FlatThing(string Shows, Action<SKCanvas, SKRect> Draw)
{
    /// <summary>For a node that takes the size from its picture, in canvas units.</summary>
    public SKSize Size { get; init; } = new(96, 96);

    /// <summary>How far it may leave its area, in canvas units.</summary>
    public float Margin { get; init; } = 30;

    /// <summary>What it is to the words on it.</summary>
    public Ground Ground { get; init; } = Ground.Dark;
}
