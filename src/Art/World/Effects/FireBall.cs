namespace Art;

/// <summary>A clay pot of burning oil on its way along +z, flames and smoke behind it.</summary>
public sealed class FireBall : Effect
{
    public override Model Make()
    {
        var pot = Shape.Ball(1.5f, 9).Paint(Palette.WoodDark.Darker(0.3f)).Finish(Finish.Iron)
            + Shape.Tube([new(0, 0, 1.2f), new(0, 0, 2)], 0.6f, 8).Paint(Palette.Brass);
        var fire = Shape.Join(Enumerable.Range(0, 7).Select(i => Shape.Ball(1.9f * (1 - i / 8f), 7)
            .Scale(1, 1, 1.6f).Move(0.4f * MathF.Sin(i * 2.1f), 0.4f * MathF.Cos(i * 1.7f), -1.2f - i * 1.5f)))
            .Paint(v => Palette.Gold.Lighter(0.3f).Mix(Palette.Warn, Math.Clamp(-v.Position.Z / 11, 0, 1))).Finish(new Finish(Glow: 0.9f, Sheer: 0.35f));
        return new("fire-ball", pot + fire);
    }
}
