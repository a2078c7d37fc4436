namespace Korvane;

/// <summary>What lies in the water is another in each stage of an expedition. The bots' chart follows.</summary>
public sealed class PveSea : Component
{
    public const int Reefs = 6;

    /// <summary>Corners of a reef's outline.</summary>
    const int Corners = 8;

    Node? _chart;

    public required BattleMap Map { get; init; }

    /// <summary>By their numbers, from 1 on. Each knows its outline around its middle.</summary>
    public required IReadOnlyList<Node> Things { get; init; }

    /// <param name="art">The map whose rocks they are.</param>
    public static Node Reef(string art, int number)
    {
        var body = new Body($"Reefs/{art}{(number - 1) % 3 + 1}");
        var rock = new Node($"Reef{number}")
        {
            body,
            new Collider { Shape = RoundedHull.Hull(Outline(body).SelectMany(at => (Vector3[])[new(at.X, -20, at.Y), new(at.X, body.Skeleton.High.Y, at.Y)])), Layer = Layers.Obstacle },
        };
        rock.Active = false;
        return rock;
    }

    /// <summary>Lays out a stage: places count from the middle of the map.</summary>
    public void Lay(IReadOnlyList<PveStage.Reef> reefs)
    {
        foreach (var thing in Things) thing.Active = false;
        foreach (var reef in reefs)
        {
            var thing = Things[reef.Number - 1];
            thing.Position = new(Map.Middle.X + reef.At.X, 0, Map.Middle.Y + reef.At.Y);
            thing.Active = true;
        }
        DrawChart();
    }

    void DrawChart()
    {
        _chart?.Destroy();
        var there = Things.Where(thing => thing.Active).Select(thing => Outline(thing.Get<Body>()).Select(at => new Vector2(thing.Position.X, thing.Position.Z) + at).ToArray()).ToArray();
        var waters = new Waters(Map.Middle, Map.Size, [.. Map.Land.Select(land => land.Outline), .. there]);
        Vector3[] Free(Vector2[] points) => [.. points.Where(at => waters.Room(at) > 0).Select(at => new Vector3(at.X, 0, at.Y))];
        Node.Add(_chart = new Node("Chart") { new AIMgr { Points = [Free(Map.Patrol.Team1), Free(Map.Patrol.Team2)], Waters = waters } });
    }

    /// <summary>Anticlockwise as seen from above, as all land is.</summary>
    static IEnumerable<Vector2> Outline(Body body)
    {
        var (low, high) = (body.Skeleton.Low, body.Skeleton.High);
        return Enumerable.Range(0, Corners).Select(i => MathF.SinCos(i * MathF.Tau / Corners)).Select(turn =>
            new Vector2((low.X + high.X + (high.X - low.X) * turn.Cos) / 2, (low.Z + high.Z + (high.Z - low.Z) * turn.Sin) / 2));
    }
}
