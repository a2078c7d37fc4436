namespace Art;

/// <summary>A pier seen from above, with a berth for each friend: whoever is here has left his boat at it, a buoy keeps the other places.</summary>
static class Berths
{
    public static readonly Color[] Paints = [Palette.Gold, Palette.EnemySail, Palette.OwnSail, Palette.Action, Palette.Confirm];

    public static Model Pier() => new Model("friends-pier", Shape.Join(
        Art.Pier.Build(110, 6.4f, lamp: false), Cargo.Heap().Turn(y: 70).Move(0.9f, Art.Pier.Height, -41), Cargo.Heap(1).Turn(y: 200).Move(-0.6f, Art.Pier.Height, -63.5f))).Shaded();

    /// <summary>With her oars shipped and a rope over her bow. She is filled, or one would see the sea in her.</summary>
    public static Model Boat(Color paint) => new Model("berth-boat", Shape.Join(
        Rowboat.Build(paint), Shape.Ball(1).Scale(1.25f, 0.1f, 3).Move(0, 0.5f, 0).Paint(paint.Lighter(0.12f)),
        Shape.Tube(Curve.Rope(new(0, 1.9f, 3.4f), new(0.4f, 2.6f, 5), 0.3f, 4), 0.14f, 5).Paint(Palette.Rope),
        Shape.Tube([new(-1.9f, 1.3f, -2.6f), new(-0.4f, 1.35f, 2)], 0.13f, 5).Paint(Palette.WoodLight).WithMirror())).Shaded();

    public static Model Buoy() => new Model("berth-buoy", Shape.Join(
        Shape.Lathe(14, new(0, -0.4f), new(1, -0.2f), new(1.15f, 0.3f)).Paint(Palette.EnemySail),
        Shape.Lathe(14, new(1.15f, 0.3f), new(0.8f, 0.9f)).Paint(Palette.Parchment),
        Shape.Lathe(14, new(0.8f, 0.9f), new(0.3f, 1.3f), new(0, 1.35f)).Paint(Palette.EnemySail))).Shaded();
}
