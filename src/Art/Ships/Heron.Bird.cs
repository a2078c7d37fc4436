namespace Art;

partial class Heron
{
    /// <summary>The figurehead: a neck like a question mark and a dagger for an answer.</summary>
    Shape Neck()
    {
        var path = Curve.Smooth(13, new(0, 5.5f, 12.4f), new(0, 9.5f, 16.4f), new(0, 13.4f, 15.6f), new(0, 16.6f, 13.6f), new(0, 20, 15.2f));
        // A dark streak runs down her throat.
        var neck = Shape.Tube(path, t => 1.9f - 0.85f * t, 10).Paint(v => v.Normal.Z > 0.75f && v.Position.Y > 7 ? _slate : _white);
        var head = new Clay { Soft = 0.5f }
            .Add(Lump.Ellipsoid(1.5f, 1.45f, 2.2f).Move(0, 20.6f, 16).Paint(_white))
            .Add(Lump.Ellipsoid(1.25f, 0.7f, 2.1f).Turn(x: 8).Move(0, 21.9f, 15.4f).Paint(Palette.Ink), 0.1f)
            .Add(Lump.Limb(new(0, 20.5f, 17.4f), new(0, 19.6f, 24.6f), 0.85f, 0.16f).Paint(_shank, Finish.Lacquer), 0.1f);
        var crest = Shape.Tube(Curve.Smooth(5, new(0.5f, 22, 14.4f), new(0.6f, 21.8f, 12.2f), new(0.9f, 19.2f, 11.2f)), t => 0.62f - 0.5f * t, 6).Paint(Palette.Ink);
        var eye = Figurehead.Eye(0.68f, Palette.Gold).Turn(y: 68).Move(1.2f, 20.65f, 17.2f);
        return Shape.Join(neck, head.Mold(0.5f), (crest + eye).WithMirror());
    }

    /// <summary>Legs with knees carry the floats that keep so much sail upright.</summary>
    Shape Legs()
    {
        var leg = Shape.Tube([new(2.5f, 5.6f, 0), new(8, 8.8f, 0), new(11, 1, 0)], 0.42f, 6).Paint(_shank)
            + Shape.Ball(0.85f, 7).Move(8, 8.7f, 0).Paint(_shank.Mix(Palette.ActionLip, 0.6f));
        var foot = Shape.Tube([new(11, 0.5f, -9), new(11, -0.1f, -6.5f), new(11, -0.2f, 0), new(11, 0, 6), new(11, 1.6f, 10)],
            t => 0.25f + 4.6f * t * (1 - t), 8).Paint(v => v.Position.Y > 0.4f ? Palette.Sail(Team) : _white);
        return Shape.Join(leg.Move(0, 0, 5), leg.Move(0, 0, -5), foot).WithMirror();
    }

    Shape Stern()
    {
        var plume = Enumerable.Range(-2, 5).Select(i =>
            Feather.Sawn(7.4f - 0.7f * MathF.Abs(i), 1.05f).Turn(z: -i * 21).Turn(x: -42).Move(i * 0.8f, 9.6f, -15.2f - i % 2 * i * 0.25f).Paint(i % 2 == 0 ? _slate : _white));
        return Shape.Join([.. plume, _hull.SternPosts(0.4f).Paint(Palette.WoodLight), _hull.SternWindows(1, 6.2f, 2.4f, 2.2f), Lantern.Big(0.85f).Move(0, 9.8f, -17)]);
    }
}
