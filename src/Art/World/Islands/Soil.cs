namespace Art;

/// <summary>What an island is made of: its colours from the top down.</summary>
/// <param name="Turf">On all that lies flat.</param>
/// <param name="Rock">The steep sides, and the lighter layer that runs through them.</param>
/// <param name="Shore">Just over the water.</param>
public sealed record Soil(Color Turf, Color Rock, Color Layer, Color Shore)
{
    /// <summary>How flat a place must be for turf, from 0 to 1.</summary>
    public float Flat { get; init; } = 0.6f;

    /// <summary>How high the shore reaches, in metres.</summary>
    public float Strand { get; init; } = 2.6f;

    /// <summary>Patches in the turf.</summary>
    public Color Bloom { get; init; } = Palette.Gold;

    /// <summary>How deeply the weather has worked it: 0 leaves it as if cut.</summary>
    public float Rough { get; init; } = 1;

    /// <summary>How steeply the layers run.</summary>
    public float Tilt { get; init; }

    static readonly Color _sandstone = Palette.WoodLight.Mix(Palette.Iron, 0.3f), _slate = Palette.Iron.Mix(Palette.SeaMiddle, 0.25f);

    public static readonly Soil
        Meadow = new(Palette.Confirm.Mix(Palette.SeaBright, 0.2f).Lighter(0.1f), _sandstone, _sandstone.Lighter(0.4f), Palette.ParchmentShade),
        Jungle = new(Palette.Confirm.Mix(Palette.SeaMiddle, 0.3f), Palette.Wood.Mix(Palette.Ink, 0.35f),
            Palette.Wood.Mix(Palette.EnemySail, 0.15f), Palette.Rope.Mix(Palette.Action, 0.15f)),
        Crag = new(Palette.Confirm.Mix(Palette.Iron, 0.45f), _slate.Lighter(0.12f), _slate.Lighter(0.24f),
            _slate.Darker(0.15f)) { Flat = 0.66f, Strand = 1.6f, Tilt = 0.45f, Rough = 0.7f },
        Cinder = new(Palette.WoodDark.Mix(Palette.Ink, 0.35f), Palette.WoodDark.Mix(Palette.Ink, 0.5f), Palette.WoodDark.Mix(Palette.EnemySail, 0.1f)
            .Darker(0.1f), Palette.WoodDark.Mix(Palette.Ink, 0.6f)) { Flat = 0.8f, Tilt = 0.25f, Rough = 0.45f },
        Ice = new(Palette.Foam, Palette.Sky.Mix(Palette.Foam, 0.52f), Palette.Sky.Mix(Palette.Foam, 0.64f),
            Palette.SeaShallow.Mix(Palette.Foam, 0.3f)) { Flat = 0.5f, Strand = 1.3f, Bloom = Palette.Foam.Mix(Palette.Sky, 0.12f), Rough = 0, Tilt = 0.5f };
}
