using System.Numerics;

namespace Art;

partial class Shape
{
    /// <summary>Paints where the rule is above zero, with a clean edge: the triangles on the border are cut along it.</summary>
    /// <param name="slide">See <see cref="Divide"/>.</param>
    public Shape PaintWhere(Func<Vertex, float> rule, Func<Vertex, Color> brush, float slide = 0)
    {
        var (painted, rest) = Divide(rule, slide);
        return rest + painted.Paint(brush);
    }

    public Shape PaintWhere(Func<Vertex, float> rule, Color colour, float slide = 0) => PaintWhere(rule, _ => colour, slide);

    /// <summary>Cuts along the line where the rule is zero. The two pieces fit together without a seam.</summary>
    /// <param name="slide">On soft forms corners may slide onto the border, up to this share of an edge: 0.45 saves half of the triangles.</param>
    public (Shape Above, Shape Below) Divide(Func<Vertex, float> rule, float slide = 0)
    {
        var values = vertices.Select(rule).ToArray();
        var before = values.ToArray();
        var whole = slide > 0 ? Slid(values, slide) : this;
        Piece above = new(whole), below = new(whole);
        for (int i = 0; i < triangles.Length; i += 3)
        {
            int a = triangles[i], b = triangles[i + 1], c = triangles[i + 2];
            float most = Math.Max(values[a], Math.Max(values[b], values[c])), least = Math.Min(values[a], Math.Min(values[b], values[c]));
            // A triangle that has slid onto the border with all its corners stays on the side where most of it was.
            bool over = most > 0 || least == 0 && before[a] + before[b] + before[c] > 0;
            if (over) above.Add(values, 1, a, b, c);
            if (least < 0 || !over) below.Add(values, -1, a, b, c);
        }
        return (above.Shape, below.Shape);
    }

    /// <summary>Moves corners that lie near the border onto it. All corners at one place go together, or the skin would tear.</summary>
    Shape Slid(float[] values, float slide)
    {
        var places = Places(out int count);
        var moves = new (float Share, int From, int To)[count];
        Array.Fill(moves, (slide, -1, -1));
        for (int i = 0; i < triangles.Length; i++)
        {
            int a = triangles[i], b = triangles[i % 3 == 2 ? i - 2 : i + 1];
            if (values[a] > 0 == values[b] > 0) continue;
            float share = values[a] / (values[a] - values[b]);
            if (share < moves[places[a]].Share) moves[places[a]] = (share, a, b);
            if (1 - share < moves[places[b]].Share) moves[places[b]] = (1 - share, b, a);
        }

        var moved = vertices.AsSpan().ToArray();
        for (int i = 0; i < moved.Length; i++)
        {
            var (share, from, to) = moves[places[i]];
            if (from < 0) continue;
            moved[i].Position = Vector3.Lerp(vertices[from].Position, vertices[to].Position, share);
            moved[i].Normal = Vector3.Normalize(Vector3.Lerp(vertices[from].Normal, vertices[to].Normal, share));
            values[i] = 0;
        }
        return new(moved, triangles);
    }

    sealed class Piece(Shape whole)
    {
        readonly List<Vertex> _vertices = [];
        readonly List<int> _triangles = [];
        readonly Dictionary<(int, int), int> _made = [];

        public Shape Shape => new(_vertices.ToArray(), _triangles.ToArray());

        /// <summary>Keeps what of a triangle lies on this side or on the border.</summary>
        public void Add(float[] values, int side, params ReadOnlySpan<int> corners)
        {
            Span<int> kept = stackalloc int[4];
            int count = 0;
            for (int i = 0; i < 3; i++)
            {
                int a = corners[i], b = corners[(i + 1) % 3];
                float here = values[a] * side, next = values[b] * side;
                if (here >= 0) kept[count++] = Corner(a, a, 0);
                if (here * next < 0) kept[count++] = a < b ? Corner(a, b, here / (here - next)) : Corner(b, a, next / (next - here));
            }
            for (int i = 2; i < count; i++) _triangles.AddRange([kept[0], kept[i - 1], kept[i]]);
        }

        int Corner(int a, int b, float share)
        {
            if (_made.TryGetValue((a, b), out int known)) return known;
            Vertex one = whole.Vertices[a], other = whole.Vertices[b];
            _vertices.Add(a == b ? one : one with
            {
                Position = Vector3.Lerp(one.Position, other.Position, share),
                Normal = Vector3.Normalize(Vector3.Lerp(one.Normal, other.Normal, share)),
                Color = one.Color.Mix(other.Color, share),
                Edge = float.Lerp(one.Edge, other.Edge, share),
                Open = float.Lerp(one.Open, other.Open, share),
            });
            return _made[(a, b)] = _vertices.Count - 1;
        }
    }
}
