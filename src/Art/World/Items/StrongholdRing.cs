using System.Numerics;

namespace Art;

/// <summary>Marks the water that belongs to a stronghold: buoys on a rope in the holder's colours, 80 m across.</summary>
public sealed class StrongholdRing : Toy
{
    const int Buoys = 12;
    public const float Radius = 40;

    public override Model Make()
    {
        var colour = Palette.Sail(Team);
        var buoy = Shape.Lathe(8, new(0, -1.2f), new(1.7f, -0.4f), new(1.7f, 0.6f), new(0.7f, 2.4f), new(0, 2.8f))
            .Paint(v => v.Position.Y > 0.9f ? Palette.Parchment : colour);
        var lamp = Lamp.Hanging(0.8f, colour.Lighter(0.35f)).Move(0, 4.6f, 0);
        var pennant = Shape.Tube([new(0, 2, 0), new(0, 7.5f, 0)], 0.2f, 4).Paint(Palette.WoodLight)
            + Shape.Grid(1, 1, (column, row) => column == 1 ? new(3.6f, 6.3f, 0) : new(0.1f, 5.2f + row * 2.2f, 0))
                .TwoSided().Paint(colour).Finish(v => Finish.Cloth with { Flutter = v.Position.X > 1 ? 0.2f : 0 });
        return new Model("stronghold-ring", Shape.Join(Enumerable.Range(0, Buoys).SelectMany(i => (Shape[])
        [
            (buoy + (i % 2 == 0 ? pennant : lamp)).Scale(1.7f).Move(0, 0, Radius).Turn(y: i * 360f / Buoys),
            Shape.Tube(Curve.Rope(new(0, 1.4f, Radius), Vector3.Transform(new(0, 1.4f, Radius), Shape.Turned(0, 360f / Buoys, 0)), 0.5f, 3), 0.6f, 5)
                .Turn(y: i * 360f / Buoys).Paint(Palette.Rope),
        ])));
    }
}
