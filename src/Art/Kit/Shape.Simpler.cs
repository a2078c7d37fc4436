using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>How far the surface may move, and how small a piece may be, in shares of the smallest detail.</summary>
    const float Moves = 0.23f, Stays = 0.5f;

    /// <summary>
    /// The same seen from afar, without details smaller than this: corners are drawn together and small pieces disappear, but
    /// colours and creases stay apart.
    /// </summary>
    public Shape Simpler(float detail)
    {
        var places = Places(out int count);
        var (leader, at) = new Merger(this, places, count).Merge(detail * Moves);
        var pieces = Pieces();
        var extents = vertices.Zip(pieces).GroupBy(v => v.Second, v => v.First.Position)
            .ToDictionary(piece => piece.Key, piece => Vector3.Distance(piece.Aggregate(Vector3.Min), piece.Aggregate(Vector3.Max)));

        // What lies on something, such as the emblem on a sail, is a surface with a rim. It is lifted, so that the two still never cross:
        // each place as a whole, so that it doesn't tear at creases and where colours meet. Cliffs have a rim too, below the water.
        var lying = Enumerable.Range(0, triangles.Length).GroupBy(Edge).Where(edge => edge.Count() == 1).Select(edge => pieces[triangles[edge.First()]]).ToHashSet();
        foreach (var normals in Enumerable.Range(0, vertices.Length).Where(i => lying.Contains(pieces[i])).GroupBy(i => leader[places[i]], i => vertices[i].Normal))
            at[normals.Key] += normals.Aggregate(Vector3.Add) / normals.Count() * detail * Moves;

        var made = new Dictionary<(int Place, int Side, int Color), int>();
        var result = new List<Vertex>();
        var kept = new List<int>(triangles.Length / 2);
        for (int i = 0; i < triangles.Length; i += 3)
        {
            int a = leader[places[triangles[i]]], b = leader[places[triangles[i + 1]]], c = leader[places[triangles[i + 2]]];
            if (a != b && b != c && c != a && extents[pieces[triangles[i]]] >= detail * Stays)
                kept.AddRange([Number(triangles[i], a), Number(triangles[i + 1], b), Number(triangles[i + 2], c)]);
        }
        return new(result.ToArray(), kept.ToArray());

        (int, int) Edge(int corner)
        {
            int a = places[triangles[corner]], b = places[triangles[corner % 3 == 2 ? corner - 2 : corner + 1]];
            return (Math.Min(a, b), Math.Max(a, b));
        }

        int Number(int corner, int place)
        {
            var vertex = vertices[corner];
            var look = (place, Side(vertex.Normal), (int)(vertex.Color.R * 3.9f) | (int)(vertex.Color.G * 3.9f) << 2 | (int)(vertex.Color.B * 3.9f) << 4);
            if (made.TryGetValue(look, out int known)) return known;
            result.Add(vertex with { Position = at[place] });
            return made[look] = result.Count - 1;
        }

        static int Side(Vector3 normal)
        {
            var size = Vector3.Abs(normal);
            int axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            return axis * 2 + (normal[axis] > 0 ? 1 : 0);
        }
    }

    /// <summary>For each vertex the number of the connected piece it belongs to.</summary>
    int[] Pieces()
    {
        var places = Places(out int count);
        var leader = Enumerable.Range(0, count).ToArray();
        for (int i = 0; i < triangles.Length; i += 3)
        {
            int a = Lead(places[triangles[i]]);
            leader[Lead(places[triangles[i + 1]])] = a;
            leader[Lead(places[triangles[i + 2]])] = a;
        }
        return places.Select(Lead).ToArray();

        int Lead(int place)
        {
            while (leader[place] != place) place = leader[place] = leader[leader[place]];
            return place;
        }
    }
}
