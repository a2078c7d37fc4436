using System.Numerics;

namespace Art;

/// <summary>Falls from the origin over an edge to -z, in broad strands, into its own foam.</summary>
public static class Waterfall
{
    public static Shape Build(float height, float width)
    {
        int strands = Math.Max(3, (int)(width / 1.6f));
        var falling = Enumerable.Range(0, strands).Select(i =>
        {
            float x = (i + 0.5f) * width / strands - width / 2, wide = width / strands * (0.8f + 0.5f * Noise.At(i, 1)), out_ = 2.5f + 1.6f * Noise.At(i, 2);
            Vector3[] path = Curve.Smooth(7, new(x * 0.8f, 0.3f, 6), new(x, 0, 0), new(x, -height * 0.3f, -out_),
                new(x * 1.1f, -height * 0.7f, -out_ * 1.5f), new(x * 1.15f, -height, -out_ * 1.7f));
            return Shape.Tube(path, t => wide * (0.5f + 0.25f * t), 5)
                .Paint(i % 3 == 1 ? Palette.SeaShallow.Mix(Palette.Foam, 0.45f) : Palette.Foam.Mix(Palette.Sky, 0.12f * (i % 2))).Finish(new Finish(Sheer: 0.5f));
        });
        var foam = Enumerable.Range(0, strands + 2).Select(i => Shape.Ball(1.3f + 1.5f * Noise.At(i, 5), 8)
            .Move((i - strands * 0.5f) * width / strands * 1.3f, -height, -5 - 2.4f * Noise.At(i, 6)).Paint(Palette.Foam).Finish(new Finish(Sheer: 0.5f)));
        return Shape.Join([.. falling, .. foam]);
    }
}
