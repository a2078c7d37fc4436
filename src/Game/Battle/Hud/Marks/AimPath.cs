namespace Korvane;

/// <summary>The course that torpedoes will take, on the water: blue, or red when none can leave.</summary>
public sealed class AimPath : Component
{
    readonly Node _open = new("Open") { new Body("Marks/Torpedoes") }, _shut = new("Shut") { new Body("Marks/TorpedoesShut") };

    public bool IsOpen
    {
        set
        {
            if (_open.Active == value && _shut.Active == !value) return;
            (_open.Active, _shut.Active) = (value, !value);
        }
    }

    public static AimPath Build(ShipControl ship)
    {
        var path = new AimPath();
        ship.Node.Add(new Node("AimPath") { path, path._open, path._shut });
        return path;
    }

    public void PointAt(Vector3 target) => Node.LookAt(target with { Y = Node.Position.Y });
}
