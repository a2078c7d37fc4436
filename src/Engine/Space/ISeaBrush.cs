using System.Numerics;

namespace Engine;

/// <summary>Draws strips and sheets. The window has one.</summary>
public interface ISeaBrush
{
    /// <summary>Begins a strip or sheet of so many points across; rows follow one another.</summary>
    /// <param name="pattern">What is seen on it.</param>
    void Begin(int across, Pattern pattern);

    /// <summary>The next point of the row.</summary>
    /// <param name="map">Place on the pattern.</param>
    void Point(Vector3 at, Vector2 map, Color color);
}
