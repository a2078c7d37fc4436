using System.Numerics;

namespace Art;

/// <summary>
/// A ship's body, drawn by a few lines as a shipwright does. Places on its side are given as (along, up): along runs from
/// 0 at the stern to 1 at the bow, up from 0 at the keel to 1 at the rail.
/// </summary>
public sealed partial class Hull
{
    static readonly Profile
        _midships = new((0, 0.10f), (0.14f, 0.55f), (0.34f, 0.94f), (0.5f, 1), (1, 0.88f)),
        _bow = new((0, 0.16f), (0.3f, 0.5f), (0.6f, 0.8f), (1, 1.08f)),
        _stern = new((0, 0.06f), (0.2f, 0.34f), (0.42f, 0.88f), (0.6f, 1), (1, 0.8f));

    public required float Length { get; init; }
    public required float Beam { get; init; }

    /// <summary>Height of the rail along the ship: the line that makes its character.</summary>
    public required Profile Sheer { get; init; }

    /// <summary>Share of the beam along the ship.</summary>
    public Profile Breadth { get; init; } = new((0, 0.74f), (0.2f, 0.92f), (0.45f, 1), (0.7f, 0.9f), (0.88f, 0.55f), (1, 0.07f));

    public Profile Keel { get; init; } = new((0, -2.6f), (0.15f, -4), (0.8f, -4), (1, -2.4f));

    /// <summary>How far the bow reaches ahead at a height.</summary>
    public Profile Stem { get; init; } = new((-4, -6), (0, -1.5f), (5, 1), (11, 3.5f));

    /// <summary>How far the stern leans back at a height.</summary>
    public Profile Transom { get; init; } = new((-4, -3), (1, 0), (15, 3));

    /// <summary>Broad planks from the rail to the water, each overlapping the next.</summary>
    public int Planks { get; init; } = 7;

    /// <summary>A place on the side, to starboard, moved outwards if asked.</summary>
    public Vector3 Side(float along, float up, float outwards = 0)
    {
        float y = float.Lerp(Keel[along], Sheer[along], up);
        float bow = Smooth(0.62f, 1, along), stern = Smooth(0.3f, 0, along);
        float section = float.Lerp(float.Lerp(_midships[up], _bow[up], bow), _stern[up], stern);
        float z = float.Lerp(-Length / 2 - Transom[y], Length / 2 + Stem[y], along);
        return new(Beam / 2 * Breadth[along] * section + outwards, y, z + outwards * 0.5f * bow);
    }

    /// <summary>How high up the side a height above the water lies.</summary>
    public float Up(float along, float height) => (height - Keel[along]) / (Sheer[along] - Keel[along]);

    /// <summary>The line along the side at which rails and wales run, from the stern to the bow, to starboard.</summary>
    public Vector3[] Line(float from, float to, float up, float outwards = 0, int steps = 14) =>
        Enumerable.Range(0, steps + 1).Select(i => Side(float.Lerp(from, to, i / (float)steps), up, outwards)).ToArray();

    /// <summary>Planks on both sides; the brush gets the number of the plank, 0 below the rail.</summary>
    public Shape Planking(Func<int, Color> brush)
    {
        const int stations = 18;
        const float lip = 0.2f;
        float waterline = Up(0.5f, -0.6f);
        var planks = Enumerable.Range(0, Planks).Select(i =>
        {
            float high = float.Lerp(1, waterline, i / (float)Planks), low = float.Lerp(1, waterline, (i + 1f) / Planks);
            var plank = Shape.Grid(stations, 2, (column, row) => Side(column / (float)stations, row == 2 ? high : low, row == 1 ? lip : 0), (_, row) => row == 1 ? 1 : 0);
            var colour = brush(i);
            return plank.Paint(v => v.Edge > 0 ? colour : colour.Darker(0.12f));
        });
        var bottom = Shape.Grid(stations, 3, (column, row) => Side(column / (float)stations, row / 3f * waterline)).Paint(Palette.WoodDark.Darker(0.3f));
        return (Shape.Join(planks) + bottom).WithMirror() + Transomed(brush(0), brush(Planks - 3));
    }

    /// <summary>The flat stern.</summary>
    Shape Transomed(Color high, Color low)
    {
        const int rows = 9;
        return Shape.Grid(2, rows, (column, row) =>
        {
            var edge = Side(0, row / (float)rows);
            return edge with { X = edge.X * (column - 1) };
        }).Paint(v => v.Position.Y < 0 ? Palette.WoodDark.Darker(0.3f) : v.Position.Y < 4.5f ? low : high);
    }

    static float Smooth(float from, float to, float at)
    {
        float t = Math.Clamp((at - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
