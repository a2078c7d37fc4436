using System.Numerics;

namespace Engine;

/// <summary>A part of a model, or a mere point on it: it becomes a node.</summary>
/// <param name="Parent">Number of the part it sits on; -1 is the body's own node.</param>
public readonly record struct Bone(string Name, int Parent, Vector3 At, Quaternion Turn, float Scale, Zone Zone);
