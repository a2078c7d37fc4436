namespace Korvane;

/// <summary>The flame gun of a flame ship.</summary>
public sealed class ShotGun : Component;
