namespace Desktop;

/// <summary>The washed water astern of all ships and the two waves that run from each bow, along the way that she has really sailed.</summary>
sealed class Wakes : IDisposable
{
    /// <summary>Metres a second at which a wake is in full force.</summary>
    const float Brisk = 7;

    /// <summary>Metres that a bow wave moves aside for each metre that she sails on.</summary>
    const float Spread = 0.26f;

    /// <summary>Nearer than so many metres, ships under way shorten each other's wakes by such a share: a crowd would turn the sea white.</summary>
    const float Company = 140, Shorter = 0.6f;

    readonly LiveGeometry<Vector3> _water = new(16000, 24000, static () => Geometry.Attribute(0, 3, Geometry.Float, false, 12, 0));

    public void Clear() => _water.Clear();

    public void Draw() => _water.Draw();

    public void Dispose() => _water.Dispose();

    /// <param name="others">All that is seen, herself too.</param>
    public void Add(Body body, SeaMarks marks, IReadOnlyList<Body> others)
    {
        if (body.Wake is not { Count: > 1 } wake || !_water.Holds(wake.Count * 9 + 9, wake.Count * 12)) return;
        float company = 0;
        for (int i = 0; i < others.Count; i++)
            if (others[i] != body && others[i].Wake is { } other)
                company += Math.Min(1, other.Speed / Brisk) * Math.Max(0, 1 - Vector3.Distance(body.Node.Position, others[i].Node.Position) / Company);
        float life = Wake.Seconds / (1 + Shorter * company);
        Ribbon(wake, body, marks, 0, life);
        Ribbon(wake, body, marks, -1, life * 0.8f);
        Ribbon(wake, body, marks, 1, life * 0.8f);
    }

    /// <param name="side">0 is the middle, astern.</param>
    /// <param name="life">Seconds until it is gone.</param>
    void Ribbon(Wake wake, Body body, SeaMarks marks, int side, float life)
    {
        float start = side == 0 ? marks.Stern + 4 : marks.Bow - 1;
        var forward = body.Node.Forward;
        var now = new Wake.Mark(new(body.Node.Position.X, body.Node.Position.Z), new(forward.X, forward.Z), wake.Speed, 0);
        float back = 0;
        int last = Row(now, 0, 0);
        for (int i = 0; i < wake.Count; i++)
        {
            var mark = wake[i];
            back += i == 0 ? Vector2.Distance(now.At, mark.At) : wake[i - 1].Way;
            float t = (wake.Age + i * Wake.Between) / life;
            if (t > 1) break;
            int row = Row(mark, t, back);
            _water.Face(last, last + 1, row + 1, row);
            _water.Face(last + 1, last + 2, row + 2, row + 1);
            last = row;
        }

        int Row(in Wake.Mark mark, float t, float back)
        {
            float force = Math.Min(1, mark.Speed / Brisk), width = side == 0 ? marks.Half * (0.9f + 1.1f * t) : 2 + 5 * t;
            float strength = force * (side == 0 ? 1.5f * MathF.Pow(1 - t, 3) : 1.2f * MathF.Pow(1 - t, 3));
            var right = new Vector2(mark.Ahead.Y, -mark.Ahead.X);
            var middle = mark.At + mark.Ahead * start + right * (side * (marks.Half * MathF.Min(1, MathF.Sqrt(t * 7)) + back * Spread));
            int first = _water.Add(Point(middle - right * width, 0));
            _water.Add(Point(middle, strength));
            _water.Add(Point(middle + right * width, 0));
            return first;
        }
    }

    static Vector3 Point(Vector2 at, float strength) => new(at.X, strength, at.Y);
}
