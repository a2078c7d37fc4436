using System.Numerics;

namespace Engine;

/// <summary>Something that a camera keeps in view: what stands before it thins out there.</summary>
/// <param name="Whole">All on this node and below belongs to it, and hides nothing of it.</param>
/// <param name="Half">Half the width that is kept clear around its middle.</param>
public readonly record struct Sight(Node? Whole, Vector3 Middle, float Half);
