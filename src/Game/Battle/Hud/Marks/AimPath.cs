namespace Korvane;

/// <summary>The courses that torpedoes will take, on the water: blue, or red when none can leave.</summary>
public sealed class AimPath : Component
{
    readonly Node _open = new("Open"), _shut = new("Shut");

    public bool IsOpen
    {
        set
        {
            if (_open.Active == value && _shut.Active == !value) return;
            (_open.Active, _shut.Active) = (value, !value);
        }
    }

    /// <summary>A lane for each torpedo of the ship's volley, as they spread.</summary>
    public static AimPath Build(ShipControl ship)
    {
        var path = new AimPath();
        foreach (float place in TorpedoFan.Places(ship.Rd.SubCnt))
        {
            path._open.Add(Lane("Marks/Torpedo", ship.Rd, place));
            path._shut.Add(Lane("Marks/TorpedoShut", ship.Rd, place));
        }
        ship.Node.Add(new Node("AimPath") { path, path._open, path._shut });
        return path;
    }

    public void PointAt(Vector3 target) => Node.LookAt(target with { Y = Node.Position.Y });

    static Node Lane(string look, Config.ships.Types.Record ship, float place)
    {
        var lane = new Node("Lane") { new Body(look) };
        lane.Heading = place * ship.SubOffAngle;
        lane.LocalPosition = Vector3.Transform(new(place * ship.SubOffPos, 0, 0), lane.Rotation);
        return lane;
    }
}
