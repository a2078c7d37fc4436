using System.Numerics;
using System.Text.Json;

namespace Engine;

/// <summary>The light of a scene. Sun and sky together give a little more than 1, so that paint in full light looks as it was mixed.</summary>
public sealed record Weather
{
    public static readonly Weather Fair = new();

    static Dictionary<string, Weather>? _known;

    /// <summary>Towards the sun.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(-0.5f, 0.62f, -0.6f));

    public Vector3 SunLight { get; init; } = new(1.62f, 1.22f, 0.76f);
    public Vector3 SkyLight { get; init; } = new(0.32f, 0.43f, 0.80f);

    /// <summary>Turquoise, from the sea below.</summary>
    public Vector3 Bounce { get; init; } = new(0.16f, 0.28f, 0.28f);

    public Color Top { get; init; } = Palette.Sky;
    public Color Horizon { get; init; } = Palette.Horizon;

    /// <summary>What the day makes of all that is painted and takes no light: sea, clouds, the pale band over the horizon. At 1 they are as mixed.</summary>
    public Vector3 Mood { get; init; } = Vector3.One;

    /// <summary>At this distance two thirds of a thing are lost in the haze.</summary>
    public float Sight { get; init; } = 1700;

    /// <summary>0 a mirror, 1 a fresh breeze, 1.6 a storm.</summary>
    public float Swell { get; init; } = 1;

    /// <summary>Another number, other clouds.</summary>
    public int Clouds { get; init; } = 1;

    /// <summary>Path of the painted clouds; without it the sky is bare.</summary>
    public string? Sky { get; init; } = "Skies/Fair";

    /// <summary>Of a battle map, by the name of its art, or "HarbourDay" and "HarbourNight". Fair for an unknown one.</summary>
    public static Weather Of(string place)
    {
        if (_known == null)
        {
            using var file = Pack.Open(Pack.Weathers);
            _known = file == null ? [] : JsonSerializer.Deserialize<Dictionary<string, Weather>>(file, Pack.Readable)!;
        }
        return _known.GetValueOrDefault(place, Fair);
    }

    /// <summary>The house's light: a warm sun from the upper left behind the camera.</summary>
    public static Weather Behind(View view)
    {
        var ahead = Vector3.Normalize((view.Target - view.Eye) with { Y = 0 });
        var right = new Vector3(ahead.Z, 0, -ahead.X);
        return new() { Sun = Vector3.Normalize(-0.62f * ahead - 0.55f * right + 0.62f * Vector3.UnitY) };
    }
}
