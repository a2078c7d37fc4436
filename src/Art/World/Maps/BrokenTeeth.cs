using System.Numerics;

namespace Art;

/// <summary>The last sun before a storm on leaning rocks, and on the ships that did not get past them.</summary>
public sealed class BrokenTeeth : BattleMap
{
    public static readonly Weather Day = new()
    {
        Sun = Vector3.Normalize(new(-0.7f, 0.38f, -0.6f)),
        SunLight = new(2, 1.42f, 0.72f), SkyLight = new(0.24f, 0.36f, 0.6f),
        Top = Palette.SeaDeep.Mix(Palette.Ink, 0.3f).Mix(Palette.Quality[0], 0.2f), Horizon = Palette.ParchmentShade.Mix(Palette.Quality[0], 0.42f),
        Mood = new(0.3f, 0.44f, 0.5f), Sight = 900, Swell = 1.5f, Clouds = 8,
    };

    public override Weather Weather => Day;

    public override IReadOnlyList<Actor> Land { get; } = Made();

    static Actor[] Made()
    {
        Model gate = Gate().Make(), small = SmallGate().Make(), teeth = Teeth().Make(), tusk = Tusk().Make(), wreck = Stranded().Make();
        return
        [
            At(gate, 30, 110, heading: -12), At(small, -190, -40, heading: 50), At(small, 260, 240, heading: 20),
            At(teeth, 200, -60, heading: 10), At(teeth, -210, 215, heading: 190),
            At(teeth, -370, 120, heading: 80), At(teeth, 390, 60, heading: 120), At(teeth, 60, 380, heading: 30),
            At(tusk, -40, -325, heading: 20), At(tusk, 70, -300, heading: 100),
            At(tusk, 175, 215, heading: 200), At(tusk, -125, -280, heading: 300), At(tusk, -300, 370),
            At(wreck, -95, 60, heading: 130), At(wreck, 330, -210, heading: 250),
        ];
    }

    /// <summary>The landmark: wide and high enough for a ship under full canvas.</summary>
    static Island Gate() => new Island(Soil.Crag, seed: 5)
        .Arch(span: 52, height: 66, thick: 25)
        .Fang(40, x: -74, z: 10, heading: 80)
        .Fang(27, x: 68, z: -8, heading: 80)
        .Grow(Pine.Tree, 5, size: 0.9f);

    static Island SmallGate() => new Island(Soil.Crag, seed: 12)
        .Arch(span: 24, height: 32, thick: 15)
        .Fang(44, x: -36, z: 6, heading: 80);

    static Island Teeth() => new Island(Soil.Crag, seed: 9)
        .Fang(66, heading: 80)
        .Fang(40, x: 32, z: 8, heading: 95)
        .Fang(24, x: -32, z: -8, heading: 70)
        .Cliff(44, 26, height: 9, x: 6, z: 4)
        .Grow(Bush.Low, 5);

    static Island Tusk() => new Island(Soil.Crag, seed: 15)
        .Fang(38, heading: 80);

    static Island Stranded() => new Island(Soil.Crag, seed: 18)
        .Cliff(42, 26, height: 5, x: 4, z: 12)
        .Fang(34, x: 24, z: 20, heading: 80)
        .Moor(Wreck.Build(Palette.EnemySail).Turn(x: -9, z: 17).Move(0, 1.5f, 0), x: -6, z: -2, heading: 10)
        .Moor(Lamp.Post(8), x: 10, z: 4);
}
