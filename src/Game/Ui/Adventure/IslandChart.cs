namespace Korvane;

/// <summary>The islands and the water between them, seen from a masthead: all of them, or one from near by.</summary>
public sealed class IslandChart : Component
{
    static readonly string[] _names =
    [
        "LanternReach", "Ropewalk", "BarrelPoint", "KettleBay", "WindmillSpit", "WishingRock", "SnoringTurtle", "WhiteMarket", "BrokenTeeth", "GrumbleFort",
    ];

    public static readonly int Count = _names.Length;

    static readonly Weather _day = Weather.Fair with
    {
        Sun = Vector3.Normalize(new(-0.8f, 0.5f, -0.35f)), SunLight = new(1.8f, 1.36f, 0.84f), Mood = new(1.15f, 1.1f, 1.04f), Sight = 3400, Swell = 0.5f,
    };

    /// <summary>Where the ship lies, seen from the island that she calls at.</summary>
    static readonly Vector3 _berth = new(-104, 0, 6);

    /// <summary>An island that is looked at stands to the left of its quests.</summary>
    static readonly Vector2 _aside = new(90, 50);

    Vector2 _at;
    float _nearness;

    public required Camera Camera { get; init; }
    public required IReadOnlyList<Node> Islands { get; init; }
    public required Node Ship { get; init; }
    public required Node Course { get; init; }

    /// <summary>The middle of the picture, on the water.</summary>
    public Vector2 At => _at;

    /// <summary>0 for the whole chart, 1 for an island.</summary>
    public float Nearness => _nearness;

    float Heading => float.Lerp(14, 0, _nearness);
    float Pitch => float.Lerp(45, 37, _nearness);
    float Distance => float.Lerp(620, 400, _nearness);

    public static IslandChart Build()
    {
        var places = new Body("Isles/Chart");
        var chart = new IslandChart
        {
            Camera = new Camera { FieldOfView = 40, KeepsWidth = true },
            Islands = [.. _names.Select((name, i) => Island(name, i + 1, places.Part($"Island{i + 1}")!.LocalPosition))],
            Ship = new Node("Ship") { Heading = 104 }, Course = new Node("Course"),
        };
        _ = new Node("IslandChart")
        {
            chart, new Surroundings { Weather = _day }, new Node("Camera") { chart.Camera }, new Node("Islands") { chart.Islands.ToArray() }, chart.Course, chart.Ship,
            new Node("Minnow") { new Leaping { Places = [.. chart.Islands.Select(island => island.LocalPosition + new Vector3(30, 0, -76))] }, new Body("Isles/Minnow") },
        };
        return chart;
    }

    public static Vector2 Beside(Node island) => Flat(island) + _aside;

    /// <summary>A place on the water, as the chart counts them.</summary>
    public static Vector2 Flat(Node island) => new(island.LocalPosition.X, island.LocalPosition.Z);

    public void Look(Vector2 at, float nearness)
    {
        (_at, _nearness) = (at, nearness);
        var target = new Vector3(at.X, 14 * nearness, at.Y);
        Camera.Node.Position = View.Around(target, Heading, Pitch, Distance).Eye;
        Camera.Node.LookAt(target);
        Camera.FieldOfView = float.Lerp(40, 38, nearness);
    }

    /// <summary>Dashes lead to the island that the player has come to, and his ship lies there.</summary>
    public void CallAt(int island)
    {
        island = Math.Min(island, Islands.Count);
        foreach (var part in Course.Children) part.Destroy();
        Course.Add(new Node("Dashes") { new Body($"Isles/Course{island}") });
        Ship.LocalPosition = Islands[island - 1].LocalPosition + _berth;
    }

    /// <summary>How far a way on the screen leads on the water, in the middle of the picture.</summary>
    public Vector2 OnWater(Vector2 pixels)
    {
        var way = pixels * Camera.UnitsPerPixel(Distance) / new Vector2(1, MathF.Sin(float.DegreesToRadians(Pitch)));
        return Vector2.Transform(way, Matrix3x2.CreateRotation(-float.DegreesToRadians(Heading)));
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
