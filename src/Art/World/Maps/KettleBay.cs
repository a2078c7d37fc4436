using System.Numerics;

namespace Art;

/// <summary>Red evening under the mountain that never stops boiling. Palms, a fort, and an older people's temple.</summary>
public sealed class KettleBay : BattleMap
{
    public static readonly Weather Day = new()
    {
        Sun = Vector3.Normalize(new(-0.8f, 0.34f, -0.42f)),
        SunLight = new(2.1f, 1, 0.46f), SkyLight = new(0.46f, 0.33f, 0.66f), Bounce = new(0.3f, 0.2f, 0.24f),
        Top = Palette.OwnSail.Mix(Palette.EnemySail, 0.42f).Darker(0.25f), Horizon = Palette.Action.Mix(Palette.Warn, 0.3f).Lighter(0.2f),
        Mood = new(0.95f, 0.55f, 0.55f), Sight = 1300, Swell = 0.7f, Clouds = 4,
    };

    public override Weather Weather => Day;

    public override IReadOnlyList<Actor> Land { get; } = Made();

    static Actor[] Made()
    {
        Model kettle = Kettle().Make(), fort = Stronghold().Make(), temple = Temple().Make(), palms = Palms().Make(), rocks = Rocks().Make();
        return
        [
            At(kettle, 40, 400), new(new Plume().Make()) { At = new(40, 82, 400), Floats = false },
            At(fort, -170, 40, heading: 20), At(temple, 190, 20, heading: -20),
            At(palms, -190, -245, heading: 30), At(palms, 300, -190, heading: 120),
            At(palms, -330, -130, heading: 250), At(palms, -280, 250, heading: 10), At(palms, 380, 180, heading: 80),
            At(palms, 170, -265, heading: 15), At(rocks, 60, 150, heading: 40), At(rocks, -80, 150, heading: 90),
            At(rocks, 80, -365, heading: 200), At(rocks, -60, -365, heading: 30),
        ];
    }

    static Island Kettle() => new Island(Soil.Cinder, seed: 2)
        .Cone(250, height: 94, crater: 22)
        .Cliff(60, 40, height: 22, x: -92, z: -60, turn: 30)
        .Cliff(50, 34, height: 14, x: 86, z: -74, turn: -20)
        .Stack(26, x: 128, z: -60)
        .Lava(94, 22, 0, 0, 172, 232, 118, 20);

    static Island Stronghold() => new Island(Soil.Jungle, seed: 7)
        .Beach(118, 84)
        .Cliff(58, 44, height: 20, turn: 10)
        .Cliff(34, 26, height: 9, x: 34, z: -12, turn: -20)
        .Put(Fort.Tower(8, 24, Palette.EnemySail), x: -8, z: 4)
        .Put(Fort.Tower(5.5f, 13), x: 14, z: -10)
        .Put(Fort.Wall(18, 7), x: 3, z: -14, heading: 8)
        .Put(new House(7, 8, 5) { Stilts = 5 }.Build(), x: 36, z: -14, heading: -20, sink: -4)
        .Moor(Pier.Build(26), x: 40, z: -26, heading: -14)
        .Grow(Palm.Tree, 12);

    static Island Temple() => new Island(Soil.Jungle, seed: 11)
        .Beach(112, 80)
        .Cliff(54, 40, height: 17, x: 4, z: 6, turn: -12)
        .Cliff(30, 26, height: 30, x: -26, z: 14, turn: 20)
        .Put(Ruin.Temple(), x: 8, z: 0, heading: 6)
        .Grow(Palm.Tree, 12)
        .Grow(Bush.Low, 8);

    static Island Palms() => new Island(Soil.Jungle, seed: 14)
        .Beach(86, 54)
        .Cliff(30, 24, height: 13, x: -8, z: 6)
        .Grow(Palm.Tree, 9, size: 1.1f)
        .Grow(Bush.Low, 7);

    static Island Rocks() => new Island(Soil.Cinder, seed: 16)
        .Stack(24, lean: 8)
        .Stack(15, x: 13, z: 5)
        .Stack(8, x: -12, z: -5);
}
