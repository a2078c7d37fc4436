using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>
    /// The same seen from afar: within each connected piece, corners that share a cell of this size become one.
    /// What is smaller than a cell disappears; colours and creases stay apart.
    /// </summary>
    public Shape Simpler(float cell)
    {
        var pieces = Pieces();
        var spots = new Dictionary<(int Piece, int X, int Y, int Z), (int Index, Vector3 Sum, int Count)>();
        var made = new Dictionary<(int Spot, int Side, int Color), int>();
        var spotOf = new List<int>();
        var result = new List<Vertex>();
        var renumbered = new int[vertices.Length];
        for (int i = 0; i < vertices.Length; i++)
        {
            var vertex = vertices[i];
            var at = vertex.Position / cell;
            var key = (pieces[i], (int)MathF.Floor(at.X), (int)MathF.Floor(at.Y), (int)MathF.Floor(at.Z));
            var spot = spots.GetValueOrDefault(key, (spots.Count, default, 0));
            spots[key] = (spot.Index, spot.Sum + vertex.Position, spot.Count + 1);

            var look = (spot.Index, Side(vertex.Normal), (int)(vertex.Color.R * 3.9f) | (int)(vertex.Color.G * 3.9f) << 2 | (int)(vertex.Color.B * 3.9f) << 4);
            if (!made.TryGetValue(look, out renumbered[i]))
            {
                made[look] = renumbered[i] = result.Count;
                result.Add(vertex);
                spotOf.Add(spot.Index);
            }
        }

        var middles = new Vector3[spots.Count];
        foreach (var (index, sum, count) in spots.Values) middles[index] = sum / count;
        for (int i = 0; i < result.Count; i++) result[i] = result[i] with { Position = middles[spotOf[i]] };

        var kept = new List<int>(triangles.Length / 2);
        for (int i = 0; i < triangles.Length; i += 3)
        {
            int a = renumbered[triangles[i]], b = renumbered[triangles[i + 1]], c = renumbered[triangles[i + 2]];
            if (spotOf[a] != spotOf[b] && spotOf[b] != spotOf[c] && spotOf[c] != spotOf[a]) kept.AddRange([a, b, c]);
        }
        return new(result.ToArray(), kept.ToArray());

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
