namespace Art;

/// <summary>
/// A small language for coasts. First the land from large to small, then what stands and grows on it:
/// <code>new Island(Soil.Meadow).Beach(70, 50).Cliff(40, 30, height: 22).Stack(16, x: 40).Put(new House(), x: -12).Grow(Pine.Tree, 9)</code>
/// Things find the ground by themselves. Sizes are whole widths in metres, turns are in degrees.
/// </summary>
public sealed partial class Island(Soil soil, int seed = 1)
{
    readonly Random _chance = new(seed);
    readonly List<Model> _parts = [];
    readonly List<Shape> _things = [];

    /// <summary>The size of the land's triangles, for what is looked at from near. By itself it follows the size of the island.</summary>
    public float Grain { get; init; }

    /// <summary>Ready to be placed on a map, as often as one likes.</summary>
    public Model Make(string name = "island")
    {
        var model = new Model(name, Shape.Join([Painted(), .. _things]));
        foreach (var part in _parts) model.Add(part);
        return model.Shaded();
    }

    float Any(float low, float high) => low + (high - low) * _chance.NextSingle();
}
