namespace Art;

/// <summary>The upper half of a lighthouse in which a gem burns instead of a lamp.</summary>
public sealed class GemLight : Toy
{
    const float Floor = 34, Roof = 55;

    static readonly Color _red = Palette.EnemySail;

    public override Model Make()
    {
        var wall = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Lathe(32, new(12.6f - i, i * 10), new(11.6f - i, i * 10 + 10)).Paint(i % 2 == 0 ? Palette.Parchment : _red)));
        var gallery = Shape.Lathe(32, new(9.6f, 29.6f), new(13, 32), new(13.4f, Floor), new(0, Floor + 0.2f)).Paint(Palette.Ink.Lighter(0.1f), Palette.Ink.Lighter(0.25f))
            + Shape.Lathe(32, new(13.3f, Floor - 0.9f), new(14, Floor - 0.6f), new(14, Floor + 0.2f), new(13, Floor + 0.4f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var holder = Shape.Lathe(16, new(4.4f, Floor), new(4, Floor + 0.9f), new(2, Floor + 1.6f), new(1.6f, Floor + 2.8f), new(0, Floor + 3)).Paint(Palette.Brass).Finish(Finish.Metal);
        return new Model("gem-light", Shape.Join(wall, gallery, Rail(), holder, Posts(), Dome(), Gem.Cut(9, Palette.Gem).Finish(new Finish(Gloss: 0.5f, Glow: 0.65f)).Turn(y: 12).Move(0, Floor + 10.6f, 0))).Shaded();
    }

    /// <summary>So few that none stands before the gem.</summary>
    static Shape Posts() => Shape.Join(Enumerable.Range(0, 4).Select(i =>
        Shape.Box(1.3f, Roof - Floor, 1.3f, 0.3f).Move(0, (Roof + Floor) / 2, 13).Turn(y: i * 90 + 45).Paint(Palette.Ink.Lighter(0.15f))));

    static Shape Dome() => Shape.Join(
        Shape.Lathe(32, new(0, Roof - 0.4f), new(13.4f, Roof - 0.4f), new(14, Roof), new(14, Roof + 1.4f), new(13, Roof + 2)).Paint(Palette.Brass).Finish(Finish.Metal),
        Shape.Lathe(16, new(13, Roof + 1.8f), new(11.6f, Roof + 6), new(8, Roof + 9.6f), new(3, Roof + 11.6f), new(0, Roof + 12)).Paint(_red.Darker(0.15f), _red),
        Shape.Lathe(12, new(1.6f, Roof + 11.2f), new(1, Roof + 13), new(0, Roof + 13.2f)).Paint(Palette.Brass).Finish(Finish.Metal),
        Shape.Ball(1.9f, 14).Move(0, Roof + 14, 0).Paint(Palette.Gold).Finish(Finish.Metal));

    static Shape Rail() => Shape.Join(Enumerable.Range(0, 16).Select(i => Shape.Tube([new(0, Floor, 13.4f), new(0, Floor + 3.4f, 13.4f)], 0.26f, 5).Turn(y: i * 22.5f).Paint(Palette.Brass)))
        + Shape.Lathe(32, new(13, Floor + 3.2f), new(13.8f, Floor + 3.2f), new(13.8f, Floor + 4), new(13, Floor + 4), new(13, Floor + 3.2f)).Paint(Palette.Brass).Finish(Finish.Metal);
}
