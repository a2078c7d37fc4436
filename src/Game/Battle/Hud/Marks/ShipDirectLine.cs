namespace Korvane;

/// <summary>Darts that run over the water before the own ship: where she is going.</summary>
public sealed class ShipDirectLine : Component, ISingle<ShipDirectLine>
{
    /// <summary>From one dart to the next: metres ahead, degrees in a bend.</summary>
    const float Step = 13, Bend = 27;

    /// <summary>Around which a bend to starboard goes.</summary>
    static readonly Vector3 _middle = new(30, 0, 26);

    readonly Node[] _ways = [Way("Port"), Way(""), Way("Starboard")];

    public static ShipDirectLine? Ins => ISingle<ShipDirectLine>.Ins;

    /// <summary>-1 to port, 0 ahead, 1 to starboard.</summary>
    public int Direct { get; set; }

    public static Node Build()
    {
        var line = new ShipDirectLine();
        return new Node("ShipDirectLine") { line, line._ways };
    }

    protected override void OnLateFrame()
    {
        var ship = PVPMgr.OwnShip;
        if (ship != null) (Node.Position, Node.Rotation) = (ship.Node.Position, ship.Node.Rotation);
        for (int i = 0; i < _ways.Length; i++)
        {
            bool isShown = ship is { Moving: true, Die: false } && i == Math.Sign(Direct) + 1;
            if (_ways[i].Active != isShown) _ways[i].Active = isShown;
            if (isShown) Scroll(_ways[i], Math.Sign(Direct), (float)(Time.Now % 1));
        }
    }

    /// <param name="way">Done on the way to the next dart's place, 0 to 1.</param>
    static void Scroll(Node darts, int side, float way)
    {
        var middle = _middle with { X = _middle.X * side };
        darts.LocalRotation = Angles.Turned(side * Bend * way);
        darts.LocalPosition = side == 0 ? new(0, 0, Step * way) : middle - Vector3.Transform(middle, darts.LocalRotation);
    }

    static Node Way(string side) => new("Way" + side) { new Body("Marks/Course" + side) };
}
