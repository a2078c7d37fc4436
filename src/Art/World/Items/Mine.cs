namespace Art;

/// <summary>A grumpy iron ball with blunt horns. The lamp on top burns in the colour of whoever laid it.</summary>
public sealed class Mine : Toy
{
    public override Model Make()
    {
        var iron = Palette.Iron.Lighter(0.08f);
        var ball = Shape.Ball(2.2f, 14).Paint(iron.Darker(0.3f), iron).Finish(Finish.Iron);
        var belt = Shape.Lathe(14, new(2.15f, -0.4f), new(2.4f, -0.3f), new(2.4f, 0.3f), new(2.15f, 0.4f)).Paint(Palette.Sail(Team));
        var horn = Shape.Lathe(7, new(0.62f, 1.9f), new(0.52f, 2.8f), new(0.68f, 2.85f), new(0.6f, 3.4f), new(0, 3.5f))
            .Paint(v => v.Position.Y > 2.82f ? Palette.Warn : iron.Lighter(0.15f));
        var horns = Enumerable.Range(0, 6).Select(i => horn.Turn(x: i % 2 == 0 ? 62 : 96, y: i * 60));
        var lamp = Shape.Lathe(8, new(0.95f, 2), new(0.85f, 2.5f)).Paint(Palette.Brass).Finish(Finish.Metal) + Shape.Ball(0.72f, 8)
            .Move(0, 2.7f, 0).Paint((Team == Team.Own ? Palette.Own : Palette.Enemy).Lighter(0.3f)).Finish(Finish.Lamp);
        return new Model("mine", Shape.Join([ball, belt, lamp, .. horns]).Turn(x: 8, z: 6).Move(0, 0.7f, 0)).Shaded();
    }
}
