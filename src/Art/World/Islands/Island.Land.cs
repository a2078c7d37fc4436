namespace Art;

/// <summary>The forms of the land. Each is a large block with a middle and a few small ones, so no cliff looks like a box.</summary>
partial class Island
{
    Clay Land => field ??= new() { Soft = 2.2f, Dent = soil.Rough > 0 ? p => soil.Rough * Weathered(p) : null };

    /// <summary>Sand that rises gently out of the water.</summary>
    public Island Beach(float width, float depth, float x = 0, float z = 0, float turn = 0, float height = 3.4f)
    {
        Land.Add(Lump.Ellipsoid(width / 2, height + 4, depth / 2).Turn(y: turn).Move(x, -4, z), 6);
        return this;
    }

    /// <summary>A table of rock with steps at its sides.</summary>
    public Island Cliff(float width, float depth, float height, float x = 0, float z = 0, float turn = 0)
    {
        Block(width, height, depth, x, z, turn);
        float side = Any(0, 360);
        for (int i = 0; i < 5; i++)
        {
            // Around the foot, each lower and smaller than the one before.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(side + i * 74 + Any(-14, 14)));
            float share = 0.62f - i * 0.09f, tall = height * (0.78f - i * 0.13f);
            Block(width * share, tall, depth * share, x + sin * width * 0.46f, z + cos * depth * 0.46f, turn + Any(-40, 40));
        }
        return this;
    }

    /// <summary>A lone tooth of rock, thickest over its waist, leaning a little.</summary>
    public Island Stack(float height, float x = 0, float z = 0, float width = 0, float lean = 6)
    {
        if (width == 0) width = height * 0.42f;
        float turn = Any(0, 90);
        Land.Add(Lump.Box(width * 0.82f, height * 0.62f + 8, width * 0.78f, width * 0.14f).Turn(y: turn, z: lean).Move(x, height * 0.31f - 4, z), 1.2f);
        Land.Add(Lump.Box(width, height * 0.48f, width * 0.9f, width * 0.14f).Turn(y: turn + 28, z: lean).Move(x - lean * height * 0.008f, height * 0.76f, z), 1.2f);
        Land.Add(Lump.Box(width * 0.7f, height * 0.34f + 6, width * 0.6f, width * 0.1f)
            .Turn(y: turn + 50, z: -lean).Move(x + width * 0.62f, height * 0.17f - 3, z + width * 0.2f), 1.2f);
        return this;
    }

    /// <summary>A fang that bends towards its heading as it rises, with a smaller one at its foot.</summary>
    public Island Fang(float height, float x = 0, float z = 0, float width = 0, float heading = 0)
    {
        if (width == 0) width = height * 0.46f;
        Horn(height, width, heading, x, z);
        float side = heading + Any(50, 130);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(side));
        Horn(height * 0.46f, width * 0.6f, heading + Any(-30, 30), x + sin * width * 0.72f, z + cos * width * 0.72f);
        return this;
    }

    void Horn(float height, float width, float heading, float x, float z)
    {
        float turn = Any(0, 90);
        for (int i = 0; i < 5; i++)
        {
            float t = i / 4f, size = width * (1 - 0.72f * t), out_ = height * 0.34f * t * t;
            Land.Add(Lump.Box(size, height * 0.4f + (i == 0 ? 8 : 0), size * 0.86f, size * 0.12f)
                .Turn(y: turn + i * 31).Turn(x: 38 * t).Move(0, height * (0.08f + 0.8f * t) - (i == 0 ? 4 : 0), out_)
                .Turn(y: heading).Move(x, 0, z), 1);
        }
    }

    /// <summary>A gate of rock, heavier on its left foot. From 52 m of span and 66 m of height the tallest ship sails through under full canvas.</summary>
    public Island Arch(float span, float height, float x = 0, float z = 0, float heading = 0, float thick = 0)
    {
        if (thick == 0) thick = span * 0.4f;
        const int blocks = 9;
        foreach (int side in (int[])[-1, 1])
        {
            float wide = side < 0 ? thick * 1.35f : thick, tall = height * (side < 0 ? 0.66f : 0.55f);
            Land.Add(Lump.Box(wide, tall + 8, wide * 0.95f, wide * 0.14f).Turn(y: side * 14, z: side * 5)
                .Move(side * (span + thick) / 2, tall / 2 - 4, 0).Turn(y: heading).Move(x, 0, z), 1.5f);
        }
        for (int i = 0; i < blocks; i++)
        {
            float t = i / (blocks - 1f), size = thick * (1.25f - 0.75f * t + 0.35f * t * t) * Any(0.9f, 1.12f);
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.02f + 0.96f * t));
            float slant = float.RadiansToDegrees(MathF.Atan2(cos * height, sin * (span + thick) / 2));
            Land.Add(Lump.Box(height * 0.34f, size, size * 0.95f, size * 0.14f).Turn(x: Any(-14, 14)).Turn(z: slant)
                .Move(-cos * (span + thick) / 2, MathF.Pow(sin, 0.8f) * (height + thick * 0.4f) - 2, size * Any(-0.08f, 0.08f))
                    .Turn(y: heading).Move(x, 0, z), 1.5f);
        }
        return this;
    }

    /// <summary>A mountain with a hollow top: flat at the foot and steeper as it rises.</summary>
    public Island Cone(float width, float height, float crater, float x = 0, float z = 0)
    {
        Land.Add(Lump.Limb(new(x, -width * 0.2f, z), new(x, height * 0.36f, z), width * 0.44f, width * 0.2f), width * 0.1f);
        Land.Add(Lump.Limb(new(x, 0, z), new(x, height - crater, z), width * 0.27f, crater * 1.25f), width * 0.12f);
        for (int i = 0; i < 11; i++)
        {
            // Ridges run down between the valleys, each to its own length.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11 + Any(-0.15f, 0.15f));
            float far = width * Any(0.3f, 0.44f), low = height * Any(0.02f, 0.12f);
            Land.Add(Lump.Limb(new(x + sin * crater, height - crater * 0.8f, z + cos * crater),
                new(x + sin * far, low, z + cos * far), crater * 0.36f, crater * Any(0.5f, 0.8f)), 7);
        }
        Land.Cut(Lump.Ellipsoid(crater, crater * 1.5f, crater).Move(x, height + crater * 0.25f, z), crater * 0.3f);
        return this;
    }

    /// <summary>Any lump more, for a landmark that has no second.</summary>
    public Island Mold(Action<Clay> hand)
    {
        hand(Land);
        return this;
    }

    void Block(float width, float height, float depth, float x, float z, float turn) =>
        Land.Add(Lump.Box(width, height + 8, depth, Math.Min(3, width * 0.14f)).Turn(y: turn).Move(x, height / 2 - 4, z));
}
