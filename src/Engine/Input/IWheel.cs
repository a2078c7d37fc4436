namespace Engine;

/// <summary>Feels the mouse's wheel turn over it.</summary>
public interface IWheel : IPointerTarget
{
    /// <param name="notches">Positive away from the player, as for going up a page.</param>
    void OnWheel(float notches);
}
