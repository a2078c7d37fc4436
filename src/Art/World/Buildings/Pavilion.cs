using System.Numerics;

namespace Art;

/// <summary>A great striped market tent with a flag on its peak and a lamp at every second pole.</summary>
public static class Pavilion
{
    const int Sides = 12;

    public static Shape Build(float radius, float height, Color stripe)
    {
        (float Out, float Up)[] roof = [(1.12f, 0.42f), (0.95f, 0.5f), (0.6f, 0.62f), (0.28f, 0.8f), (0.06f, 1)];
        var panels = Enumerable.Range(0, Sides * 2).Select(i =>
        {
            Vector3 At(float side, float out_, float up)
            {
                var (sin, cos) = MathF.SinCos((i + side) * MathF.PI / Sides);
                return new(radius * out_ * sin, height * up, -radius * out_ * cos);
            }
            var colour = i % 2 == 0 ? stripe : Palette.Parchment;
            // Each panel hangs through a little between its ropes, and ends in a rounded tongue.
            var cloth = Shape.Grid(2, roof.Length - 1, (column, row) => At(column / 2f, roof[row].Out, roof[row].Up - (column == 1 ? 0.012f : 0)));
            var tongue = Shape.Grid(2, 1, (column, row) => At(column / 2f, 1.12f, row == 1 ? 0.42f : column == 1 ? 0.31f : 0.35f));
            return (cloth + tongue).TwoSided().Paint(colour).Finish(Finish.Cloth);
        });
        var wall = Shape.Lathe(Sides, new(radius * 0.82f, -1), new(radius * 0.82f, height * 0.46f)).Paint(stripe.Darker(0.35f), stripe.Darker(0.1f));
        var doors = Enumerable.Range(0, 4).Select(i => Shape.Plate([new(-radius * 0.17f, 0), new(radius * 0.17f, 0),
            new(radius * 0.17f, height * 0.26f), new(0, height * 0.34f), new(-radius * 0.17f, height * 0.26f)], 0.8f)
            .Move(0, 0, -radius * 0.81f).Turn(y: i * 90 + 15).Paint(Palette.Action, Palette.Gold.Lighter(0.4f)).Finish(new Finish(Glow: 0.85f)));
        var poles = Enumerable.Range(0, Sides).Select(i => Shape.Tube([new(0, -1, -radius * 1.1f), new(0, height * 0.43f, -radius * 1.1f)], 0.42f, 5)
            .Turn(y: i * 360f / Sides).Paint(Palette.WoodLight));
        var lamps = Enumerable.Range(0, Sides / 2).Select(i => Lamp.Hanging(1.1f).Move(0, height * 0.36f, -radius * 1.22f).Turn(y: i * 720f / Sides));
        return Shape.Join([.. panels, wall, .. doors, .. poles, .. lamps, Fort.Standard(Palette.Gold, height * 0.14f).Move(0, height * 0.97f, 0)]);
    }
}
