using System.Numerics;

namespace Art;

/// <summary>Three layers of sea foam and sugar, and the smallest ship of the fleet on top.</summary>
public sealed class AnniversaryCake : Toy
{
    static readonly (float Radius, float Foot, float Height, Color Paint)[] _layers =
    [
        (10, 1, 5, Palette.OwnSail.Lighter(0.25f)), (7.4f, 6, 4.4f, Palette.Parchment), (4.9f, 10.4f, 3.8f, Palette.EnemySail.Lighter(0.15f)),
    ];

    public override Model Make()
    {
        var plate = Shape.Lathe(28, new(0, 0), new(9, 0), new(12.4f, 0.9f), new(12.6f, 1.2f), new(0, 1.2f)).Paint(Palette.Gold).Finish(Finish.Metal);
        var ship = new Pike().Make().Whole().Scale(0.25f).Turn(y: 128).Move(0, 14.9f, 0);
        var candles = _layers.Take(2).Select((layer, i) => Candles(layer.Radius - 1.2f, layer.Foot + layer.Height, 9 - i * 2));
        return new Model("anniversary-cake", Shape.Join([plate, .. _layers.Select(Layer), .. candles, Sea(), ship])).Shaded();
    }

    static Shape Layer((float Radius, float Foot, float Height, Color Paint) layer)
    {
        var (radius, foot, height, paint) = layer;
        var dough = Shape.Lathe(28, new(0, 0), new(radius, 0), new(radius, height - 0.7f), new(radius - 0.7f, height), new(0, height)).Paint(paint.Darker(0.12f), paint);
        var icing = paint == Palette.Parchment ? Palette.EnemySail.Lighter(0.2f) : Palette.Foam;
        var crown = Shape.Lathe(28, new(0, height - 0.5f), new(radius + 0.25f, height - 0.7f),
            new(radius + 0.2f, height + 0.1f), new(radius - 0.6f, height + 0.35f), new(0, height + 0.35f)).Paint(icing);
        int drops = (int)(radius * 2.4f);
        var drips = Enumerable.Range(0, drops).Select(i => Shape.Ball(0.62f, 6).Scale(1, 1.3f + 1.5f * Noise.At(i, (int)radius), 0.6f)
            .Move(0, height - 0.9f, radius).Turn(y: i * 360f / drops).Paint(icing));
        var pearls = Enumerable.Range(0, drops).Select(i => Shape.Ball(0.5f, 5).Move(0, 0.3f, radius + 0.1f).Turn(y: i * 360f / drops).Paint(Palette.Gold.Lighter(0.2f)));
        return Shape.Join([dough, crown, .. drips, .. pearls]).Move(0, foot, 0);
    }

    static Shape Candles(float radius, float height, int count) => Shape.Join(Enumerable.Range(0, count).Select(i =>
    {
        var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.35f);
        Color[] wax = [Palette.Gold, Palette.SeaBright, Palette.Warn];
        var candle = Shape.Lathe(8, new(0, 0), new(0.34f, 0), new(0.34f, 2.5f), new(0, 2.6f)).Paint(wax[i % 3]);
        var flame = Shape.Ball(0.42f, 6).Scale(1, 1.7f, 1).Move(0, 3.3f, 0).Paint(Palette.Gold.Lighter(0.5f)).Finish(Finish.Lamp);
        return (candle + flame).Move(new Vector3(sin * radius, height + 0.3f, cos * radius));
    }));

    /// <summary>Blue sugar in which the ship floats.</summary>
    static Shape Sea() => Shape.Join(Enumerable.Range(0, 9).Select(i => Shape.Ball(1.5f, 7).Scale(1, 0.5f, 1).Move(0, 14.5f, 2.6f).Turn(y: i * 40).Paint(Palette.SeaShallow)))
        + Shape.Ball(2.8f, 12).Scale(1, 0.3f, 1).Move(0, 14.5f, 0).Paint(Palette.SeaBright);
}
