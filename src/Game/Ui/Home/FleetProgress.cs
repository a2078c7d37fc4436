namespace Korvane;

/// <summary>Which ships and captains of the player can be had or improved now.</summary>
static class FleetProgress
{
    /// <summary>What the list of ships has shown already no longer counts.</summary>
    public static (FleetState State, bool HasNew) OfShips(int arena)
    {
        var (state, hasNew) = (FleetState.Nothing, false);
        foreach (var ship in GameData.AllShips.Values)
        {
            if (RowOf(ship).UnlockArena > arena) continue;
            if (!ship.Builded && !ship.IsLoked) hasNew = true;
            else if (ship.IsLoked2) continue;
            else if (!ship.Builded) state = HasPicesToBuild(ship) ? FleetState.CanGet : state;
            else if (state == FleetState.Nothing && HasPicesToImprove(ship)) state = FleetState.CanImprove;
        }
        return (state, hasNew);
    }

    public static (FleetState State, bool HasNew) OfCaptains(int arena)
    {
        var (state, hasNew) = (FleetState.Nothing, false);
        foreach (var captain in GameData.AllCaptains.Values)
        {
            if (RowOf(captain).UnlockArena > arena) continue;
            if (!captain.Owned && !captain.IsLoked) hasNew = true;
            else if (captain.IsLoked2) continue;
            else if (!captain.Owned) state = captain.Pices >= CostOf(captain).LvPices[captain.Lv] ? FleetState.CanGet : state;
            else if (state == FleetState.Nothing && HasPicesToImprove(captain)) state = FleetState.CanImprove;
        }
        return (state, hasNew);
    }

    /// <summary>A ship that can rise to her next grade at once, or 0.</summary>
    public static int CheckShipCanLvUp() => IdOf(ship =>
    {
        var cost = CostOf(ship);
        int next = ship.Grade + 1;
        if (!ship.Builded || next >= cost.LvPices.Count) return false;
        long price = cost.ShipPrices[next] + ship.Modules.Count(module => !module.IsActived) * (long)cost.MoudlePrices[next];
        return GameData.MyPlayerInfo!.Gold >= price && ship.Modules.All(module => module.IsActived || module.Pices >= cost.LvPices[next]);
    });

    public static int CheckShipCanBuild(int arena) => IdOf(ship =>
        !ship.Builded && RowOf(ship).UnlockArena <= arena && GameData.MyPlayerInfo!.Gold >= CostOf(ship).ShipPrices[ship.Grade] && HasPicesToBuild(ship));

    public static int CheckCaptainCanHire(int arena) => IdOf(captain =>
        !captain.Owned && RowOf(captain).UnlockArena <= arena && CanPay(captain, captain.Lv));

    public static int CheckCaptainCanLvUp() => IdOf(captain => captain.Owned && CanPay(captain, captain.Lv + 1));

    /// <summary>Enough pieces lie there for a next step: of one part, or for the grade when all four are done.</summary>
    public static bool HasPicesToImprove(MyShip ship)
    {
        var need = CostOf(ship).LvPices;
        if (ship.Grade + 1 >= need.Count) return false;
        return ship.Modules.All(module => module.IsActived) || ship.Modules.Any(module => !module.IsActived && module.Pices >= need[ship.Grade + 1]);
    }

    public static bool HasPicesToImprove(MyCaptain captain)
    {
        var need = CostOf(captain).LvPices;
        return captain.Lv + 1 < need.Count && captain.Pices >= need[captain.Lv + 1];
    }

    public static Config.ships.Types.Record RowOf(MyShip ship) => CfgMgr.GetTable<Config.ships>().GetRecordById(ship.CfgId)!;
    public static Config.captains.Types.Record RowOf(MyCaptain captain) => CfgMgr.GetTable<Config.captains>().GetRecordById(captain.CfgId)!;
    public static Config.ship_cost.Types.Record CostOf(MyShip ship) => CfgMgr.GetTable<Config.ship_cost>().GetRecordByQuality(RowOf(ship).Quality)!;
    public static Config.captain_cost.Types.Record CostOf(MyCaptain captain) => CfgMgr.GetTable<Config.captain_cost>().GetRecordByQuality(RowOf(captain).Quality)!;

    static bool HasPicesToBuild(MyShip ship) => ship.Modules.All(module => module.Pices >= CostOf(ship).LvPices[ship.Grade]);

    static bool CanPay(MyCaptain captain, int lv)
    {
        var cost = CostOf(captain);
        return lv < cost.LvPices.Count && captain.Pices >= cost.LvPices[lv] && GameData.MyPlayerInfo!.Gold >= cost.LvPrices[lv];
    }

    static int IdOf(Func<MyShip, bool> can) => GameData.AllShips.Values.FirstOrDefault(can)?.CfgId ?? 0;
    static int IdOf(Func<MyCaptain, bool> can) => GameData.AllCaptains.Values.FirstOrDefault(can)?.CfgId ?? 0;
}
