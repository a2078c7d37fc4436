using System.Numerics;

namespace Art;

/// <summary>A lost ship: planks broken off at different lengths, the ribs behind them, and a rag of sail that still catches the eye.</summary>
public static class Wreck
{
    public static Shape Build(Color? sail = null)
    {
        var port = Enumerable.Range(0, Carcass.Planks).Select(i => Plank(i, 4 + 14 * Noise.At(i, 2)));
        var starboard = Enumerable.Range(0, Carcass.Planks).Select(i => Plank(i, -2 + 17 * Noise.At(i, 7)).Mirror());
        var stern = Shape.Plate([new(-4.6f, 3.5f), new(4.6f, 3.5f), new(6.6f, 10), new(5.4f, 15), new(-5.4f, 15), new(-6.6f, 10)], 1)
            .Move(0, 0, -18.4f).Paint(Palette.Wood, Palette.WoodLight);
        var windows = Enumerable.Range(-1, 3).Select(i => Shape.Box(2.1f, 2.6f, 0.5f, 0.1f).Move(i * 3.2f, 10.6f, -18.9f).Paint(Palette.DeepInk));
        var mast = Shape.Tube([new(0, 2, -4), new(2.5f, 16, -5), new(6, 28, -7)], t => 1.25f - 0.4f * t, 7).Paint(Palette.Wood, Palette.WoodLight);
        var yard = Shape.Tube([new(-6, 20, -9), new(15, 24, -3)], 0.55f, 6).Paint(Palette.WoodDark);
        return Shape.Join([Carcass.Frame(8, Palette.WoodDark, Palette.Wood.Lighter(0.1f)), .. port,
            .. starboard, stern, .. windows, mast, yard, Rag(sail ?? Palette.ParchmentShade)]);
    }

    static Shape Plank(int row, float end)
    {
        bool rail = row == Carcass.Planks - 1;
        return Carcass.Plank(row, end).Paint(Palette.Wood.Mix(rail ? Palette.EnemySail : Palette.Quality[0], rail ? 0.55f : 0.1f + 0.2f * Noise.At(row, 4))
            .Lighter(0.1f));
    }

    /// <summary>Torn along its lower edge into long tongues.</summary>
    static Shape Rag(Color colour)
    {
        float[] lengths = [13, 6, 11.5f, 4.5f, 9, 12, 5];
        return Shape.Grid(6, 3, (column, row) =>
        {
            float drop = lengths[column] * (1 - row / 3f);
            return new Vector3(-5 + column * 3, 20.2f + column * 0.57f - drop, -8.7f + column * 0.85f + 1.8f * MathF.Sin(row * 1.05f));
        }).Paint(v => colour.Darker(Math.Clamp((19 - v.Position.Y) * 0.03f, 0, 0.4f)))
            .Finish(v => Finish.Cloth with { Flutter = v.Position.Y < 14 ? 0.3f : 0.05f }).TwoSided();
    }
}
