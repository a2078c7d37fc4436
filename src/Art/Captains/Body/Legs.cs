using System.Numerics;

namespace Art;

/// <summary>Short legs in big boots: they carry the toy and keep it low. Both are drawn where they stand.</summary>
sealed record Legs(Build Build)
{
    /// <summary>Without trousers there is a robe, and only the boots look out.</summary>
    public Color? Trousers { get; init; }

    /// <summary>How far they stand off at the hip, the knee and the hem.</summary>
    public Vector3 Loose { get; init; } = new(0.02f, 0.025f, 0.02f);

    /// <summary>Where on the trunk they end above.</summary>
    public float Waist { get; init; } = 0.3f;

    public Color Boots { get; init; } = Palette.Wood;
    public Color Sole { get; init; } = Palette.WoodDark;
    public Color? Brim { get; init; }
    public Finish Polish { get; init; }
    public float BootHeight { get; init; } = 0.2f;
    public float BootWidth { get; init; } = 1.1f;

    public Shape Make()
    {
        var boots = Boot().Turn(y: 13).Move(Build.Stance, 0, -0.02f).WithMirror();
        return Trousers is { } cloth ? boots + Cloth().Paint(cloth).Shade(0, Build.Legs, 0.22f) : boots;
    }

    Shape Cloth()
    {
        float radius = Build.Hips.Wide * 0.46f;
        Vector3 hip = new(Build.Hips.Wide * 0.46f, Build.Legs + 0.03f, 0), foot = new(Build.Stance, BootHeight - 0.03f, -0.01f), knee = (hip + foot) / 2
            + new Vector3(0.01f, 0, 0.025f);
        float Around(float t) => t < 0.5f ? float.Lerp(radius + Loose.X, radius * 0.82f + Loose.Y, t * 2) : float.Lerp(radius * 0.82f + Loose.Y, radius * 0.7f
            + Loose.Z, t * 2 - 1);
        return Shape.Tube(Curve.Smooth(Build.Sides(5), hip, knee, foot), Around, Build.Sides(9)).WithMirror()
            + Build.Wear(-0.14f, Waist, t => Loose.X - 0.004f - 0.13f * MathF.Pow(1 - t, 3), rows: 4);
    }

    Shape Boot()
    {
        float narrow = Build.Hips.Wide * 0.34f + 0.027f;
        var foot = Shape.Ball(1, Build.Sides(10)).Scale(0.105f * BootWidth, 0.15f, 0.185f)
            .Bend(p => new(p.X * (1 + p.Z * 0.9f), Math.Max(0.03f, p.Y + 0.035f) * (1 - Math.Max(0, p.Z) * 0.6f), p.Z + 0.055f));
        var shaft = Shape.Lathe(Build.Sides(10), new(narrow * 0.98f, 0.06f), new(narrow, BootHeight * 0.6f), new(narrow * 1.12f, BootHeight));
        var brim = Shape.Lathe(Build.Sides(10), new(narrow * 1.1f, -0.035f), new(narrow * 1.12f + 0.022f, -0.03f), new(narrow * 1.14f + 0.024f, 0.02f),
            new(narrow * 1.1f, 0.034f), new(narrow * 0.7f, 0.02f)).Move(0, BootHeight, 0);
        Vector2 Tread(float x, float z) => new(x * BootWidth, z);
        var sole = Shape.Plate(Outline.Mirrored(new(0, 0.268f), Tread(0.075f, 0.24f), Tread(0.128f, 0.15f), Tread(0.1f, 0), Tread(0.095f, -0.1f), new(0, -0.142f)), 0.055f,
            0.008f).Turn(x: 90).Move(0, 0.027f, 0);
        return ((foot + shaft).Paint(Boots).Shade(0, BootHeight, 0.2f) + brim.Paint(Brim ?? Boots.Lighter(0.12f)) + sole.Paint(Sole)).Finish(Polish);
    }
}
