namespace Korvane;

/// <summary>
/// The sea behind the home panels: the fleet sails in a wide circle around the home island, and the camera with it. Places on the way
/// are told in degrees, 0 before the town and 90 before the fishers' beach.
/// </summary>
static class HomeSea
{
    /// <summary>Radius of the circle, and from there to the camera.</summary>
    public const float Way = 270, Far = 172;

    static readonly Vector3 _eye = new(0, 25, -Far), _target = new(0, 15, 48);

    /// <summary>Where each ship sails, seen from the flagship: the second one ahead and nearer to the coast, the supply ship behind.</summary>
    static readonly (float Ahead, float Radius)[] _stations = [(-1, Way), (13, Way - 22), (-13.5f, Way - 14)];

    /// <summary>Before the second ship, where the longest two don't touch, and still in the picture of a fight.</summary>
    static readonly (float Ahead, float Radius)[] _ahead = [(26, Way - 22), (26.5f, Way - 14), (27, Way - 20)];

    public static Node Build()
    {
        var stations = _stations.Select((place, i) => Station($"ShipPos{i + 1}", place)).ToArray();
        var view = new Node("Camera") { new Camera { FieldOfView = Menu1Mgr.Narrow, KeepsWidth = true } };
        var pivot = new Node("CamO") { view };
        (pivot.LocalPosition, view.LocalPosition) = (new(0, 0, -Way), _eye);
        view.LocalRotation = Angles.Looking(_target - _eye);

        var sea = new Menu1Mgr
        {
            Center = new Node("Center"), ShipPos1 = stations[0], ShipPos2 = stations[1], ShipPos3 = stations[2],
            FrontPos = new Node("FrontPos") { _ahead.Select((place, i) => Front($"{i}", place)).ToArray() }, Adrift = new Node("Adrift"),
            CamO = pivot, Camera = view.Get<Camera>(),
        };
        sea.Center.Add([.. stations, sea.FrontPos, pivot, Gull(-7, 44, 288, 16), Gull(-4.5f, 52, 270, 22), Gull(8, 47, 260, 26)]);
        return new Node("MainCamPanel") { sea, sea.Center, sea.Adrift, HomeIsland.Build(sea.Camera) };
    }

    /// <summary>A point at that place of the way, so far from the middle.</summary>
    public static Vector3 On(float at, float radius = Way)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(at));
        return new(radius * sin, 0, -radius * cos);
    }

    static Node Station(string name, (float Ahead, float Radius) place) => Placed(new Node(name), place, heading: 90);

    /// <summary>It looks out to sea.</summary>
    static Node Front(string name, (float Ahead, float Radius) place) => Placed(new Node(name), place, heading: 180);

    static Node Placed(Node node, (float Ahead, float Radius) place, float heading)
    {
        node.LocalPosition = On(place.Ahead, place.Radius);
        node.LocalRotation = Angles.Turned(heading - place.Ahead);
        return node;
    }

    static Node Gull(float at, float height, float radius, float circle) =>
        new("Gull") { new Gliding { Around = On(at, radius) with { Y = height }, Radius = circle, From = 8 * circle }, new Body("Scenery/Gull") };
}
