using SkiaSharp;

namespace Art;

/// <summary>Everything that one picture shows.</summary>
public sealed class Scene
{
    /// <summary>May change from frame to frame, and a scene may be drawn from several views.</summary>
    public required View View { get; set; }
    public List<Actor> Actors { get; init; } = [];
    public Weather Weather { get; set; } = new();

    /// <summary>So far around the view's target things throw shadows. Wider means softer.</summary>
    public float ShadowReach { get; init; } = 75;

    /// <summary>Seconds since the sea began to move: another time, other waves.</summary>
    public float Time { get; set; } = 20;

    /// <summary>Set to a colour, it stands in for sea and sky: for portraits and icons.</summary>
    public Color? Studio { get; init; }

    /// <summary>Drawn flat over the picture, always on a canvas of 1920×1080.</summary>
    public Action<SKCanvas>? Overlay { get; init; }

    /// <summary>A picture without a third dimension: panels, icons, screens.</summary>
    public static Scene Flat(Action<SKCanvas> draw) =>
        new() { View = new(default, System.Numerics.Vector3.UnitZ), Studio = Palette.Ink, Overlay = draw };
}
