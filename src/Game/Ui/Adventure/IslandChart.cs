namespace Korvane;

/// <summary>The islands and the water between them, seen from a masthead: all of them, or one from near by.</summary>
public sealed class IslandChart : Component
{
    static readonly string[] _names =
    [
        "LanternReach", "Ropewalk", "BarrelPoint", "KettleBay", "WindmillSpit", "WishingRock", "SnoringTurtle", "WhiteMarket", "BrokenTeeth", "GrumbleFort",
    ];

    public static readonly int Count = _names.Length;

    ChartView _close = ChartView.Of(1), _view = ChartView.Whole;

    public required Camera Camera { get; init; }
    public required IReadOnlyList<Node> Islands { get; init; }
    public required Node Ship { get; init; }
    public required Node Course { get; init; }

    public required Surroundings Light { get; init; }

    /// <summary>What one looks at, on the water.</summary>
    public Vector2 At { get; private set; }

    /// <summary>0 for the whole chart, 1 for an island.</summary>
    public float Nearness { get; private set; }

    /// <summary>Else islands stand behind one another, and marks would lie anywhere.</summary>
    public bool IsFromAbove => _view.Pitch > 20;

    public static IslandChart Build()
    {
        var places = new Body("Isles/Chart");
        var chart = new IslandChart
        {
            Camera = new Camera { FieldOfView = 40, KeepsWidth = true },
            Islands = [.. _names.Select((name, i) => Island(name, i + 1, places.Part($"Island{i + 1}")!.LocalPosition))],
            Ship = new Node("Ship"), Course = new Node("Course"), Light = new Surroundings { Weather = ChartView.Whole.Weather },
        };
        _ = new Node("IslandChart")
        {
            chart, chart.Light, new Node("Camera") { chart.Camera }, new Node("Islands") { chart.Islands.ToArray() }, chart.Course, chart.Ship,
            new Node("Minnow") { new Leaping { Places = [.. chart.Islands.Select(island => island.LocalPosition + new Vector3(30, 0, -76))] }, new Body("Isles/Minnow") },
        };
        return chart;
    }

    /// <summary>A place on the water, as the chart counts them.</summary>
    public static Vector2 Flat(Node island) => new(island.LocalPosition.X, island.LocalPosition.Z);

    public void Look(Vector2 at, float nearness)
    {
        (At, Nearness) = (at, nearness);
        _view = ChartView.Whole.Towards(_close, nearness);
        var target = new Vector3(at.X, 0, at.Y) + _view.Aside;
        Camera.Node.Position = View.Around(target, _view.Heading, _view.Pitch, _view.Distance).Eye;
        Camera.Node.LookAt(target);
        Camera.FieldOfView = _view.Angle;
        if (Light.Weather != _view.Weather) Light.Weather = _view.Weather;
    }

    /// <summary>The next look from near by is at this island.</summary>
    /// <returns>Its place.</returns>
    public Vector2 Approach(int island)
    {
        _close = ChartView.Of(island);
        return Flat(Islands[island - 1]);
    }

    /// <summary>Dashes lead to the island that the player has come to, and his ship lies there.</summary>
    public void CallAt(int island)
    {
        island = Math.Min(island, Islands.Count);
        foreach (var part in Course.Children) part.Destroy();
        Course.Add(new Node("Dashes") { new Body($"Isles/Course{island}") });
        var (at, heading) = ChartView.Of(island).Berth;
        Ship.LocalPosition = Islands[island - 1].LocalPosition + at;
        Ship.Heading = heading;
    }

    /// <summary>How far a way on the screen leads on the water, in the middle of the picture.</summary>
    public Vector2 OnWater(Vector2 pixels)
    {
        var way = pixels * Camera.UnitsPerPixel(_view.Distance) / new Vector2(1, MathF.Sin(float.DegreesToRadians(_view.Pitch)));
        return Vector2.Transform(way, Matrix3x2.CreateRotation(-float.DegreesToRadians(_view.Heading)));
    }

    /// <summary>More goes on at the island that is looked at.</summary>
    /// <param name="island">From 1; 0 for none.</param>
    public void Live(int island)
    {
        for (int i = 0; i < Islands.Count; i++) Islands[i].Get("Life").Get<IslandLife>().Near.Active = i + 1 == island;
    }

    protected override void OnCreated()
    {
        if (GameData.MyPlayerInfo is { } me) Ship.Add(ShipSkin.OwnShip(me.NowShip));
    }

    static Node Island(string name, int id, Vector3 at)
    {
        var island = new Node(name) { new Body("Isles/" + name) { Floats = false }, new Vanes(), new TouchIsland(id), IslandLife.Of(id).Node };
        island.LocalPosition = at;
        return island;
    }
}
