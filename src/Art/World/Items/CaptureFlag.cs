namespace Art;

/// <summary>A buoy with a huge flag in the colours of whoever holds it: the thing to fight for.</summary>
public sealed class CaptureFlag : Toy
{
    /// <summary>Nobody holds it yet.</summary>
    public bool IsFree { get; init; }

    public override Model Make()
    {
        var (colour, figure) = IsFree ? (Palette.Action, Palette.Parchment) : (Palette.Sail(Team), Palette.Gold);
        var buoy = Shape.Lathe(14, new(0, -1.4f), new(3.2f, -1.1f), new(4, 0.5f), new(3.4f, 1.6f), new(0, 1.8f))
            .Paint(Palette.Parchment) + Shape.Lathe(14, new(4, -0.3f), new(4.35f, 0.4f), new(4, 1.1f)).Paint(colour);
        var mast = Shape.Tube([new(0, 1, 0), new(0, 20, 0)], t => 0.75f - 0.3f * t, 7).Paint(Palette.Wood, Palette.WoodLight);
        var stays = Enumerable.Range(0, 3).Select(i => Shape.Tube([new(0, 11, 0), new(0, 1.4f, -3.4f)], 0.16f, 4).Turn(y: i * 120 + 60).Paint(Palette.Rope));
        var cloth = new Cloth { LowerLeft = new(0.4f, 11.4f, 0), UpperLeft = new(0.4f, 19.6f, 0),
            LowerRight = new(12.5f, 11.8f, 1), UpperRight = new(12.5f, 18.4f, 1), Belly = new(0, 0, 1.6f), Panels = 2, Rows = 4 };
        var flag = cloth.Sew(p => p.Y is < 0.25f or > 0.75f ? Palette.Parchment : colour).Finish(v => Finish.Cloth with { Flutter = 0.4f * v.Position.X / 12 });
        var sign = cloth.Lay(Star.Figure(0.5f), new(0.46f, 0.5f), 0.44f, figure, 0.14f).Finish(v => Finish.Cloth with { Flutter = 0.4f * v.Position.X / 12 });
        return new Model("capture-flag", Shape.Join([buoy, mast, .. stays, Shape.Ball(0.9f, 8).Move(0, 20.4f, 0)
            .Paint(Palette.Gold).Finish(Finish.Metal)])) { new Model("flag", flag + sign) }.Shaded();
    }
}
