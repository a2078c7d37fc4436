using System.Numerics;

namespace Art;

/// <summary>A friendly morning: pines, a fishing village, and the great light over the strait.</summary>
public sealed class LanternReach : BattleMap
{
    public static readonly Weather Day = new()
    {
        Sun = Vector3.Normalize(new(-0.75f, 0.5f, -0.45f)),
        SunLight = new(1.8f, 1.22f, 0.66f), SkyLight = new(0.36f, 0.42f, 0.74f),
        Top = Palette.Sky.Mix(Palette.Quality[2], 0.08f), Horizon = Palette.Horizon.Mix(Palette.Action, 0.16f),
        Mood = new(1.06f, 1, 0.96f), Sight = 1500, Swell = 0.8f, Clouds = 5,
    };

    public override Weather Weather => Day;

    public override IReadOnlyList<Actor> Land { get; } = Made();

    static Actor[] Made()
    {
        Model light = new Lighthouse().Make(), village = Village().Make(), wood = Wood().Make(), headland = Headland().Make(), rocks = Rocks().Make();
        return
        [
            At(light, 70, 90, heading: 20), At(village, -150, 30, heading: 15),
            At(wood, 230, -90, heading: 40), At(wood, -210, 260, heading: 200), At(wood, -290, -190, heading: 70),
            At(headland, 350, 190, heading: 75), At(headland, -420, 60, heading: 95), At(headland, 110, 400, heading: 8), At(headland, 420, -300, heading: 110),
            At(rocks, -110, -310), At(rocks, 165, -235, heading: 160), At(rocks, 205, 210, heading: 130),
            At(rocks, -150, 185, heading: 220), At(rocks, 90, -290, heading: 60),
        ];
    }

    static Island Village() => new Island(Soil.Meadow, seed: 8)
        .Beach(130, 86, z: -4)
        .Cliff(56, 34, height: 22, x: -18, z: 18, turn: 8)
        .Cliff(36, 28, height: 11, x: 26, z: 14, turn: -20)
        .Put(new House(9, 11, 7) { Roof = Palette.EnemySail }.Build(), x: 16, z: -14, heading: 8)
        .Put(new House(7, 9, 5) { Roof = Palette.OwnSail }.Build(), x: 32, z: -14, heading: -25)
        .Put(new House(8, 9, 6) { Roof = Palette.Action.Darker(0.15f) }.Build(), x: -4, z: -18, heading: 22)
        .Put(new House(9, 9, 6) { Roof = Palette.SeaBright.Darker(0.1f) }.Build(), x: -20, z: 16, heading: -10)
        .Put(Watermill.Build(), x: 52, y: 0, z: -26, heading: -24)
        .Moor(Pier.Build(38), x: 8, z: -32)
        .Moor(Pier.Build(18, lamp: false), x: 10, z: -56, heading: -90)
        .Grow(Pine.Tree, 16);

    static Island Wood() => new Island(Soil.Meadow, seed: 21)
        .Beach(104, 66)
        .Cliff(52, 34, height: 26, turn: 12)
        .Cliff(34, 28, height: 13, x: 26, z: -8, turn: 40)
        .Stack(22, x: -46, z: 10)
        .Grow(Pine.Tree, 22, size: 1.2f);

    static Island Headland() => new Island(Soil.Meadow, seed: 33)
        .Beach(190, 74)
        .Cliff(74, 46, height: 40, x: -26, turn: 6)
        .Cliff(60, 40, height: 24, x: 34, z: 4, turn: -14)
        .Cliff(30, 24, height: 12, x: 70, z: -6, turn: 30)
        .Grow(Pine.Tree, 30, size: 1.3f);

    static Island Rocks() => new Island(Soil.Meadow, seed: 4)
        .Beach(34, 24)
        .Stack(24, x: -3)
        .Stack(13, x: 11, z: 5)
        .Stack(8, x: -15, z: -3)
        .Grow(Bush.Low, 4);
}
