namespace Art;

/// <summary>Where the next ship grows: a ramp into the water to -z, her bones on it, and a crane that lifts the beams.</summary>
public static class Slipway
{
    public static Shape Build()
    {
        var ramp = Enumerable.Range(0, 15).Select(i => Shape.Box(19 + Noise.At(i, 1), 0.8f, 3.5f, 0.12f)
            .Move(0, 0, i * 3.7f - 26).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.8f * Noise.At(i, 2))));
        var rails = Shape.Box(1, 1.1f, 55, 0.15f).Move(4, 0.8f, 0).WithMirror().Paint(Palette.WoodDark);
        var hull = Carcass.Frame(8, Palette.WoodLight, Palette.WoodLight.Lighter(0.35f));
        var planks = Enumerable.Range(0, 3).Select(i => Carcass.Plank(i, 18 - i * 7)
            .WithMirror().Paint(Palette.WoodLight.Mix(Palette.Action, 0.12f * i).Lighter(0.12f)));
        var ship = Shape.Join([hull, .. planks]).Turn(y: 180).Move(0, 2.2f, 4);
        var props = Enumerable.Range(0, 4).Select(i => Shape.Tube([new(12.5f, 0, -8 + i * 8), new(7.6f, 7.5f, -8 + i * 8)], 0.4f, 5)
            .WithMirror().Paint(Palette.Wood));
        return Shape.Join([.. ramp, rails, ship, .. props]).Turn(x: -7);
    }

    /// <summary>Stands on its own platform; the jib reaches to -x.</summary>
    public static Shape Crane()
    {
        var tower = new House(6, 6, 9) { Roof = Palette.SeaBright.Darker(0.25f), Rise = 5, Chimney = false, Wall = Palette.WoodLight.Lighter(0.2f) }.Build();
        var jib = Shape.Tube([new(2, 11, 0), new(-17, 25, 0)], t => 0.95f - 0.4f * t, 6).Paint(Palette.Wood, Palette.WoodLight);
        var stay = Shape.Tube([new(3, 15, 0), new(-17, 25, 0)], 0.2f, 4).Paint(Palette.Rope);
        var load = Shape.Tube([new(-17, 25, 0), new(-17, 15, 0)], 0.2f, 4).Paint(Palette.Rope)
            + Shape.Box(1.4f, 1.4f, 13, 0.2f).Turn(y: 14, x: 6).Move(-17, 14.2f, 0).Paint(Palette.WoodLight);
        return Shape.Join(tower, jib, stay, load);
    }
}
