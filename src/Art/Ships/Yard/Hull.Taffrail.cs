using System.Numerics;

namespace Art;

partial class Hull
{
    /// <summary>The thick rail across the top of the stern, a little arched.</summary>
    public Shape Taffrail(Color colour, float arch = 0.6f)
    {
        var corner = Side(0, 1);
        Vector3 port = corner with { X = -corner.X - 0.3f }, starboard = corner with { X = corner.X + 0.3f };
        return Shape.Beam(Curve.Smooth(4, port, new(0, corner.Y + arch, corner.Z), starboard), 1.1f, 0.8f, 0.2f).Paint(colour);
    }
}
