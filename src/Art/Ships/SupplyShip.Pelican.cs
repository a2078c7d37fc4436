namespace Art;

partial class SupplyShip
{
    /// <summary>The figurehead: who else carries more than she can swallow?</summary>
    Shape Pelican()
    {
        var bird = new Clay { Soft = 0.8f }
            .Add(Lump.Limb(new(0, 5, 12), new(0, 11.5f, 14.4f), 2.5f, 1.9f).Paint(_white))
            .Add(Lump.Ellipsoid(2.7f, 2.5f, 2.8f).Move(0, 13, 14.8f).Paint(_white))
            .Add(Lump.Ellipsoid(1.75f, 2.5f, 3.9f).Turn(x: 24).Move(0, 9.7f, 19.2f).Paint(_pouch, Finish.Lacquer), 0.3f)
            .Add(Lump.Limb(new(0, 12.7f, 16.8f), new(0, 9.8f, 24), 1.25f, 0.75f).Paint(Palette.Warn.Mix(Palette.Action, 0.5f), Finish.Lacquer), 0.1f);
        var crest = Shape.Join(Enumerable.Range(-1, 3).Select(i => Feather.Sawn(3.6f - MathF.Abs(i) * 0.7f, 0.7f).Turn(z: -i * 26).Turn(x: -34).Move(i * 0.5f, 14.8f, 13.4f))).Paint(_white.Darker(0.06f));
        var eye = Figurehead.Eye(0.95f, Palette.OwnSail).Turn(y: 54).Move(2.1f, 13.7f, 16.4f);
        return Shape.Join(bird.Mold(0.85f), crest, (eye + Wing()).WithMirror());
    }

    /// <summary>Folded against the side, for a ship that does not mean to fly.</summary>
    Shape Wing() => Shape.Join(Enumerable.Range(0, 4).Select(i =>
        Feather.Sawn(8.4f - i * 0.9f, 1.5f).Turn(z: 90).Turn(y: 74).Turn(x: -14 + i * 4)
            .Move(_hull.Side(0.82f, 0.92f - i * 0.13f, 0.5f)).Paint(i % 2 == 0 ? _white : Palette.Ink.Lighter(0.15f))));
}
