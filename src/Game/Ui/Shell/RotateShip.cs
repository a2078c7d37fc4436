using static Engine.Place;

namespace Korvane;

static class RotateShip
{
    public static Node Build(Node shipPos)
    {
        var view = new RotateShipMgr
        {
            Cam = new Node("Camera") { new Camera { FieldOfView = 35, KeepsWidth = true } },
            ShipPos = shipPos,
        };
        view.Cam.Active = false;
        var panel = new Node("RotateShipPanel", Fill)
        {
            view,
            Widgets.RoundButton("BackBtn", Area(36, 32, 84, 84, TopLeft), "back", Widgets.On(view.BackMenu)),
            Widgets.TextButton("ShareBtn", Area(1548, 924, 336, 108, BottomRight), "[[share]]", Widgets.On(view.Share), icon: "share"),
        };
        panel.Add(ShareText.Build(panel, Box(576, 156).On(TopLeft).At(48, -36)));
        return panel;
    }
}
