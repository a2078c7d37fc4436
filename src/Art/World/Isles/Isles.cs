using System.Numerics;

namespace Art;

/// <summary>The ten islands of the adventure, in the order in which they are reached. Each has its story, and one thing that tells it from afar.</summary>
public static partial class Isles
{
    public static Model LanternReach() => new Lighthouse().Make();

    /// <summary>Rope is made here, all in one piece. The postman comes along it, and so do the cats.</summary>
    public static Model Ropewalk()
    {
        Shape Coil(float radius, int turns) => Shape.Join(Enumerable.Range(0, turns).Select(i => Shape.Tube([.. Enumerable.Range(0, 19)
            .Select(n => MathF.SinCos(n * MathF.Tau / 18)).Select(a => new Vector3(a.Sin * radius, 1 + i * 1.7f, a.Cos * radius))], 1.05f, 6).Paint(i % 2 == 0 ? Palette.Rope : Palette.Rope.Lighter(0.35f))));
        Vector3 west = new(-38, 33, 2), east = new(38, 38, 4);
        var ropes = new[] { 0f, 4 }.Select(z => Shape.Tube(Curve.Rope(west + new Vector3(0, 0, z), east + new Vector3(0, 0, z), 9, 12), 0.7f, 6).Paint(Palette.Rope));
        var steps = Curve.Rope(west + new Vector3(0, 0, 2), east + new Vector3(0, 0, 2), 9, 16)[1..^1].Select(p => Shape.Box(2.6f, 0.5f, 5.4f, 0.1f).Move(p).Paint(Palette.WoodLight));
        return new Island(Soil.Meadow, seed: 31)
            .Beach(128, 70).Cliff(38, 32, height: 24, x: -44, z: 6, turn: 10).Cliff(40, 32, height: 28, x: 44, z: 8, turn: -12)
            .Put(new House(9, 10, 7) { Roof = Palette.OwnSail }.Build(), x: -48, z: 6, heading: 12).Put(new House(9, 11, 8) { Roof = Palette.Action.Darker(0.1f) }.Build(), x: 49, z: 8, heading: -16)
            .Put(Coil(9, 5), x: -4, z: -14).Put(Coil(5, 3), x: 18, z: -18)
            .Moor(Shape.Join([.. ropes, .. steps]), 0, 0).Moor(Pier.Build(24), x: -22, z: -24).Grow(Pine.Tree, 11)
            .Make("ropewalk");
    }

    /// <summary>Everything that floats ends up here. Most of it is barrels, and somebody has moved into the largest.</summary>
    public static Model BarrelPoint()
    {
        var home = Shape.Join(
            Cargo.Barrel(Palette.Wood.Mix(Palette.EnemySail, 0.12f)).Scale(9.5f, 12, 9.5f),
            Shape.Lathe(12, new(8.6f, 23), new(5, 27), new(0, 30)).Paint(Palette.SeaBright.Darker(0.25f), Palette.SeaBright),
            Shape.Box(5, 8, 1.4f, 0.3f).Move(0, 4, -7.4f).Paint(Palette.OwnSail.Darker(0.1f)),
            Fittings.Window(2.4f, 3).Move(0, 15, -8.3f), Shape.Lathe(8, new(1.3f, 24), new(1.2f, 32), new(1.6f, 32), new(1.6f, 33)).Move(3.4f, 0, 2).Paint(Palette.Iron));
        Shape Pile(int seed) => Shape.Join(Enumerable.Range(0, 6).Select(i => Cargo.Barrel((i + seed) % 3 == 0 ? Palette.EnemySail : (i + seed) % 3 == 1 ? Palette.OwnSail : null).Scale(3.2f)
            .Turn(x: 90, y: 8 * Noise.At(i, seed)).Move(i < 3 ? i * 5.8f - 5.8f : i < 5 ? i * 5.8f - 20.3f : 0, 2.6f + (i < 3 ? 0 : i < 5 ? 4.8f : 9.4f), 0)));
        var adrift = new[] { (-66f, -34f), (-50f, -52f), (16f, -60f), (62f, -42f), (76f, -8f) }.Select((p, i) => Cargo.Barrel(i % 2 == 0 ? Palette.EnemySail : null).Scale(3).Turn(z: 78, y: i * 70).Move(p.Item1, 0.4f, p.Item2));
        return new Island(Soil.Meadow, seed: 18)
            .Beach(128, 84).Cliff(56, 38, height: 13, x: -8, z: 16, turn: 8)
            .Put(home, x: -10, z: 14, heading: 10).Put(Pile(1), x: 28, z: -6, heading: -14).Put(Pile(2), x: -40, z: -10, heading: 24)
            .Put(new House(8, 9, 6) { Roof = Palette.EnemySail }.Build(), x: 20, z: 20, heading: -20)
            .Moor(Pier.Build(30), x: -4, z: -26).Moor(Shape.Join(adrift), 0, 0).Grow(Bush.Tree, 8, size: 1.2f).Grow(Pine.Tree, 5)
            .Make("barrel-point");
    }

    /// <summary>It boils day and night. Bring your own tea.</summary>
    public static Model KettleBay() => new Island(Soil.Cinder, seed: 2)
        .Cone(124, height: 56, crater: 14).Cliff(34, 26, height: 13, x: -48, z: -32, turn: 30).Stack(15, x: 60, z: -30).Lava(56, 14, 0, 0, 172, 232, 118)
        .Put(Ruin.Temple(15), x: -48, z: -32, heading: 14).Make("kettle-bay");

    /// <summary>The mills turn without any wind. They are used to it.</summary>
    public static Model WindmillSpit() => new Island(Soil.Meadow, seed: 12)
        .Beach(138, 54).Cliff(52, 32, height: 14, x: -30, z: 4, turn: 6).Cliff(38, 28, height: 9, x: 28, z: 4)
        .Put(Windmill.Build(), x: -34, y: 13.6f, z: 4, heading: 14).Put(Windmill.Build(Palette.OwnSail), x: 28, y: 8.6f, z: 4, heading: -8).Put(Windmill.Build(Palette.Action), x: -4, y: 3, z: -4, heading: 4)
        .Moor(Pier.Build(20), x: 46, z: -18).Grow(Bush.Low, 9).Make("windmill-spit");
}
