using System.Numerics;

namespace Art;

/// <summary>Thick brows, carved and not drawn: half of every expression.</summary>
sealed record Brows
{
    public Color Color { get; init; } = Palette.WoodDark;
    public float Height { get; init; } = 0.425f;
    public float Apart { get; init; } = 0.05f;
    public float Wide { get; init; } = 0.14f;
    public float Thick { get; init; } = 0.02f;

    /// <summary>Pulls the inner ends down, or up when negative.</summary>
    public float Anger { get; init; }
    public float Arch { get; init; } = 0.025f;

    /// <summary>Lifts the one over the right eye: doubt, mischief.</summary>
    public float Raised { get; init; }

    public Shape Draw(Skin skin, Build build) => One(skin, build, 1, Raised) + One(skin, build, -1, 0);

    Shape One(Skin skin, Build build, int side, float raised)
    {
        var line = Enumerable.Range(0, 7).Select(i => i / 6f).Select(t => new Vector2(side * (Apart + Wide * t),
            Height + raised + Arch * MathF.Sin(MathF.PI * (0.15f + 0.8f * t)) + Anger * 0.09f * (t - 0.6f)));
        return Shape.Tube(skin.Along(line, Thick * 0.35f), t => Thick * (t < 0.2f ? 0.5f + 2.5f * t : 1.17f - 0.95f * t), build.Sides(5)).Paint(Color);
    }
}
