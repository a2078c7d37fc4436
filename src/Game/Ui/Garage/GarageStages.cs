namespace Korvane;

/// <summary>The garage with a fleet in it.</summary>
static class GarageStages
{
    /// <summary>A player some way on, whose ships are in all states.</summary>
    public static void SetOut()
    {
        SamplePlayer.SetOut();
        var me = GameData.MyPlayerInfo!;
        (me.ShipPartsToken, me.CaptainPartsToken, me.SkinToken) = (46, 38, 52);
        GameData.ShopRefreshTime = GameData.TimeIn(22_360);
        foreach (var ship in GameData.AllShips.Values)
        {
            if (!ship.Builded) continue;
            (ship.Lv, ship.Grade) = (Math.Max(ship.Lv, 3 + ship.CfgId), Math.Max(ship.Grade, 2));
            (ship.ArmorPices, ship.CannonPices, ship.TorpedoPices, ship.RamPices) = (5, 4, 1, 2);
            (ship.ArmorActived, ship.RamActived) = (true, true);
            ship.Exp = CfgMgr.GetTable<Config.ships_exp>().GetRecordByLv(ship.Lv)!.Exp + 40;
            GameData.DailyShopPiceList[ship.CfgId] = new Msg.DailyPice { ShipId = ship.CfgId, State = "0,1,0,0", Num = 10 };
        }
        foreach (var captain in GameData.AllCaptains.Values)
        {
            captain.Owned = captain.CfgId < 9;
            (captain.Lv, captain.Pices) = (Math.Max(1, 9 - captain.CfgId), 50 / captain.CfgId);
        }
        foreach (var skin in CfgMgr.GetTable<Config.ship_skin>().Records) GameData.AllShipSkins[skin.Id] = new Msg.ShipSkinM { CfgId = skin.Id, Own = skin.Id % 2 == 1 };
        GameData.ExpPackageNums.Clear();
        GameData.ExpPackageNums.AddRange([6, 2, 0]);
    }
}
