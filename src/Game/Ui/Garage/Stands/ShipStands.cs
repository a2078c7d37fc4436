namespace Korvane;

/// <summary>Where the garage shows ships.</summary>
static class ShipStands
{
    /// <summary>Where a ship's water line lies on the blocks of the dock, and on the turntable.</summary>
    const float DockBerth = 9.4f, TableBerth = 11.5f;

    /// <summary>The work dock in the home bay, with the town behind it. She shows her side, and a little of the emblem on her sails.</summary>
    public static Node Dock()
    {
        var place = new Vector3(0, 0, -260);
        var stand = Stand(place + new Vector3(0, DockBerth, 0), 112, 34, new Orbit(0, 5, 150, new(0, 15.1f, 0)), 0.127f,
            new Node("Blocks") { new Body("Scenery/WorkDock") }.Moored(place, 0), new Node("Free") { new Body("Scenery/WorkDockFree") }.Moored(place, 0));
        stand.Free!.Active = false;
        return new Node("Dock")
        {
            stand, stand.Camera.Node, stand.ShipPos, HarbourView.Town(isNight: false), stand.Blocks!, stand.Free,
        };
    }

    /// <summary>A round stage off the lighthouse.</summary>
    public static Node Turntable()
    {
        var place = new Vector3(0, 0, -9000);
        var stand = Stand(place + new Vector3(0, TableBerth, 0), 128, 36, new Orbit(0, 6, 152, new(0, 7, 0)), -0.272f);
        return new Node("Turntable")
        {
            stand, stand.Camera.Node, stand.ShipPos,
            new Node("Table") { new Body("Scenery/Turntable") }.Moored(place, 20),
            new Node("Lighthouse") { new Body("Scenery/Lighthouse") }.Moored(place + new Vector3(190, 0, 420), 20),
        };
    }

    static ShipStand Stand(Vector3 place, float heading, float angle, Orbit home, float aside, Node? blocks = null, Node? free = null)
    {
        var camera = new Camera { FieldOfView = angle, KeepsWidth = true };
        _ = new Node("Camera") { camera };
        return new ShipStand { ShipPos = new Node("ShipPos").Moored(place, heading), Camera = camera, Home = home, Aside = aside, Blocks = blocks, Free = free };
    }
}
