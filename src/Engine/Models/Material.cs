using System.Text.Json;

namespace Engine;

/// <summary>How a surface is painted over. Light and shade of the old paint remain: three tones take the place of its dark, middle and light ones.</summary>
public sealed record Material
{
    static Dictionary<string, Material>? _known;

    public Color Dark { get; init; }
    public Color Middle { get; init; }
    public Color Light { get; init; }

    /// <summary>How much of the new tones is seen, 0 to 1.</summary>
    public float Cover { get; init; }

    /// <summary>Leaves brass, lamps and beaks as they are.</summary>
    public bool KeepsGold { get; init; } = true;

    /// <summary>Added to that of the surface, 0 to 1.</summary>
    public float Gloss { get; init; }

    /// <summary>Covers nothing above this height, in the ship's own measure: a coating ends at her waterline.</summary>
    public float Top { get; init; } = 1000;

    /// <summary>Below 1 one sees through it.</summary>
    public float Opacity { get; init; } = 1;

    /// <summary>Light along its edges, which is seen on what is see-through too.</summary>
    public float Rim { get; init; }

    /// <summary>By its path in the packed art; nothing for an unknown one.</summary>
    public static Material? Find(string path)
    {
        if (_known == null)
        {
            using var file = Pack.Open(Pack.Materials);
            _known = file == null ? [] : JsonSerializer.Deserialize<Dictionary<string, Material>>(file)!;
        }
        return _known.GetValueOrDefault(path);
    }
}
