namespace Art;

partial class Otter
{
    /// <summary>The figurehead: he looks out from under the gun as from under a hat.</summary>
    Shape Face()
    {
        var head = new Clay { Soft = 0.9f }
            .Add(Lump.Ellipsoid(4.3f, 3.7f, 3.9f).Move(0, 6.4f, 11.4f).Paint(_fur))
            .AddPair(Lump.Ball(1.15f).Move(3.7f, 8.9f, 10.6f).Paint(_fur), 0.5f)
            .AddPair(Lump.Ellipsoid(2, 1.6f, 1.7f).Move(1.45f, 5, 14.4f).Paint(_bib), 0.4f)
            .Add(Lump.Ellipsoid(1.7f, 1, 1.2f).Move(0, 3.5f, 14.1f).Paint(_bib), 0.2f);
        var nose = Shape.Ball(1, 8).Scale(1.35f, 0.95f, 0.9f).Paint(Palette.DeepInk).Finish(Finish.Lacquer).Move(0, 6.4f, 15.7f);
        var whiskers = Shape.Join(Enumerable.Range(0, 3).Select(i =>
            Shape.Tube([new(2.4f, 4.9f, 15), new(5.6f, 5.9f - i * 1.2f, 15.2f)], t => 0.17f - 0.1f * t, 4))).Paint(Palette.Foam);
        return head.Mold(0.66f) + nose + (whiskers + Figurehead.Eye(0.95f, Palette.WoodDark).Turn(x: -10, y: 30).Move(2.15f, 7.6f, 14.2f)).WithMirror();
    }

    /// <summary>He never puts his clam down, not even in battle.</summary>
    Shape Paws()
    {
        var arms = new Clay { Soft = 0.6f }
            .AddPair(Lump.Limb(new(5.6f, 4.6f, 8.8f), new(2.6f, 1.9f, 13.6f), 1.25f, 1).Paint(_fur))
            .AddPair(Lump.Ball(1.25f).Move(2.1f, 1.8f, 14.1f).Paint(_fur.Darker(0.15f)), 0.3f);
        var ribs = Enumerable.Range(-2, 5).Select(i => Shape.Tube([new(0, -1.5f, 0), new(i * 0.95f, 2.3f - MathF.Abs(i) * 0.55f, 0)], t => 0.3f + 0.55f * t, 6)
            .Paint(i % 2 == 0 ? Palette.Gold : Palette.Action));
        return arms.Mold(0.7f) + Shape.Join(ribs).Finish(Finish.Lacquer).Move(0, 2, 14.9f);
    }

    /// <summary>He steers with it and hangs the lamp on it.</summary>
    Shape Tail()
    {
        var tail = Shape.Tube(Curve.Smooth(9, new(0, 3.4f, -10), new(0, 3.6f, -14.6f), new(0, 7.6f, -17.4f), new(0, 12, -16.2f)), t => 1.9f - 1.35f * t, 8).Paint(_fur);
        return Shape.Join(tail, Lantern.Big(1.05f).Move(0, 11.6f, -16.2f), _hull.SternPosts(0.5f).Paint(Palette.WoodLight), _hull.SternWindows(2, 6.8f, 2.3f, 2));
    }
}
