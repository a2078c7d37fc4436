using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A body drawn out far up and down, so that the way out of it is a level one.</summary>
readonly struct Column(ISupportMappable body) : ISupportMappable
{
    const float Half = 500;

    public void SupportMap(in JVector direction, out JVector result)
    {
        var level = new JVector(direction.X, 0, direction.Z);
        if (level.LengthSquared() < 1e-12f) body.GetCenter(out result);
        else body.SupportMap(level, out result);
        result.Y = direction.Y < 0 ? -Half : Half;
    }

    public void GetCenter(out JVector point)
    {
        body.GetCenter(out point);
        point.Y = 0;
    }
}
