namespace Korvane;

/// <summary>Ships to be looked at after a battle, in what they wore there.</summary>
static class ResultShips
{
    /// <param name="isAfloat">Else she lies still, out of the water.</param>
    public static Node Make(PVPPlayer player, bool isAfloat)
    {
        var body = new Body(ShipResources.ShipPath(player.ShipCfgId)) { Floats = isAfloat, Team = player.TeamID == BattleInfo.Ins.MyInfo.TeamID ? Team.Own : Team.Enemy };
        var skin = new ShipSkin(player.ShipCfgId, body) { ShipArmorSkin = player.ShipArmorSkin, ShipCannonSkin = player.ShipCannonSkin, ShipSailSkin = player.ShipSailSkin };
        var ship = new Node("Ship") { body, skin };
        skin.SetCoatingId(player.CoatingId);
        if (ShipResources.CaptainIns(player.CaptainCfgId) is { } captain) body.Part("CaptainPos")!.Add(captain);
        return ship;
    }

    /// <summary>The own ship comes in from the sea, left of what she brings.</summary>
    public static Node Homecoming(PVPPlayer player)
    {
        var ship = Make(player, isAfloat: true);
        (ship.LocalPosition, ship.Heading) = (new(-43, 0, 6), 146);
        var camera = Vista.Eye(new(new(0, 24, -112), new(0, 17, 40), 42));
        camera.Add(new SunBehind());
        return new Node("Homecoming") { ship, camera };
    }
}
