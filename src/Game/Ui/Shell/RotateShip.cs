using static Engine.Place;

namespace Korvane;

static class RotateShip
{
    public static Node Build(Node shipPos)
    {
        var view = new RotateShipMgr { Cam = new Node("Camera") { new Camera { FieldOfView = 35 } }, ShipPos = shipPos };
        view.Cam.Active = false;
        return new Node("RotateShipPanel", Fill) { view, new Image { Alpha = 0 } };
    }
}
