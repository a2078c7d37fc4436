namespace Engine;

/// <summary>Triangles that are drawn at one go.</summary>
public sealed record Mesh(Corner[] Corners, ushort[] Triangles);
