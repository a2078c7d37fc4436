namespace Art;

/// <summary>A tall light on a crag: the landmark by which everybody steers.</summary>
public sealed class Lighthouse : Toy
{
    public override Model Make() => new Island(Soil.Meadow, seed: 3)
        .Beach(92, 64, x: -4, z: -4)
        .Cliff(34, 28, height: 23, x: 2, turn: 18)
        .Cliff(36, 28, height: 16, x: -16, z: -2, turn: -24)
        .Stack(20, x: 38, z: -12)
        .Stack(10, x: -46, z: -10)
        .Put(LightTower.Build(), x: 4)
        .Put(new House { Roof = Palette.OwnSail.Darker(0.2f) }.Build(), x: -17, z: -5, heading: 20)
        .Grow(Pine.Tree, 9)
        .Make("lighthouse");
}
