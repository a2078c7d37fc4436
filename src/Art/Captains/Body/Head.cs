using System.Numerics;

namespace Art;

/// <summary>A head on its neck joint, which is the origin. Everything worn on it is cut by <see cref="Cap"/>.</summary>
sealed record Head(Build Build)
{
    public static readonly Vector3 Skull = new(0, 0.35f, -0.01f), Size = new(0.3f, 0.3f, 0.285f);

    public Eyes Eyes { get; init; } = new();
    public Brows Brows { get; init; } = new();
    public Mouth Mouth { get; init; } = new();

    /// <summary>-0.03 is a child's or a thin face, 0.05 a nutcracker's.</summary>
    public float Jaw { get; init; }
    public float Chin { get; init; } = 0.062f;
    public Vector3 Nose { get; init; } = new(0.04f, 0.036f, 0.045f);

    /// <summary>How strongly nose and cheeks glow.</summary>
    public float Blush { get; init; } = 0.3f;
    public bool Ears { get; init; } = true;

    /// <summary>The rim of a cap of hair, as for <see cref="Cap"/>. The scalp under it is left out.</summary>
    public Func<float, float>? Hairline { get; init; }
    public Color Hair { get; init; } = Palette.WoodDark;
    public float HairThick { get; init; } = 0.03f;

    Clay Bare => new Clay { Soft = 0.09f }
        .Add(Lump.Ellipsoid(Size.X, Size.Y, Size.Z).Move(Skull.X, Skull.Y, Skull.Z).Paint(Build.Skin, Build.Flesh))
        .Add(Lump.Ellipsoid(0.225f + Jaw, 0.18f, 0.205f).Move(0, 0.18f, 0.03f).Paint(Build.Skin, Build.Flesh))
        .AddPair(Lump.Ellipsoid(0.09f, 0.08f, 0.07f).Move(0.135f + Jaw * 0.5f, 0.185f, 0.155f).Paint(Build.Skin, Build.Flesh))
        .Add(Lump.Ellipsoid(Chin + Jaw * 0.6f, Chin * 0.85f, Chin).Move(0, 0.055f, 0.155f).Paint(Build.Skin, Build.Flesh));

    public Skin Front => new(Bare, Build.Fine ? 0.018f : 0.045f);

    public Shape Make()
    {
        var rosy = Build.Skin.Mix(Palette.Warn, Blush);
        var clay = Bare
            .Add(Lump.Limb(new(0, 0.1f, -0.03f), new(0, -0.07f, -0.02f), 0.08f, 0.085f).Paint(Build.Skin.Darker(0.08f), Build.Flesh), 0.03f)
            .StainPair(Lump.Ellipsoid(0.062f, 0.045f, 0.1f).Move(0.175f, 0.185f, 0.2f).Paint(Build.Skin.Mix(rosy, 0.8f), Build.Flesh), 0.12f)
            .Add(Lump.Ellipsoid(Nose.X, Nose.Y, Nose.Z).Move(0, 0.218f, 0.262f).Paint(Build.Skin.Mix(rosy, 0.75f), Build.Flesh), 0.035f);
        if (Ears) clay.AddPair(Lump.Ellipsoid(0.03f, 0.062f, 0.045f).Turn(y: -20).Move(0.298f, 0.265f, -0.02f).Paint(Build.Skin.Mix(rosy, 0.5f), Build.Flesh), 0.02f);
        var front = Front;
        var skull = clay.Mold(Build.Cell(0.04f)).Paint(WarmBelow);
        if (Hairline is { } line) skull = WithoutScalp(skull, line) + Cap(line, HairThick).Paint(Hair.Darker(0.15f), Hair);
        return Shape.Join(skull, Brows.Draw(front, Build), Mouth.Draw(front), Eyes.Open(front, Build));
    }

    /// <summary>Closed lids. They wait inside the skull, turned to the back, and come round to the front for a blink.</summary>
    public Model Lids()
    {
        var pivot = new Vector3(0, Eyes.Height, 0.05f);
        return new Model("lids", Eyes.Closed(Front, Build).Move(-pivot)) { At = pivot, Turn = Shape.Turned(0, 180, 0) };
    }

