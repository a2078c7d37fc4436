using System.Numerics;

namespace Art;

/// <summary>The jailer's chain goes around a ship, with his padlock over her. Runs in a circle.</summary>
public sealed class Locked : Effect
{
    const int Links = 34;

    public override Model Make()
    {
        var iron = Palette.Iron.Lighter(0.2f);
        var link = Shape.Tube([.. Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * MathF.Tau / 8)).Select(a => new Vector3(a.Sin * 1, a.Cos * 2.1f, 0))], 0.42f, 5);
        var chain = Enumerable.Range(0, Links).Select(i =>
        {
            Vector3 at = Halo.Place(i, Links, 0.98f, 12, 360f / Links * Phase * 2), next = Halo.Place(i + 1, Links, 0.98f, 12, 360f / Links * Phase * 2);
            return link.Turn(y: i % 2 * 90).Aim(next - at, Vector3.UnitY).Move(at);
        });
        var body = Shape.Box(9, 7.5f, 3.4f, 0.8f).Paint(Palette.Brass.Darker(0.12f), Palette.Brass).Finish(Finish.Metal);
        var bow = Shape.Tube([new(-2.8f, 3, 0), new(-2.8f, 6.4f, 0), new(0, 8.6f, 0), new(2.8f, 6.4f, 0), new(2.8f, 3, 0)], 0.8f, 7).Paint(iron).Finish(Finish.Iron);
        var hole = (Shape.Plate(Outline.Disc(1.1f, 12), 3.8f) + Shape.Box(0.9f, 2.6f, 3.8f, 0).Move(0, -1.4f, 0)).Paint(Palette.DeepInk);
        return new("locked", Shape.Join([Shape.Join(chain).Paint(iron).Finish(Finish.Iron), (body + bow + hole).Turn(y: 20 * MathF.Sin(MathF.Tau * Phase)).Move(0, 54, 0)]));
    }
}
