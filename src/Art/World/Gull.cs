namespace Art;

public sealed class Gull : Toy
{
    public override Model Make()
    {
        var body = Shape.Tube([new(0, 0, -1.1f), new(0, 0.05f, -0.3f), new(0, 0.1f, 0.6f), new(0, 0.2f, 1.1f)], t => 0.1f + 0.9f * t * (1.1f - t), 6)
            .Paint(Palette.Foam);
        var wing = Shape.Grid(4, 1, (column, row) =>
        {
            float t = column / 4f, lift = MathF.Sin(t * 2.4f) * 0.75f;
            return new(0.15f + t * 2.5f, 0.15f + lift, 0.45f - t * t * 0.9f - (1 - row) * (0.85f - 0.6f * t));
        }).Paint(v => v.Position.X > 2 ? Palette.Ink : Palette.Foam).TwoSided();
        return new Model("gull", body + wing.WithMirror() + Shape.Ball(0.12f, 6).Move(0, 0.18f, 1.25f).Paint(Palette.Action));
    }
}
