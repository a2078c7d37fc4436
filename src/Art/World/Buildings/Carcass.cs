using System.Numerics;

namespace Art;

/// <summary>The bones of a ship 44 m long, bow towards +z: for hulls that are not finished yet and for those that are finished for good.</summary>
public static class Carcass
{
    public const int Planks = 6;
    const float Stern = -18.5f;

    /// <summary>The side at a place along the ship, from the keel (0) to the rail (1).</summary>
    public static Vector3 Skin(float z, float up)
    {
        float half = 8.2f * MathF.Sqrt(Math.Clamp(1 - MathF.Pow((z - 2) / 27, 2), 0.05f, 1));
        return new(half * MathF.Sin(MathF.Min(1, up * 1.25f) * MathF.PI / 2), 12 * MathF.Pow(up, 1.5f) + 0.0045f * (z - 2) * (z - 2), z);
    }

    /// <summary>Keel and ribs, from the stern on.</summary>
    public static Shape Frame(int ribs, Color low, Color high)
    {
        var keel = Shape.Beam(Curve.Smooth(8, Skin(-20, 0), Skin(-5, 0), Skin(14, 0), Skin(24, 0) + new Vector3(0, 3, 0)), 1.3f, 1.6f).Paint(low);
        var pairs = Enumerable.Range(0, ribs).Select(i => Shape.Tube(Enumerable.Range(0, 6)
            .Select(n => Skin(-16 + i * 4.8f, n / 5f * (i % 3 == 2 ? 0.86f : 1.06f)) * new Vector3(0.94f, 1, 1)).ToArray(), t => 0.62f - 0.15f * t, 5)
                .WithMirror().Paint(low, high));
        return Shape.Join([keel, .. pairs]);
    }

    /// <summary>One broad plank of the starboard side, row 0 at the keel, from the stern to where it ends.</summary>
    public static Shape Plank(int row, float end) => Shape.Grid(6, 1, (column, side) =>
        Skin(Stern + column * (end - Stern) / 6, (row + 0.06f + side * (column == 6 ? 0.6f : 0.9f)) / Planks) * new Vector3(1.03f, 1, 1)).TwoSided();
}
