using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>Every face for itself, as if cut with a knife.</summary>
    public Shape Flat() => Smooth(0);

    /// <summary>Rounds all edges that are blunter than the crease (in degrees) and keeps the sharper ones.</summary>
    public Shape Smooth(float crease = 42)
    {
        int corners = triangles.Length;
        var faces = FaceNormals();
        var angles = Angles();
        var places = Places(out int count);
        var (first, around) = CornersByPlace(places, count);
        float blunt = crease <= 0 ? 2 : MathF.Cos(float.DegreesToRadians(crease));

        var made = new Dictionary<(int Vertex, int X, int Y, int Z), int>(corners);
        var result = new List<Vertex>(corners);
        var renumbered = new int[corners];
        for (int corner = 0; corner < corners; corner++)
        {
            Vector3 own = faces[corner / 3], unit = Vector3.Normalize(own), sum = own * angles[corner];
            int place = places[triangles[corner]];
            for (int i = first[place]; i < first[place + 1]; i++)
            {
                var other = faces[around[i] / 3];
                if (around[i] != corner && Vector3.Dot(unit, Vector3.Normalize(other)) >= blunt) sum += other * angles[around[i]];
            }
            var normal = sum.LengthSquared() > 0 ? Vector3.Normalize(sum) : Vector3.UnitY;
            var key = (triangles[corner], (int)(normal.X * 100), (int)(normal.Y * 100), (int)(normal.Z * 100));
            if (!made.TryGetValue(key, out int index))
            {
                made[key] = index = result.Count;
                result.Add(vertices[triangles[corner]] with { Normal = normal });
            }
            renumbered[corner] = index;
        }
        return new(result.ToArray(), renumbered);
    }

    /// <summary>Longer for larger faces, so that they keep flat beside a narrow bevel.</summary>
    Vector3[] FaceNormals()
    {
        var normals = new Vector3[triangles.Length / 3];
        for (int i = 0; i < normals.Length; i++)
        {
            var a = vertices[triangles[i * 3]].Position;
            normals[i] = Vector3.Cross(vertices[triangles[i * 3 + 2]].Position - a, vertices[triangles[i * 3 + 1]].Position - a);
        }
        return normals;
    }

    /// <summary>Weighs a face by its angle at the corner: so it does not matter along which diagonal a square was cut.</summary>
    float[] Angles()
    {
        var angles = new float[triangles.Length];
        for (int i = 0; i < angles.Length; i++)
        {
            int face = i / 3 * 3;
            var at = vertices[triangles[i]].Position;
            Vector3 a = vertices[triangles[face + (i + 1) % 3]].Position - at, b = vertices[triangles[face + (i + 2) % 3]].Position - at;
            angles[i] = MathF.Atan2(Vector3.Cross(a, b).Length(), Vector3.Dot(a, b)) + 1e-4f;
        }
        return angles;
    }

    /// <summary>Gives vertices at one place one number, whatever their colours.</summary>
    int[] Places(out int count)
    {
        var known = new Dictionary<(int, int, int), int>(vertices.Length);
        var places = new int[vertices.Length];
        for (int i = 0; i < places.Length; i++)
        {
            var p = vertices[i].Position * 500;
            var key = ((int)MathF.Round(p.X), (int)MathF.Round(p.Y), (int)MathF.Round(p.Z));
            if (!known.TryGetValue(key, out places[i])) known[key] = places[i] = known.Count;
        }
        count = known.Count;
        return places;
    }

    (int[] First, int[] Around) CornersByPlace(int[] places, int count)
    {
        var first = new int[count + 1];
        foreach (int corner in triangles) first[places[corner] + 1]++;
        for (int i = 0; i < count; i++) first[i + 1] += first[i];
        var next = first[..count];
        var around = new int[triangles.Length];
        for (int corner = 0; corner < triangles.Length; corner++) around[next[places[triangles[corner]]]++] = corner;
        return (first, around);
    }
}
