using System.Numerics;

namespace Art;

public static class Tail
{
    /// <summary>In rings of two colours, from the root at the start of the path; the radius runs from 0 (root) to 1 (tip).</summary>
    public static Shape Ringed(Vector3[] path, Func<float, float> radius, Color one, Color other, int ring = 2) =>
        Shape.Join(Enumerable.Range(0, (path.Length - 1) / ring).Select(i =>
        {
            float from = i * ring / (path.Length - 1f), length = ring / (path.Length - 1f);
            return Shape.Tube(path[(i * ring)..(i * ring + ring + 1)], t => radius(from + t * length), 8).Paint(i % 2 == 0 ? one : other);
        }));
}
