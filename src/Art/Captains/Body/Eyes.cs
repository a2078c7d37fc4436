using System.Numerics;

namespace Art;

/// <summary>Large eyes with lids that tell the mood. Sizes are metres, halves of the whole.</summary>
sealed record Eyes
{
    public float Apart { get; init; } = 0.118f;
    public float Height { get; init; } = 0.3f;
    public float Wide { get; init; } = 0.078f;
    public float Tall { get; init; } = 0.094f;
    public Color Iris { get; init; } = Palette.SeaMiddle;

    /// <summary>How much the upper lid covers: 0 wide awake, 0.5 sleepy.</summary>
    public float Lid { get; init; } = 0.1f;

    /// <summary>Tilts the lid: positive is angry, negative is sad.</summary>
    public float Anger { get; init; }

    /// <summary>The cheek lifts the lower lid, as in a true smile.</summary>
    public float Cheer { get; init; }

    /// <summary>Where it looks, from -1 to 1 to its right and up.</summary>
    public Vector2 Gaze { get; init; }

    /// <summary>How thick the upper lashes are.</summary>
    public float Lash { get; init; } = 0.011f;

    /// <summary>Drawn-out lashes at the outer corner.</summary>
    public float Wing { get; init; }

    /// <summary>How far they stand out of the face: more where a mask is worn.</summary>
    public float Lift { get; init; }

    public Shape Open(Skin skin, Build build) => new Eye(this, skin, build, 1).Open() + new Eye(this, skin, build, -1).Open();

    /// <summary>Lids that cover both eyes, for blinking.</summary>
    public Shape Closed(Skin skin, Build build) => new Eye(this, skin, build, 1).Closed() + new Eye(this, skin, build, -1).Closed();
}
