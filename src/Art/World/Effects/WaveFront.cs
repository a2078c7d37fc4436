using System.Numerics;

namespace Art;

/// <summary>The drum's beat in one direction: a breaking wave runs 1500 m ahead along +z and leaves a road of foam. The game shortens it to its reach.</summary>
public sealed class WaveFront : Effect
{
    const float Length = 1500, Half = 34;

    public override Model Make()
    {
        const int across = 16;
        float front = Length * Over(0, 0.9f), tall = 15 * Shown(0.08f, 0.8f) + 0.3f;
        Vector2[] wave = [new(-90, -0.2f), new(-45, 0.2f), new(-12, 0.75f), new(0, 1), new(18, 0.7f), new(8, 0.2f), new(10, -0.1f)];
        var wall = Shape.Grid(across, wave.Length - 1, (column, row) =>
        {
            float x = (2f * column / across - 1) * Half, torn = row is 3 or 4 ? 0.75f + 0.5f * Noise.At(column, 2) : 1, edge = MathF.Sqrt(1 - MathF.Pow(x / Half, 6) * 0.95f);
            return new(x, wave[row].Y * tall * torn * edge, front + wave[row].X - 60 * (x / Half) * (x / Half));
        }, crease: 80).TwoSided().Paint(v => Palette.SeaMiddle.Mix(Palette.SeaShallow, Math.Clamp(v.Position.Y / tall * 1.8f, 0, 1)))
            .PaintWhere(v => v.Position.Y - tall * 0.5f, Palette.Foam).Finish(new Finish(Sheer: 0.4f, Glow: 0.12f));
        var road = Enumerable.Range(0, 22).Select(i =>
        {
            float back = i * 24 + 12 * Noise.At(i, 1), size = 3 * (1 - i / 22f) * Shown(0.05f, 0.85f);
            return front < back || size < 0.2f ? Shape.Empty : Shape.Ball(size, 7).Scale(1.2f, 0.5f, 8).Move(Half * (0.2f + 0.7f * Noise.At(i, 3)), 0.3f, front - back).WithMirror();
        });
        return new("wave-front", Shape.Join([wall, Shape.Join(road).Paint(Palette.SeaShallow, Palette.Foam)]));
    }
}
