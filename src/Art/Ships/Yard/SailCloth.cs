using System.Numerics;

namespace Art;

/// <summary>Makes a sail of a cloth of any cut: its team's colour, a cream border, an emblem, a rope around it.</summary>
public sealed record SailCloth(Cloth Cloth)
{
    public Team Team { get; init; }

    /// <summary>Figures by turns in cream and in the colour of the sail.</summary>
    public Vector2[][] Emblem { get; init; } = [];
    public Vector2 EmblemAt { get; init; } = new(0.5f, 0.48f);
    public float EmblemWidth { get; init; } = 0.6f;

    /// <summary>Where on the map a humble ship's sail was mended.</summary>
    public Vector2? Patch { get; init; }

    /// <summary>Which places on the cloth's map are cream.</summary>
    public Func<Vector2, bool> Border { get; init; } = p => p.Y < 0.16f;

    public Shape Sew()
    {
        Color field = Palette.Sail(Team), cream = Palette.Parchment;
        float belly = Cloth.Belly.Length();
        // Brighter where the wind fills it.
        var sewn = Cloth.Sew(p => Border(p) ? cream : field)
            .Paint(v => v.Color.Mix(Palette.Foam, 0.2f * Math.Clamp(Vector3.Dot(v.Position - Cloth.UpperLeft, Cloth.Belly) / (belly * belly), 0, 1)));
        var figures = Emblem.Select((figure, i) => Cloth.Lay(figure, EmblemAt, EmblemWidth, i % 2 == 0 ? cream : field, 0.1f + 0.05f * i));
        var patches = Patch is { } at ? [Cloth.Lay(Emblems.Patch, at, 0.15f, Palette.Rope)] : Array.Empty<Shape>();
        return Shape.Join([sewn, Cloth.Hem(0.16f, Palette.Rope), .. figures, .. patches]);
    }
}
