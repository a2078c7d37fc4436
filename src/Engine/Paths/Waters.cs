using System.Numerics;

namespace Engine;

/// <summary>
/// A square of sea with land in it: how far off the next shore is, and the way around. One chart serves ships of every
/// size, for it holds distances instead of free and closed places. Places are (x, z).
/// </summary>
public sealed class Waters
{
    const float Cell = 10;
    const int Directions = 16;

    readonly Vector2 _corner;
    readonly int _side;
    readonly float[] _room;
    readonly WaySearch _search;

    /// <param name="land">Convex outlines. They may overlap.</param>
    public Waters(Vector2 middle, float size, IReadOnlyList<Vector2[]> land)
    {
        _corner = middle - new Vector2(size / 2);
        _side = (int)MathF.Ceiling(size / Cell) + 1;
        _room = new float[_side * _side];
        for (int i = 0; i < _room.Length; i++)
        {
            var at = At(i);
            var fromMiddle = Vector2.Abs(at - middle);
            _room[i] = size / 2 - Math.Max(fromMiddle.X, fromMiddle.Y);
            foreach (var outline in land) _room[i] = Math.Min(_room[i], ShapeOutline.Distance(outline, at));
        }
        _search = new WaySearch(_side, _room);
    }

    /// <summary>Distance to the nearest shore or to the edge; below 0 on land and beyond the edge.</summary>
    public float Room(Vector2 at)
    {
        var place = Vector2.Clamp((at - _corner) / Cell, Vector2.Zero, new Vector2(_side - 1.001f));
        var (x, y) = ((int)place.X, (int)place.Y);
        var (right, up) = (place.X - x, place.Y - y);
        int i = y * _side + x;
        return float.Lerp(float.Lerp(_room[i], _room[i + 1], right), float.Lerp(_room[i + _side], _room[i + _side + 1], right), up);
    }

    /// <summary>Whether a ship of this radius gets straight from one place to the other.</summary>
    public bool IsClear(Vector2 from, Vector2 to, float radius)
    {
        float length = Vector2.Distance(from, to);
        for (float gone = 0; gone < length;)
        {
            float room = Room(Vector2.Lerp(from, to, gone / length)) - radius;
            if (room < 0) return false;
            gone += Math.Max(room, Cell / 4);
        }
        return Room(to) >= radius;
    }

    /// <summary>The direction in which a ship that lies at a shore gets clear of it.</summary>
    public Vector2 OffShore(Vector2 from, float distance)
    {
        var (best, most) = (Vector2.UnitY, float.NegativeInfinity);
        for (int i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
            var way = new Vector2(sin, cos);
            float room = float.PositiveInfinity;
            for (int step = 1; step <= 4; step++) room = Math.Min(room, Room(from + way * distance * step / 4));
            if (room > most) (best, most) = (way, room);
        }
        return best;
    }

    /// <summary>
    /// Fills in the way: its corners and its end, without its start. Where the goal lies too near the land it ends at the
    /// nearest place to it that can be reached.
    /// </summary>
    public void FindWay(Vector2 from, Vector2 to, float radius, List<Vector2> way)
    {
        way.Clear();
        if (!IsClear(from, to, radius))
        {
            _search.Run(Index(from), Index(to), radius);
            Pull(from, to, radius, way);
        }
        else way.Add(to);
    }

    /// <summary>Draws the way from cell to cell taut.</summary>
    void Pull(Vector2 from, Vector2 to, float radius, List<Vector2> way)
    {
        var cells = _search.Way;
        var here = from;
        for (int i = 0; i < cells.Count; i++)
        {
            float width = Math.Min(radius, Math.Min(Room(here), Room(At(cells[i]))) - 0.01f);
            int next = i;
            while (next + 1 < cells.Count && IsClear(here, At(cells[next + 1]), width)) next++;
            here = At(cells[next]);
            way.Add(here);
            i = next;
        }
        if (way.Count == 0) way.Add(from);
        if (Room(to) >= radius && _search.HasArrived) way[^1] = to;
    }

    Vector2 At(int cell) => _corner + new Vector2(cell % _side, cell / _side) * Cell;

    int Index(Vector2 at)
    {
        var place = Vector2.Clamp((at - _corner) / Cell, Vector2.Zero, new Vector2(_side - 1));
        return (int)MathF.Round(place.Y) * _side + (int)MathF.Round(place.X);
    }
}
