using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Art;

/// <summary>
/// Soft things: lumps that melt into one another, with colours that follow. Order counts: what is added later lies on top,
/// a cut takes away only from what is there already.
/// </summary>
public sealed class Clay
{
    enum Work { Add, Cut, Stain }

    readonly record struct Step(Work Work, Lump Lump, float Soft);

    readonly List<Step> _steps = [];

    /// <summary>How far lumps melt into each other, in metres, where no other softness is said.</summary>
    public float Soft { get; init; } = 0.08f;

    /// <summary>Pushes the surface in (positive) or out: for rocks and fur.</summary>
    public Func<Vector3, float>? Dent { get; init; }

    public Clay Add(Lump lump, float? soft = null) => Do(Work.Add, lump, soft);
    public Clay Cut(Lump lump, float? soft = null) => Do(Work.Cut, lump, soft);

    /// <summary>Only colours what lies within the lump.</summary>
    public Clay Stain(Lump lump, float soft = 0.01f) => Do(Work.Stain, lump, soft);

    /// <summary>The lump and its mirror on the other side.</summary>
    public Clay AddPair(Lump lump, float? soft = null) => Add(lump, soft).Add(lump.Mirror(), soft);
    public Clay StainPair(Lump lump, float soft = 0.01f) => Stain(lump, soft).Stain(lump.Mirror(), soft);

    /// <summary>The finished shape, in triangles about as large as the cell. A captain of two metres wants 0.035.</summary>
    public Shape Mold(float cell) => _steps.Count == 0 ? Shape.Empty : new ClayMesher(this, cell).Mesh();

    internal (Vector3 Low, Vector3 High) Bounds()
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var (work, lump, soft) in _steps)
        {
            if (work != Work.Add) continue;
            var (middle, radius) = lump.Reach();
            (low, high) = (Vector3.Min(low, middle - new Vector3(radius + soft / 4)), Vector3.Max(high, middle + new Vector3(radius + soft / 4)));
        }
        return (low, high);
    }

    /// <summary>The steps that can matter within a distance from a place.</summary>
    internal int[] StepsNear(Vector3 place, float distance)
    {
        var near = new List<int>(_steps.Count);
        for (int i = 0; i < _steps.Count; i++)
            if (_steps[i].Lump.Distance(place) * 0.7f < distance + _steps[i].Soft) near.Add(i);
        return near.ToArray();
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal float Distance(Vector3 place, int[] steps)
    {
        float distance = 1e6f;
        var all = CollectionsMarshal.AsSpan(_steps);
        foreach (int i in steps)
        {
            ref readonly var step = ref all[i];
            if (step.Work != Work.Stain) distance = Apply(step, distance, step.Lump.Distance(place));
        }
        return distance + (Dent?.Invoke(place) ?? 0);
    }

    internal (Color Color, Finish Finish) Paint(Vector3 place, int[] steps)
    {
        float distance = 1e6f;
        Color colour = default;
        Finish finish = default;
        foreach (int i in steps)
        {
            var step = _steps[i];
            float other = step.Lump.Distance(place), blend = Math.Max(step.Soft * 0.3f, 0.004f);
            float ahead = step.Work switch { Work.Add => (distance - other) / 2, Work.Cut => (-other - distance) / 2, _ => -other };
            float share = Math.Clamp(0.5f + ahead / blend, 0, 1);
            colour = colour.Mix(step.Lump.Color, share);
            if (share > 0.5f) finish = step.Lump.Finish;
            if (step.Work != Work.Stain) distance = Apply(step, distance, other);
        }
        return (colour, finish);
    }

    static float Apply(in Step step, float distance, float other) =>
        step.Work == Work.Add ? Melt(distance, other, step.Soft) : -Melt(-distance, other, step.Soft);

    static float Melt(float a, float b, float soft)
    {
        float near = Math.Max(0, soft - MathF.Abs(a - b));
        return Math.Min(a, b) - (soft > 0 ? near * near / (4 * soft) : 0);
    }

    Clay Do(Work work, Lump lump, float? soft)
    {
        _steps.Add(new(work, lump, soft ?? Soft));
        return this;
    }
}
