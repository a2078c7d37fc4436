namespace Korvane;

/// <summary>Goes with the player's ship and shows to which sides all her guns fire.</summary>
public sealed class GuideMainGunExtend : Component
{
    const float Length = 120, Width = 44;

    public static Node Build()
    {
        var node = new Node("MainGunExtend") { new GuideMainGunExtend() };
        foreach (int side in (int[])[-1, 1])
        {
            var lane = new Node(side < 0 ? "Port" : "Starboard") { new SeaMark(Pattern.Arrows) { Size = new(Width, Length), Color = Palette.Gold } };
            (lane.Heading, lane.LocalPosition) = (side * 90, new(side * (Length / 2 + 16), 0, 0));
            node.Add(lane);
        }
        node.Active = false;
        return node;
    }

    protected override void OnLateFrame()
    {
        var ship = PVPMgr.Ins.MyShipControl.Node;
        (Node.Position, Node.Rotation) = (ship.Position, ship.Rotation);
    }
}