    /// <summary>What turns away from the sky would go grey: painters of figures lay a warm red there.</summary>
    static Color WarmBelow(Vertex v) => v.Color.Mix(v.Color.Mix(Palette.Warn, 0.55f), 0.5f * Math.Clamp(0.25f - v.Normal.Y, 0, 1));

    static Shape WithoutScalp(Shape skull, Func<float, float> line)
    {
        bool Covered(int corner)
        {
            var at = skull.Vertices[corner].Position;
            return at.Y > line(MathF.Abs(float.RadiansToDegrees(MathF.Atan2(at.X, at.Z - Skull.Z)))) + 0.03f;
        }
        return new(skull.Vertices, skull.Triangles.Chunk(3).Where(t => !t.All(Covered)).SelectMany(t => t).ToArray());
    }

    /// <summary>
    /// A skin over the skull: hair, hoods, helmets. The rim tells its lowest height for each direction in degrees:
    /// 0 is the brow, 90 an ear, 180 the nape.
    /// </summary>
    public Shape Cap(Func<float, float> rim, float loose, float thick = 0.03f, int sides = 16, int rows = 5)
    {
        (sides, rows) = (Build.Sides(sides), Build.Sides(rows));
        return Shape.Grid(sides, rows + 1, (column, row) =>
        {
            float angle = column % sides * 360f / sides, lowest = Latitude(rim(180 - MathF.Abs(180 - angle)), loose);
            return On(angle, float.Lerp(lowest, MathF.PI / 2, Math.Max(0, row - 1f) / rows), loose - (row == 0 ? thick : 0));
        }, (_, row) => row == 1 ? 0.4f : 0, crease: 50);
    }

    /// <summary>A soft rim through four heights: over the brow, at the temple, at the ear and at the nape.</summary>
    public static Func<float, float> Rim(float brow, float temple, float ear, float nape) => away =>
    {
        float Soft(float low, float high, float from, float to) => float.Lerp(low, high, 0.5f - 0.5f * MathF.Cos(MathF.PI * Math.Clamp((away - from) / (to - from), 0, 1)));
        return away < 62 ? Soft(brow, temple, 30, 62) : away < 100 ? Soft(temple, ear, 62, 100) : Soft(ear, nape, 100, 150);
    };

    /// <summary>A strap or scarf around the skull between two heights; the slope lifts it in front and lowers it behind.</summary>
    public Shape Band(float low, float high, float loose, float slope = 0, float thick = 0.03f)
    {
        int sides = Build.Sides(16);
        return Shape.Grid(sides, 3, (column, row) =>
        {
            float angle = column % sides * 360f / sides, lean = slope * MathF.Cos(float.DegreesToRadians(angle));
            return On(angle, Latitude((row < 2 ? low : high) + lean, loose), loose - (row is 0 or 3 ? thick : 0));
        }, (_, row) => row is 1 or 2 ? 0.5f : 0, crease: 50);
    }

    /// <summary>A round patch on what is worn over the skull.</summary>
    public Shape Spot(float angle, float height, float loose, Color colour, float radius = 0.03f)
    {
        var at = On(angle, Latitude(height, loose), loose);
        return Shape.Lathe(Build.Sides(7), new(radius, -0.01f), new(radius * 0.8f, 0.005f), new(0, 0.007f)).Paint(colour).Aim(at - Skull, new(0.1f, 1, 0)).Move(at);
    }

    static float Latitude(float height, float loose) => MathF.Asin(Math.Clamp((height - Skull.Y) / (Size.Y + loose), -1, 1));

    /// <summary>A place on the skull; below the ears it hangs straight down instead of following the skull inwards.</summary>
    static Vector3 On(float angle, float latitude, float loose)
    {
        float round = latitude > 0 ? MathF.Cos(latitude) : 1 - 0.3f * latitude * latitude;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return Skull + (Size + new Vector3(loose)) * new Vector3(-sin * round, MathF.Sin(latitude), cos * round);
    }
}
