using System.Numerics;

namespace Art;

/// <summary>A bronze beak that a ship pushes before her when she charges: three blades over the water, lit at their edges.</summary>
public sealed class Ram : Toy
{
    public override Model Make()
    {
        var beak = Shape.Lathe(6, new(0, 0), new(2.4f, 0.4f), new(1.9f, 3), new(0.9f, 6.4f), new(0, 9)).Flat().Turn(x: 90)
            .Paint(Palette.Brass, Palette.Brass.Lighter(0.25f)).Finish(Finish.Metal);
        var blade = Shape.Plate([new(0.6f, 0), new(5.2f, -2.4f), new(4.4f, 1.6f), new(0.8f, 6)], 0.5f, 0.12f).Turn(x: 90)
            .Paint(v => v.Position.X > 3.4f ? Palette.Gold.Lighter(0.35f) : Palette.Iron).Finish(v => v.Position.X > 3.4f ? new Finish(Glow: 0.6f) : Finish.Iron);
        return new Model("ram", beak + blade.WithMirror() + blade.Turn(z: 90)).Shaded();
    }
}
