using System.Numerics;

namespace Art;

/// <summary>What ships wear at the bow for hitting others. Looks to +z, about six metres long; the origin is where it sits on the stem.</summary>
public sealed class BowRam : Toy
{
    /// <summary>By the id of the skin; any other is the ram as built.</summary>
    public int Skin { get; init; }

    public override Model Make() => new Model("ram", Skin switch
    {
        73 => BarberPole(),
        74 => GoldenRam(),
        75 => Narwhal(),
        76 => Anvil(),
        _ => Spike(),
    }).Shaded();

    /// <summary>Holds all of them: a broad iron ring.</summary>
    static Shape Socket(Color colour) => Forward(Shape.Lathe(14, new(1.5f, -1), new(1.9f, -0.8f), new(1.9f, 0.4f), new(1.4f, 0.7f)).Paint(colour).Finish(Finish.Metal));

    static Shape Spike() => Socket(Palette.Iron.Lighter(0.1f)) + Forward(Shape.Lathe(10, new(1.3f, 0), new(1.1f, 2.4f)).Paint(Palette.Wood)
        + Shape.Lathe(10, new(1.3f, 2.3f), new(1.2f, 2.8f), new(0, 6)).Paint(Palette.Quality[0]).Finish(Finish.Metal));

    static Shape BarberPole()
    {
        var pole = Shape.Lathe(20, [.. Enumerable.Range(0, 11).Select(i => new Vector2(1.15f - 0.03f * i, i * 0.48f))]).Paint(Palette.Parchment)
            .PaintWhere(v => MathF.Sin(MathF.Atan2(v.Position.X, v.Position.Z) + v.Position.Y * 2.3f), Palette.EnemySail);
        return Socket(Palette.Brass) + Forward(pole.Finish(Finish.Lacquer) + Shape.Ball(1.35f).Move(0, 5.4f, 0).Paint(Palette.Brass).Finish(Finish.Metal));
    }

    static Shape GoldenRam()
    {
        var gold = Palette.Brass.Mix(Palette.Action, 0.15f);
        var head = new Clay { Soft = 0.5f }
            .Add(Lump.Ellipsoid(1.5f, 1.6f, 2).Move(0, 0.2f, 1.5f).Paint(gold))
            .Add(Lump.Ellipsoid(0.95f, 0.95f, 1.5f).Move(0, -0.4f, 3.4f).Paint(gold.Lighter(0.15f)))
            .Mold(0.3f);
        var curl = Enumerable.Range(0, 14).Select(i => (Turn: i * 0.44f, Radius: 1.75f - i * 0.08f))
            .Select(c => new Vector3(1.4f + c.Turn * 0.2f, 0.2f + c.Radius * MathF.Cos(c.Turn), 1.2f - c.Radius * MathF.Sin(c.Turn)));
        var horn = Shape.Tube([new(0.2f, 0.6f, 1.6f), new(0.8f, 1.5f, 1.5f), .. curl], t => 0.72f - 0.55f * t, 10).Paint(Palette.Parchment.Mix(gold, 0.25f)).WithMirror();
        return Socket(Palette.EnemySail) + (head + horn).Finish(Finish.Metal) + Figurehead.Eye(0.4f, Palette.Enemy).Turn(y: 48).Move(1, 0.75f, 2.6f).WithMirror();
    }

    static Shape Narwhal()
    {
        var skin = Palette.SeaMiddle.Mix(Palette.Quality[0], 0.5f);
        var head = Shape.Ball(1.7f, 14).Scale(1, 0.95f, 1.2f).Move(0, 0, 0.6f).Paint(skin.Lighter(0.5f), skin);
        var tusk = Shape.Tube([new(0, 0.5f, 1.8f), new(0, 1.4f, 7)], t => 0.62f - 0.56f * t, 10).Paint(Palette.Parchment)
            .PaintWhere(v => MathF.Sin(v.Position.Z * 5 + MathF.Atan2(v.Position.X, v.Position.Y - 1)) - 0.5f, Palette.WoodLight);
        return Socket(Palette.OwnSail) + head.Finish(Finish.Lacquer) + tusk + Figurehead.Eye(0.42f, Palette.DeepInk).Turn(y: 62).Move(1.45f, 0.3f, 1.4f).WithMirror();
    }

    static Shape Anvil()
    {
        var iron = Palette.Iron.Mix(Palette.Quality[0], 0.35f);
        return Socket(Palette.Brass) + Shape.Join(
            Shape.Box(2.2f, 2.2f, 2, 0.3f).Move(0, 0, 1.2f).Paint(iron.Darker(0.2f)),
            Shape.Box(3.8f, 4.4f, 1.5f, 0.35f).Move(0, 0, 2.9f).Paint(iron),
            Shape.Lathe(12, new(1, 0), new(0.8f, 0.8f), new(0, 2.6f)).Turn(x: -20).Move(0, 2, 2.9f).Paint(iron.Lighter(0.2f)),
            Shape.Box(4, 0.5f, 1.7f, 0.2f).Move(0, -1.5f, 2.9f).Paint(Palette.Brass)).Finish(Finish.Iron);
    }

    /// <summary>From upright to looking ahead.</summary>
    static Shape Forward(Shape upright) => upright.Turn(x: 90);
}
