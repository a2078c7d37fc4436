using System.Numerics;

namespace Art;

/// <summary>What weather and colours make of the land.</summary>
partial class Island
{
    /// <summary>Land is soft enough to let its colours' borders shape the net.</summary>
    const float Slide = 0.45f;

    /// <summary>What is painted over everything else.</summary>
    readonly List<Func<Shape, Shape>> _last = [];

    /// <summary>The height of a layer of rock: coarse land has thicker ones.</summary>
    float Course => 3.4f * Math.Max(1.8f, Grain);

    Shape Painted()
    {
        const float seabed = -2;        // nobody looks deeper
        float grain = Grain > 0 ? Grain : Math.Clamp(Reach() / 46, 1.5f, 4.2f);
        var land = Land.Mold(grain).Divide(v => v.Position.Y - seabed, Slide).Above;
        float Patch(Vector3 p, float size, int layer) => Noise.Soft(p.X / size, p.Z / size, seed: layer) - 0.5f;
        var painted = land
            .Paint(v => soil.Rock.Darker(0.3f * Math.Clamp(1 - v.Position.Y / 18, 0, 1)))
            .PaintWhere(Layered, soil.Layer, Slide)
            .PaintWhere(v => Math.Min(v.Normal.Y - soil.Flat + 0.14f * Patch(v.Position, 4, 6), v.Position.Y - soil.Strand * 0.8f),
                v => soil.Turf.Mix(soil.Bloom, 0.22f + 0.5f * Patch(v.Position, 16, 3)), Slide)
            .PaintWhere(v => soil.Strand + 1.6f * Patch(v.Position, 9, 7) - v.Position.Y, v => soil.Shore.Darker(v.Position.Y < 0.5f ? 0.16f : 0), Slide);
        return _last.Aggregate(painted, (shape, step) => step(shape));

        // The foot is always light: a sliver of dark over the shore would fray.
        float Layered(Vertex v)
        {
            float height = v.Position.Y + soil.Tilt * (v.Position.X + 0.4f * v.Position.Z) + 3.4f * Patch(v.Position, 24, 5);
            return Math.Max(Layer(height / (1 + 0.45f * grain)), soil.Strand + 1.9f * grain - v.Position.Y);
        }
    }

    /// <summary>Flutes from the rain, and layers that each hang over a little before the next one steps back.</summary>
    float Weathered(Vector3 p)
    {
        float flutes = 3 * (Noise.Soft(p.X * 0.13f + p.Y * 0.04f, p.Z * 0.13f) - 0.5f), layer = (p.Y / Course + 100) % 1;
        return flutes + Math.Clamp(p.Y / 4, 0, 1) * Course / 6 * (layer < 0.7f ? 1 - layer / 0.7f : (layer - 0.7f) / 0.3f);
    }

    /// <summary>Above zero in the lighter layers; two beats make them thick and thin.</summary>
    static float Layer(float height) => MathF.Sin(height * 0.95f) + 0.5f * MathF.Sin(height * 2.1f + 1.2f) - 0.3f;

    float Reach()
    {
        var (low, high) = Land.Bounds();
        return Math.Max(high.X - low.X, high.Z - low.Z);
    }
}
