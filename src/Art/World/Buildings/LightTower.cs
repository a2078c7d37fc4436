namespace Art;

/// <summary>The tower of a lighthouse, 41 m high and striped so that everybody knows it from afar.</summary>
public static class LightTower
{
    static readonly Color _red = Palette.Warn.Mix(Palette.EnemySail, 0.5f);

    public static Shape Build()
    {
        var wall = Shape.Join(Enumerable.Range(0, 5).Select(i =>
        {
            float low = 5.4f - i * 0.5f, high = low - 0.5f;
            return Shape.Lathe(16, new(low, i * 6.2f), new(high, i * 6.2f + 6.2f)).Paint(i % 2 == 0 ? Palette.Parchment : _red);
        }));
        var gallery = Shape.Lathe(16, new(2.9f, 30.2f), new(4.6f, 31.4f), new(4.8f, 32.6f), new(4.3f, 32.6f), new(4.2f, 31.8f), new(0, 31.8f))
            .Paint(Palette.Ink.Lighter(0.1f));
        var lamp = Shape.Lathe(8, new(2.2f, 31.8f), new(2.2f, 36)).Flat().Paint(Palette.Gold.Lighter(0.4f)).Finish(Finish.Lamp);
        var roof = Shape.Lathe(16, new(2.4f, 35.8f), new(3.4f, 36), new(1.4f, 39), new(0.5f, 40.4f), new(0.6f, 41), new(0, 41.6f)).Paint(_red);
        var windows = Enumerable.Range(0, 3).Select(i => Fittings.Window(1.1f, 1.8f).Move(0, 6 + i * 8, i * 0.62f - 4.9f).Turn(y: i * 50 - 30));
        return Shape.Join([wall, gallery, lamp, roof, .. windows]);
    }
}
