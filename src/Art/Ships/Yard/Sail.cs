using System.Numerics;

namespace Art;

/// <summary>A square sail on its yard. The part's origin is the middle of the yard, so turning the part braces the sail.</summary>
public sealed record Sail(float Top, float Bottom, float Drop, float Belly)
{
    public Team Team { get; init; }

    /// <summary>In cream on the middle of the sail; its width is a share of the sail's.</summary>
    public Vector2[][] Emblem { get; init; } = [];
    public float EmblemWidth { get; init; } = 0.6f;
    public int Panels { get; init; } = 3;

    /// <summary>The starboard end of the yard is hoisted higher than the other, by so much.</summary>
    public float Slant { get; init; }

    /// <summary>Moves each place of the cloth, by its map: tongues, scallops, round cheeks.</summary>
    public Func<float, float, Vector3>? Cut { get; init; }

    /// <summary>Where on the sail a humble ship was mended: (0, 0) is its lower left corner, (1, 1) the upper right.</summary>
    public Vector2? Patch { get; init; }

    public Model Rig(string name, Vector3 at)
    {
        var cloth = new Cloth
        {
            UpperLeft = new(-Top / 2, -0.3f - Slant / 2, 0.5f), UpperRight = new(Top / 2, -0.3f + Slant / 2, 0.5f),
            LowerLeft = new(-Bottom / 2, -Drop, 0.8f), LowerRight = new(Bottom / 2, -Drop, 0.8f),
            Belly = new(0, 0.1f * Belly, Belly), Arch = Drop * 0.16f, Panels = Panels, Cut = Cut,
        };
        var canvas = new SailCloth(cloth) { Team = Team, Emblem = Emblem, EmblemWidth = EmblemWidth, Patch = Patch };
        var yard = Mast.Yard(float.Hypot(Top, Slant) * 1.12f, 0.55f).Turn(z: float.RadiansToDegrees(MathF.Atan2(Slant, Top)));
        return new(name, canvas.Sew() + yard) { At = at };
    }
}
