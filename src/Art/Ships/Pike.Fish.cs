namespace Art;

partial class Pike
{
    /// <summary>The figurehead: a flat bill over an underbite.</summary>
    Shape Head()
    {
        var freckle = _green.Mix(Palette.Gold, 0.7f);
        var skull = new Clay { Soft = 0.8f }
            .Add(Lump.Ellipsoid(2.9f, 3, 4.6f).Move(0, 5.9f, 10.8f).Paint(_green))
            .Add(Lump.Ellipsoid(2.2f, 1.05f, 5.4f).Turn(x: 6).Move(0, 7, 15.4f).Paint(_green), 3)
            .Add(Lump.Ellipsoid(2.1f, 0.62f, 1.6f).Turn(x: -6).Move(0, 6.5f, 19.6f).Paint(_green), 1)
            .Add(Lump.Ellipsoid(2, 0.7f, 5).Move(0, 5.5f, 15.4f).Paint(Palette.Warn.Darker(0.5f)), 0.05f)
            .Add(Lump.Ellipsoid(2.35f, 1.25f, 6.6f).Turn(x: -7).Move(0, 4.5f, 15).Paint(_belly), 0.1f)
            // gill covers
            .AddPair(Lump.Ellipsoid(0.7f, 2.4f, 1.7f).Move(2.75f, 5.6f, 10).Paint(_green.Lighter(0.25f)), 0.05f)
            .StainPair(Lump.Ball(0.7f).Move(1.5f, 8.8f, 10.6f).Paint(freckle), 0.1f)
            .StainPair(Lump.Ball(0.6f).Move(0.8f, 8.2f, 15.4f).Paint(freckle), 0.1f);
        var fang = Shape.Lathe(5, new(0.5f, 0), new(0.42f, 0.5f), new(0, 1.5f)).Flat().Paint(Palette.Foam);
        var face = Figurehead.Eye(1.25f, Palette.Gold).Turn(x: -16, y: 62).Move(2.4f, 7.75f, 13.9f) + fang.Turn(z: -8).Move(1.75f, 5.5f, 18.4f);
        return skull.Mold(0.62f) + face.WithMirror();
    }

    Shape Fins()
    {
        var fin = Shape.Plate([new(0, 0), new(2.6f, -0.2f), new(3.6f, 4.6f), new(1.9f, 3.9f), new(0.6f, 5.4f), new(-0.7f, 3.6f)], 0.5f, 0.15f)
            .Paint(v => v.Position.Y < 1.6f ? Palette.Action : Palette.Warn);
        return fin.Aim(along: new(0.8f, -0.05f, -0.5f), face: new(0.2f, 1, 0.2f)).Move(3.6f, 3.4f, 10).WithMirror();
    }

    /// <summary>A tail of two planks, and one lamp to come home by.</summary>
    Shape Stern()
    {
        var tail = Shape.Plate(Outline.Mirrored(new(0, 3.4f), new(3.4f, 6.6f), new(4, 5.4f), new(2.6f, 1.4f), new(1.2f, 0), new(0, 0)), 0.7f, 0.2f)
            .Paint(v => v.Position.Y > 3.6f ? Palette.Action : _green).Move(0, 10.2f, -14.9f);
        return Shape.Join(tail, Lantern.Big(0.95f).Move(0, 9.6f, -16.1f), _hull.SternWindows(2, 6.4f, 2.4f, 2.2f), _hull.SternPosts(0.45f).Paint(Palette.WoodLight));
    }
}
