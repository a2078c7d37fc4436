using System.Numerics;

namespace Art;

/// <summary>Draws the corners of a shape together, the least noticed first, until what is left would be seen to move.</summary>
sealed class Merger
{
    /// <summary>Between colours that differ by more there is a line.</summary>
    const float Contrast = 0.25f;

    /// <summary>How much more a line counts than a surface.</summary>
    const float Firmness = 8;

    readonly int[] _faces, _leader, _ages;
    readonly Vector3[] _at, _colors;
    readonly Planes[] _planes;
    readonly List<int>[] _around;
    readonly PriorityQueue<(int A, int B, Vector3 To, int Age), float> _next = new();

    /// <param name="places">The place of each vertex.</param>
    public Merger(Shape shape, int[] places, int count)
    {
        _faces = Array.ConvertAll(shape.Triangles, corner => places[corner]);
        _leader = [.. Enumerable.Range(0, count)];
        (_ages, _at, _colors, _planes) = (new int[count], new Vector3[count], new Vector3[count], new Planes[count]);
        _around = Array.ConvertAll(_leader, _ => new List<int>());
        for (int i = 0; i < places.Length; i++) (_at[places[i]], _colors[places[i]]) = (shape.Vertices[i].Position, Paint(shape.Vertices[i]));
        for (int i = 0; i < _faces.Length; i++)
        {
            _around[_faces[i]].Add(i / 3 * 3);
            _planes[_faces[i]].Add(Normal(i / 3 * 3), _at[_faces[i]]);
        }
        HoldLines(shape);
    }

    /// <summary>Answers for each place the one that it has become, and where that is now.</summary>
    /// <param name="distance">The surface stays so near to where it was.</param>
    public (int[] Leader, Vector3[] At) Merge(float distance)
    {
        float most = distance * distance;
        for (int i = 0; i < _faces.Length; i++) Offer(_faces[i], _faces[After(i)], most);
        while (_next.TryDequeue(out var next, out _))
        {
            var (a, b, to, age) = next;
            if (_leader[a] != a || _leader[b] != b || age != _ages[a] + _ages[b] || Vanishes(a, b) || Folds(a, b, to) || Folds(b, a, to)) continue;
            Join(a, b, to);
            foreach (int other in _around[b].SelectMany(face => _faces[face..(face + 3)]).Distinct().ToArray())
                if (other != b) Offer(other, b, most);
        }
        for (int i = 0; i < _leader.Length; i++)
            while (_leader[i] != _leader[_leader[i]]) _leader[i] = _leader[_leader[i]];
        return (_leader, _at);
    }

    static int After(int corner) => corner % 3 == 2 ? corner - 2 : corner + 1;

    /// <summary>As long as the face is large.</summary>
    Vector3 Normal(int face) => Normal(_at[_faces[face]], _at[_faces[face + 1]], _at[_faces[face + 2]]);

    static Vector3 Normal(Vector3 a, Vector3 b, Vector3 c) => Vector3.Cross(b - a, c - a);

    /// <summary>Rims, and lines between two colours, keep their course.</summary>
    void HoldLines(Shape shape)
    {
        var edges = new Dictionary<(int, int), (Vector3 Across, Vector3 Color, Vector3 Sum, int Count, bool IsLine)>();
        for (int i = 0; i < _faces.Length; i++)
        {
            int a = _faces[i], b = _faces[After(i)];
            var across = Vector3.Cross(Normal(i / 3 * 3), _at[b] - _at[a]);
            if (across.LengthSquared() == 0) continue;
            across = Vector3.Normalize(across);
            var color = (Paint(shape.Vertices[shape.Triangles[i]]) + Paint(shape.Vertices[shape.Triangles[After(i)]])) / 2;
            var key = (Math.Min(a, b), Math.Max(a, b));
            var edge = edges.GetValueOrDefault(key, (across, color, default, 0, false));
            edges[key] = edge with { Sum = edge.Sum + across, Count = edge.Count + 1, IsLine = edge.IsLine || Vector3.Distance(edge.Color, color) > Contrast };
        }
        foreach (var ((a, b), edge) in edges)
        {
            // On a rim all faces lie on one side, also those of a sail, which has a front and a back.
            if (!edge.IsLine && edge.Sum.Length() < 0.9f * edge.Count) continue;
            var plane = edge.Across * Vector3.DistanceSquared(_at[a], _at[b]) * Firmness;
            _planes[a].Add(plane, _at[a], isLine: true);
            _planes[b].Add(plane, _at[a], isLine: true);
        }
    }

    static Vector3 Paint(in Vertex vertex) => new(vertex.Color.R, vertex.Color.G, vertex.Color.B);

    void Offer(int a, int b, float most)
    {
        var planes = _planes[a];
        planes.Add(_planes[b]);
        var (best, least) = (_at[b], planes.Away(_at[b]));
        foreach (var to in (ReadOnlySpan<Vector3>)[_at[a], (_at[a] + _at[b]) / 2])
            if (planes.Away(to) is var away && away < least) (best, least) = (to, away);
        // What is painted from corner to corner, such as the emblem on a sail, moves too.
        least += Vector3.DistanceSquared(_at[a], _at[b]) * Vector3.DistanceSquared(_colors[a], _colors[b]);
        if (least < most) _next.Enqueue((a, b, best, _ages[a] + _ages[b]), least);
    }

    void Join(int a, int b, Vector3 to)
    {
        (_leader[a], _at[b]) = (b, to);
        _planes[b].Add(_planes[a]);
        _ages[b] += _ages[a] + 1;
        foreach (int face in _around[a])
            for (int i = face; i < face + 3; i++)
                if (_faces[i] == a) _faces[i] = b;
        _around[b] = [.. _around[b].Union(_around[a]).Where(face => _faces[face] != _faces[face + 1] && _faces[face + 1] != _faces[face + 2] && _faces[face + 2] != _faces[face])];
    }

    /// <summary>A piece becomes a wedge at last, and no less.</summary>
    bool Vanishes(int a, int b)
    {
        int shared = _around[a].Count(_around[b].Contains);
        return shared > 1 && _around[a].Count + _around[b].Count - 2 * shared < 3;
    }

    /// <summary>Whether a face that stays would turn over.</summary>
    bool Folds(int moved, int other, Vector3 to)
    {
        const float least = 0.25f;
        foreach (int face in _around[moved])
        {
            int a = _faces[face], b = _faces[face + 1], c = _faces[face + 2];
            if (a == other || b == other || c == other) continue;
            Vector3 before = Normal(face), after = Normal(a == moved ? to : _at[a], b == moved ? to : _at[b], c == moved ? to : _at[c]);
            if (Vector3.Dot(before, after) < least * before.Length() * after.Length()) return true;
        }
        return false;
    }
}
