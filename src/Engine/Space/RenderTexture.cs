using System.Numerics;

namespace Engine;

/// <summary>A picture that a camera draws anew in each frame, to be shown by an <see cref="Image"/>.</summary>
public sealed class RenderTexture(int width, int height)
{
    public Vector2 Size { get; } = new(width, height);

    /// <summary>What the window keeps for it.</summary>
    public IDisposable? Drawn { get; set; }
}
