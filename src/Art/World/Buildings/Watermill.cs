namespace Art;

/// <summary>A house with a wheel as high as itself; the part "wheel" turns.</summary>
public static class Watermill
{
    const float Radius = 7;

    public static Model Build()
    {
        var house = new House(10, 11, 8) { Roof = Palette.OwnSail.Mix(Palette.SeaMiddle, 0.3f), Stilts = 6 }.Build();
        return new Model("mill", house.Move(0, 5, 0)) { new Model("wheel", Wheel()) { At = new(8.2f, 6, -1) } };
    }

    static Shape Wheel()
    {
        var rim = Shape.Lathe(14, new(Radius - 0.9f, -0.3f), new(Radius, -0.3f), new(Radius, 0.3f), new(Radius - 0.9f, 0.3f), new(Radius - 0.9f, -0.3f))
            .Turn(z: 90).Paint(Palette.Wood);
        var spokes = Enumerable.Range(0, 4).Select(i => Shape.Box(0.5f, Radius * 1.9f, 0.7f, 0.1f).Turn(x: i * 45).Paint(Palette.WoodDark));
        var paddles = Enumerable.Range(0, 10).Select(i => Shape.Box(3.4f, 2.2f, 0.4f, 0.1f).Move(0, Radius - 0.1f, 0).Turn(x: i * 36).Paint(Palette.WoodLight));
        var axle = Shape.Box(6.5f, 1.1f, 1.1f, 0.3f).Move(-1.5f, 0, 0).Paint(Palette.Iron);
        return Shape.Join([rim.Move(1.3f, 0, 0), rim.Move(-1.3f, 0, 0), axle, .. spokes, .. paddles]);
    }
}
