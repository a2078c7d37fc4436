using System.Numerics;

namespace Art;

partial class Crown
{
    /// <summary>A crown around the mast head; its rim is the origin.</summary>
    Shape Regalia(float radius)
    {
        const int points = 8;
        var rim = Shape.Lathe(16, new(0.86f, -0.12f), new(1.02f, -0.12f), new(1.06f, 0), new(1, 0.06f), new(1.04f, 0.34f), new(1.1f, 0.4f), new(1.06f, 0.5f), new(0.9f, 0.5f))
            .Paint(_gold).Finish(Finish.Metal);
        var cap = Shape.Lathe(12, new(0.92f, 0.4f), new(1.02f, 0.75f), new(0.86f, 1.1f), new(0.45f, 1.26f), new(0, 1.2f)).Paint(Velvet.Darker(0.1f), Velvet);
        var spike = Outline.Mirrored(new(0, 0.95f), new(0.13f, 0.78f), new(0.1f, 0.6f), new(0.3f, 0.42f), new(0.34f, 0), new(0, 0));
        var around = Enumerable.Range(0, points).Select(i =>
        {
            bool tall = i % 2 == 0;
            var point = Shape.Plate(spike, 0.14f, 0.04f).Scale(1, tall ? 1.1f : 0.75f, 1).Paint(_gold).Finish(Finish.Metal)
                + Shape.Ball(0.15f, 6).Move(0, tall ? 1.1f : 0.78f, 0).Paint(Palette.Foam).Finish(Finish.Lacquer);
            var gem = Shape.Ball(0.16f, 6).Scale(1.2f, 0.9f, 0.7f).Move(0, 0.2f, -1.03f).Paint(tall ? Palette.Gem : Palette.Warn).Finish(new Finish(0.9f, 0.35f));
            return (point.Turn(x: -14).Move(0, 0.42f, -0.98f) + gem).Turn(y: i * 360f / points);
        });
        var orb = Shape.Ball(0.26f, 8).Move(0, 1.45f, 0).Paint(_gold).Finish(Finish.Metal);
        return Shape.Join([rim, cap, orb, .. around]).Scale(radius);
    }

    Shape Sceptre()
    {
        Vector3 foot = new(0, 12.6f, 22), tip = new(0, 21.6f, 38);
        var staff = Shape.Tube([foot, tip], t => 0.9f - 0.3f * t, 8).Paint(_gold).Finish(Finish.Metal);
        var gem = Shape.Lathe(6, new(0, -2), new(1.5f, 0), new(1, 1), new(0, 1.5f)).Flat().Paint(Palette.Gem).Finish(new Finish(0.9f, 0.45f));
        var claws = Shape.Join(Enumerable.Range(0, 3).Select(i => Shape.Tube(Curve.Smooth(3, new(0, -2.4f, 0), new(1.7f, -0.8f, 0), new(1.5f, 1, 0)), 0.3f, 4).Turn(y: i * 120)));
        return staff + (gem + claws.Paint(_gold).Finish(Finish.Metal)).Turn(x: 63).Move(tip + new Vector3(0, 0.9f, 1.9f));
    }

    /// <summary>Gilded festoons along the side, as around a stage.</summary>
    Shape Garland()
    {
        const int swags = 4, steps = 4;
        var line = Enumerable.Range(0, swags * steps + 1).Select(i => _hull.Side(0.1f + 0.78f * i / (swags * steps), 0.64f - 0.13f * MathF.Sin(i % steps * MathF.PI / steps), 0.3f));
        var bosses = Enumerable.Range(0, swags + 1).Select(i => Shape.Ball(0.95f, 5).Move(_hull.Side(0.1f + 0.78f * i / swags, 0.66f, 0.2f)));
        return (Shape.Tube(line.ToArray(), 0.55f, 5) + Shape.Join(bosses)).Paint(_gold).WithMirror();
    }

    /// <summary>The figurehead. Even a lion looks small before this ship.</summary>
    Shape Lion()
    {
        var fur = Palette.Gold.Mix(Palette.Brass, 0.4f);
        var mane = Palette.ActionLip.Mix(Palette.Action, 0.45f);
        var clay = new Clay { Soft = 0.5f }.Add(Lump.Ellipsoid(3.2f, 4, 3).Move(0, 8.6f, 21).Paint(mane));
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            clay.Add(Lump.Limb(new(sin * 2.4f, 9.6f + cos * 2.4f, 22.4f), new(sin * 4.8f, 9.4f + cos * 4.6f, 20.4f), 1.4f, 0.3f).Paint(mane, Finish.Lacquer));
        }
        clay.Add(Lump.Ellipsoid(2.5f, 2.5f, 2.4f).Move(0, 9.8f, 23.6f).Paint(fur, Finish.Lacquer), 0.3f)
            .AddPair(Lump.Ellipsoid(1, 0.85f, 1).Move(0.75f, 8.7f, 26).Paint(_ivory), 0.3f)
            .Add(Lump.Limb(new(0, 10.8f, 24.8f), new(0, 9.5f, 26.6f), 0.75f, 0.6f).Paint(fur, Finish.Lacquer), 0.3f)
            .Add(Lump.Ellipsoid(0.7f, 0.45f, 0.4f).Move(0, 9.6f, 27).Paint(Palette.WoodDark, Finish.Lacquer), 0.05f)
            .AddPair(Lump.Limb(new(0.7f, 11, 25.8f), new(2.1f, 11.7f, 24.9f), 0.38f, 0.3f).Paint(mane), 0.1f);
        var eye = Shape.Ball(0.5f, 7).Paint(Palette.DeepInk).Finish(Finish.Lacquer).Move(1.25f, 10.4f, 25.6f);
        return (clay.Mold(1) + eye.WithMirror()).Move(0, -9.4f, -22).Scale(1.2f).Move(0, 8.6f, 26.4f);
    }

    static Shape Orb() => (Shape.Ball(1.6f, 8).Move(0, 1.4f, 0) + Shape.Lathe(4, new(0.3f, 2.8f), new(0.6f, 4.4f), new(0, 4.8f))).Paint(_gold).Finish(Finish.Metal);

    Shape Stern()
    {
        var ledges = Shape.Join(new[] { 5f, 9.4f, 13.6f }.Select((y, i) => Shape.Box(16 + i * 0.4f, 0.9f, 1.5f, 0.25f).Move(0, y, -23.6f - i * 1.05f)));
        return Shape.Join(
            (ledges + _hull.SternPosts(0.75f)).Paint(_gold).Finish(Finish.Metal),
            _hull.SternWindows(3, 7.4f, 3, 2.6f), _hull.SternWindows(3, 11.6f, 3, 2.4f), _hull.SternWindows(3, 15.8f, 2.8f, 2.2f),
            Lantern.Big(2).Move(0, 21, -27.6f), Orb().Move(7.4f, 20.4f, -27.4f).WithMirror());
    }
}
