using System.Numerics;

namespace Art;

/// <summary>One corner of a shape.</summary>
public record struct Vertex(Vector3 Position)
{
    public Vector3 Normal;
    public Color Color = Palette.Wood;
    public Finish Finish;

    /// <summary>1 where hands and weather wear the paint away: <see cref="Shape.Paint(Color)"/> lightens it there.</summary>
    public float Edge;

    /// <summary>How much of the sky it sees, 0 to 1.</summary>
    public float Open = 1;
}
