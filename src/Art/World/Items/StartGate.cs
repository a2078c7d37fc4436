namespace Art;

/// <summary>Where a race begins: a chequered cloth between two masts that stand on buoys. One sails through towards -z.</summary>
public sealed class StartGate : Toy
{
    public const float Width = 76, High = 58;

    public override Model Make()
    {
        const float half = Width / 2 - 2;
        var cloth = new Cloth
        {
            LowerLeft = new(-half, High - 15, 0), LowerRight = new(half, High - 15, 0), UpperLeft = new(-half, High - 1, 0), UpperRight = new(half, High - 1, 0),
            Belly = new(0, -3, -4), Panels = 5, Rows = 3,
        };
        var squares = cloth.Sew(p => ((int)(p.X * 15) + (int)(p.Y * 3)) % 2 == 0 ? Palette.Ink : Palette.Foam).Finish(Finish.Cloth);
        return new Model("start-gate", squares + Mast().Move(-Width / 2, 0, 0).WithMirror()).Shaded();
    }

    static Shape Mast()
    {
        var stripes = Enumerable.Range(0, 8).Select(i => Shape.Lathe(12, new(1.5f, i * High / 8), new(1.5f, (i + 1) * High / 8)).Paint(i % 2 == 0 ? Palette.EnemySail : Palette.Foam));
        var buoy = Shape.Lathe(18, new(0, -3), new(6, -2.4f), new(7.4f, 1), new(6, 3), new(0, 3.6f)).Paint(Palette.EnemySail)
            + Shape.Lathe(18, new(7.5f, 0.2f), new(7.9f, 1), new(7.4f, 1.8f)).Paint(Palette.Foam);
        var pennant = Shape.Plate([new(0, 0), new(-13, -2.6f), new(0, -6)], 0.3f, 0).Move(0, High + 7, 0).Paint(Palette.Gold);
        return Shape.Join([buoy, .. stripes, Shape.Tube([new(0, High, 0), new(0, High + 8, 0)], 0.5f, 6).Paint(Palette.Wood), Shape.Ball(2, 10).Move(0, High + 1, 0).Paint(Palette.Gold).Finish(Finish.Metal), pennant]);
    }
}
