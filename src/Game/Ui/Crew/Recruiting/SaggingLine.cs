using static Engine.Place;

namespace Korvane;

/// <summary>A signal line from side to side of the picture.</summary>
/// <param name="Top">Where its ends are, from above.</param>
/// <param name="Sag">How much lower its middle hangs.</param>
public sealed record SaggingLine(float Top, float Sag)
{
    /// <summary>Its ends are out of sight in the widest windows, too.</summary>
    const float Width = 2640;

    /// <param name="x">From the picture's middle.</param>
    public float HeightAt(float x) => Top + Sag * (1 - 4 * x * x / (Width * Width));

    /// <summary>How far a thing on it is turned, in degrees.</summary>
    public float TurnAt(float x) => float.RadiansToDegrees(MathF.Atan(8 * Sag * x / (Width * Width)));

    public Node Build(string name) => Widgets.Picture(name, Area(960 - Width / 2, Top, Width, Sag, Middle), "Skin/SignalLine");
}
