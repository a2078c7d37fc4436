using System.Numerics;

namespace Art;

/// <summary>
/// A captain's proportions, and how finely everything on the figure is made. The figure stands on y = 0 and looks to +z,
/// so its right hand is at +x. Clothes are cut by these measures and fit every body.
/// </summary>
sealed partial record Build
{
    static readonly float[] _heights = [0, 0.36f, 0.7f, 0.92f, 1];

    /// <summary>For portraits: about three times as many triangles.</summary>
    public bool Fine { get; init; }

    /// <summary>Skin lets a little light through, so its shadows stay warm.</summary>
    public static readonly Finish Flesh = new(Gloss: 0.06f, Sheer: 0.6f);

    public Color Skin { get; init; } = Complexions.Sand;

    /// <summary>From the ground to the hips, and from there to the neck.</summary>
    public float Legs { get; init; } = 0.5f;
    public float Torso { get; init; } = 0.6f;

    public Girth Hips { get; init; } = new(0.2f, 0.165f);
    public Girth Waist { get; init; } = new(0.17f, 0.14f, 0.01f);
    public Girth Chest { get; init; } = new(0.215f, 0.17f, 0.02f);
    public Girth Shoulders { get; init; } = new(0.2f, 0.12f);
    public float ArmRadius { get; init; } = 0.058f;
    public float ArmLength { get; init; } = 0.235f;
    public float HandSize { get; init; } = 1;

    /// <summary>Half the way from foot to foot.</summary>
    public float Stance { get; init; } = 0.14f;

    public Vector3 Neck => new(0, Legs + Torso, 0);

    /// <summary>Where the right arm begins; the left lies opposite.</summary>
    public Vector3 Shoulder => new(Shoulders.Wide + 0.01f, Legs + Torso * 0.8f, Shoulders.Ahead);

    public float Cell(float size) => Fine ? size * 0.5f : size;
    public int Sides(int count) => Fine ? count * 2 : count;

    /// <summary>The trunk at a height: 0 at the hips, 1 at the neck.</summary>
    public Girth At(float up)
    {
        Girth[] marks = [Hips, Waist, Chest, Shoulders, new(0.085f, 0.085f)];
        int i = Math.Clamp(Array.FindLastIndex(_heights, h => h <= up), 0, 3);
        Girth Mark(int n) => marks[Math.Clamp(n, 0, 4)];
        return Girth.Between(Mark(i - 1), Mark(i), Mark(i + 1), Mark(i + 2), Math.Clamp((up - _heights[i]) / (_heights[i + 1] - _heights[i]), -0.2f, 1));
    }
}
