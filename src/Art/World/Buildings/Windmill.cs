using System.Numerics;

namespace Art;

/// <summary>A white tower under a red cap. Looks to -z; its part "vanes" turns with the wind.</summary>
public static class Windmill
{
    public static Model Build(Color? cap = null, float size = 1)
    {
        var roof = cap ?? Palette.EnemySail;
        var tower = Shape.Lathe(12, new(5.2f, -3), new(4.8f, 0), new(3.3f, 13), new(0, 13)).Paint(Palette.ParchmentShade, Palette.Foam);
        var hat = Shape.Lathe(12, new(4.3f, 12.6f), new(4, 13.6f), new(2, 17.4f), new(0, 18.6f)).Paint(roof.Darker(0.15f), roof.Lighter(0.1f));
        var walk = Shape.Lathe(12, new(5.2f, 6), new(5.4f, 6.8f), new(4.2f, 6.8f)).Paint(Palette.Wood);
        var door = Shape.Box(2.4f, 4, 0.6f, 0.2f).Move(0, 2, -4.8f).Paint(roof.Darker(0.25f));
        var vane = Shape.Tube([Vector3.Zero, new(0, 12.4f, 0)], 0.3f, 5).Paint(Palette.WoodDark) + Shape.Box(3.2f, 8.8f, 0.3f, 0.1f).Move(1.7f, 7.6f, 0).Paint(Palette.Parchment);
        var vanes = Shape.Join([.. Enumerable.Range(0, 4).Select(i => vane.Turn(z: i * 90 + 20)), Shape.Ball(0.9f, 8).Paint(Palette.Brass)]);
        return new("windmill", Shape.Join(tower, hat, walk, door, Fittings.Window(1.2f, 1.8f).Move(0, 9.4f, -4)).Scale(size))
        {
            new Model("vanes", vanes.Scale(size)) { At = new Vector3(0, 14.2f, -5) * size },
        };
    }
}
