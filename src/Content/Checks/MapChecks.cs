using System.Numerics;

namespace Content;

/// <summary>Whatever a battle needs of its map lies in open water, and what one side has the other has too.</summary>
sealed class MapChecks(string folder, Book book, ContentFaults faults)
{
    const float FromEdge = 40, BetweenStarts = 40, MostAhead = 40;

    BattleMap _map = null!;

    public void Run()
    {
        if (Directory.GetFiles(folder, "*.json").Count(file => faults.Read<BattleMap>(file) == null) > 0) return;
        foreach (var map in BattleMap.All)
        {
            _map = map;
            foreach (var land in map.Land) Expect(IsConvex(land.Outline), $"the land at {land.Outline[0]} must be convex, its corners anticlockwise");
            Starts();
            Room("items", map.Items, 6, 20);
            Room("stars", map.Stars.Points, 12, 20);
            Room("source of the stars", [map.Stars.Source], 1, 60);
            Room("patrol of team 1", map.Patrol.Team1, 6, 30);
            Room("patrol of team 2", map.Patrol.Team2, 6, 30);
            Room("ring", [map.Ring.At], 1, map.Ring.Radius);
            if (map.Escort is { } way) Room("escort", Along(way.Path), 1, 30);

            Expect(Same(map.Patrol.Team2, Opposite(map.Patrol.Team1)), "patrol: each side needs what the other has");
            Expect(Same(map.Items, Opposite(map.Items)), "items: each place needs another opposite");
            Expect(Same(map.Stars.Points, Opposite(map.Stars.Points)), "stars: each place needs another opposite");

            var stars = book.Get<mode5_config>().GetRecord(1)!;
            Expect(map.Stars.Source == new Vector2(stars.StarBirthPosX[map.Id], stars.StarBirthPosZ[map.Id]), "mode5_config has another source of the stars");
        }
        foreach (var row in book.Get<mode3_config>().Records) Escort(row);
    }

    void Starts()
    {
        var start = _map.Start;
        Start("start team1", start.Team1, 5);
        Start("start team2", start.Team2, 5);
        Start("start alone", start.Alone, 10);
        if (_map.Escort != null)
        {
            Start("start escort_team1", start.EscortTeam1 ?? [], 5);
            Start("start escort_team2", start.EscortTeam2 ?? [], 5);
        }
        Expect(Same(start.Alone.Select(Point), Opposite(start.Alone.Select(Point))), "start alone: each place needs another opposite");
        foreach (var (own, other) in start.Team1.Zip(start.Team2))
        {
            var off = Point(own) + Point(other) - 2 * _map.Middle;
            Expect(off.X == 0 && Math.Abs(off.Y) <= MostAhead && (own.Z + 180) % 360 == other.Z,
                $"team 2 must start opposite team 1, at most {MostAhead} m nearer or farther");
        }
    }

    void Start(string what, Vector3[] places, int count)
    {
        var points = places.Select(Point).ToArray();
        Room(what, points, count, 30);
        Expect(points.All(a => points.Count(b => Vector2.Distance(a, b) < BetweenStarts) == 1), $"{what}: places lie less than {BetweenStarts} m apart");
    }

    /// <summary>The client reads the places of the escort battle in a table.</summary>
    void Escort(mode3_config.Types.Record row)
    {
        if (BattleMap.Get(row.Id) is not { } map) return;
        _map = map;
        Same("team1", map.Start.Team1, row.BirthPosS1T1X, row.BirthPosS1T1Z, row.BirthPosS1T1R);
        Same("team2", map.Start.Team2, row.BirthPosS1T2X, row.BirthPosS1T2Z, row.BirthPosS1T2R);
        Same("escort_team1", map.Start.EscortTeam1, row.BirthPosS2T1X, row.BirthPosS2T1Z, row.BirthPosS2T1R);
        Same("escort_team2", map.Start.EscortTeam2, row.BirthPosS2T2X, row.BirthPosS2T2Z, row.BirthPosS2T2R);
    }

    /// <summary>Entry 0 of the table's lists is unused.</summary>
    void Same(string what, Vector3[]? places, IList<float> x, IList<float> z, IList<float> heading) =>
        Expect(places != null && places.SequenceEqual(Enumerable.Range(1, x.Count - 1).Select(slot => new Vector3(x[slot], z[slot], heading[slot]))),
            $"start {what}: mode3_config has other places");

    void Room(string what, IReadOnlyCollection<Vector2> points, int count, float room)
    {
        Expect(points.Count >= count, $"{what}: needs {count} places");
        foreach (var point in points)
        {
            float far = _map.Land.Min(land => ToShore(land.Outline, point));
            Expect(far >= room, $"{what}: {point} is {far:0} m from land, needs {room}");
            var off = Vector2.Abs(point - _map.Middle);
            Expect(_map.Size / 2 - Math.Max(off.X, off.Y) >= FromEdge, $"{what}: {point} lies less than {FromEdge} m from the edge");
        }
    }

    void Expect(bool holds, string rule)
    {
        if (!holds) faults.Add(FileOf(_map), 1, rule);
    }

    string FileOf(BattleMap map) => Directory.GetFiles(folder, "*.json").First(file => File.ReadAllText(file).Contains($"\"art\": \"{map.Art}\""));

    IEnumerable<Vector2> Opposite(IEnumerable<Vector2> points) => points.Select(point => 2 * _map.Middle - point);

    static bool Same(IEnumerable<Vector2> some, IEnumerable<Vector2> others) => Sorted(some).SequenceEqual(Sorted(others));

    static IEnumerable<Vector2> Sorted(IEnumerable<Vector2> points) => points.OrderBy(point => point.X).ThenBy(point => point.Y);

    static Vector2 Point(Vector3 place) => new(place.X, place.Y);

    static IEnumerable<(Vector2 From, Vector2 To)> Sides(Vector2[] outline) => outline.Zip([.. outline[1..], outline[0]]);

    static bool IsConvex(Vector2[] outline) =>
        outline.Length > 2 && Sides(outline).Zip(Sides([.. outline[1..], outline[0]]), (one, next) => Cross(one.To - one.From, next.To - next.From)).All(turn => turn >= 0);

    /// <summary>Metres from a point to a convex outline, 0 inside.</summary>
    static float ToShore(Vector2[] outline, Vector2 point)
    {
        if (Sides(outline).All(side => Cross(side.To - side.From, point - side.From) >= 0)) return 0;
        return Sides(outline).Min(side =>
        {
            var way = side.To - side.From;
            return Vector2.Distance(point, side.From + way * Math.Clamp(Vector2.Dot(point - side.From, way) / way.LengthSquared(), 0, 1));
        });
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>The way of the escorted ship, in a hundred steps.</summary>
    static List<Vector2> Along(BattleMap.RoutePoint[] path)
    {
        var points = new List<Vector2>();
        for (int step = 0; step <= 100; step++)
        {
            float share = step / 100f;
            int next = Math.Clamp(Array.FindIndex(path, point => share < point.T), 1, path.Length - 1);
            var (a, b) = share >= path[^1].T ? (path[^2], path[^1]) : (path[next - 1], path[next]);
            float t = (share - a.T) / (b.T - a.T), left = 1 - t;
            points.Add(left * left * left * a.At + 3 * left * left * t * a.Out + 3 * left * t * t * b.In + t * t * t * b.At);
        }
        return points;
    }
}
