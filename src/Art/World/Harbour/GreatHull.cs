namespace Art;

/// <summary>Seventy metres of ship on her cradle, broadside to the sea: planked up to the ribs' shoulders, bow to +x.</summary>
static class GreatHull
{
    const float Large = 1.75f;

    public static Shape Build()
    {
        Color[] paints = [Palette.WoodDark, Palette.Wood, Palette.WoodLight, Palette.OwnSail, Palette.Parchment];
        var planks = paints.Select((paint, row) => Carcass.Plank(row, 21 - row * row * 1.7f).WithMirror().Paint(paint.Lighter(0.08f)));
        var stern = Shape.Plate([new(-4.6f, 3.5f), new(4.6f, 3.5f), new(6.8f, 10), new(5.6f, 16), new(-5.6f, 16), new(-6.8f, 10)], 1)
            .Move(0, 0, -18.6f).Paint(Palette.Wood, Palette.WoodLight);
        var windows = Enumerable.Range(-1, 3).Select(i => Shape.Box(2.4f, 3, 0.6f, 0.1f).Move(i * 3.6f, 11, -19.2f).Paint(Palette.DeepInk))
            .Append(Shape.Box(12.6f, 1, 0.9f, 0.1f).Move(0, 8.6f, -19.2f).Paint(Palette.OwnSail));
        var mast = Shape.Tube([new(0, 2, -3), new(0, 30, -3)], t => 1.1f - 0.3f * t, 7).Paint(Palette.Wood, Palette.WoodLight);
        var ship = Shape.Join([Carcass.Frame(8, Palette.WoodLight, Palette.WoodLight.Lighter(0.35f)), .. planks, stern, .. windows, mast]).Move(0, 3.4f, 0);
        var cradle = Enumerable.Range(0, 7).Select(i => Shape.Tube([new(12.5f, -3, i * 6 - 17), new(7.4f, 9, i * 6 - 17)], 0.5f, 5).WithMirror().Paint(Palette.Wood));
        var sleepers = Enumerable.Range(0, 7).Select(i => Shape.Box(21, 1.2f, 2, 0.1f).Move(0, 2.6f, i * 6 - 17).Paint(Palette.WoodDark));
        var flags = Bunting.Between(new(0, 32, -3), new(0, 17, 24), 10, sag: 2, size: 2.2f) + Bunting.Between(new(0, 32, -3), new(0, 19, -19), 7, sag: 1.5f, size: 2.2f);
        return Shape.Join([ship, .. cradle, .. sleepers, flags]).Scale(Large).Turn(y: 90);
    }
}
