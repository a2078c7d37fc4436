using System.Numerics;

namespace Art;

/// <summary>Round stages in the water for a team of ships, the best in front and highest, and behind her a sun sawn from boards.</summary>
public sealed class WinnersStand : Toy
{
    /// <summary>Where the water line of each ship lies, the best first.</summary>
    public static readonly Vector3[] Berths = [.. Stages.Select(s => s + new Vector3(0, Turntable.Berth, 0))];

    static Vector3[] Stages => [new(0, 20, -24), new(-78, 9, 48), new(78, 9, 48), new(-146, 1, 112), new(146, 1, 112)];

    public override Model Make()
    {
        var table = new Turntable().Make().Shape;
        return new Model("winners-stand", Shape.Join([.. Stages.Select(s => table.Move(s) + Drum(s.Y).Move(s.X, 0, s.Z)), Sun().Scale(1.3f).Move(0, 76, 156)])).Shaded();
    }

    static Shape Drum(float height) => Shape.Join(Enumerable.Range(0, 16).Select(i =>
        Shape.Box(11.9f, height + 6, 3, 0.5f).Move(0, height / 2 - 3, 29.2f).Turn(y: i * 22.5f)
            .Paint(i % 2 == 0 ? Palette.OwnSail : Palette.Parchment)));

    static Shape Sun()
    {
        var rays = Enumerable.Range(0, 20).Select(i => Shape.Plate([new(-4, 40), new(4, 40), new(11, i % 2 == 0 ? 92 : 74), new(-11, i % 2 == 0 ? 92 : 74)], 1.6f, 0.4f)
            .Turn(z: i * 18).Paint(i % 2 == 0 ? Palette.Gold : Palette.Parchment));
        return Shape.Join([.. rays, Shape.Plate(Outline.Disc(44, 40), 2.6f, 0.5f).Paint(Palette.Gold.Lighter(0.25f))]).Finish(new Finish(Glow: 0.25f));
    }
}
