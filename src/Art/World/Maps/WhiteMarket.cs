using System.Numerics;

namespace Art;

/// <summary>Cold noon on drifting ice, where traders tie their huts together and sell warm things.</summary>
public sealed class WhiteMarket : BattleMap
{
    public static readonly Weather Day = new()
    {
        Sun = Vector3.Normalize(new(-0.45f, 0.8f, -0.5f)),
        SunLight = new(1.42f, 1.22f, 0.98f), SkyLight = new(0.36f, 0.5f, 0.86f), Bounce = new(0.16f, 0.32f, 0.36f),
        Top = Palette.Sky.Mix(Palette.OwnSail, 0.2f), Horizon = Palette.Foam.Mix(Palette.Sky, 0.18f),
        Mood = new(0.95f, 1.05f, 1.12f), Sight = 1100, Swell = 0.45f, Clouds = 2,
    };

    public override Weather Weather => Day;

    public override IReadOnlyList<Actor> Land { get; } = Made();

    static Actor[] Made()
    {
        Model market = Market().Make(), berg = Berg().Make(), range = Range().Make(), floes = Floes().Make();
        Color[] colours = [Palette.EnemySail, Palette.OwnSail, Palette.Action, Palette.SeaBright];
        var stalls = colours.Select(c => new Model("stall", Raft.Stall(c, snow: true)).Shaded()).ToArray();
        (float X, float Z, float Heading)[] berths = [(-62, 58, 20), (-44, 26, 40), (66, 26, -35), (90, 62, -70), (20, 28, 5), (-96, 96, 60)];
        return
        [
            At(market, 10, 90), .. berths.Select((b, i) => Afloat(stalls[i % 4], b.X, b.Z, b.Heading)),
            At(berg, -190, -40, heading: 20), At(berg, 220, -110, heading: 160),
            At(berg, -210, 260, heading: 80), At(berg, 250, 240, heading: 250), At(berg, -10, -325, heading: 40),
            At(range, 40, 400), At(range, -410, 80, heading: 80), At(range, 410, 60, heading: 100),
            At(floes, 75, -285, heading: 20), At(floes, -95, -290, heading: 120),
            At(floes, 150, 170, heading: 230), At(floes, -270, 170), At(floes, -260, -270, heading: 60),
        ];
    }

    static Island Market() => new Island(Soil.Ice, seed: 3)
        .Floe(96, 70, height: 3.4f)
        .Berg(34, 26, x: -36, z: 22)
        .Put(Pavilion.Build(15, 30, Palette.EnemySail), x: 4, z: 2)
        .Put(Snow.Lie(new House(8, 9, 6) { Roof = Palette.OwnSail }.Build()), x: 34, z: 4, heading: -30)
        .Moor(Bunting.Between(new(4, 32, 2), new(38, 15, 4), 9, sag: 3, size: 2.4f), 0, 0)
        .Moor(Bunting.Between(new(4, 32, 2), new(-34, 24, 20), 9, sag: 3, size: 2.4f), 0, 0)
        .Grow(Pine.Snowy, 7);

    static Island Berg() => new Island(Soil.Ice, seed: 6)
        .Berg(52, 42)
        .Floe(84, 46, height: 1.8f);

    static Island Range() => new Island(Soil.Ice, seed: 10)
        .Floe(210, 70)
        .Berg(76, 72, x: -30, z: 10)
        .Berg(54, 46, x: 46, z: 6, turn: 140)
        .Berg(30, 24, x: -86, turn: 60)
        .Grow(Pine.Snowy, 12, size: 1.2f);

    static Island Floes() => new Island(Soil.Ice, seed: 13)
        .Floe(34, 26)
        .Floe(20, 15, x: 34, z: 14, turn: 25, height: 1.8f)
        .Floe(12, 10, x: 28, z: -14, turn: 50, height: 1.4f)
        .Berg(13, 10, x: -8, z: 4);
}
