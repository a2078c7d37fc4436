using System.Numerics;

namespace Engine;

/// <summary>What is painted in flat colour over the open world: lines, trails, marks on the water.</summary>
public interface ISeaPaint
{
    /// <summary>The cameras that show it.</summary>
    uint Layer { get; }

    /// <summary>In every frame, as seen from there.</summary>
    void Paint(ISeaBrush brush, Vector3 eye);
}
