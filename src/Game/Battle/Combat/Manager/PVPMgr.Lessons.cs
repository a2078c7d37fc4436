namespace Korvane;

/// <summary>A lesson brings its ships when they are needed.</summary>
public partial class PVPMgr
{
    internal ShipControl Join(PVPPlayer player)
    {
        var ship = Make(player);
        Ships[player.Id] = ship;
        Node.Parent!.Add(ship.Node);
        BattleUI.Ins?.AddAiUI(ship);
        return ship;
    }
}
