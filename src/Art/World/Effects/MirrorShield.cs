namespace Art;

/// <summary>The duchess's hand mirrors, held up around a ship: every shot comes back.</summary>
public sealed class MirrorShield : Effect
{
    const int Mirrors = 12;

    public override Model Make()
    {
        float shown = Shown(0.25f, 0.85f);
        if (shown < 0.04f) return new("mirror-shield");
        var colour = Team == Team.Own ? Palette.Own : Palette.Enemy;
        var mirror = Shape.Plate(Outline.Disc(4.4f, 14), 0.8f, 0.2f).Paint(Palette.Gold).Finish(Finish.Metal)
            + Shape.Plate(Outline.Disc(3.4f, 14), 1.1f, 0.2f).Paint(v => colour.Lighter(v.Position.Y > v.Position.X ? 0.75f : 0.45f)).Finish(new Finish(Gloss: 0.6f, Glow: 0.45f))
            + Shape.Box(0.9f, 4, 0.8f, 0.2f).Move(0, -6, 0).Paint(Palette.Gold).Finish(Finish.Metal);
        return new("mirror-shield", Shape.Join(Enumerable.Range(0, Mirrors).Select(i =>
        {
            var at = Halo.Place(i, Mirrors, 1.15f, 14 + i % 2 * 9, 60 * Phase);
            return mirror.Scale(shown).Turn(y: float.RadiansToDegrees(MathF.Atan2(at.X / Halo.Wide, at.Z / Halo.Long))).Move(at);
        })));
    }
}
