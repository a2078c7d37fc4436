namespace Korvane;

/// <summary>Darts on the water before the own ship: where she is going.</summary>
public sealed class ShipDirectLine : Component, ISingle<ShipDirectLine>
{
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
        var ship = PVPMgr.Ins.Exists() && PVPMgr.Ins.MyShipControl.Exists() ? PVPMgr.Ins.MyShipControl : null;
        if (ship != null) (Node.Position, Node.Rotation) = (ship.Node.Position, ship.Node.Rotation);
        for (int i = 0; i < _ways.Length; i++)
        {
            bool isShown = ship is { Moving: true, Die: false } && i == Math.Sign(Direct) + 1;
            if (_ways[i].Active != isShown) _ways[i].Active = isShown;
        }
    }

    static Node Way(string side) => new("Way" + side) { new Body("Marks/Course" + side) };
}
