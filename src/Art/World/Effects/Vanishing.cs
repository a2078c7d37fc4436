namespace Art;

/// <summary>The smuggler's trick: a curtain of violet smoke closes over a ship, and when it opens she is gone, or there again.</summary>
public sealed class Vanishing : Effect
{
    public override Model Make()
    {
        float shown = Shown(0.3f, 0.55f), spread = 0.55f + 0.6f * Phase;
        if (shown < 0.04f) return new("vanishing");
        var clay = new Clay { Soft = 1.6f };
        for (int i = 0; i < 26; i++)
        {
            var at = Halo.Place(i, 26, spread * (0.5f + 0.5f * Noise.At(i, 1)), 4 + 30 * Noise.At(i, 2) * (0.4f + Phase), 60 * Phase);
            clay.Add(Lump.Ball((3.4f + 3.6f * Noise.At(i, 3)) * shown).Move(at.X, at.Y, at.Z));
        }
        Color low = Palette.Quality[2].Mix(Palette.Ink, 0.45f), high = Palette.Quality[2].Mix(Palette.Parchment, 0.55f);
        var stars = Enumerable.Range(0, 9).Select(i => Shape.Plate(Star.Figure(1.5f * shown), 0.4f, 0.1f).Turn(y: i * 40, z: 200 * Phase)
            .Move(Halo.Place(i, 9, spread * 1.25f, 8 + 22 * Noise.At(i, 6), -90 * Phase)).Paint(Palette.Gold.Lighter(0.4f)).Finish(new Finish(Glow: 0.9f)));
        return new("vanishing", Shape.Join([clay.Mold(1.5f).Paint(v => low.Mix(high, Math.Clamp(v.Position.Y / 34 + 0.3f * v.Normal.Y, 0, 1)))
            .Finish(new Finish(Glow: 0.15f, Sheer: 0.5f)), .. stars]));
    }
}
