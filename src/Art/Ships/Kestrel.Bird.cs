namespace Art;

partial class Kestrel
{
    /// <summary>Small, round-eyed and wide awake, between her own talons.</summary>
    Shape Head()
    {
        var skull = new Clay { Soft = 0.8f }
            .Add(Lump.Ellipsoid(3.6f, 3, 4.5f).Turn(x: -24).Move(0, 7.2f, 13).Paint(_cream))
            .Add(Lump.Ellipsoid(2.9f, 2.7f, 3).Move(0, 11, 16.4f).Paint(_slate))
            .AddPair(Lump.Ellipsoid(1.2f, 1.3f, 1.3f).Move(1.5f, 9.7f, 17.9f).Paint(_cream), 0.3f)
            .AddPair(Lump.Limb(new(1.9f, 10.4f, 18.2f), new(1.9f, 8.6f, 17.6f), 0.4f, 0.2f).Paint(_slate.Darker(0.5f)), 0.1f);
        var beak = (Shape.Tube([new(0, 10.7f, 18.2f), new(0, 10.7f, 19.6f), new(0, 10.2f, 20.6f)], t => 1.15f - 0.4f * t, 7).Paint(Palette.Gold)
            + Shape.Tube([new(0, 10.5f, 20), new(0, 10, 21.2f), new(0, 8.5f, 21.3f)], t => 0.82f * (1.02f - t * t), 6).Paint(_slate.Darker(0.7f))).Finish(Finish.Lacquer);
        var eye = Shape.Lathe(9, new(1.15f, -0.3f), new(1, 0.15f), new(0.8f, 0.3f)).Paint(Palette.Gold)
            + Shape.Lathe(9, new(0.8f, 0.3f), new(0.45f, 0.5f), new(0, 0.56f)).Paint(Palette.DeepInk)
            + Shape.Ball(0.24f, 5).Move(-0.3f, 0.5f, -0.25f).Paint(Palette.Foam);
        return skull.Mold(0.72f) + beak + eye.Finish(Finish.Lacquer).Turn(x: 90).Turn(y: 48).Move(1.95f, 11.5f, 18.1f).WithMirror();
    }

    /// <summary>Spread wide between the hulls, to brake.</summary>
    Shape Fan()
    {
        var feathers = Enumerable.Range(-2, 5).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 0.24f);
            var feather = Feather.Sawn(11 - MathF.Abs(i) * 0.8f, 1.9f).Paint(i % 2 == 0 ? _russet : _cream);
            return feather.Aim(along: new(1.3f * sin, 1.1f, -0.8f * cos), face: new(0, 0.6f, 1)).Move(i * 1.5f, 7.4f - MathF.Abs(i) * 0.25f, -13);
        });
        var lanterns = Lantern.Big(1.05f).Move(Apart, 8.6f, -19.4f).WithMirror();
        var windows = _hull.SternWindows(1, 5.4f, 2.6f, 2.2f).Move(Apart, 0, 0).WithMirror();
        return Shape.Join([.. feathers, lanterns, windows]);
    }
}
