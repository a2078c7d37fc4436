using System.Numerics;

namespace Art;

/// <summary>A bent trunk with a few huge leaves: thin ones would vanish from a ship.</summary>
public static class Palm
{
    public static Shape Tree(int seed)
    {
        float lean = 2 + 3 * Noise.At(seed, 1), tall = 10 + 4 * Noise.At(seed, 2);
        Vector3 head = new(lean, tall, 0);
        var trunk = Shape.Tube(Curve.Smooth(5, new(0, -1, 0), new(lean * 0.2f, tall * 0.45f, 0), head), t => 0.95f - 0.4f * t, 6)
            .Paint(Palette.Wood.Darker(0.1f), Palette.WoodLight);
        var nuts = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Ball(0.75f, 6).Move(0.9f, -0.6f, 0).Turn(y: i * 120))).Paint(Palette.WoodDark).Move(head);
        var leaves = Enumerable.Range(0, 7).Select(i => Leaf(5.4f + 1.6f * Noise.At(seed, i, 3), 0.5f + 0.8f * Noise.At(seed, i, 4))
            .Turn(y: i * 51.4f + 12 * Noise.At(seed, i, 5)).Move(head));
        return Shape.Join([trunk, nuts, .. leaves]);
    }

    /// <summary>Folded along its rib, rising at first and then hanging by its own weight.</summary>
    static Shape Leaf(float length, float rise)
    {
        var green = Palette.Confirm.Mix(Palette.SeaBright, 0.15f);
        return Shape.Grid(2, 4, (column, row) =>
        {
            float t = row / 4f, half = 1.5f * MathF.Sin(0.35f + t * 2.6f) * (row == 4 ? 0 : 1);
            return new((column - 1) * half, rise * 3.4f * t - 5.6f * t * t - (column == 1 ? 0 : 0.55f * half), t * length);
        }).Paint(v => green.Darker(0.12f).Mix(Palette.Gold, 0.35f * v.Position.Z / length)).Finish(new Finish(Flutter: 0.08f, Sheer: 0.5f)).TwoSided();
    }
}
