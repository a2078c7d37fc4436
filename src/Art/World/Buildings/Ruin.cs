namespace Art;

/// <summary>What is left of a temple: columns of different height, a piece of roof, fallen drums.</summary>
public static class Ruin
{
    static readonly Color _marble = Palette.Parchment.Mix(Palette.Quality[0], 0.25f);

    public static Shape Temple(float width = 20)
    {
        float[] heights = [13, 13, 13, 7.5f, 4];
        float step = width / 4;
        var columns = heights.Select((height, i) => Column(height).Move(i * step - width / 2, 1.2f, 0));
        var floor = Shape.Box(width + 7, 2, 8, 0.3f).Paint(_marble.Darker(0.2f)) + Shape.Box(width + 4.5f, 1.2f, 6, 0.25f).Move(0, 1, 0).Paint(_marble);
        var beam = Shape.Box(step * 2 + 4, 2.4f, 4, 0.3f).Move(step - width / 2, 15.3f, 0).Paint(_marble.Lighter(0.2f));
        var gable = Shape.Plate([new(-step - 2.3f, 0), new(step + 1, 0), new(step * 0.3f, 3.6f), new(0, 5)], 3.4f, 0.3f)
            .Move(step - width / 2, 16.4f, 0).Paint(_marble);
        var fallen = Shape.Lathe(9, new(1.6f, 0), new(1.6f, 3.2f), new(0, 3.2f)).Turn(z: 88).Move(width * 0.5f, 1.2f, -6).Paint(_marble.Darker(0.1f));
        return Shape.Join([floor, beam, gable, fallen, .. columns]);
    }

    static Shape Column(float height)
    {
        var shaft = Shape.Lathe(9, new(1.6f, 0), new(1.4f, height), new(0, height + (height < 12 ? 0.9f : 0))).Paint(_marble.Darker(0.18f), _marble);
        var foot = Shape.Box(4, 1, 4, 0.2f).Move(0, 0.3f, 0).Paint(_marble);
        return height < 12 ? shaft + foot : shaft + foot + foot.Move(0, height, 0);
    }
}
