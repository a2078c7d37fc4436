namespace Art;

/// <summary>What captains throw: a ball of light with their sign in it and a tail along -z.</summary>
public sealed class SkillShell : Toy
{
    public Spell Spell { get; init; }

    public override Model Make()
    {
        var (colour, heart) = Spell switch
        {
            Spell.Ice => (Palette.SeaShallow.Lighter(0.3f), Shape.Join(Enumerable.Range(0, 7).Select(i => IceBlock.Crystal(1.2f, 3.6f).Turn(x: 60, y: i * 51)))),
            Spell.Healing => (Palette.Confirm.Mix(Palette.SeaShallow, 0.2f), HealingGlow.Cross(1.9f, Palette.Confirm)),
            Spell.Slowness => (Palette.Rope, Shape.Join(Enumerable.Range(0, 4).Select(i => Shape.Lathe(16, new(2.1f, -0.25f), new(2.5f, 0), new(2.1f, 0.25f)).Turn(z: i * 45)))
                .Paint(Palette.Rope.Darker(0.2f)) + Shape.Ball(1.9f, 10).Paint(Palette.Confirm.Darker(0.3f))),
            _ => (Palette.Brass, Shape.Box(3, 2.6f, 1.3f, 0.3f).Paint(Palette.Brass).Finish(Finish.Metal)
                + Shape.Tube([new(-0.9f, 1, 0), new(-0.9f, 2.4f, 0), new(0.9f, 2.4f, 0), new(0.9f, 1, 0)], 0.3f, 6).Paint(Palette.Iron.Lighter(0.2f))),
        };
        var tail = Enumerable.Range(0, 10).Select(i => Shape.Ball(1.5f * MathF.Pow(1 - i / 10f, 0.8f), 7)
            .Move(0.4f * MathF.Sin(i * 2), 0.4f * MathF.Cos(i * 1.6f), -2.4f - i * 1.9f).Paint(colour.Lighter(0.1f * (i % 3))).Finish(new Finish(Glow: 0.7f)));
        return new("skill-shell", Shape.Join([heart, .. tail]));
    }
}
