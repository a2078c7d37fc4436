using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A ball about the origin, as the narrow phase takes it.</summary>
readonly struct Round(float radius) : ISupportMappable
{
    public void SupportMap(in JVector direction, out JVector result) => result = JVector.Normalize(direction) * radius;
    public void GetCenter(out JVector point) => point = JVector.Zero;
}
