namespace Art;

/// <summary>Marks a stage of the expedition on the water. Its lamp burns once the stage is won.</summary>
public sealed class StageBuoy : Toy
{
    /// <summary>How high its lamp hangs.</summary>
    public const float Lamp = 12;

    public bool Won { get; init; } = true;

    public override Model Make()
    {
        var paint = Won ? Palette.OwnSail : Palette.Iron.Lighter(0.1f);
        var float_ = Shape.Lathe(14, new(0, -2), new(3.4f, -1.4f), new(3.9f, 0.6f), new(3.1f, 1.8f), new(1.5f, 2.6f)).Paint(paint.Darker(0.2f), paint.Lighter(0.2f))
            .PaintWhere(v => 0.5f - MathF.Abs(v.Position.Y - 0.7f), Palette.Parchment);
        var legs = Enumerable.Range(0, 4).Select(i => MathF.SinCos(i * MathF.Tau / 4 + 0.4f))
            .Select(a => Shape.Tube([new(a.Sin * 2.4f, 2, a.Cos * 2.4f), new(a.Sin * 0.9f, 9.4f, a.Cos * 0.9f)], 0.34f, 5).Paint(Palette.WoodDark, Palette.WoodLight));
        var lamp = Art.Lamp.Hanging(2.2f, Won ? null : Palette.Iron.Darker(0.2f)).Move(0, Lamp + 2.4f, 0);
        return new Model("stage-buoy", Shape.Join([float_, .. legs, Shape.Lathe(8, new(1.7f, 9.2f), new(1.7f, 9.9f), new(0, 9.9f)).Paint(Palette.Brass), Won ? lamp : lamp.Finish(Finish.Iron)])).Shaded();
    }
}
