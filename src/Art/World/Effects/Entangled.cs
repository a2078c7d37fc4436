using System.Numerics;

namespace Art;

/// <summary>The fisher's net lies over a ship and drags in the water, weeds and all. Runs in a circle.</summary>
public sealed class Entangled : Effect
{
    public override Model Make()
    {
        const int around = 18;
        Vector3 At(int i, int row) => Halo.Place(i, around, 1.02f - 0.16f * row, 1.4f + row * 5.5f + 0.7f * MathF.Sin(MathF.Tau * Phase + i * 1.1f + row), row % 2 * 10);
        var ropes = new List<Shape>();
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < around; i++)
            {
                ropes.Add(Shape.Tube([At(i, row), At(i + 1, row)], 0.36f, 4));
                if (row < 3) ropes.Add(Shape.Tube([At(i, row), At(i, row + 1)], 0.3f, 4));
            }
        var corks = Enumerable.Range(0, around).Select(i => Shape.Ball(1.2f, 8).Move(At(i, 0)).Paint(i % 2 == 0 ? Palette.Warn : Palette.Parchment));
        var weeds = Enumerable.Range(0, around).Select(i => Shape.Lathe(4, new(0, -3.8f), new(0.7f, -1.5f), new(0.2f, 0)).Flat().Move(At(i, 1)).Paint(Palette.Confirm.Mix(Palette.SeaMiddle, 0.3f)));
        return new("entangled", Shape.Join([Shape.Join(ropes).Paint(Palette.Rope), .. corks, .. weeds]));
    }
}
