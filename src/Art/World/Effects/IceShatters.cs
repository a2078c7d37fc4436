using System.Numerics;

namespace Art;

/// <summary>Splinters fly from a ship that was held in ice.</summary>
public sealed class IceShatters : Effect
{
    public override Model Make() => new("ice-shatters", Shape.Join(Enumerable.Range(0, 26).Select(i =>
    {
        var way = Direction(i, 30) + new Vector3(0, 0.35f, 0);
        float size = (3.2f + 3 * Noise.At(i, 1)) * (1 - Over(0.55f, 1));
        return size < 0.15f ? Shape.Empty : IceBlock.Crystal(size * 0.5f, size * 1.6f).Turn(x: 500 * Phase * Noise.At(i, 3), y: i * 50, z: i * 33)
            .Move(way * new Vector3(0.7f, 0.8f, 1.1f) * (8 + 34 * MathF.Sqrt(Phase)) - new Vector3(0, 30 * Phase * Phase, 0)).Finish(new Finish(Gloss: 0.25f, Glow: 0.25f));
    })));
}
