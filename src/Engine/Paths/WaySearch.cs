namespace Engine;

/// <summary>Finds the best way over a square grid of cells that know their distance to the shore. Keeps its memory from run to run.</summary>
sealed class WaySearch(int side, float[] room)
{
    const float Tight = 8;      // how many times longer a way may be before it squeezes past a shore

    static readonly float _slant = MathF.Sqrt(2);

    readonly float[] _cost = new float[side * side];
    readonly int[] _before = new int[side * side];
    readonly PriorityQueue<int, float> _open = new();

    /// <summary>From the cell after the first to the last.</summary>
    public List<int> Way { get; } = [];

    /// <summary>Whether the goal could be reached. If not, the way ends as near to it as possible.</summary>
    public bool HasArrived { get; private set; }

    public void Run(int from, int to, float radius)
    {
        Array.Fill(_cost, float.PositiveInfinity);
        _open.Clear();
        _cost[from] = 0;
        _before[from] = from;
        _open.Enqueue(from, Distance(from, to));

        int nearest = from;
        while (_open.TryDequeue(out int cell, out float total))
        {
            if (Distance(cell, to) < Distance(nearest, to)) nearest = cell;
            if (cell == to) break;
            if (total > _cost[cell] + Distance(cell, to) + 0.001f) continue;      // reached more cheaply since

            for (int dy = -1; dy <= 1; dy++)
                for (int dx = -1; dx <= 1; dx++)
                {
                    int x = cell % side + dx, y = cell / side + dy;
                    if ((dx, dy) == (0, 0) || x < 0 || y < 0 || x >= side || y >= side) continue;
                    int next = y * side + x;
                    if (room[next] <= 0) continue;
                    float cost = _cost[cell] + (room[next] < radius ? Tight : 1) * (dx != 0 && dy != 0 ? _slant : 1);
                    if (cost >= _cost[next]) continue;
                    _cost[next] = cost;
                    _before[next] = cell;
                    _open.Enqueue(next, cost + Distance(next, to));
                }
        }

        HasArrived = nearest == to;
        Way.Clear();
        for (int cell = nearest; cell != from; cell = _before[cell]) Way.Add(cell);
        Way.Reverse();
    }

    float Distance(int a, int b)
    {
        int dx = Math.Abs(a % side - b % side), dy = Math.Abs(a / side - b / side);
        return Math.Max(dx, dy) + (_slant - 1) * Math.Min(dx, dy);
    }
}
