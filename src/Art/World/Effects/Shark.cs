namespace Art;

/// <summary>The diver's friend, as long as half a ship. First only the fin; then it leaps along +z with open jaws; then it is gone.</summary>
public sealed class Shark : Effect
{
    public override Model Make()
    {
        float leap = Over(0.2f, 0.8f), height = 18 * MathF.Sin(MathF.PI * leap) - 5.2f, pitch = 62 * MathF.Cos(MathF.PI * leap) * Over(0.15f, 0.25f);
        var body = (Body() + Teeth()).Turn(x: -pitch).Move(0, height, -16 + 32 * Phase);
        float wet = Shown(0.25f, 0.8f);
        var foam = Enumerable.Range(0, 18).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float size = (0.8f + 1.3f * Noise.At(i, 1)) * (0.35f + 0.8f * wet), away = 3 + 3.4f * Noise.At(i, 2) * (1 + wet);
            return Shape.Ball(size, 10).Move(sin * away, size * 0.3f + wet * 3.5f * Noise.At(i, 3), cos * away - 9 + 12 * Phase)
                .Paint(Palette.SeaShallow, Palette.Foam).Finish(new Finish(Sheer: 0.5f));
        });
        return new("shark", Shape.Join([body, .. foam]));
    }

    static Shape Body()
    {
        Color back = Palette.SeaMiddle.Mix(Palette.Quality[0], 0.35f), belly = Palette.Foam, mouth = Palette.Warn.Mix(Palette.EnemySail, 0.6f);
        Lump Grey(Lump lump) => lump.Paint(back, Finish.Lacquer);
        var clay = new Clay { Soft = 1.2f }
            .Add(Grey(Lump.Limb(new(0, 0, 3), new(0, 0.6f, -11), 3.3f, 0.9f)))
            .Add(Grey(Lump.Ellipsoid(2.9f, 2.5f, 5).Move(0, 0.8f, 6)))
            .Add(Lump.Ellipsoid(2.2f, 1.1f, 3.6f).Turn(x: 26).Move(0, -2.6f, 5.6f).Paint(belly), 0.6f)
            .Add(Grey(Lump.Box(0.7f, 6, 3.4f, 0.3f).Turn(x: -32).Move(0, 4.2f, -1)), 0.7f)
            .Add(Grey(Lump.Box(0.6f, 5.4f, 2, 0.25f).Turn(x: -38).Move(0, 3, -13)), 0.5f)
            .Add(Grey(Lump.Box(0.6f, 4, 1.8f, 0.25f).Turn(x: 40).Move(0, -1.2f, -12.6f)), 0.5f)
            .AddPair(Grey(Lump.Box(6, 0.6f, 2.6f, 0.25f).Turn(y: 34, z: -22).Move(4.6f, -1.6f, 0.5f)), 0.6f)
            .Cut(Lump.Ellipsoid(2.1f, 1.1f, 4.4f).Turn(x: 15).Move(0, -1.25f, 8).Paint(mouth), 0.15f);
        var shape = clay.Mold(0.62f).PaintWhere(v => Math.Min(-1.1f - v.Position.Y - 0.14f * v.Position.Z, -v.Normal.Y + 0.3f) * (v.Color.R > 0.75f ? 0 : 1),
            belly, slide: 0.45f);
        var eye = Shape.Ball(0.62f, 8).Move(2.45f, 1.7f, 7.6f).Paint(Palette.Foam) + Shape.Ball(0.38f, 8).Move(2.85f, 1.75f, 7.95f).Paint(Palette.DeepInk);
        var brow = Shape.Box(0.5f, 0.4f, 1.9f, 0.1f).Turn(x: 24).Move(2.5f, 2.35f, 7.7f).Paint(back.Darker(0.4f));
        return shape + (eye + brow).WithMirror();
    }

    static Shape Teeth()
    {
        var tooth = Shape.Lathe(4, new(0.42f, 0), new(0, 1.15f)).Flat().Paint(Palette.Foam);
        return Shape.Join(Enumerable.Range(0, 9).SelectMany(i =>
        {
            var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
            return (Shape[])[tooth.Turn(x: 180).Move(sin * 2, -0.2f + 0.05f * cos, 6.2f + cos * 3.6f), tooth.Scale(0.8f).Move(sin * 1.7f, -2.5f, 5.4f + cos * 2.7f)];
        }));
    }
}
