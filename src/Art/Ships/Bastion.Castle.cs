using System.Numerics;

namespace Art;

partial class Bastion
{
    /// <summary>Merlons between the towers, with a gap through which the torpedoes look out.</summary>
    Shape Walls()
    {
        var fore = _hull.Line(0.56f, 0.76f, 1.04f, -0.2f, steps: 3);
        var aft = _hull.Line(0.22f, 0.4f, 1.04f, -0.2f, steps: 3);
        var towers = Battlements.Tower(3.3f, 14, _pale).Move(7.4f, 1, 14.6f) + Battlements.Tower(3.4f, 17, _pale).Move(8, 1, -16.4f);
        return Shape.Join(Battlements.Along(fore, 1.9f, _pale), Battlements.Along(aft, 1.9f, _pale), towers).WithMirror();
    }

    /// <summary>The figurehead is a gate, and it is shut.</summary>
    Shape Gatehouse()
    {
        const float front = 22.6f;
        var house = Shape.Box(10.4f, 14, 5, 0.5f).Move(0, 7.6f, front - 2.5f).Paint(_stone.Darker(0.15f), _pale);
        var crest = Battlements.Along([.. Enumerable.Range(0, 4).Select(i => new Vector3(-4.2f + i * 2.8f, 14.6f, front - 0.8f))], 1.8f, _pale);
        Vector2[] arch = [new(-3, -4.4f), new(3, -4.4f), new(3, 1.4f), new(2.1f, 3.2f), new(0, 4.2f), new(-2.1f, 3.2f), new(-3, 1.4f)];
        var dark = Shape.Plate(arch, 0.3f, 0.05f).Paint(Palette.Warn.Mix(Palette.WoodDark, 0.7f), Palette.DeepInk);
        var frame = Shape.Tube([.. arch.Skip(2).Append(arch[0]).Prepend(arch[1]).Select(p => new Vector3(p * 1.06f, -0.2f))], 0.6f, 6);
        var bars = Enumerable.Range(-1, 3).Select(i => Shape.Box(0.55f, 7.6f - MathF.Abs(i), 0.5f, 0).Move(i * 1.5f, -0.8f - MathF.Abs(i) * 0.5f, -0.3f))
            .Concat(Enumerable.Range(0, 3).Select(i => Shape.Box(5.8f, 0.55f, 0.5f, 0).Move(0, -3.2f + i * 2.1f, -0.4f)));
        var gate = dark + (frame + Shape.Join(bars)).Paint(Palette.Brass).Finish(Finish.Metal);
        var ram = Shape.Lathe(6, new(1.5f, 0), new(1.5f, 1.4f), new(0.9f, 1.8f), new(0, 6)).Flat().Turn(x: 90).Move(0, 1.2f, front - 0.6f).Paint(Palette.Brass).Finish(Finish.Metal);
        return Shape.Join(house, crest, gate.Turn(y: 180).Move(0, 7.4f, front + 0.1f), ram);
    }

    /// <summary>Fires on the gatehouse. Each skin of the hull has its own; the game shows one set.</summary>
    static Model Torches(int skin, Color outside, Color inside)
    {
        var bowl = Shape.Lathe(6, new(0, 0), new(0.3f, 0), new(0.35f, 1), new(1.1f, 2.2f), new(0.8f, 2.3f), new(0, 1.9f)).Flat().Paint(Palette.Iron).Finish(Finish.Metal);
        var flame = Shape.Lathe(6, new(0.7f, 2), new(1, 2.9f), new(0.5f, 4.4f), new(0, 5.6f)).Flat().Paint(outside)
            + Shape.Lathe(6, new(0.5f, 2.2f), new(0.72f, 2.8f), new(0, 4.6f)).Flat().Move(0, 0, 0.5f).Paint(inside);
        return new($"Fire_Pos{skin}", (bowl + flame.Finish(new Finish(Glow: 0.8f))).Move(4.4f, 14.6f, 19.4f).WithMirror()) { IsVariant = skin > 0 };
    }

    /// <summary>Where the captain lives: a pointed roof between the aft towers, seen by everyone who follows her.</summary>
    Shape Keep()
    {
        const float back = -23.2f;
        var house = Shape.Box(11, 12.4f, 6.4f, 0.5f).Move(0, 15, back + 3.3f).Paint(_stone, _pale);
        var roof = Shape.Lathe(4, new(8.1f, 0.9f), new(0.5f, 8.6f), new(0, 8.8f)).Paint(Roof.Darker(0.2f), Roof.Lighter(0.12f)).Finish(Finish.Lacquer)
            + Shape.Lathe(4, new(8.2f, -0.4f), new(8.5f, 0.2f), new(8.1f, 0.9f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var ball = Shape.Ball(0.9f, 6).Move(0, 8.9f, 0).Paint(Palette.Gold).Finish(Finish.Metal);
        var gilding = Shape.Join(Shape.Box(13.6f, 0.9f, 1.2f, 0.2f).Move(0, 9, back - 0.1f), Shape.Box(11.8f, 0.8f, 1, 0.2f).Move(0, 15.2f, back), _hull.SternPosts(0.7f))
            .Paint(Palette.Brass).Finish(Finish.Metal);
        var windows = Shape.Join(Enumerable.Range(-1, 3).Select(i => Fittings.Window(2.2f, 3).Move(i * 3.3f, 12, back - 0.1f)));
        var rose = Fittings.Window(2.6f, 2.4f).Move(0, 17.8f, back - 0.1f);
        return Shape.Join(house, (roof.Flat().Turn(y: 45).Scale(1.05f, 1, 0.66f) + ball).Move(0, 21, back + 3.3f), gilding, windows, rose, _hull.SternWindows(3, 5.8f, 2.4f, 2.2f), Lantern.Big(1.3f).Move(5.2f, 9.6f, back - 1.2f).WithMirror());
    }
}
