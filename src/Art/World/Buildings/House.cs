using System.Numerics;

namespace Art;

/// <summary>
/// A crooked toy house. Its gable and door look to -z; the origin is the middle of its floor.
/// </summary>
public sealed record House(float Width = 8, float Depth = 10, float Height = 6)
{
    public Color Roof { get; init; } = Palette.EnemySail.Mix(Palette.Action, 0.25f);
    public Color Wall { get; init; } = Palette.Parchment;
    public float Rise { get; init; } = 5.5f;

    /// <summary>Legs so long, for houses over water or on a slope.</summary>
    public float Stilts { get; init; }

    public bool Chimney { get; init; } = true;

    public Shape Build()
    {
        float half = Width / 2, foot = half * 0.88f;
        Vector2[] section = [new(-foot, 0), new(foot, 0), new(half, Height), new(0, Height + Rise - 0.4f), new(-half, Height)];
        var walls = Shape.Plate(section, Depth, 0.15f).PaintBetween(0, Wall.Mix(Palette.WoodLight, 0.35f), Height, Wall);
        return Shape.Join([walls, Timber(), Front(), Covered(), .. Chimney ? [Stack()] : Array.Empty<Shape>(), .. Stilts > 0 ? [Legs()] : Array.Empty<Shape>()]);
    }

    /// <summary>Few and thick beams: corners, and one across each gable.</summary>
    Shape Timber()
    {
        float half = Width / 2, back = Depth / 2;
        var post = Shape.Tube([new(half * 0.88f, -0.2f, -back), new(half, Height, -back)], 0.42f, 4).WithMirror();
        var cross = Shape.Box(Width + 0.7f, 0.7f, 0.8f, 0.1f).Move(0, Height, -back);
        var front = post + cross;
        return (front + front.Turn(y: 180)).Paint(Palette.WoodDark.Lighter(0.1f));
    }

    Shape Front()
    {
        float door = Math.Min(1.15f, Width * 0.14f);
        var leaf = Shape.Plate([new(-door, 0), new(door, 0), new(door, 2.6f), new(0, 3.5f), new(-door, 2.6f)], 0.5f)
            .Move(-Width * 0.16f, 0, -Depth / 2 - 0.1f).Paint(Roof.Darker(0.45f));
        float pane = Math.Min(1.7f, Width * 0.2f);
        var window = Fittings.Window(pane, 1.9f);
        var sides = Enumerable.Range(0, Depth > 8 ? 2 : 1)
            .Select(i => window.Move(0, Height * 0.5f, -Width * 0.47f).Turn(y: 90).Move(0, 0, Depth > 8 ? (i - 0.5f) * Depth * 0.46f : 0));
        var flank = Shape.Join(sides);
        return Shape.Join(leaf, window.Move(Width * 0.24f, Height * 0.45f, -Depth / 2),
            window.Scale(0.8f).Move(0, Height + Rise * 0.32f, -Depth / 2), flank, flank.Turn(y: 180));
    }

    /// <summary>Four broad courses on each side, steeper towards the ridge like a hat, each a little over the one below.</summary>
    Shape Covered()
    {
        const int courses = 4;
        Vector2 Line(float t) => new((Width / 2 + 1.3f) * (1 - t), Height - 1 + (Rise + 1.2f) * MathF.Pow(t, 1.22f));
        var side = Shape.Join(Enumerable.Range(0, courses).Select(i =>
        {
            Vector2 low = Line(Math.Max(0, (i - 0.16f) / courses)), high = Line((i + 1f) / courses),
            along = Vector2.Normalize(high - low), out_ = new(along.Y, -along.X);
            return Shape.Plate([low, low + out_ * 0.75f, high + out_ * 0.3f, high], Depth + 2.2f - i * 0.12f, 0.12f).Paint(Roof.Darker(0.2f - 0.07f * i));
        }));
        var ridge = Shape.Box(0.9f, 0.9f, Depth + 3, 0.2f).Turn(z: 45).Move(0, Height + Rise + 0.35f, 0).Paint(Roof.Darker(0.35f));
        return side.WithMirror() + ridge;
    }

    Shape Stack()
    {
        var shaft = Shape.Box(1.5f, 4.6f, 1.5f, 0.2f).Paint(Palette.WoodLight.Mix(Palette.Iron, 0.3f))
            + Shape.Box(2, 0.8f, 2, 0.2f).Move(0, 2.2f, 0).Paint(Palette.Iron.Lighter(0.15f));
        return shaft.Move(Width * 0.26f, Height + Rise * 0.72f, Depth * 0.22f);
    }

    Shape Legs()
    {
        float x = Width * 0.42f, z = Depth * 0.44f;
        var floor = Shape.Box(Width + 1.6f, 0.8f, Depth + 1.6f, 0.15f).Move(0, -0.3f, 0).Paint(Palette.WoodLight.Darker(0.1f));
        var leg = Shape.Tube([new(x * 1.08f, -Stilts, -z * 1.05f), new(x, -0.2f, -z)], 0.5f, 5).WithMirror();
        var brace = Shape.Tube([new(-x, -Stilts * 0.75f, -z), new(x, -0.8f, -z)], 0.26f, 4);
        var row = leg + brace;
        return floor + (row + row.Turn(y: 180)).Paint(Palette.WoodDark, Palette.Wood);
    }
}
