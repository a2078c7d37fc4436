using System.Collections;
using System.Numerics;

namespace Art;

/// <summary>
/// A part of a toy: its shape, the point on its parent around which it turns, and the parts that sit on it.
/// Braces add parts, so a model reads like the thing it is.
/// </summary>
public sealed class Model(string name, Shape? shape = null) : IEnumerable<Model>
{
    readonly List<Model> _parts = [];

    public string Name => name;
    public Shape Shape { get; private set; } = shape ?? Shape.Empty;

    /// <summary>Where its own origin, the pivot, lies on the parent.</summary>
    public Vector3 At { get; set; }

    /// <summary>How it is turned on its parent at rest.</summary>
    public Quaternion Turn { get; set; } = Quaternion.Identity;

    /// <summary>For points on which the game puts things that must look larger than they are, such as captains.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>What it counts as when a ship is dressed anew.</summary>
    public Zone Zone { get; set; }

    /// <summary>Rides the waves with all that sits on it.</summary>
    public bool IsAfloat { get; init; }

    /// <summary>Takes another part's place in some skins. In photographs and from afar it is left out.</summary>
    public bool IsVariant { get; init; }

    /// <summary>Makes room for something that the game puts there. From afar, where all is one shape that can't, it is left out.</summary>
    public bool GivesWay { get; set; }

    public IReadOnlyList<Model> Parts => _parts;

    public void Add(Model part) => _parts.Add(part);

    /// <summary>In degrees; what looks to +z is lifted upwards.</summary>
    public Model Placed(Vector3 at, float heading = 0, float lift = 0)
    {
        (At, Turn) = (at, Shape.Turned(-lift, heading, 0));
        return this;
    }

    /// <summary>Every part with its place on the whole, parents first.</summary>
    public IEnumerable<(Model Part, Matrix4x4 Place)> All(Matrix4x4? parent = null)
    {
        var place = Matrix4x4.CreateFromQuaternion(Turn) * Matrix4x4.CreateTranslation(At) * (parent ?? Matrix4x4.Identity);
        yield return (this, place);
        foreach (var part in _parts)
            foreach (var below in part.All(place)) yield return below;
    }

    /// <summary>All parts as one shape, as they stand at rest.</summary>
    public Shape Whole() => Shape.Join(All().Select(p => p.Part.Shape.Place(p.Place)));

    /// <summary>The last step of each model: darkens what lies in corners and under decks.</summary>
    public Model Shaded()
    {
        var all = All().ToArray();
        var occlusion = new Occlusion(all.Select(p => (p.Part.Shape, p.Place)));
        Parallel.ForEach(all, p => p.Part.Shape = occlusion.Shade(p.Part.Shape, p.Place));
        return this;
    }

    public IEnumerator<Model> GetEnumerator() => _parts.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
