using System.Numerics;

namespace Art;

/// <summary>
/// A hard toy part: a mesh that is never changed, only answered with a changed copy, so calls chain and shapes can be reused.
/// The world is left-handed: x right, y up, z ahead. Triangles run counter-clockwise when seen from outside.
/// </summary>
public sealed partial class Shape(Vertex[] vertices, int[] triangles)
{
    public static readonly Shape Empty = new([], []);

    public Vertex[] Vertices => vertices;
    public int[] Triangles => triangles;

    public static Shape operator +(Shape a, Shape b) => Join(a, b);

    public static Shape Join(params IEnumerable<Shape> shapes)
    {
        var parts = shapes.ToArray();
        var vertices = new Vertex[parts.Sum(p => p.Vertices.Length)];
        var triangles = new int[parts.Sum(p => p.Triangles.Length)];
        int v = 0, t = 0;
        foreach (var part in parts)
        {
            part.Vertices.CopyTo(vertices, v);
            foreach (int corner in part.Triangles) triangles[t++] = corner + v;
            v += part.Vertices.Length;
        }
        return new(vertices, triangles);
    }

    public Shape Move(Vector3 by) => Change((ref Vertex v) => v.Position += by);
    public Shape Move(float x, float y, float z) => Move(new Vector3(x, y, z));

    /// <summary>Turns around the axes in degrees: first x (bow down), then y (to starboard), then z.</summary>
    public Shape Turn(float x = 0, float y = 0, float z = 0) => Turn(Turned(x, y, z));

    public Shape Turn(Quaternion turn) => Change((ref Vertex v) =>
    {
        v.Position = Vector3.Transform(v.Position, turn);
        v.Normal = Vector3.Transform(v.Normal, turn);
    });

    public Shape Place(Matrix4x4 place) => Change((ref Vertex v) =>
    {
        v.Position = Vector3.Transform(v.Position, place);
        v.Normal = Vector3.TransformNormal(v.Normal, place);
    });

    /// <summary>Stands it up so that its y axis runs along one direction and its face, which looks to -z, towards another.</summary>
    public Shape Aim(Vector3 along, Vector3 face)
    {
        var up = Vector3.Normalize(along);
        var back = -Vector3.Normalize(face - up * Vector3.Dot(face, up));
        var right = Vector3.Cross(up, back);
        return Turn(Quaternion.CreateFromRotationMatrix(new(right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, back.X, back.Y, back.Z, 0, 0, 0, 0, 1)));
    }

    public Shape Scale(float by) => Scale(by, by, by);

    public Shape Scale(float x, float y, float z)
    {
        Vector3 stretch = new(x, y, z), slant = new(1 / x, 1 / y, 1 / z);
        var scaled = Change((ref Vertex v) =>
        {
            v.Position *= stretch;
            v.Normal = Vector3.Normalize(v.Normal * slant);
        });
        return x * y * z < 0 ? scaled.Reversed() : scaled;
    }

    /// <summary>Changes the form freely: bend, taper, twist. Normals are made anew.</summary>
    public Shape Bend(Func<Vector3, Vector3> bend) => Change((ref Vertex v) => v.Position = bend(v.Position)).Smooth();

    /// <summary>The other side of the ship.</summary>
    public Shape Mirror() => Scale(-1, 1, 1);

    public Shape WithMirror() => this + Mirror();

    /// <summary>With a back, for cloth and leaves: a single surface is seen from one side only.</summary>
    public Shape TwoSided() => this + Reversed().Change((ref Vertex v) => v.Normal = -v.Normal);

    public (Vector3 Low, Vector3 High) Bounds()
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (ref readonly var vertex in vertices.AsSpan())
            (low, high) = (Vector3.Min(low, vertex.Position), Vector3.Max(high, vertex.Position));
        return (low, high);
    }

    internal static Quaternion Turned(float x, float y, float z) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    internal delegate void Changer(ref Vertex vertex);

    internal Shape Change(Changer change)
    {
        var changed = vertices.AsSpan().ToArray();
        foreach (ref var vertex in changed.AsSpan()) change(ref vertex);
        return new(changed, triangles);
    }

    Shape Reversed()
    {
        var reversed = triangles.AsSpan().ToArray();
        for (int i = 0; i < reversed.Length; i += 3) (reversed[i], reversed[i + 1]) = (reversed[i + 1], reversed[i]);
        return new(vertices, reversed);
    }
}
