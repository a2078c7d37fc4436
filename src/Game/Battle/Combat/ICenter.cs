namespace Korvane;

/// <summary>What can be aimed at: a ship, or the clan boss.</summary>
public interface ICenter
{
    Vector3 Center { get; }

    /// <summary>Width, height and length: a salvo scatters over it.</summary>
    Vector3 Size { get; }
}
