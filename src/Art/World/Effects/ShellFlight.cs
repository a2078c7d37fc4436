using System.Numerics;

namespace Art;

/// <summary>A shell on its way along +z, much too large so that it can be dodged, with a ribbon of smoke behind it. The phase is the length of the trail.</summary>
public sealed class ShellFlight : Effect
{
    public override Model Make()
    {
        var tip = (Team == Team.Own ? Palette.Own : Palette.Enemy).Lighter(0.2f);
        var shell = Shape.Lathe(10, new(0, -1.5f), new(0.9f, -1.3f), new(1.1f, 0), new(0.8f, 1.3f), new(0, 2.2f)).Turn(x: 90)
            .Paint(v => v.Position.Z > 0.5f ? tip : Palette.Iron).Finish(v => v.Position.Z > 0.5f ? new Finish(Glow: 0.8f) : Finish.Iron);
        float length = 26 * Phase;
        var fire = Shape.Tube(Enumerable.Range(0, 5).Select(i => new Vector3(0, 0, -1 - i * length * 0.1f)).ToArray(), t => 1.05f * (1 - t), 7)
            .Paint(Palette.Gold.Lighter(0.3f)).Finish(Finish.Lamp);
        var smoke = Shape.Join(Enumerable.Range(0, 9).Select(i => Shape.Ball(0.95f * MathF.Pow(1 - i / 9f, 0.7f), 7)
            .Scale(1, 1, 1.7f).Move(0.3f * MathF.Sin(i * 1.9f), 0.3f * MathF.Cos(i * 1.3f), -length * (0.22f + 0.78f * i / 9))))
            .Paint(v => Palette.Action.Mix(Palette.Parchment, Math.Clamp(-v.Position.Z / length * 2.4f, 0, 1))).Finish(new Finish(Glow: 0.3f, Sheer: 0.5f));
        return new("shell", (shell + fire + smoke).Scale(1.5f));
    }
}
